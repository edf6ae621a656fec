/*
 * Gives the French wording for the entry pages of the person-to-person market: what it offers, who
 * makes and who takes an offer, instant trades, gift cards and identity checks. An entry is a
 * plain string, a function returning a string, or a function returning markup when the sentence
 * needs bold words or links. Unlike a table of plain text, it therefore loads the markup
 * components and the address helper at run time.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Link, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { p2pLanding as english } from '../en/p2pLanding';

/**
 * Markup entries are functions even when they take no values, as news_desc does. Reading such a
 * key without calling it yields a function and not something that can be rendered.
 */
export const p2pLanding: Translated<typeof english> = {
  // Coins and their prices
  hero_desc: ({ countryName, currency }: Values<'countryName' | 'currency'>) =>
    `Achetez et vendez des Bitcoin et d'autres cryptos entre particuliers (${countryName}). Payez par virement bancaire ou depuis votre portefeuille Vantorix en ${currency}.`,

  // The exchange's own tokens of currencies
  fiat_token_banner: ({ token, currency }: Values<'token' | 'currency'>) =>
    `1 ${token} représente 1 ${currency} sur Vantorix. Achetez des ${token} pour mettre de l'argent dans votre portefeuille ${currency}, vendez-en pour en retirer.`,

  // Making offers and taking them
  maker_legend: () => (
    <VText>
      <VText bold>Maker (annonceur)</VText> : la personne qui{' '}
      <ExternalLink href="/forum/post/14209-creating-ads-p2">publie une annonce</ExternalLink>&nbsp;pour acheter ou
      vendre des cryptos au prix qu'elle veut. Les cryptos du vendeur sont bloquées dès qu'une transaction s'ouvre.
    </VText>
  ),
  // The sentence ends on "prix du maker", a word that only maker_legend explains, so the two
  // legends belong side by side.
  taker_legend: () => (
    <VText>
      <VText bold>Taker</VText> : la personne qui choisit une annonce et accepte le prix du maker.
    </VText>
  ),
  // The values land as JSX children here, so they need not be strings. The percent sign is part of
  // the text: pass 0.2 to get "0.2%", not "0.2%" itself.
  wholesale_banner_msg: ({ minTradeAmount, tradingFeePercent }: Nodes<'minTradeAmount' | 'tradingFeePercent'>) => (
    <VText>
      <VText bold>Vantorix Wholesale</VText>&nbsp;est réservé aux transactions de {minTradeAmount} ou plus, avec des
      frais fixes de {tradingFeePercent}%.
    </VText>
  ),
  // The same facts as the banner, but as one string. An element passed here would turn into
  // "[object Object]", which is why the values are typed differently from the banner's.
  wholesale_landing_msg: ({ minTradeAmount, tradingFeePercent }: Values<'minTradeAmount' | 'tradingFeePercent'>) =>
    `Vantorix Wholesale : des transactions de ${minTradeAmount} ou plus, avec des frais fixes de ${tradingFeePercent}%`,

  // News and press
  news_desc: () => (
    <VText>
      Les dernières nouvelles des cryptos. Envie d'en parler ? Rejoignez notre{' '}
      <ExternalLink href="/forum">communauté</ExternalLink>.
    </VText>
  ),
  // The address is fetched for both the mailto target and the visible words, so the two can't
  // drift apart. JSX drops the white space around a line break, hence the explicit space after
  // "à".
  for_all_media_inquiries_please_email_us: () => (
    <VText>
      Pour toute demande de presse, écrivez-nous à{' '}
      <Link href={`mailto:${marketingEmail()}`}>
        <VText color="purple">{marketingEmail()}</VText>
      </Link>
    </VText>
  ),

  // The market in its older drawings, and the one for gift cards
  landing_buy_sell_in_one_minute: ({ currency }: Nodes<'currency'>) => (
    <VText>Achetez et vendez des cryptos en {currency} en quelques minutes</VText>
  ),
  // "les" needs a coin name that works as a masculine plural, as in "les BTC du vendeur"; it never
  // elides, so a vowel at the start does no harm.
  brand_promise: ({ coinName }: Values<'coinName'>) =>
    `Nous bloquons les ${coinName} du vendeur jusqu'à la confirmation du paiement.`,
  buy_sell_crypto_with: 'Acheter et vendre des cryptos avec',
  instant_buy_switch_label: 'Achat immédiat',
  instant_buy_switch_title: 'Acheter tout de suite depuis votre portefeuille',
  instant_buy_switch_title_v2_1: 'Acheter et vendre tout de suite avec votre portefeuille',
  instant_buy_switch_description: 'Payez depuis votre portefeuille et recevez vos cryptos tout de suite.',
  instant_sell_switch_label: 'Vente immédiate',
  instant_sell_switch_title: "Vendre et recevoir l'argent dans votre portefeuille",
  instant_sell_switch_description: "L'argent passe du portefeuille de l'acheteur au vôtre, sans virement bancaire.",
  instant_trade_switch_note:
    "Affiche seulement les annonces payées de portefeuille à portefeuille sur Vantorix. Il n'y a pas de virement à attendre : dès que l'argent est dans le portefeuille de l'acheteur, la transaction prend quelques secondes.",
  // The card is what the reader pays with, hence "avec".
  gift_cards_buy: ({ coinName }: Values<'coinName'>) => `Acheter des ${coinName} avec des cartes cadeaux`,
  // The card is what the reader gets for the coins, hence "contre"; copying "avec" from the entry
  // above would blur the direction.
  gift_cards_sell: ({ coinName }: Values<'coinName'>) => `Vendre des ${coinName} contre des cartes cadeaux`,
  quick_kyc_required: 'Vérifiez votre identité pour acheter et vendre ici.',
  quick_kyc_in_review:
    "Vos documents sont encore en cours de vérification. Vous pourrez acheter et vendre dès qu'ils seront acceptés.",
};
