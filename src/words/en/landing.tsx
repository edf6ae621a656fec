/*
 * Holds the English texts for coin prices, offers, press contact and gift cards as one table of
 * keys. Fixed texts are plain strings. A text with gaps is a function that takes a single object
 * of named values: those typed with Values fill a template literal and return a string, while
 * those returning VText build elements, so that words can be bold or linked. Nothing is calculated
 * or formatted on the way, so amounts and names have to arrive ready to show. Addresses are looked
 * up when a text is built, not when the table is loaded.
 */
import type { Nodes, Values } from '@/i18n/table';
import { ExternalLink, Link, VText } from '@/ui/markup';
import { forumPost, marketingEmail } from '@/ui/markup/addresses';

export const landing = {
  // Coins and their prices
  hero_desc: ({ countryName, currency }: Values<'countryName' | 'currency'>) =>
    `Buy and sell coins for ${currency} with people in ${countryName}.`,
  vantorixDetail: ({ coin }: Values<'coin'>) => `Buy and sell ${coin} on Vantorix`,
  converter_desc: ({ currency }: Values<'currency'>) => `See what a coin is worth in ${currency}.`,
  popular_price_conversions_head: ({ currency }: Values<'currency'>) => `Coins in ${currency}`,
  popular_price_conversions_desc: ({ currency }: Values<'currency'>) =>
    `The amounts in ${currency} that people look up most. All prices follow the ${currency} market.`,
  // The order carries the meaning: from BTC and to USD give "BTC to USD", and swapping them names
  // the opposite conversion.
  popular_conversion_sub_head: ({ from, to }: Values<'from' | 'to'>) => `${from} to ${to}`,
  // No currency sign is added here, so value must bring its own: "$100" and "BTC" give "$100 in
  // BTC for you and your friend".
  get_amount_of_dollar_in_coin_for_both: ({ coin, value }: Values<'coin' | 'value'>) =>
    `${value} in ${coin} for you and your friend`,
  // The phrase passed in opens the sentence, so it needs its capital letter already: "Send money"
  // gives "Send money with your usual bank".
  landing_explain_take_send_money: ({ send_money }: Values<'send_money'>) => `${send_money} with your usual bank`,
  landing_explain_take_payment_proof: ({ take_of_payment_proof }: Values<'take_of_payment_proof'>) =>
    `${take_of_payment_proof} and upload it`,

  // The exchange's own tokens of currencies
  fiat_token_banner: ({ token, currency }: Values<'token' | 'currency'>) =>
    `1 ${token} is always worth 1 ${currency}. Buy it to put money into your ${currency} wallet, sell it to take money out.`,

  // Making offers and taking them
  maker_legend: () => (
    <VText>
      <VText bold>Maker (Advertiser)</VText>: publishes an offer and waits.{' '}
      <ExternalLink href={forumPost('good_offers')}>What makes a good offer?</ExternalLink>
    </VText>
  ),
  taker_legend: () => (
    <VText>
      <VText bold>Taker</VText>: chooses an offer and trades at once.
    </VText>
  ),
  // Takes Nodes because the values become children of an element, where a styled amount works as
  // well as plain text. The percent sign is written here, so a fee of 0.1 is passed without one.
  wholesale_banner_msg: ({ minTradeAmount, tradingFeePercent }: Nodes<'minTradeAmount' | 'tradingFeePercent'>) => (
    <VText>
      <VText bold>Vantorix Wholesale</VText>: trades from {minTradeAmount} with a fee of only {tradingFeePercent}%.
    </VText>
  ),
  // The same two facts as a bare string, for places that can't show elements. An element passed in
  // here would come out as "[object Object]". When the terms in the wording change, both texts
  // have to change.
  wholesale_landing_msg: ({ minTradeAmount, tradingFeePercent }: Values<'minTradeAmount' | 'tradingFeePercent'>) =>
    `Trades from ${minTradeAmount} with a fee of only ${tradingFeePercent}%`,

  // News and press
  news_desc: () => (
    <VText>
      News about coins, from our <ExternalLink href="/forum">community</ExternalLink>.
    </VText>
  ),
  // The link target and the visible address come from the same call, so what people read is also
  // where their mail goes.
  for_all_media_inquiries_please_email_us: () => (
    <VText>
      Writing about us? Our address is{' '}
      <Link href={`mailto:${marketingEmail()}`}>
        <VText color="purple">{marketingEmail()}</VText>
      </Link>
    </VText>
  ),
  intercom_message_with_ref: ({ ref }: Values<'ref'>) => `I have a question about ${ref}.`,
  redirect_to: ({ url }: Values<'url'>) => `You are leaving Vantorix for ${url}`,

  // The market in its older drawings, and the one for gift cards
  landing_buy_sell_in_one_minute: ({ currency }: Nodes<'currency'>) => (
    <VText>Buy and sell coins for {currency} in a minute</VText>
  ),
  brand_promise: ({ coinName }: Values<'coinName'>) =>
    `Vantorix locks the seller's ${coinName} until the payment is confirmed.`,
  buy_sell_crypto_with: 'Buy and sell coins with a',
  instant_buy_switch_label: 'Instant buy',
  instant_buy_switch_title: 'Buy from Vantorix at once',
  instant_buy_switch_title_v2_1: 'Trade at once with Vantorix',
  instant_buy_switch_description: 'You get your coins without waiting for a seller.',
  instant_sell_switch_label: 'Instant sell',
  instant_sell_switch_title: 'Sell to Vantorix at once',
  instant_sell_switch_description: 'You get your money without waiting for a buyer.',
  instant_trade_switch_note: 'You trade with Vantorix itself, at the price shown. The trade completes in seconds.',
  gift_cards_buy: ({ coinName }: Values<'coinName'>) => `Buy ${coinName} with gift cards`,
  gift_cards_sell: ({ coinName }: Values<'coinName'>) => `Sell ${coinName} for gift cards`,
  quick_kyc_required: 'Verify your identity first. Then you can trade with everybody here.',
};
