/*
 * Supplies the French titles and short summaries of the site's pages, looked up by key. Texts that
 * never vary are plain strings. Texts that depend on a country, currency or coin are arrow
 * functions that take one object of named values and return the finished sentence, so code that
 * reads a key has to cope with both shapes. The table holds no state, and its imports are types
 * alone, which vanish at run time.
 */
import type { Translated, Values } from '@/i18n/table';
import type { navigationHeads as english } from '../en/navigationHeads';

/**
 * The type is built from the English table, so a key or a value name changes in both tables
 * together. Values are picked up by property name: a caller that got past the type check with a
 * misspelt name would put the word "undefined" into a page title.
 */
export const navigationHeads: Translated<typeof english> = {
  // The currency follows "en" without an article, so a code such as EUR or CAD fits as it is and
  // the title ends in "cryptos en EUR".
  cano_title_home: ({ country_currency }: Values<'country_currency'>) =>
    `Vantorix : acheter et vendre des cryptos en ${country_currency}`,
  // The country stands in brackets because French prepositions change with the country: en France,
  // au Canada, aux États-Unis. With EUR and France the text reads "en EUR, entre particuliers
  // (France)", and no grammar table is needed.
  cano_desc_home: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `Achetez et vendez des Bitcoin et d'autres cryptos en ${country_currency}, entre particuliers (${country_name}). Nous bloquons les cryptos du vendeur jusqu'à la confirmation du paiement.`,
  // "des" keeps its form before any coin, whereas "de" would have to become "d'" before a vowel:
  // "des BTC" and "des ETH" are both right. Rewording towards "de" brings that case back.
  cano_title_root_landing: ({ coin, country_currency }: Values<'coin' | 'country_currency'>) =>
    `Acheter et vendre des ${coin} en ${country_currency}`,
  cano_desc_root_landing:
    "Comparez les annonces de vrais particuliers et payez comme vous voulez. Nous bloquons les cryptos du vendeur jusqu'à la confirmation du paiement.",
  cano_title_gift_cards: 'Acheter et vendre des Bitcoin avec des cartes cadeaux',
  cano_desc_gift_cards:
    'Échangez vos cartes cadeaux contre des Bitcoin avec des personnes dont vous pouvez lire les avis.',
  // Brackets again spare the preposition, so Canada gives "cryptos (Canada)". Write the bare
  // country name in, without "le" or "la".
  cano_title_sublanding: ({ country_name }: Values<'country_name'>) =>
    `Acheter et vendre des cryptos (${country_name})`,
  // Currency and country are two separate values, and nothing here checks that they belong
  // together. The caller picks the pair, for example EUR with France for "en EUR (France)".
  cano_desc_sublanding: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `Achetez et vendez des cryptos en ${country_currency} (${country_name}).`,
  // Only the currency varies, so converter pages for two countries that share EUR come out with
  // the same title.
  cano_title_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `Convertisseur de cryptos en ${country_currency}`,
  // The text promises a current value but contains no rate, so it doesn't go stale when prices
  // move.
  cano_desc_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `Voyez combien valent vos cryptos en ${country_currency} en ce moment.`,
  cano_title_forum_all: 'Forum Vantorix',
  cano_desc_forum_all: 'Actualités, guides et questions sur les cryptos, par la communauté Vantorix.',
  cano_title_forum_news: 'Actualités des cryptos',
  cano_desc_forum_news: 'Ce qui se passe sur le marché des cryptos, en mots simples.',
  cano_title_forum_knowledge: 'Comprendre les cryptos',
  cano_desc_forum_knowledge: 'De courts guides sur les cryptos, les portefeuilles et les transactions sûres.',
  cano_title_forum_discussion: "Ce que l'on demande sur les cryptos",
  cano_desc_forum_discussion:
    'Questions et récits de personnes qui achètent, vendent et utilisent des cryptos tous les jours.',
  cano_title_forum_blog: 'Le blog de Vantorix',
  cano_desc_forum_blog: 'Comment les choses fonctionnent ici, par les personnes qui les font.',
  cano_title_forum_announcement: 'Annonces de Vantorix',
  cano_desc_forum_announcement: 'Les nouveautés, les changements et nos heures de réponse.',
  cano_title_forum_game: 'Énigmes sur les cryptos',
  cano_desc_forum_game:
    'De courtes énigmes sur les cryptos, les adresses et les prix. Écrivez votre réponse en dessous.',
  cano_title_forum_fendara: 'Fendara : les cryptos pour débutants',
  cano_desc_forum_fendara: 'De courtes leçons sur les cryptos, de votre premier achat à votre premier swap.',
  cano_title_forum_artuvo: 'Artuvo : les projets créatifs expliqués',
  cano_desc_forum_artuvo:
    "Ce que vous recevez quand vous participez aux revenus d'un film, d'une chanson ou d'une image.",
  cano_title_forum_go_solvira: 'Solvira',
  cano_desc_forum_go_solvira: 'Les nouvelles de Solvira.',
  cano_title_forum_go_spin_to_win: 'La roue des gains',
  cano_desc_forum_go_spin_to_win: "Comment fonctionne la roue, et ce qu'un lot ne coûte jamais.",
  cano_title_forum_distributor: 'Pour les distributeurs',
  cano_desc_forum_distributor: "Comment expliquer les cryptos aux autres, et ce que l'on peut promettre.",
  cano_desc_kovra_ref_link:
    'Minez des KOVRA gratuitement sur votre téléphone. Invitez des amis et gagnez plus ensemble.',
  cano_title_invest_landing: 'Investir dans les cryptos',
  cano_desc_invest_landing: 'Choisissez une crypto et un montant, puis suivez votre investissement au même endroit.',
  cano_title_swap_landing: 'Échanger des cryptos',
  cano_desc_swap_landing:
    'Échangez une crypto contre une autre en quelques secondes. Vous voyez les frais avant de confirmer.',
  cano_title_pool: 'Pools de liquidité',
  cano_desc_pool: 'Ajoutez vos cryptos à un pool et recevez une part de ses frais de swap.',
  // The value is called currency here, not country_currency as in the landing page entries above;
  // the two names can't be swapped. The code stands right after "agent", which avoids choosing
  // between "de" and "d'".
  fiat_agency_title: ({ currency }: Values<'currency'>) => `Devenir agent ${currency}`,
  // "des" makes the currency plural. A code such as EUR takes that unchanged, while a written-out
  // singular would read "des euro".
  fiat_agency_description: ({ currency }: Values<'currency'>) =>
    `Aidez les autres à déposer et à retirer des ${currency}. Vous choisissez votre prix et gardez la différence.`,
  cano_title_root_lending: 'Emprunter et prêter',
  cano_desc_root_lending:
    'Empruntez avec vos cryptos en garantie, sans les vendre, ou prêtez-les et recevez des intérêts.',
  cano_desc_root_careers: 'Les postes à pourvoir chez Vantorix. Venez construire avec nous.',
  cano_desc_root_press: 'Actualités, chiffres et images de Vantorix pour la presse.',
  cano_desc_root_postDetails: 'Un article du forum Vantorix.',
  cano_seo_title_root_about: 'À propos de Vantorix : qui dirige la plateforme',
  // The matching title is stored under cano_seo_title_root_about, with "seo" in its prefix. A
  // lookup that derives the title key by replacing "desc" with "title" would not find it.
  cano_desc_root_about: ({ country_name }: Values<'country_name'>) =>
    `Vantorix est un marché où des particuliers (${country_name}) s'achètent et se vendent des cryptos. Découvrez qui le dirige et comment nous joindre.`,
  cano_title_root_quick_buy_sell: 'Achat et vente rapides',
  cano_desc_root_quick_buy_sell: 'Saisissez un montant et nous trouvons la meilleure annonce pour vous.',
  cano_title_artuvo: 'Artuvo : investir dans des projets créatifs',
  cano_desc_artuvo: "Participez aux revenus de films, de musique et d'œuvres d'art grâce aux NFT d'Artuvo.",
  cano_title_gamehub: 'Espace jeux : jouer et gagner',
  cano_desc_gamehub: 'Jouez à de petits jeux et gagnez des cryptos.',
  cano_desc_contact_us: 'Comment joindre Vantorix : adresse, e-mail et numéro de téléphone.',
  cano_desc_root_partners: 'Travaillez avec Vantorix : dites-nous qui vous êtes et ce que vous avez en tête.',
  cano_desc_root_apps_download:
    "Installez l'application Vantorix sur votre téléphone et échangez des cryptos où que vous soyez.",
  cano_desc_root_escrowService:
    "Nous bloquons les cryptos du vendeur jusqu'à la confirmation du paiement. Comment cela fonctionne, et que faire en cas de problème.",
  vantorix_products_explain: 'Ce que vous pouvez faire avec vos cryptos et votre argent sur Vantorix.',
  cano_title_aml: 'Règles de lutte contre le blanchiment',
  cano_desc_aml: "Comment Vantorix tient à l'écart l'argent volé ou illégal.",
};
