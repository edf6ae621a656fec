/*
 * Supplies the wording of the market's landing page as plain strings, functions that fill in a
 * string, and functions that return markup. Here the filled strings take Values and the markup
 * with blanks takes Nodes, because a React element put into a template string would print as
 * [object Object]. The markup is built when an entry is called, not when the table loads.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Link, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { p2pLanding as english } from '../en/p2pLanding';

export const p2pLanding: Translated<typeof english> = {
  // Coins and their prices
  hero_desc: ({ countryName, currency }: Values<'countryName' | 'currency'>) =>
    `與${countryName}的用戶買賣比特幣和其他幣別。可以銀行轉帳，也可以用您的 Vantorix ${currency} 錢包付款。`,

  // The exchange's own tokens of currencies
  fiat_token_banner: ({ token, currency }: Values<'token' | 'currency'>) =>
    `在 Vantorix，1 ${token} 代表 1 ${currency}。買入 ${token}，就是把錢存入您的 ${currency} 錢包；賣出 ${token}，就是把錢取出。`,

  // Making offers and taking them
  maker_legend: () => (
    <VText>
      <VText bold>掛單方（刊登者）</VText>：
      <ExternalLink href="/forum/post/14209-creating-ads-p2">刊登廣告</ExternalLink>
      ，以自己想要的價格買幣或賣幣的人。交易一開始，賣家的幣就會被鎖定。
    </VText>
  ),
  taker_legend: () => (
    <VText>
      <VText bold>吃單方</VText>：選取一筆報價，以掛單方的價格交易的人。
    </VText>
  ),
  // Makes the same offer as wholesale_landing_msg, which is the plain string form; change the
  // terms in both. The percent sign is added here, so the fee comes as a bare number, while
  // minTradeAmount has to include its currency.
  wholesale_banner_msg: ({ minTradeAmount, tradingFeePercent }: Nodes<'minTradeAmount' | 'tradingFeePercent'>) => (
    <VText>
      <VText bold>Vantorix 大額交易</VText>適合 {minTradeAmount} 及以上的交易，固定手續費 {tradingFeePercent}%。
    </VText>
  ),
  wholesale_landing_msg: ({ minTradeAmount, tradingFeePercent }: Values<'minTradeAmount' | 'tradingFeePercent'>) =>
    `Vantorix 大額交易：${minTradeAmount} 及以上，固定手續費 ${tradingFeePercent}%`,

  // News and press
  news_desc: () => (
    <VText>
      加密貨幣的最新消息。想聊聊？加入我們的<ExternalLink href="/forum">社群</ExternalLink>。
    </VText>
  ),
  // The address is asked for twice, for the link and for the visible text, so what a reader sees
  // is what the mail program opens.
  for_all_media_inquiries_please_email_us: () => (
    <VText>
      媒體洽詢請寄電子郵件至{' '}
      <Link href={`mailto:${marketingEmail()}`}>
        <VText color="purple">{marketingEmail()}</VText>
      </Link>
    </VText>
  ),

  // The market in its older drawings, and the one for gift cards
  landing_buy_sell_in_one_minute: ({ currency }: Nodes<'currency'>) => (
    <VText>幾分鐘內用 {currency} 買賣加密貨幣</VText>
  ),
  brand_promise: ({ coinName }: Values<'coinName'>) => `在付款確認之前，我們會一直鎖定賣家的 ${coinName}。`,
  buy_sell_crypto_with: '買賣加密貨幣，使用',
  instant_buy_switch_label: '即時買入',
  instant_buy_switch_title: '用錢包即時買入',
  instant_buy_switch_title_v2_1: '透過錢包即時交易',
  instant_buy_switch_description: '用錢包付款，立即收到幣。',
  instant_sell_switch_label: '即時賣出',
  instant_sell_switch_title: '賣出，款項進錢包',
  instant_sell_switch_description: '款項從買家的錢包轉入您的錢包，不需要銀行轉帳。',
  instant_trade_switch_note:
    '只顯示在 Vantorix 錢包之間付款的報價。不用等銀行轉帳：只要買家的錢包裡有錢，幾秒鐘就能完成交易。',
  // The card is the payment and the coin is what the reader gets; the next entry turns this round.
  gift_cards_buy: ({ coinName }: Values<'coinName'>) => `用禮品卡買入 ${coinName}`,
  gift_cards_sell: ({ coinName }: Values<'coinName'>) => `賣出 ${coinName} 換禮品卡`,
  quick_kyc_required: '請完成身分驗證，再與這裡的用戶交易。',
  quick_kyc_in_review: '我們還在審核您的證件。通過後您就可以交易。',
};
