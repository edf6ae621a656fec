/*
 * Supplies the Swedish text that presents the market: its roles, fees, press contact, wallet
 * trades and gift cards. An entry takes one of three shapes: a plain string, a function that
 * returns a string, or a function that returns elements when the text needs bold words, links or
 * colour. The caller picks an entry by key and must use it according to its shape. Nothing is kept
 * between calls, so the same values give the same text.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Link, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { p2pLanding as english } from '../en/p2pLanding';

export const p2pLanding: Translated<typeof english> = {
  // Coins and their prices
  hero_desc: ({ countryName, currency }: Values<'countryName' | 'currency'>) =>
    `Köp och sälj Bitcoin och andra kryptovalutor med personer i ${countryName}. Betala med banköverföring eller från din ${currency}-plånbok på Vantorix.`,

  // The exchange's own tokens of currencies
  fiat_token_banner: ({ token, currency }: Values<'token' | 'currency'>) =>
    `1\u00a0${token} motsvarar 1\u00a0${currency} på Vantorix. Köp ${token} för att sätta in pengar i din ${currency}-plånbok, sälj för att ta ut pengar.`,

  // Making offers and taking them
  maker_legend: () => (
    <VText>
      <VText bold>Maker (annonsör)</VText>: den som{' '}
      <ExternalLink href="/forum/post/14209-creating-ads-p2">lägger upp en annons</ExternalLink>&nbsp;för att köpa eller
      sälja krypto till sitt eget pris. Säljarens krypto låses när en affär startar.
    </VText>
  ),
  // Takes no values but is still a function, like maker_legend, so its elements are created when
  // it is called and not when the module loads.
  taker_legend: () => (
    <VText>
      <VText bold>Taker</VText>: den som väljer en annons och handlar till annonsörens pris.
    </VText>
  ),
  // The values are placed as JSX children, so an element works here as well as text. The per cent
  // sign is added here, so the fee must come without one: 0.5 reads '0.5%'. The {' '} keeps the
  // space before the fee, which JSX would drop at the line break.
  wholesale_banner_msg: ({ minTradeAmount, tradingFeePercent }: Nodes<'minTradeAmount' | 'tradingFeePercent'>) => (
    <VText>
      <VText bold>Vantorix Grosshandel</VText>&nbsp;är för affärer på {minTradeAmount} eller mer, med en fast avgift på{' '}
      {tradingFeePercent}%.
    </VText>
  ),
  // Makes the same offer as wholesale_banner_msg, but as a string. An element passed in would turn
  // into '[object Object]', so both values must be text or numbers.
  wholesale_landing_msg: ({ minTradeAmount, tradingFeePercent }: Values<'minTradeAmount' | 'tradingFeePercent'>) =>
    `Vantorix Grosshandel: handla för ${minTradeAmount} eller mer med en fast avgift på ${tradingFeePercent}%`,

  // News and press
  news_desc: () => (
    <VText>
      Det senaste om krypto. Vill du prata om det? Kom till vårt <ExternalLink href="/forum">forum</ExternalLink>.
    </VText>
  ),
  // Link target and visible text both come from marketingEmail(), so a new address needs no change
  // to the translation.
  for_all_media_inquiries_please_email_us: () => (
    <VText>
      Är du från pressen? Mejla oss på{' '}
      <Link href={`mailto:${marketingEmail()}`}>
        <VText color="purple">{marketingEmail()}</VText>
      </Link>
    </VText>
  ),

  // The market in its older drawings, and the one for gift cards
  landing_buy_sell_in_one_minute: ({ currency }: Nodes<'currency'>) => (
    <VText>Köp och sälj krypto för {currency} på några minuter</VText>
  ),
  // The coin's name follows the genitive 'säljarens' and is not inflected: 'Bitcoin' gives 'Vi
  // låser säljarens Bitcoin tills …'.
  brand_promise: ({ coinName }: Values<'coinName'>) => `Vi låser säljarens ${coinName} tills betalningen är bekräftad.`,
  buy_sell_crypto_with: 'Köp och sälj krypto med',
  instant_buy_switch_label: 'Direktköp',
  instant_buy_switch_title: 'Köp direkt från din plånbok',
  instant_buy_switch_title_v2_1: 'Handla direkt via din plånbok',
  instant_buy_switch_description: 'Betala från din plånbok och få din krypto genast.',
  instant_sell_switch_label: 'Direktsälj',
  instant_sell_switch_title: 'Sälj och få betalt i din plånbok',
  instant_sell_switch_description: 'Få betalt från köparens plånbok till din, utan banköverföring.',
  instant_trade_switch_note:
    'Visar bara annonser som betalas från plånbok till plånbok på Vantorix. Du väntar inte på någon banköverföring: när pengarna finns i köparens plånbok är affären klar på några sekunder.',
  // The card is what the buyer pays with, hence 'med'; the selling text below has 'för', since
  // there the card is what the seller gets.
  gift_cards_buy: ({ coinName }: Values<'coinName'>) => `Köp ${coinName} med presentkort`,
  gift_cards_sell: ({ coinName }: Values<'coinName'>) => `Sälj ${coinName} för presentkort`,
  quick_kyc_required: 'Verifiera din identitet för att handla med andra här.',
  quick_kyc_in_review: 'Vi granskar fortfarande dina dokument. Du kan handla så snart vi har godkänt dem.',
};
