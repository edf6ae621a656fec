/*
 * Gives the Japanese wording of the market's landing pages: what can be traded, how makers and
 * takers differ, news and press contact, gift cards and trading straight from the wallet. Entries
 * with links, bold words or passed-in nodes return markup, the others plain text. That split
 * decides the parameter type: Nodes where a value becomes a JSX child, Values where it is joined
 * into a string, since an element in a template string would come out as '[object Object]'.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Link, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { p2pLanding as english } from '../en/p2pLanding';

export const p2pLanding: Translated<typeof english> = {
  // Coins and their prices
  hero_desc: ({ countryName, currency }: Values<'countryName' | 'currency'>) =>
    `${countryName}の人と、ビットコインなどのコインを売買できます。銀行振込か、Vantorixの${currency}ウォレットで支払えます。`,

  // The exchange's own tokens of currencies
  fiat_token_banner: ({ token, currency }: Values<'token' | 'currency'>) =>
    `Vantorixでは、1 ${token}が1 ${currency}に相当します。${token}を買うと${currency}ウォレットに入金でき、売ると出金できます。`,

  // Making offers and taking them
  maker_legend: () => (
    <VText>
      <VText bold>メイカー（オファーの作成者）</VText>：希望する価格でコインを売買するために、
      <ExternalLink href="/forum/post/14209-creating-ads-p2">オファーを作成</ExternalLink>{' '}
      する人です。取引が始まると、売り手のコインはロックされます。
    </VText>
  ),
  taker_legend: () => (
    <VText>
      <VText bold>テイカー</VText>：オファーを選び、メイカーの価格で取引する人です。
    </VText>
  ),
  // The percent sign is part of the text, so the fee comes as a bare number: 0.1 shows as '0.1％'.
  // The line break before ％ adds no space, because JSX drops it.
  wholesale_banner_msg: ({ minTradeAmount, tradingFeePercent }: Nodes<'minTradeAmount' | 'tradingFeePercent'>) => (
    <VText>
      <VText bold>Vantorix大口取引：</VText>&nbsp;{minTradeAmount}以上の取引向けで、手数料は一律{tradingFeePercent}
      ％です。
    </VText>
  ),
  // Says the same as wholesale_banner_msg without markup, so both need the same minimum and fee.
  wholesale_landing_msg: ({ minTradeAmount, tradingFeePercent }: Values<'minTradeAmount' | 'tradingFeePercent'>) =>
    `Vantorix大口取引：${minTradeAmount}以上の取引が一律${tradingFeePercent}％の手数料で`,

  // News and press
  news_desc: () => (
    <VText>
      コインの最新情報です。話したくなったら、<ExternalLink href="/forum">コミュニティ</ExternalLink> へどうぞ。
    </VText>
  ),
  // The address is fetched when the sentence is built, not when the table loads. The link and the
  // visible text both call marketingEmail, so they follow one source.
  for_all_media_inquiries_please_email_us: () => (
    <VText>
      報道関係のお問い合わせはメールでお送りください：
      <Link href={`mailto:${marketingEmail()}`}>
        <VText color="purple">{marketingEmail()}</VText>
      </Link>
    </VText>
  ),

  // The market in its older drawings, and the one for gift cards
  landing_buy_sell_in_one_minute: ({ currency }: Nodes<'currency'>) => <VText>数分で、コインを{currency}で売買</VText>,
  brand_promise: ({ coinName }: Values<'coinName'>) =>
    `売り手の${coinName}は、支払いが確認されるまでVantorixがロックします。`,
  buy_sell_crypto_with: 'コインを売買する方法',
  instant_buy_switch_label: '即時購入',
  instant_buy_switch_title: 'ウォレットからすぐに購入',
  instant_buy_switch_title_v2_1: 'ウォレットですぐに取引',
  instant_buy_switch_description: 'ウォレットから支払って、コインをすぐに受け取れます。',
  instant_sell_switch_label: '即時売却',
  instant_sell_switch_title: '売却代金をウォレットで受け取り',
  instant_sell_switch_description: '代金は買い手のウォレットからご自身のウォレットに届きます。銀行振込は不要です。',
  instant_trade_switch_note:
    'Vantorixのウォレット間で支払うオファーだけを表示します。銀行振込を待つ必要はありません。買い手のウォレットに代金があれば、取引は数秒で完了します。',
  gift_cards_buy: ({ coinName }: Values<'coinName'>) => `${coinName}をギフトカードで購入`,
  gift_cards_sell: ({ coinName }: Values<'coinName'>) => `${coinName}をギフトカードと引き換えに売却`,
  quick_kyc_required: 'ここで取引するには、本人確認をしてください。',
  quick_kyc_in_review: '書類を審査しています。承認され次第、取引できるようになります。',
};
