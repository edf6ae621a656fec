/*
 * Supplies the French wording for the company's public texts: who it is, how a trade is protected,
 * the products, the apps, the press, partners and the Bitcoin converter. Fixed wording is stored
 * as plain strings, while a sentence that needs a coin, a currency or a pair to convert is an
 * arrow function that fills it in when called. The table is typed against its English counterpart,
 * which is imported as a type only, so importing it for that purpose loads no English text at run
 * time. Nothing is calculated or formatted here, so values must arrive ready to be read.
 */
import type { Translated, Values } from '@/i18n/table';
import type { company as english } from '../en/company';

/**
 * Keys are identifiers and stay untranslated, even where one is a whole English sentence such as
 * 'Internal server error'; those need quotes because they contain spaces, and changing a single
 * letter or full stop makes a different key. Several entries repeat the same promise: the seller's
 * coins are blocked before the buyer pays and handed over once the seller confirms. It stands in
 * vantorixDetail, about_us_between_text and the escrow_ entries, so a change to the trading rules
 * has to reach each of them, or the texts will contradict one another.
 */
export const company: Translated<typeof english> = {
  // Who we are
  canoTitle: 'Acheter et vendre entre particuliers',
  // The coin is inserted twice, after "des" and after "les", so it has to be a plural or a code
  // that does not vary. With coin 'USDT' the text reads "y vend des USDT directement, et nous
  // gardons les USDT du vendeur". A singular name would break the agreement in both places. The
  // backticks also let the apostrophe in "jusqu'à" stand without escaping.
  vantorixDetail: ({ coin }: Values<'coin'>) =>
    `Vantorix est un marché entre particuliers : chacun y achète et y vend des ${coin} directement, et nous gardons les ${coin} du vendeur bloqués jusqu'à la confirmation du paiement.`,
  vantorixGrowth:
    "Nous avons commencé en 2014. Aujourd'hui, on achète et on vend ici au Vietnam, au Nigeria, en Afrique du Sud, en Inde et dans d'autres pays, chacun avec sa monnaie.",
  about_contact: 'Vous pouvez nous écrire :',
  about_assistance: "Quand vous avez besoin d'aide",
  about_law_enforcement: 'Pour la police et les tribunaux',
  about_marketing: 'Pour la presse et les partenaires',
  about_us_title: "Votre argent, d'une personne à l'autre",
  about_us_text:
    "Vantorix est un marché où des particuliers s'achètent et se vendent des cryptos, avec l'argent et la banque qu'ils utilisent déjà.",
  about_us_between_title: "Nous sommes entre l'acheteur et le vendeur",
  about_us_between_text:
    "Les cryptos du vendeur sont bloquées avant que l'acheteur paie. Elles vont à l'acheteur quand le vendeur confirme le paiement. En cas de problème, notre service client examine les preuves des deux côtés et tranche.",
  our_story_in_number: 'Notre histoire en chiffres',
  years_in_business: "Années d'activité",
  trading_volume: "Échangé jusqu'ici",
  supported_countries: 'Pays',
  our_core_values: 'Ce qui compte pour nous',
  value_clear: 'Clair',
  value_clear_text: 'Vous voyez le prix, nos frais et ce que vous recevez avant de confirmer.',
  value_fair: 'Juste',
  value_fair_text: 'Les mêmes règles valent pour tous et, en cas de litige, les deux côtés sont entendus.',
  value_careful: 'Prudent',
  value_careful_text: "Vous confirmez chaque retrait avant qu'il quitte votre portefeuille.",
  value_near: 'Proche de vous',
  value_near_text:
    'Votre monnaie, les moyens de paiement de chez vous, et une application qui fonctionne sur un téléphone simple.',
  about_us_fees_title: "Comment nous gagnons de l'argent",
  about_us_fees_text:
    'Nous prenons des frais sur une partie de ce que vous faites ici. Vous les voyez avant de confirmer, et tous nos frais sont sur une seule page.',
  about_us_fees_link: 'Voir tous les frais',
  about_us_rules_title: 'Des règles lisibles',
  about_us_rules_text:
    "Ce que nous promettons, ce que nous vous demandons, ce que nous faisons de vos données, et comment nous tenons l'argent volé à l'écart.",
  cano_h1_careers: 'Travaillez avec nous',
  join_our_team: "Rejoindre l'équipe",
  join_our_team_description:
    'Nous construisons une plateforme à laquelle on confie son argent. Voyez où vous pourriez aider.',

  // How a trade is protected
  escrowedCanoTitle: 'Protection des transactions',
  escrow_intro: "Pendant que l'acheteur paie, nous gardons les cryptos, et aucun des deux côtés ne peut y toucher.",
  escrow_lock: 'Les cryptos sont bloquées',
  escrow_lock_text:
    "Nous bloquons d'abord les cryptos du vendeur ; l'acheteur voit seulement ensuite où payer. Le vendeur ne peut ni les dépenser ni les retirer.",
  escrow_pay: "L'acheteur paie le vendeur",
  escrow_pay_text:
    "L'argent va directement de l'un à l'autre, comme prévu dans l'annonce. La transaction indique le compte, le montant exact et le temps pour payer.",
  escrow_release: "Le vendeur remet les cryptos à l'acheteur",
  escrow_release_text:
    "Une fois l'argent arrivé, le vendeur le confirme, et les cryptos sont dans le portefeuille de l'acheteur.",
  escrow_trouble: 'En cas de problème',
  escrow_unpaid: "L'acheteur ne paie pas",
  escrow_unpaid_text:
    "La transaction est annulée quand le temps est écoulé, et le vendeur récupère les cryptos. Si vous achetez, confirmez donc votre paiement dès que vous avez envoyé l'argent.",
  escrow_unreleased: 'Le vendeur ne remet pas les cryptos',
  escrow_unreleased_text:
    'Ouvrez un litige. Les cryptos restent bloquées pendant que notre service client examine les preuves des deux côtés et tranche.',
  escrow_limits: 'Ce que nous ne pouvons pas protéger',
  escrow_limits_text:
    "Des cryptos remises à l'acheteur ne peuvent pas être reprises. Vérifiez donc votre propre compte bancaire avant de les remettre : une capture d'écran ou un message ne prouve rien. Et ce que vous convenez en dehors de la discussion de la transaction ne compte pas en cas de litige.",
  escrow_rules: 'Lire les règles des transactions',

  // What we offer
  product_market_title: 'Acheter et vendre',
  product_market_tagline: 'Entre vrais particuliers, avec votre monnaie',
  // The currency follows "en" with no article, so a code or a bare name fits: 'EUR' gives
  // "Comparez les annonces en EUR". The end of the sentence ties receiving the coins to the
  // seller's confirmation, not to the moment the buyer pays, in line with the escrow_ entries
  // above.
  product_market_text: ({ currency }: Values<'currency'>) =>
    `Comparez les annonces en ${currency}, payez comme vous voulez, et recevez vos cryptos une fois que le vendeur a confirmé le paiement.`,
  explore_now: 'Découvrir',
  explore_more: 'Voir plus',
  convert_everything_instantly: 'Échanger une crypto contre une autre',
  swap_product_description: 'Vous voyez le prix et les frais avant de confirmer.',
  liquidity: 'Pools',
  boost_your_passive_income: 'Recevez une part des frais de swap',
  liquidity_product_description:
    'Mettez des cryptos dans un pool. Plus on y fait de swaps, plus vous gagnez. Les prix peuvent aussi évoluer contre vous.',
  borrow_and_lend_crypto_in_a_second: 'Prêtez des cryptos, ou empruntez en les mettant en garantie',
  lending_product_description:
    'Prêtez ce que vous avez et recevez des intérêts, ou mettez-le en garantie pour un emprunt.',
  wallet: 'Portefeuille',
  safely_store_your_crypto: 'Toutes vos cryptos au même endroit',
  wallet_product_description: 'Déposez, retirez et envoyez des cryptos, et suivez leur valeur.',

  // The apps
  vantorix_apps: 'Vantorix sur votre téléphone',
  trade_anytime_anywhere: 'Achetez et vendez où que vous soyez',

  apps_scan: 'Scannez ceci avec votre téléphone',
  apps_google_play: 'Disponible sur Google Play',
  apps_app_store: "Télécharger dans l'App Store",
  apps_already_here: "Vous utilisez déjà l'application.",

  // The press
  canoTitleMedia: 'Ce que la presse écrit sur Vantorix',
  exchangesListedOn: 'Où nos prix sont affichés',
  press_none: "Pas encore d'article. Quand la presse parlera de nous, vous pourrez le lire ici.",
  media_contact: 'Pour la presse',
  media_contact_text: "Une question, ou envie de parler à l'un de nous ? Écrivez-nous :",
  vantorix_in_the_news: "Vantorix dans l'actualité",
  vantorix_in_media: 'Ce que la presse écrit',
  vantorix_in_media_description: "Lisez ce que d'autres disent de nous.",

  // Reaching us
  love_to_hear_from_you: 'Nous sommes heureux de vous lire.',
  contact_address: 'Adresse',
  email: 'E-mail',
  contact_phone_number: 'Numéro de téléphone',

  // Partners
  partners_intro: 'Vous aimeriez travailler avec nous ? Dites-nous qui vous êtes et ce que vous avez en tête.',
  partners_name: 'Votre nom',
  partners_name_missing: 'Saisissez votre nom.',
  partners_company: 'Entreprise (facultatif)',
  partners_message: 'Ce que vous avez en tête',
  partners_message_missing: "Dites-nous de quoi il s'agit.",
  'Thanks for your message. We will contact you shortly for further discussion.':
    'Merci de votre message. Nous vous contacterons bientôt pour en parler.',
  'Internal server error': 'Un problème est survenu de notre côté. Réessayez.',
  partner_program_title: 'Faites connaître Vantorix',
  partner_program_text:
    'Vous écrivez, vous enseignez ou vous animez une communauté ? Rejoignez le programme, et notre équipe vous écrira pour voir ce que nous pouvons faire ensemble.',
  partner_program_join: 'Rejoindre le programme',
  partner_program_joined: 'Vous êtes partenaire',
  partner_program_joined_text: 'Notre équipe partenaires a votre adresse e-mail et vous écrira.',

  // A country's own page
  register_enjoy_0_fees: 'Créer un compte',
  country_pay_with: 'Acheter avec :',
  country_others: 'Autres pays :',
  converter_note: 'Au taux du jour. Chaque annonce a son propre prix.',

  // What Bitcoin costs
  converter_head: ({ currency }: Values<'currency'>) => `Le Bitcoin en ${currency}`,
  // One value fills three positions, after "vos", "les" and "en". The first two call for a plural,
  // so a code such as 'EUR' works everywhere ("valent vos EUR", "convertit les EUR en Bitcoin",
  // "les Bitcoin en EUR"), whereas a singular currency name would be wrong in the first two.
  // "Bitcoin" itself is fixed in the wording, so the entry cannot serve another coin.
  converter_desc: ({ currency }: Values<'currency'>) =>
    `Voyez combien de Bitcoin valent vos ${currency}. Notre calculateur convertit les ${currency} en Bitcoin et les Bitcoin en ${currency}, au taux actuel.`,
  // Takes the same form of currency as converter_head: 'EUR' gives "Prix du Bitcoin en EUR".
  popular_price_conversions_head: ({ currency }: Values<'currency'>) => `Prix du Bitcoin en ${currency}`,
  // The wording promises the day's rate for a selection of amounts, but the amounts themselves are
  // not part of the sentence; only the currency is filled in.
  popular_price_conversions_desc: ({ currency }: Values<'currency'>) =>
    `Ce que vaut le Bitcoin en ${currency} au taux du jour, pour les montants les plus recherchés.`,
  // Both sides are inserted as they come, and the order decides the direction of the conversion:
  // from '1 BTC' and to 'EUR' give "1 BTC en EUR". Any amount has to be part of the value already,
  // since there is no separate place for it.
  popular_conversion_sub_head: ({ from, to }: Values<'from' | 'to'>) => `${from} en ${to}`,
  // The quantity is fixed at 1 BTC, so the figures shown under this wording must be the price of
  // one whole coin per day, not of some other amount.
  converter_week: ({ currency }: Values<'currency'>) => `1 BTC en ${currency}, jour par jour`,
};
