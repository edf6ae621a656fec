/*
 * Holds the French wording for the home page: the welcome text, coin prices, product tiles,
 * community figures, price alerts and the savings fund. Most entries are finished strings that can
 * be read straight from the table. The ones that depend on a value are functions taking a single
 * object with named fields and returning a plain string, so they have to be called first. Nothing
 * is computed, formatted or remembered here, so names and prices appear in the sentence just as
 * they arrive.
 */
import type { Translated, Values } from '@/i18n/table';
import type { home as english } from '../en/home';

/**
 * The English table is imported as a type only, so this annotation is worked out from it at
 * compile time while none of the English strings are loaded at run time. Add, rename or remove a
 * key in both tables together, and keep a function a function with the same field names. The
 * spelling of a key, mrv_comumutiy_channel included, is what a lookup goes by, so it can't be
 * changed in one place alone.
 */
export const home: Translated<typeof english> = {
  // The top of the page
  home_welcome: ({ currency }: Values<'currency'>) => `Achetez et vendez des cryptos en ${currency}`,
  // The country stands in brackets because French picks its preposition by country: "en France",
  // but "au Portugal" and "aux Pays-Bas". A bare name in brackets fits them all, so 'Portugal'
  // gives "Entre particuliers (Portugal)". Pass the name without an article or preposition.
  home_people: ({ country }: Values<'country'>) => `Entre particuliers (${country})`,
  home_fact_locked: "Nous bloquons les cryptos du vendeur jusqu'à la confirmation du paiement",
  home_fact_fast: "La plupart des transactions prennent moins d'une demi-heure",
  home_fact_support: 'En cas de problème, le service client tranche',
  home_buy: 'Acheter',
  home_sell: 'Vendre',
  home_see_offers: 'Voir les annonces',

  // Coin prices
  swing_coin_list: 'Prix des cryptos',
  popular_coin_list: 'Populaires',
  gainers_coin_list: 'En hausse',
  losers_coin_list: 'En baisse',
  coin_list_label_coin: 'Crypto',
  coin_list_label_view_all_coins: 'Voir toutes les cryptos',
  twenty_four_hour: '24 h',
  coin_list_one_day_volume: 'Volume sur 24 h',
  coin_list_seven_days: '7 jours',
  coin_list_none: "Aucune crypto ici aujourd'hui",
  coin_list_not_found: 'Aucune crypto trouvée',

  // What Vantorix offers
  promoted_trade_title: 'Acheter et vendre',
  promoted_trade_subtitle: 'Achat, vente et swap',
  promoted_earn_title: 'Gagner',
  promoted_earn_subtitle: 'Gagnez avec vos cryptos',
  promoted_none: "Rien dans votre pays pour l'instant",
  product_section_homepage_widget_lending_title: 'Emprunter et prêter',
  product_section_homepage_widget_lending_subtitle: 'Empruntez avec vos cryptos en garantie, sans les vendre',
  product_section_homepage_widget_gamehub_title: 'Espace jeux',
  product_section_homepage_widget_gamehub_subtitle: 'Jouez à de petits jeux et gagnez des cryptos',
  product_section_homepage_widget_landing_title: 'Acheter et vendre entre particuliers',
  product_section_homepage_widget_landing_subtitle:
    "Nous bloquons les cryptos du vendeur jusqu'à la confirmation du paiement",
  product_section_homepage_widget_swap_title: 'Échanger des cryptos',
  product_section_homepage_widget_swap_subtitle: 'Une crypto contre une autre en quelques secondes',
  product_section_homepage_pool_list_title: 'Pools de liquidité',
  product_section_homepage_pool_list_subtitle: 'Recevez une part des frais de swap',
  product_section_homepage_artuvo_launchpad_title: 'Projets créatifs',
  product_section_homepage_artuvo_launchpad_subtitle: "Participez aux revenus de films, de musique et d'œuvres d'art",
  product_section_homepage_reward_center_title: 'Récompenses',
  product_section_homepage_reward_center_subtitle: "Vos coupons, et ce qu'ils vous donnent",
  product_section_homepage_recurring_buy_title: 'Achat régulier',
  product_section_homepage_recurring_buy_subtitle: 'Achetez un peu chaque jour, chaque semaine ou chaque mois',
  product_section_homepage_widget_express_title: 'Achat et vente immédiats',
  product_section_homepage_widget_express_subtitle:
    'Saisissez un montant, et achetez ou vendez avec nous en quelques secondes',
  product_section_homepage_widget_buy_sell_usd_title: 'Acheter et vendre en dollars américains',
  product_section_homepage_widget_buy_sell_usd_subtitle: 'Des annonces du monde entier',
  product_section_homepage_widget_gift_card_title: 'Cartes cadeaux',
  product_section_homepage_widget_gift_card_subtitle: 'Échangez vos cartes cadeaux contre des cryptos',
  product_section_homepage_promoted_trading_title: 'Acheter et vendre',
  product_section_homepage_promoted_trading_subtitle: "Toutes les façons d'acheter, de vendre et d'échanger",
  product_section_homepage_promoted_earn_title: 'Gagner',
  product_section_homepage_promoted_earn_subtitle: 'Toutes les façons de gagner avec vos cryptos',

  // News and community
  register_now: 'Créer un compte',
  home_start_trading_title: 'Une première transaction ?',
  home_start_trading_cta: 'Commencer',
  mrv_community_join: 'Rejoignez notre communauté',
  mrv_comumutiy_channel: 'Choisissez le canal qui vous plaît',
  mrv_community_follower_title: 'Abonnés',
  mrv_community_follower_des: 'lisent nos nouvelles chaque jour',
  mrv_community_member_title: 'Membres',
  mrv_community_member_des: 'discutent dans nos groupes',
  mrv_community_email_title: 'Inscrits',
  mrv_community_email_des: 'reçoivent nos e-mails',
  mrv_community_trustpilot_title: 'Avis',
  mrv_community_trustpilot_des: 'de personnes qui achètent et vendent ici',

  // Price alerts
  button_create: 'Créer',
  price_alert_create: 'Créer une alerte de prix',
  alert_price: "Prix de l'alerte",
  name: 'Nom',
  // The text holds only the coin and the word for now, so 'BTC' gives "BTC maintenant". The price
  // itself isn't part of it and has to be shown next to it.
  price_alert_now: ({ coin }: Values<'coin'>) => `${coin} maintenant`,
  price_alert_which_price:
    "C'est le prix du marché, que suivent les alertes. Quand vous achetez ou vendez, vous pouvez payer un peu plus ou recevoir un peu moins.",
  price_alert_rises: 'Quand il monte à',
  price_alert_drops: 'Quand il descend à',
  // "Supprimée" is feminine because it agrees with "alerte", a word the sentence leaves out. The
  // price goes in unformatted, so it needs its separators and any currency beforehand: 'BTC/USDT'
  // and '60 000' give "Supprimée : BTC/USDT à 60 000".
  price_alert_deleted: ({ pair, price }: Values<'pair' | 'price'>) => `Supprimée : ${pair} à ${price}`,
  price_alert_undo: 'Rétablir',
  price_alert_none:
    'Aucune alerte de prix pour le moment. Saisissez un prix ci-dessus et nous vous préviendrons quand il sera atteint.',

  // The savings fund
  fund_vantorix_cooperate_with_mirvalo: 'Vantorix et Mirvalo',
  fund_vantorix_investing_with_350_cryptocurrencies: 'Investir dans 350 cryptos',
  fund_instant_usdt_transfer_zero_fee: 'Envoyez des USDT entre les deux applications, tout de suite et sans frais',
  fund_join_mirvalo_community: 'Rejoindre la communauté Mirvalo',
  fund_scan_to_download: 'Scannez pour télécharger',
  fund_ios_and_android: 'Pour iPhone et Android',
};
