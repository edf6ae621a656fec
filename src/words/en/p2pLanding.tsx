/*
 * Explains the market to visitors: coins, makers and takers, wholesale trades, news and instant
 * trades. An entry is a string, a function that returns a string, or a function that returns JSX
 * where part of the text is bold, linked or a node. The caller has to know which of these it gets,
 * because JSX can't go where plain text is required.
 */
import type { Nodes, Values } from '@/i18n/table';
import { ExternalLink, Link, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';

export const p2pLanding = {
  // Coins and their prices
  hero_desc: ({ countryName, currency }: Values<'countryName' | 'currency'>) =>
    `Buy and sell Bitcoin and other coins with people in ${countryName}. Pay by bank transfer or from your Vantorix ${currency} wallet.`,

  // The exchange's own tokens of currencies
  fiat_token_banner: ({ token, currency }: Values<'token' | 'currency'>) =>
    `1 ${token} stands for 1 ${currency} on Vantorix. Buy ${token} to put money into your ${currency} wallet, sell it to take money out.`,

  // Making offers and taking them
  maker_legend: () => (
    <VText>
      <VText bold>Maker (Advertiser)</VText>: someone who{' '}
      <ExternalLink href="/forum/post/14209-creating-ads-p2">posts an offer</ExternalLink> to buy or sell coins at the
      price they want. The seller's coins are locked once a trade opens.
    </VText>
  ),
  // Takes no values, yet is a function like maker_legend, so both definitions are called in the
  // same way.
  taker_legend: () => (
    <VText>
      <VText bold>Taker</VText>: someone who picks an offer and trades at the maker's price.
    </VText>
  ),
  // Takes Nodes, not Values, because the pieces are placed between JSX children. The {' '} keeps
  // the space before the fee, which JSX would otherwise drop at the line break. The percent sign
  // is in the text, so pass "0.1", not "0.1%".
  wholesale_banner_msg: ({ minTradeAmount, tradingFeePercent }: Nodes<'minTradeAmount' | 'tradingFeePercent'>) => (
    <VText>
      <VText bold>Vantorix Wholesale</VText> is for trades of {minTradeAmount} or more, with a fixed fee of{' '}
      {tradingFeePercent}%.
    </VText>
  ),
  // The same facts as wholesale_banner_msg, as one plain string for places that can't show markup.
  // Change the terms in both.
  wholesale_landing_msg: ({ minTradeAmount, tradingFeePercent }: Values<'minTradeAmount' | 'tradingFeePercent'>) =>
    `Vantorix Wholesale: trade ${minTradeAmount} or more for a fixed fee of ${tradingFeePercent}%`,

  // News and press
  news_desc: () => (
    <VText>
      The latest on coins. Want to talk about it? Join our <ExternalLink href="/forum">community</ExternalLink>.
    </VText>
  ),
  // marketingEmail() is called for the link and again for the visible text, so the address shown
  // and the address written to come from one source.
  for_all_media_inquiries_please_email_us: () => (
    <VText>
      For all media enquiries, email us at{' '}
      <Link href={`mailto:${marketingEmail()}`}>
        <VText color="purple">{marketingEmail()}</VText>
      </Link>
    </VText>
  ),

  // The market in its older drawings, and the one for gift cards
  landing_buy_sell_in_one_minute: ({ currency }: Nodes<'currency'>) => (
    <VText>Buy and sell coins for {currency} in minutes</VText>
  ),
  // The coin's name comes after "the seller's", so it has to be given without an article.
  brand_promise: ({ coinName }: Values<'coinName'>) =>
    `We lock the seller's ${coinName} until the payment is confirmed.`,
  buy_sell_crypto_with: 'Buy and sell coins with a',
  instant_buy_switch_label: 'Instant buy',
  instant_buy_switch_title: 'Buy instantly from your wallet',
  instant_buy_switch_title_v2_1: 'Trade instantly through your wallet',
  instant_buy_switch_description: 'Pay from your wallet and get your coins right away.',
  instant_sell_switch_label: 'Instant sell',
  instant_sell_switch_title: 'Sell and get paid into your wallet',
  instant_sell_switch_description: "Get paid from the buyer's wallet into yours, without a bank transfer.",
  instant_trade_switch_note:
    "Shows only offers that are paid from wallet to wallet on Vantorix. There's no bank transfer to wait for: once the money is in the buyer's wallet, the trade is done in seconds.",
  // The visitor ends up with the coin and gives the card; gift_cards_sell is the reverse.
  gift_cards_buy: ({ coinName }: Values<'coinName'>) => `Buy ${coinName} with gift cards`,
  // "for" marks the card as what the seller receives.
  gift_cards_sell: ({ coinName }: Values<'coinName'>) => `Sell ${coinName} for gift cards`,
  quick_kyc_required: 'Verify your identity to trade with people here.',
  quick_kyc_in_review: "We're still checking your documents. You can trade as soon as we've accepted them.",
};
