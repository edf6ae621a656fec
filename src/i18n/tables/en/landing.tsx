/*
 * Holds the English words of the landing pages, from coin prices to offers and press. Each entry
 * is a function, called when its text is drawn. Those that need bold words or links return an
 * element, and the others return a plain string. Values are put in as they come, so amounts must
 * be formatted before.
 */
import { ExternalLink, Link, VText } from '@/i18n/markup';
import { forumPost, marketingEmail } from '@/i18n/markup/addresses';
import type { Nodes, Values } from '../table';

export const landing = {
  // Coins and their prices
  hero_desc: ({ countryName, currency }: Values<'countryName' | 'currency'>) =>
    `Buy and sell coins for ${currency} with people in ${countryName}.`,
  vantorixDetail: ({ coin }: Values<'coin'>) => `Buy and sell ${coin} on Vantorix`,
  converter_desc: ({ currency }: Values<'currency'>) => `See what a coin is worth in ${currency}.`,
  popular_price_conversions_head: ({ currency }: Values<'currency'>) => `Coins in ${currency}`,
  popular_price_conversions_desc: ({ currency }: Values<'currency'>) =>
    `The amounts in ${currency} that people look up most. All prices follow the ${currency} market.`,
  // "BTC to VND": both are shown as given, so they must be names for people and not internal
  // codes.
  popular_conversion_sub_head: ({ from, to }: Values<'from' | 'to'>) => `${from} to ${to}`,
  get_amount_of_dollar_in_coin_for_both: ({ coin, value }: Values<'coin' | 'value'>) =>
    `${value} in ${coin} for you and your friend`,
  // `send_money` is itself a finished phrase that opens the sentence, so it needs its capital
  // letter.
  landing_explain_take_send_money: ({ send_money }: Values<'send_money'>) => `${send_money} with your usual bank`,
  landing_explain_take_payment_proof: ({ take_of_payment_proof }: Values<'take_of_payment_proof'>) =>
    `${take_of_payment_proof} and upload it`,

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
  // `Nodes` lets the amount be an element, for example one that formats itself. The percent sign
  // is in the text, so the fee comes as a bare figure: 0.5 gives "0.5%".
  wholesale_banner_msg: ({ minTradeAmount, tradingFeePercent }: Nodes<'minTradeAmount' | 'tradingFeePercent'>) => (
    <VText>
      <VText bold>Vantorix Wholesale</VText>: trades from {minTradeAmount} with a fee of only {tradingFeePercent}%.
    </VText>
  ),
  // The same message as a string, for places that cannot take an element.
  wholesale_landing_msg: ({ minTradeAmount, tradingFeePercent }: Values<'minTradeAmount' | 'tradingFeePercent'>) =>
    `Trades from ${minTradeAmount} with a fee of only ${tradingFeePercent}%`,

  // News and press
  news_desc: () => (
    <VText>
      News about coins, from our <ExternalLink href="/forum">community</ExternalLink>.
    </VText>
  ),
  // The explicit `{' '}` is needed because JSX drops a space at the end of a line; without it the
  // address would stick to "is".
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
};
