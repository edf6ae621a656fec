/*
 * Supplies the Simplified Chinese wording for landing pages aimed at one country, for the swap
 * shown on them and for the page of one product. The varying parts are currencies, a country and a
 * star rating, all set into template strings.
 */
import type { Translated, Values } from '@/i18n/table';
import type { homeLandings as english } from '../en/homeLandings';

/** Pages that greet strangers from one country, and those that introduce one product. */
export const homeLandings: Translated<typeof english> = {
  // Any country
  landing_hero_title: ({ currency }: Values<'currency'>) => `用 ${currency} 买卖比特币`,
  // The country's name is joined to the words around it without spaces, so it should be in
  // Chinese: '南非' gives '与南非的用户直接交易'.
  landing_hero_text: ({ country }: Values<'country'>) =>
    `与${country}的用户直接交易。在付款确认之前，我们会一直锁定卖家的币。`,
  landing_points_title: '大家为什么在这里交易',
  landing_points_text: '先看清价格再交易，每一步都知道您的钱在哪里。',
  landing_locked_title: '币一直锁定',
  landing_locked_text: '您买币时，我们会锁定卖家的币。卖家确认收到您的付款后，币就会转给您。',
  landing_payment_title: '按您习惯的方式付款',
  landing_payment_text: ({ currency }: Values<'currency'>) =>
    `使用银行转账，或用您 Vantorix 钱包里的 ${currency} 付款。`,
  landing_support_title: '有人回应您',
  landing_support_text: '我们的客服昼夜在线。双方意见不一时，客服会查看证据并作出裁定。',
  // Order carries the meaning: currency is what is given and destination what is received, so
  // 'BTC' and 'ZAR' give 'BTC 换 ZAR'.
  landing_swap_title: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `${currency} 换 ${destination}`,
  landing_swap_text: '输入金额，看看现在能换到多少。',
  landing_swap_give: '您付出',
  landing_swap_get: '您约得',
  landing_swap_turn: '反过来换',
  landing_swap_go: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `用 ${currency} 兑换 ${destination}`,
  landing_buy: '向用户买比特币',
  landing_reviews_title: '大家对我们的评价',
  landing_reviews_text: '写在其他网站上，我们无法干预。',
  // The scale of 5 is fixed in the text, so a rating on another scale must be converted first: 4
  // gives '4 星（满分 5 星）'.
  review_stars: ({ stars }: Values<'stars'>) => `${stars} 星（满分 5 星）`,
  landing_closing_text: '有邮箱就能注册。与他人交易之前，需要验证手机号和证件。',

  // South Africa. These stay English in every language.
  landing_za_support_title: '我们 24/7 为您服务！',
  landing_za_news_title: '想看更多市场新闻和知识？',
  landing_za_news_button: 'Vantorix 博客',
  landing_za_community_title: '想多交流？',
  landing_za_community_button: '加入我们的社区',
  landing_za_chat_title: '还需要帮助？',
  landing_za_chat_button: '24/7 在线聊天',
  landing_za_one_click: '一键即达！',
  landing_za_join: '加入我们的南非交易者社区',

  // Our own chain
  chain_introduction: '关于 KOVRA',
  chain_mine: '挖 KOVRA',
};
