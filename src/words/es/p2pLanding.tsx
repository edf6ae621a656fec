/*
 * Gives the Spanish texts for the landing pages of trading between people: the introduction, the
 * two roles in a trade, large trades, news and press contacts, and instant and gift card trading.
 * Entries that need bold text or links return markup, while the others are strings or functions
 * that return strings. The email address comes from a shared helper, so it is not written into the
 * wording.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Link, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { p2pLanding as english } from '../en/p2pLanding';

/**
 * Values and Nodes mark two kinds of arguments. Entries with Values build template strings, where
 * an element would turn into "[object Object]", while entries with Nodes place their arguments
 * inside markup, where elements can be rendered.
 */
export const p2pLanding: Translated<typeof english> = {
  // Coins and their prices
  hero_desc: ({ countryName, currency }: Values<'countryName' | 'currency'>) =>
    `Compra y vende Bitcoin y otras criptos con personas en ${countryName}. Paga por transferencia bancaria o desde tu cartera Vantorix en ${currency}.`,

  // The exchange's own tokens of currencies
  fiat_token_banner: ({ token, currency }: Values<'token' | 'currency'>) =>
    `1 ${token} representa 1 ${currency} en Vantorix. Compra ${token} para poner dinero en tu cartera en ${currency} y véndelos para sacarlo.`,

  // Making offers and taking them
  maker_legend: () => (
    <VText>
      <VText bold>Maker (anunciante)</VText>: quien{' '}
      <ExternalLink href="/forum/post/14209-creating-ads-p2">publica un anuncio</ExternalLink> para comprar o vender
      criptos al precio que quiere. Las criptos del vendedor se bloquean cuando se abre una operación.
    </VText>
  ),
  // The counterpart to maker_legend. It relies on the reader knowing the word maker, since it
  // explains the price as the maker's, so the two belong side by side.
  taker_legend: () => (
    <VText>
      <VText bold>Taker</VText>: quien elige un anuncio y opera al precio del maker.
    </VText>
  ),
  // The percent sign is part of the text, so the fee must be passed as a bare number: 0.5 gives
  // "0.5%", while "0.5%" would show the sign twice. The explicit space before the fee is needed
  // because JSX drops the line break there.
  wholesale_banner_msg: ({ minTradeAmount, tradingFeePercent }: Nodes<'minTradeAmount' | 'tradingFeePercent'>) => (
    <VText>
      <VText bold>Vantorix Wholesale</VText> es para operaciones de {minTradeAmount} o más, con una comisión fija del{' '}
      {tradingFeePercent}%.
    </VText>
  ),
  // Says the same as the banner but as a plain string, for places that cannot take markup. The
  // amount must arrive already formatted with its currency, because the text adds none.
  wholesale_landing_msg: ({ minTradeAmount, tradingFeePercent }: Values<'minTradeAmount' | 'tradingFeePercent'>) =>
    `Vantorix Wholesale: opera ${minTradeAmount} o más con una comisión fija del ${tradingFeePercent}%`,

  // News and press
  news_desc: () => (
    <VText>
      Lo más reciente sobre criptos. ¿Quieres comentarlo? Únete a nuestra{' '}
      <ExternalLink href="/forum">comunidad</ExternalLink>.
    </VText>
  ),
  // The helper is called once for the mailto target and once for the visible text, so both show
  // the same address. Both calls run when the message is built, not when the table is loaded.
  for_all_media_inquiries_please_email_us: () => (
    <VText>
      Para consultas de prensa, escríbenos a{' '}
      <Link href={`mailto:${marketingEmail()}`}>
        <VText color="purple">{marketingEmail()}</VText>
      </Link>
    </VText>
  ),

  // The market in its older drawings, and the one for gift cards
  landing_buy_sell_in_one_minute: ({ currency }: Nodes<'currency'>) => (
    <VText>Compra y vende criptos por {currency} en minutos</VText>
  ),
  // The article "el" is fixed before the coin, so the name has to read as masculine: "Bitcoin"
  // gives "Bloqueamos el Bitcoin del vendedor".
  brand_promise: ({ coinName }: Values<'coinName'>) =>
    `Bloqueamos el ${coinName} del vendedor hasta que se confirma el pago.`,
  buy_sell_crypto_with: 'Compra y vende criptos con',
  instant_buy_switch_label: 'Compra al instante',
  instant_buy_switch_title: 'Compra al instante desde tu cartera',
  instant_buy_switch_title_v2_1: 'Opera al instante con tu cartera',
  instant_buy_switch_description: 'Paga desde tu cartera y recibe tus criptos de inmediato.',
  instant_sell_switch_label: 'Venta al instante',
  instant_sell_switch_title: 'Vende y cobra en tu cartera',
  instant_sell_switch_description: 'El pago pasa de la cartera del comprador a la tuya, sin transferencia bancaria.',
  instant_trade_switch_note:
    'Muestra solo anuncios que se pagan de cartera a cartera en Vantorix. No hay que esperar una transferencia bancaria: cuando el dinero está en la cartera del comprador, la operación se completa en segundos.',
  // Buying and selling are separate sentences because the preposition changes too: "con" the cards
  // when they pay for the coin, "por" when they are received for it.
  gift_cards_buy: ({ coinName }: Values<'coinName'>) => `Comprar ${coinName} con tarjetas de regalo`,
  // With coinName "Bitcoin" it reads "Vender Bitcoin por tarjetas de regalo".
  gift_cards_sell: ({ coinName }: Values<'coinName'>) => `Vender ${coinName} por tarjetas de regalo`,
  quick_kyc_required: 'Verifica tu identidad para operar con personas aquí.',
  quick_kyc_in_review: 'Todavía estamos revisando tus documentos. Podrás operar en cuanto los aceptemos.',
};
