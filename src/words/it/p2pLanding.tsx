/*
 * Italian text for the public trading pages, from the explanation of makers and takers to press
 * contacts and gift cards. Entries come in three forms: strings, functions that give strings, and
 * functions that give markup. Values typed with Values go into template strings, and those typed
 * with Nodes are placed between tags. The difference matters, because an element put into a
 * template string would print as "[object Object]".
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Link, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { p2pLanding as english } from '../en/p2pLanding';

/**
 * Value names are in camel case in this table, such as countryName, where the page heads use
 * country_name. They must be passed exactly as each entry spells them.
 */
export const p2pLanding: Translated<typeof english> = {
  // Coins and their prices
  hero_desc: ({ countryName, currency }: Values<'countryName' | 'currency'>) =>
    `Compra e vendi Bitcoin e altre cripto da persona a persona. Mercato: ${countryName}. Paga con un bonifico o dal tuo wallet Vantorix in ${currency}.`,

  // The exchange's own tokens of currencies
  fiat_token_banner: ({ token, currency }: Values<'token' | 'currency'>) =>
    `Su Vantorix, 1\u00a0${token} rappresenta 1\u00a0${currency}. Compra ${token} per mettere soldi nel tuo wallet ${currency}, vendi ${token} per prelevarli.`,

  // Making offers and taking them
  maker_legend: () => (
    <VText>
      <VText bold>Maker (inserzionista)</VText>: chi{' '}
      <ExternalLink href="/forum/post/14209-creating-ads-p2">pubblica un annuncio</ExternalLink>&nbsp;per comprare o
      vendere cripto al prezzo che vuole. Le cripto del venditore vengono bloccate quando si apre uno scambio.
    </VText>
  ),
  // Uses the word "maker" without explaining it, since maker_legend does that. The two belong
  // together, with the maker first.
  taker_legend: () => (
    <VText>
      <VText bold>Taker</VText>: chi sceglie un annuncio e scambia al prezzo del maker.
    </VText>
  ),
  // The percent sign is added here, so the caller passes the bare figure: 0.1 gives "0.1%". The
  // explicit {' '} before it is needed because JSX drops a space at a line break, which would join
  // the colon and the number.
  wholesale_banner_msg: ({ minTradeAmount, tradingFeePercent }: Nodes<'minTradeAmount' | 'tradingFeePercent'>) => (
    <VText>
      <VText bold>Vantorix Ingrosso</VText>&nbsp;è per scambi da {minTradeAmount} in su, con una commissione fissa:{' '}
      {tradingFeePercent}%.
    </VText>
  ),
  // The same offer as wholesale_banner_msg for places that can take only text, which is why it has
  // no bold part and takes Values. Both must name the same conditions.
  wholesale_landing_msg: ({ minTradeAmount, tradingFeePercent }: Values<'minTradeAmount' | 'tradingFeePercent'>) =>
    `Vantorix Ingrosso: scambia da ${minTradeAmount} in su con una commissione fissa: ${tradingFeePercent}%`,

  // News and press
  news_desc: () => (
    <VText>
      Le ultime novità sulle cripto. Vuoi parlarne? Entra nella nostra{' '}
      <ExternalLink href="/forum">community</ExternalLink>.
    </VText>
  ),
  // The address is asked for when the text is built, once for the link's target and once for the
  // visible words, so the two cannot differ through a typing error. The space after "a" is
  // explicit because the line ends there.
  for_all_media_inquiries_please_email_us: () => (
    <VText>
      Per tutte le richieste della stampa, scrivici a{' '}
      <Link href={`mailto:${marketingEmail()}`}>
        <VText color="purple">{marketingEmail()}</VText>
      </Link>
    </VText>
  ),

  // The market in its older drawings, and the one for gift cards
  landing_buy_sell_in_one_minute: ({ currency }: Nodes<'currency'>) => (
    <VText>Compra e vendi cripto in {currency} in pochi minuti</VText>
  ),
  // "Riprenderli" and "li" refer to the coins as a masculine plural, whatever name is passed:
  // "Bitcoin" gives "Chi vende Bitcoin non può riprenderli".
  brand_promise: ({ coinName }: Values<'coinName'>) =>
    `Chi vende ${coinName} non può riprenderli: li blocchiamo finché il pagamento non è confermato.`,
  buy_sell_crypto_with: 'Compra e vendi cripto con',
  instant_buy_switch_label: 'Acquisto immediato',
  instant_buy_switch_title: "Compra all'istante dal tuo wallet",
  instant_buy_switch_title_v2_1: "Scambia all'istante con il tuo wallet",
  instant_buy_switch_description: 'Paga dal tuo wallet e ricevi subito le cripto.',
  instant_sell_switch_label: 'Vendita immediata',
  instant_sell_switch_title: 'Vendi e ricevi i soldi nel tuo wallet',
  instant_sell_switch_description: "I soldi passano dal wallet dell'acquirente al tuo, senza bonifico.",
  instant_trade_switch_note:
    "Mostra solo gli annunci che si pagano da wallet a wallet su Vantorix. Non c'è un bonifico da aspettare: quando i soldi sono nel wallet dell'acquirente, lo scambio si conclude in pochi secondi.",
  // "Con" marks the gift card as the means of payment: the reader gives the card and gets the
  // coin.
  gift_cards_buy: ({ coinName }: Values<'coinName'>) => `Compra ${coinName} con gift card`,
  // "Per" turns the direction round: the reader gives the coin and gets a gift card. Swapping the
  // two prepositions would reverse what the labels promise.
  gift_cards_sell: ({ coinName }: Values<'coinName'>) => `Vendi ${coinName} per gift card`,
  quick_kyc_required: 'Verifica la tua identità per fare scambi con altre persone qui.',
  quick_kyc_in_review: 'Stiamo ancora controllando i tuoi documenti. Potrai fare scambi appena li avremo accettati.',
};
