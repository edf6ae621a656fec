/*
 * Supplies the Chinese words for the pages where people find offers to trade coins, along with
 * news, wholesale trades and gift cards. Entries with links, bold or coloured words return JSX,
 * while the others are fixed strings or functions that return a string. A caller passes names and
 * numbers ready for display, since nothing is formatted here.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Link, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { p2pLanding as english } from '../en/p2pLanding';

export const p2pLanding: Translated<typeof english> = {
  // Coins and their prices
  hero_desc: ({ countryName, currency }: Values<'countryName' | 'currency'>) =>
    `与${countryName}的用户买卖比特币和其他币种。可以银行转账，也可以用您的 Vantorix ${currency} 钱包付款。`,

  // The exchange's own tokens of currencies
  fiat_token_banner: ({ token, currency }: Values<'token' | 'currency'>) =>
    `在 Vantorix，1 ${token} 代表 1 ${currency}。买入 ${token}，就是把钱存入您的 ${currency} 钱包；卖出 ${token}，就是把钱取出。`,

  // Making offers and taking them
  maker_legend: () => (
    <VText>
      <VText bold>挂单方（广告主）</VText>：
      <ExternalLink href="/forum/post/14209-creating-ads-p2">发布广告</ExternalLink>
      ，按自己想要的价格买币或卖币的人。交易一开始，卖家的币就会被锁定。
    </VText>
  ),
  taker_legend: () => (
    <VText>
      <VText bold>吃单方</VText>：选中一条报价，按挂单方的价格交易的人。
    </VText>
  ),
  // The percent sign is part of the text, so the fee comes as a bare number: 0.5 gives 0.5%. The
  // minimum amount needs its currency with it.
  wholesale_banner_msg: ({ minTradeAmount, tradingFeePercent }: Nodes<'minTradeAmount' | 'tradingFeePercent'>) => (
    <VText>
      <VText bold>Vantorix 大宗交易</VText>适合 {minTradeAmount} 及以上的交易，固定手续费 {tradingFeePercent}%。
    </VText>
  ),
  // Says the same as wholesale_banner_msg in one plain string, for places that cannot take JSX.
  wholesale_landing_msg: ({ minTradeAmount, tradingFeePercent }: Values<'minTradeAmount' | 'tradingFeePercent'>) =>
    `Vantorix 大宗交易：${minTradeAmount} 及以上，固定手续费 ${tradingFeePercent}%`,

  // News and press
  news_desc: () => (
    <VText>
      加密货币的最新消息。想聊聊？加入我们的<ExternalLink href="/forum">社区</ExternalLink>。
    </VText>
  ),
  // The address serves as both link target and visible text, taken from the same helper so they
  // cannot differ.
  for_all_media_inquiries_please_email_us: () => (
    <VText>
      媒体咨询请发邮件至{' '}
      <Link href={`mailto:${marketingEmail()}`}>
        <VText color="purple">{marketingEmail()}</VText>
      </Link>
    </VText>
  ),

  // The market in its older drawings, and the one for gift cards
  landing_buy_sell_in_one_minute: ({ currency }: Nodes<'currency'>) => (
    <VText>几分钟内用 {currency} 买卖加密货币</VText>
  ),
  brand_promise: ({ coinName }: Values<'coinName'>) => `在付款确认之前，我们会一直锁定卖家的 ${coinName}。`,
  buy_sell_crypto_with: '买卖加密货币，使用',
  instant_buy_switch_label: '即时买入',
  instant_buy_switch_title: '用钱包即时买入',
  instant_buy_switch_title_v2_1: '通过钱包即时交易',
  instant_buy_switch_description: '用钱包付款，立即收到币。',
  instant_sell_switch_label: '即时卖出',
  instant_sell_switch_title: '卖出，款项进钱包',
  instant_sell_switch_description: '款项从买家的钱包转入您的钱包，不需要银行转账。',
  instant_trade_switch_note:
    '只显示在 Vantorix 钱包之间付款的报价。不用等银行转账：只要买家的钱包里有钱，几秒钟就能完成交易。',
  // Here the gift card is what the reader pays with; in gift_cards_sell it is what they get.
  gift_cards_buy: ({ coinName }: Values<'coinName'>) => `用礼品卡买入 ${coinName}`,
  gift_cards_sell: ({ coinName }: Values<'coinName'>) => `卖出 ${coinName} 换礼品卡`,
  quick_kyc_required: '请完成身份认证，再与这里的用户交易。',
  quick_kyc_in_review: '我们还在审核您的证件。通过后您就可以交易。',
};
