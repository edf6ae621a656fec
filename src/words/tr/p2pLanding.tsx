/*
 * Supplies the Turkish texts for the landing pages of the market between users, including the
 * wholesale and gift card offers, instant wallet trades, news and press contact. Entries that need
 * bold words, links or colour return markup, and the others return strings. The two kinds also
 * type their parameters differently, depending on whether a value is placed inside markup or
 * joined into a string.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Link, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { p2pLanding as english } from '../en/p2pLanding';

/**
 * Entries with markup are functions even when they take no parameters, so their elements are made
 * when called and not when the module loads.
 */
export const p2pLanding: Translated<typeof english> = {
  // Coins and their prices
  hero_desc: ({ countryName, currency }: Values<'countryName' | 'currency'>) =>
    `${countryName} kullanıcılarıyla Bitcoin ve diğer coinleri alıp satın. Banka havalesiyle veya Vantorix ${currency} cüzdanınızdan ödeyin.`,

  // The exchange's own tokens of currencies
  fiat_token_banner: ({ token, currency }: Values<'token' | 'currency'>) =>
    `Vantorix'te 1\u00a0${token}, 1\u00a0${currency} yerine geçer. ${currency} cüzdanınıza para koymak için ${token} alın, para çekmek için satın.`,

  // Making offers and taking them
  maker_legend: () => (
    <VText>
      <VText bold>Maker (ilan veren)</VText>:{' '}
      <ExternalLink href="/forum/post/14209-creating-ads-p2">İlan veren</ExternalLink>&nbsp;ve böylece coinleri istediği
      fiyattan alıp satan kişi. İşlem açılınca satıcının coinleri kilitlenir.
    </VText>
  ),
  // Mirrors the maker's legend: the maker sets the price, the taker accepts it. Both keep the
  // English term and explain it in brackets.
  taker_legend: () => (
    <VText>
      <VText bold>Taker (ilanı seçen)</VText>: Bir ilan seçip ilan verenin fiyatından işlem yapan kişi.
    </VText>
  ),
  // The values go in as children of the markup, so they need not be strings. The percent sign is
  // part of the text and stands before the number, as Turkish writes it: pass 0.5, not "0.5%", to
  // get "%0.5". The explicit space keeps the number apart from the next line's word.
  wholesale_banner_msg: ({ minTradeAmount, tradingFeePercent }: Nodes<'minTradeAmount' | 'tradingFeePercent'>) => (
    <VText>
      <VText bold>Vantorix Toptan</VText>&nbsp;{minTradeAmount} ve üzeri işlemler içindir; ücret %{tradingFeePercent}{' '}
      olarak sabittir.
    </VText>
  ),
  // The same offer as a plain string. Here the values are joined into a template, where a React
  // element would turn into "[object Object]", so the banner's parameters can't simply be reused
  // if they hold markup.
  wholesale_landing_msg: ({ minTradeAmount, tradingFeePercent }: Values<'minTradeAmount' | 'tradingFeePercent'>) =>
    `Vantorix Toptan: %${tradingFeePercent} sabit ücretle ${minTradeAmount} ve üzeri işlem yapın`,

  // News and press
  news_desc: () => (
    <VText>
      Coin dünyasından son haberler. Konuşmak ister misiniz? <ExternalLink href="/forum">Topluluğumuza</ExternalLink>{' '}
      katılın.
    </VText>
  ),
  // The address comes from one function for both the link target and the visible text, so the two
  // cannot drift apart.
  for_all_media_inquiries_please_email_us: () => (
    <VText>
      Basınla ilgili tüm sorularınız için bize e-posta gönderin:{' '}
      <Link href={`mailto:${marketingEmail()}`}>
        <VText color="purple">{marketingEmail()}</VText>
      </Link>
    </VText>
  ),

  // The market in its older drawings, and the one for gift cards
  landing_buy_sell_in_one_minute: ({ currency }: Nodes<'currency'>) => (
    <VText>Dakikalar içinde {currency} ile coin alın ve satın</VText>
  ),
  // With "Bitcoin" it begins "Satılan Bitcoin, ödeme onaylanana kadar"; the participle before the
  // coin makes clear that the seller's coins are the ones locked.
  brand_promise: ({ coinName }: Values<'coinName'>) =>
    `Satılan ${coinName}, ödeme onaylanana kadar bizde kilitli kalır.`,
  buy_sell_crypto_with: 'Coin alıp satmak için',
  instant_buy_switch_label: 'Anında alış',
  instant_buy_switch_title: 'Cüzdanınızdan anında alın',
  instant_buy_switch_title_v2_1: 'Cüzdanınızla anında işlem yapın',
  instant_buy_switch_description: 'Cüzdanınızdan ödeyin, coinlerinizi hemen alın.',
  instant_sell_switch_label: 'Anında satış',
  instant_sell_switch_title: 'Satış bedelini cüzdanınıza alın',
  instant_sell_switch_description: 'Para, banka havalesi olmadan alıcının cüzdanından sizinkine gelir.',
  instant_trade_switch_note:
    "Yalnızca Vantorix'te cüzdandan cüzdana ödenen ilanları gösterir. Beklenecek bir banka havalesi yoktur: Para alıcının cüzdanına geldikten sonra işlem saniyeler içinde tamamlanır.",
  // The card is what the user pays with, hence "Hediye kartıyla"; the selling text below turns
  // this round.
  gift_cards_buy: ({ coinName }: Values<'coinName'>) => `Hediye kartıyla ${coinName} al`,
  // Here the card is what the user receives in exchange for the coin, hence "karşılığında" and not
  // "ile".
  gift_cards_sell: ({ coinName }: Values<'coinName'>) => `Hediye kartı karşılığında ${coinName} sat`,
  quick_kyc_required: 'Buradaki kullanıcılarla işlem yapmak için kimliğinizi doğrulayın.',
  quick_kyc_in_review: 'Belgelerinizi hâlâ kontrol ediyoruz. Kabul eder etmez işlem yapabilirsiniz.',
};
