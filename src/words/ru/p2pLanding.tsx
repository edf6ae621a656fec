/*
 * Words for the market's landing pages: its offers, wholesale trades, gift cards, wallet trades
 * and press contact. Entries with bold words or links are functions returning markup, and the
 * others are strings or functions returning strings, so a caller has to know which kind it gets
 * before placing it. Values typed as Nodes are set between tags, while those typed as Values
 * mostly go into template strings.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Link, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { p2pLanding as english } from '../en/p2pLanding';

/**
 * An entry with markup is a function even when it needs no values, so it is called with no
 * argument rather than read as a string.
 */
export const p2pLanding: Translated<typeof english> = {
  // Coins and their prices
  hero_desc: ({ countryName, currency }: Values<'countryName' | 'currency'>) =>
    `Покупайте и продавайте биткоины и другую криптовалюту. Страна: ${countryName}. Платите банковским переводом или из кошелька ${currency} на Vantorix.`,

  // The exchange's own tokens of currencies
  fiat_token_banner: ({ token, currency }: Values<'token' | 'currency'>) =>
    `1 ${token} соответствует 1 ${currency} на Vantorix. Купите ${token}, чтобы внести деньги в кошелёк ${currency}, продайте, чтобы их вывести.`,

  // Making offers and taking them
  maker_legend: () => (
    <VText>
      <VText bold>Мейкер (автор объявления)</VText>: тот, кто{' '}
      <ExternalLink href="/forum/post/14209-creating-ads-p2">размещает объявление</ExternalLink> о покупке или продаже
      криптовалюты по своей цене. Криптовалюта продавца переходит в резерв, когда открывается сделка.
    </VText>
  ),
  // The definition leans on the word «мейкер», which the entry above explains, so the two belong
  // side by side.
  taker_legend: () => (
    <VText>
      <VText bold>Тейкер</VText>: тот, кто выбирает объявление и заключает сделку по цене мейкера.
    </VText>
  ),
  // The percent sign is written here, so the fee comes as a bare number: 0.5 gives «0.5%». The
  // explicit space before the fee is needed because JSX drops whitespace around a line break.
  wholesale_banner_msg: ({ minTradeAmount, tradingFeePercent }: Nodes<'minTradeAmount' | 'tradingFeePercent'>) => (
    <VText>
      <VText bold>Vantorix Опт</VText>&nbsp;– для сделок от {minTradeAmount}, с фиксированной комиссией{' '}
      {tradingFeePercent}%.
    </VText>
  ),
  // The same offer as a plain string. Its values must be text or numbers, since an element put
  // into a template string would print as «[object Object]».
  wholesale_landing_msg: ({ minTradeAmount, tradingFeePercent }: Values<'minTradeAmount' | 'tradingFeePercent'>) =>
    `Vantorix Опт: сделки от ${minTradeAmount} с фиксированной комиссией ${tradingFeePercent}%`,

  // News and press
  news_desc: () => (
    <VText>
      Свежие новости криптовалют. Хотите обсудить? Присоединяйтесь к нашему{' '}
      <ExternalLink href="/forum">сообществу</ExternalLink>.
    </VText>
  ),
  // The address is fetched for both the link and the visible text, so the two cannot differ as
  // long as both calls stay.
  for_all_media_inquiries_please_email_us: () => (
    <VText>
      По всем вопросам для прессы пишите нам на{' '}
      <Link href={`mailto:${marketingEmail()}`}>
        <VText color="purple">{marketingEmail()}</VText>
      </Link>
    </VText>
  ),

  // The market in its older drawings, and the one for gift cards
  landing_buy_sell_in_one_minute: ({ currency }: Nodes<'currency'>) => (
    <VText>Покупайте и продавайте криптовалюту за {currency} за несколько минут</VText>
  ),
  // «продавца» follows the coin directly, so the name is read as the thing held: «Мы держим BTC
  // продавца в резерве».
  brand_promise: ({ coinName }: Values<'coinName'>) =>
    `Мы держим ${coinName} продавца в резерве, пока оплата не подтверждена.`,
  buy_sell_crypto_with: 'Покупайте и продавайте криптовалюту через',
  instant_buy_switch_label: 'Мгновенная покупка',
  instant_buy_switch_title: 'Мгновенная покупка из кошелька',
  instant_buy_switch_title_v2_1: 'Мгновенные сделки через кошелёк',
  instant_buy_switch_description: 'Платите из кошелька и сразу получайте криптовалюту.',
  instant_sell_switch_label: 'Мгновенная продажа',
  instant_sell_switch_title: 'Продажа с оплатой в кошелёк',
  instant_sell_switch_description: 'Деньги приходят из кошелька покупателя в ваш, без банковского перевода.',
  instant_trade_switch_note:
    'Показывает только объявления с оплатой из кошелька в кошелёк на Vantorix. Банковского перевода ждать не нужно: когда деньги уже в кошельке покупателя, сделка занимает секунды.',
  // Buying and selling each have a whole sentence, so no verb has to be passed in.
  gift_cards_buy: ({ coinName }: Values<'coinName'>) => `Купить ${coinName} за подарочные карты`,
  // Counterpart of the entry above; both take the coin undeclined, as in «Продать BTC за
  // подарочные карты».
  gift_cards_sell: ({ coinName }: Values<'coinName'>) => `Продать ${coinName} за подарочные карты`,
  quick_kyc_required: 'Подтвердите личность, чтобы заключать здесь сделки.',
  quick_kyc_in_review: 'Мы ещё проверяем ваши документы. Вы сможете заключать сделки, как только мы их примем.',
};
