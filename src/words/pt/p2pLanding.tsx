/*
 * Supplies the Portuguese wording for the person-to-person market's landing pages, its wholesale
 * offer, its news and press notes and its instant trade switches. Plain strings, functions
 * returning strings and functions returning JSX stand side by side, depending on whether a text
 * needs values, links or bold type. The JSX entries produce elements that have to be rendered, so
 * they cannot serve where a bare string is required, such as a page title.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Link, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { p2pLanding as english } from '../en/p2pLanding';

export const p2pLanding: Translated<typeof english> = {
  // Coins and their prices
  hero_desc: ({ countryName, currency }: Values<'countryName' | 'currency'>) =>
    `Compre e venda Bitcoin e outras criptos de pessoa para pessoa. Mercado: ${countryName}. Pague por transferência bancária ou com sua carteira Vantorix em ${currency}.`,

  // The exchange's own tokens of currencies
  fiat_token_banner: ({ token, currency }: Values<'token' | 'currency'>) =>
    `1 ${token} equivale a 1 ${currency} no Vantorix. Compre ${token} para colocar dinheiro na sua carteira em ${currency} e venda para retirar.`,

  // Making offers and taking them
  maker_legend: () => (
    <VText>
      <VText bold>Maker (anunciante)</VText>: quem{' '}
      <ExternalLink href="/forum/post/14209-creating-ads-p2">publica um anúncio</ExternalLink>&nbsp;para comprar ou
      vender criptos pelo preço que quer. As criptos do vendedor ficam bloqueadas quando uma negociação é aberta.
    </VText>
  ),
  // Relies on maker_legend for the meaning of 'maker', so the two legends belong next to each
  // other on the page.
  taker_legend: () => (
    <VText>
      <VText bold>Taker</VText>: quem escolhe um anúncio e negocia pelo preço do maker.
    </VText>
  ),
  // The values stand as JSX children. The percent sign is part of the wording: 0.5 becomes '0.5%',
  // and a value bringing its own sign would show it twice. The {' '} keeps a space that JSX would
  // drop at the line break.
  wholesale_banner_msg: ({ minTradeAmount, tradingFeePercent }: Nodes<'minTradeAmount' | 'tradingFeePercent'>) => (
    <VText>
      <VText bold>Vantorix Wholesale</VText>&nbsp;é para negociações a partir de {minTradeAmount}, com taxa fixa de{' '}
      {tradingFeePercent}%.
    </VText>
  ),
  // The same message as a bare string. An element passed into this template literal would come out
  // as '[object Object]', so it needs text or numbers.
  wholesale_landing_msg: ({ minTradeAmount, tradingFeePercent }: Values<'minTradeAmount' | 'tradingFeePercent'>) =>
    `Vantorix Wholesale: negocie ${minTradeAmount} ou mais com taxa fixa de ${tradingFeePercent}%`,

  // News and press
  news_desc: () => (
    <VText>
      As últimas notícias sobre criptos. Quer conversar sobre elas? Participe da nossa{' '}
      <ExternalLink href="/forum">comunidade</ExternalLink>.
    </VText>
  ),
  // The mailto target and the visible text both come from marketingEmail, so they cannot drift
  // apart when the address changes.
  for_all_media_inquiries_please_email_us: () => (
    <VText>
      Para assuntos de imprensa, escreva para{' '}
      <Link href={`mailto:${marketingEmail()}`}>
        <VText color="purple">{marketingEmail()}</VText>
      </Link>
    </VText>
  ),

  // The market in its older drawings, and the one for gift cards
  landing_buy_sell_in_one_minute: ({ currency }: Nodes<'currency'>) => (
    <VText>Compre e venda criptos com {currency} em minutos</VText>
  ),
  // 'O valor em' carries the grammar, so the coin's name can follow without an article that would
  // have to match its gender.
  brand_promise: ({ coinName }: Values<'coinName'>) =>
    `Bloqueamos o valor em ${coinName} do vendedor até o pagamento ser confirmado.`,
  buy_sell_crypto_with: 'Compre e venda criptos com',
  instant_buy_switch_label: 'Compra na hora',
  instant_buy_switch_title: 'Compre na hora com sua carteira',
  instant_buy_switch_title_v2_1: 'Negocie na hora pela sua carteira',
  instant_buy_switch_description: 'Pague com sua carteira e receba suas criptos na hora.',
  instant_sell_switch_label: 'Venda na hora',
  instant_sell_switch_title: 'Venda e receba na sua carteira',
  instant_sell_switch_description: 'O pagamento vai da carteira do comprador para a sua, sem transferência bancária.',
  instant_trade_switch_note:
    'Mostra só anúncios pagos de carteira para carteira no Vantorix. Você não espera nenhuma transferência bancária: com o dinheiro na carteira do comprador, a negociação termina em segundos.',
  // Gift cards are what the user pays with here, hence 'com'.
  gift_cards_buy: ({ coinName }: Values<'coinName'>) => `Comprar ${coinName} com cartões-presente`,
  // Gift cards are what the user gets here, hence 'por'. Swapping the two prepositions would turn
  // the direction of the trade around.
  gift_cards_sell: ({ coinName }: Values<'coinName'>) => `Vender ${coinName} por cartões-presente`,
  quick_kyc_required: 'Verifique sua identidade para negociar com pessoas aqui.',
  quick_kyc_in_review: 'Ainda estamos conferindo seus documentos. Você poderá negociar assim que eles forem aceitos.',
};
