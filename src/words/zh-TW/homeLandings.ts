/*
 * Provides the Traditional Chinese wording for landing pages: a general set that takes a currency
 * or country, a South African set and two lines about KOVRA. The general set serves any country
 * because the names are passed in, while the South African lines have theirs written into the
 * text.
 */
import type { Translated, Values } from '@/i18n/table';
import type { homeLandings as english } from '../en/homeLandings';

/** Pages that greet strangers from one country, and those that introduce one product. */
export const homeLandings: Translated<typeof english> = {
  // Any country
  landing_hero_title: ({ currency }: Values<'currency'>) => `用 ${currency} 買賣比特幣`,
  // The country name stands directly against Chinese characters, with no spaces around it, so it
  // should come in Chinese: 越南 gives 與越南的用戶直接交易.
  landing_hero_text: ({ country }: Values<'country'>) =>
    `與${country}的用戶直接交易。在付款確認之前，我們會一直鎖定賣家的幣。`,
  landing_points_title: '大家為什麼在這裡交易',
  landing_points_text: '先看清價格再交易，每一步都知道您的錢在哪裡。',
  landing_locked_title: '幣一直鎖定',
  landing_locked_text: '您買幣時，我們會鎖定賣家的幣。賣家確認收到您的付款後，幣就會轉給您。',
  landing_payment_title: '用您習慣的方式付款',
  landing_payment_text: ({ currency }: Values<'currency'>) =>
    `使用銀行轉帳，或用您 Vantorix 錢包裡的 ${currency} 付款。`,
  landing_support_title: '有人回應您',
  landing_support_text: '我們的客服全天候服務。雙方意見不一時，客服會查看證據並作出裁決。',
  // The first value is what is given and the second what is received, the same order as in
  // landing_swap_go. After a turn of direction both must be passed swapped.
  landing_swap_title: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `${currency} 換 ${destination}`,
  landing_swap_text: '輸入金額，看看現在能換到多少。',
  landing_swap_give: '您付出',
  landing_swap_get: '您約得',
  landing_swap_turn: '反過來換',
  landing_swap_go: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `用 ${currency} 兌換 ${destination}`,
  landing_buy: '向用戶買比特幣',
  landing_reviews_title: '大家對我們的評價',
  landing_reviews_text: '寫在其他網站上，我們無法干預。',
  // The scale of 5 is fixed in the text, so a rating on another scale must be converted first: 4
  // gives 4 星（滿分 5 星）.
  review_stars: ({ stars }: Values<'stars'>) => `${stars} 星（滿分 5 星）`,
  landing_closing_text: '有電子郵件就能註冊。與他人交易之前，需要驗證手機號碼和證件。',

  // South Africa. These stay English in every language.
  landing_za_support_title: '我們 24/7 為您服務！',
  landing_za_news_title: '想看更多市場新聞和知識？',
  landing_za_news_button: 'Vantorix 部落格',
  landing_za_community_title: '想多交流？',
  landing_za_community_button: '加入我們的社群',
  landing_za_chat_title: '還需要幫助？',
  landing_za_chat_button: '24/7 線上聊天',
  landing_za_one_click: '一鍵即達！',
  landing_za_join: '加入我們的南非交易者社群',

  // Our own chain
  chain_introduction: '關於 KOVRA',
  chain_mine: '挖 KOVRA',
};
