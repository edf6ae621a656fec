/*
 * Provides the French wording for the NFT launchpad pages: the landing text, step-by-step guides,
 * questions and answers, sale notices, order messages and press excerpts. Steps and longer answers
 * are functions returning markup, the remaining wording is plain strings, and the entries ending
 * in _details return the result of helpArticle. A guide is tied together only by its key prefix,
 * which joins a title, a further-reading address and numbered steps. The entries of one guide are
 * spread over the table, so whoever displays them has to pick them by key and not by position.
 */
import type { Translated } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { artuvoDocs, artuvoDomain, helpArticle } from '@/ui/markup/addresses';
import type { launchpadPages as english } from '../en/launchpadPages';

export const launchpadPages: Translated<typeof english> = {
  // Artuvo, the marketplace for NFTs
  artuvo_landing_page_header_description: () => (
    <VText>
      Participez aux revenus de films, de musique et d'œuvres d'art. En savoir plus sur{' '}
      <ExternalLink href={`https://${artuvoDomain()}`} variant="white">
        {artuvoDomain()}
      </ExternalLink>
    </VText>
  ),
  // The step number is part of the text as well as of the key. Inserting or moving a step
  // therefore means changing both, or the reader sees numbers out of order.
  artuvo_register_an_account_in_vantorix_step_1: () => (
    <VText>
      <VText bold>Étape 1:</VText> Allez sur Vantorix et saisissez votre adresse e-mail.
    </VText>
  ),
  // Continues from the e-mail address given in step 1: the account is entered through a link sent
  // there, and the user name comes only afterwards, in step 3.
  artuvo_register_an_account_in_vantorix_step_2: () => (
    <VText>
      <VText bold>Étape 2:</VText> Ouvrez le lien de connexion que nous vous envoyons par e-mail.
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_3: () => (
    <VText>
      <VText bold>Étape 3:</VText> Choisissez un nom d'utilisateur, et votre compte est prêt.
    </VText>
  ),
  artuvo_kyc_process_step_1: () => (
    <VText>
      <VText bold>Étape 1:</VText> Ouvrez les paramètres de votre compte et choisissez de vérifier votre identité.
    </VText>
  ),
  artuvo_kyc_process_step_2: () => (
    <VText>
      <VText bold>Étape 2:</VText> Vérifiez votre numéro de téléphone.
    </VText>
  ),
  // Three kinds of document are offered as alternatives, so the check that follows has to accept
  // each of them for this sentence to hold.
  artuvo_kyc_process_step_3: () => (
    <VText>
      <VText bold>Étape 3:</VText> Préparez votre carte d'identité, votre passeport ou votre permis de conduire, puis
      suivez les étapes de la page.
    </VText>
  ),
  artuvo_kyc_process_step_4: () => (
    <VText>
      <VText bold>Étape 4:</VText> Attendez pendant que nous vérifions vos informations. Nous vous préviendrons dès que
      c'est fait.
    </VText>
  ),
  // First of five deposit steps. The third one stands much further down, after the _details
  // entries, so listing the keys in table order would show it last.
  artuvo_fiat_deposit_step_1: () => (
    <VText>
      <VText bold>Étape 1:</VText> Allez dans vos portefeuilles et choisissez la devise que vous voulez déposer.
    </VText>
  ),
  artuvo_fiat_deposit_step_2: () => (
    <VText>
      <VText bold>Étape 2:</VText> Saisissez combien vous voulez déposer.
    </VText>
  ),
  // Two actions in a fixed order: the transfer is made first and only then confirmed as sent. The
  // account to send from was chosen in step 3.
  artuvo_fiat_deposit_step_4: () => (
    <VText>
      <VText bold>Étape 4:</VText> Faites le virement bancaire avec exactement les informations que Vantorix vous donne,
      puis confirmez que vous avez envoyé l'argent.
    </VText>
  ),
  artuvo_fiat_deposit_step_5: () => (
    <VText>
      <VText bold>Étape 5:</VText> Attendez que l'argent arrive dans votre portefeuille.
    </VText>
  ),
  // Relies on step 1, further down, where the swap page is opened and the money to pay with is
  // chosen. Here only the amount and the coin remain.
  artuvo_how_to_buy_usdt_step_2: () => (
    <VText>
      <VText bold>Étape 2:</VText> Saisissez un montant, choisissez USDT et confirmez. Vos USDT sont achetés.
    </VText>
  ),
  // The text ends with the link itself, and the path begins with a slash, so it belongs to the
  // current site and not to an outside address.
  artuvo_buy_nft_from_launchpad_step_1: () => (
    <VText>
      <VText bold>Étape 1:</VText> Ouvrez la <ExternalLink href="/nft/artuvo-projects">Rampe de lancement</ExternalLink>
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_2: () => (
    <VText>
      <VText bold>Étape 2:</VText> Choisissez un projet et lisez ce qu'il propose.
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_3: () => (
    <VText>
      <VText bold>Étape 3:</VText> Saisissez combien de NFT vous voulez acheter.
    </VText>
  ),
  // Makes the same promise as 'project.presale.paid-from-wallet' in the marketplace table: the
  // price is taken from the USDT wallet and the NFTs belong to the buyer at once. If buying works
  // differently one day, both texts need the change.
  artuvo_buy_nft_from_launchpad_step_4: () => (
    <VText>
      <VText bold>Étape 4:</VText> Vérifiez le prix et confirmez. Nous le prélevons sur votre portefeuille USDT, et les
      NFT sont à vous immédiatement.
    </VText>
  ),
  // JSX folds line breaks in the source, so each {'\n'} puts a real newline into the text before a
  // step. The one that opens its own source line gives the same result as those in mid-line,
  // because the whitespace before it is dropped. The steps apply only once the project's sale is
  // over, as the first sentence says, and an order can be cancelled until someone accepts it.
  artuvo_faq_3_answer: () => (
    <VText>
      Une fois la vente du projet terminée, vous pouvez vendre vos NFT à d'autres personnes sur sa page :{'\n'}Étape 1 :
      Ouvrez le projet et choisissez de vendre.{'\n'}Étape 2 : Saisissez combien de NFT vous vendez et le prix de
      chacun.
      {'\n'}Étape 3 : Vérifiez ce que vous recevez, et confirmez.{'\n'}Étape 4 : Suivez votre ordre sur la même page.
      Vous pouvez l'annuler jusqu'à ce que quelqu'un l'accepte.
    </VText>
  ),
  // The dashes are typed characters after a newline, not list markup, so a new point needs its own
  // {'\n'}-. The total of 100 000 000 is repeated in artuvo_qelta_total and has to match it. How
  // the monthly reward is shared stands in artuvo_qelta_formula: with 1000 for the month and 5 of
  // 100 NFTs, the holder gets 1000 × 5 ÷ 100 = 50.
  artuvo_faq_15_answer: () => (
    <VText>
      QELTA est le jeton de l'écosystème Artuvo.{'\n'}- Avec QELTA, les personnes qui investissent dans Artuvo et celles
      qui y travaillent le dirigent et le développent ensemble.{'\n'}- QELTA est à Artuvo ce que les actions sont à une
      entreprise.{'\n'}Il y a 100 000 000&nbsp;QELTA au total. Voici à quoi sert QELTA :{'\n'}- QELTA récompense toutes
      les personnes qui ont des NFT des projets.{'\n'}- QELTA donne à ses détenteurs une voix dans la conduite de
      l'écosystème.{'\n'}- QELTA donne à ses détenteurs une part des bénéfices.{'\n'}- Vous recevez des QELTA en
      possédant des NFT d'Artuvo, ou vous en obtenez en échange d'autres cryptos.
    </VText>
  ),
  // States that the buyer may get back less than was paid, or nothing. artuvo_launchpad_note and
  // artuvo_faq_2_answer carry the same warning, so the three should not drift apart.
  artuvo_faq_18_answer: () => (
    <VText>
      Non. Personne ne vous promet d'intérêts, et ce que vous avez payé n'est pas gardé pour vous :{'\n'}- Si le projet
      rapporte bien, votre part peut dépasser ce que vous avez payé.{'\n'}- S'il rapporte peu, vous récupérez moins que
      ce que vous avez payé, ou rien.{'\n'}- Vous recevez aussi des QELTA. Leur valeur peut monter et baisser.
    </VText>
  ),
  // artuvoDocs() serves as both link target and visible text, so what is read and what is opened
  // cannot differ. Unlike artuvoDomain(), its result goes into the link unchanged and has to be a
  // complete address.
  artuvo_faq_20_answer: () => (
    <VText>
      Lisez-en plus sur Artuvo, ses projets et son jeton sur{' '}
      <ExternalLink href={artuvoDocs()}>{artuvoDocs()}</ExternalLink>
    </VText>
  ),

  // A project and how to invest
  artuvo_coming_soon_title: 'Bientôt',
  artuvo_demo_video: 'Vidéo de démonstration',
  artuvo_exclusive_sale: 'Vente exclusive',
  artuvo_final_sale: 'Vente finale',
  artuvo_coming_soon_at: 'Début de la vente :',
  artuvo_date_unknown: 'Date à venir',
  artuvo_sale_begins_in: 'Temps restant',
  artuvo_dont_know_how_to_invest: 'Vous débutez ?',
  artuvo_guide: 'Nous expliquons chaque étape, de votre compte à votre premier NFT.',
  artuvo_read_instructions: 'Lire le guide',
  artuvo_what_are_qelta_tokens: "Qu'est-ce que QELTA ?",
  artuvo_qelta_description:
    "Le jeton d'Artuvo. Qui en possède a une voix dans la conduite d'Artuvo, et une part de ses bénéfices.",
  artuvo_swap_qelta_at_vantorix: "Vous pouvez échanger d'autres cryptos contre des QELTA sur Vantorix.",
  artuvo_investment_guide: 'Comment investir',
  artuvo_live_and_detailed_support: 'Chaque étape, et les réponses aux questions les plus fréquentes.',
  artuvo_step_details_link: 'En savoir plus :',
  table_of_content: 'Sur cette page',
  artuvo_buy_order_placed: 'Votre ordre est passé.',
  artuvo_bought: 'Vous avez acheté les NFT.',
  artuvo_order_under_way:
    "Votre dernier ordre est encore en cours d'enregistrement : celui-ci n'a donc pas été passé. Voyez ce qu'est devenu le dernier avant d'en passer un autre.",
  project: 'Projet',
  total_price: 'Total',
  closed: 'Fermé',
  artuvo_whole_nfts: 'Seuls des NFT entiers se vendent. Saisissez un nombre entier.',
  amount_exceeds_limit: 'Le maximum que vous pouvez saisir',

  artuvo_launchpad_title: "Participez aux revenus d'un film",
  artuvo_launchpad_note:
    "Achetez des NFT d'un projet créatif et participez à ses revenus. Vous pouvez aussi perdre ce que vous avez payé : personne ne sait si un film aura du succès.",
  artuvo_no_projects: 'Aucun projet en ce moment. Le prochain apparaîtra ici.',
  artuvo_still_unsure: 'Encore un doute ?',
  artuvo_ask_support: "Demandez à notre service client avant d'acheter. Il répond tous les jours.",
  artuvo_qelta_shares: 'Comment les QELTA sont répartis',
  artuvo_qelta_formula: 'Vos QELTA = QELTA du mois × vos NFT ÷ tous les NFT',
  artuvo_qelta_total: "Il y a 100 000 000 QELTA. Il n'en sera pas créé d'autres.",

  // What newspapers write
  artuvo_in_the_press: 'Dans la presse',
  artuvo_news_ferry_title: 'Un bac, un fleuve et 2 300 propriétaires',
  artuvo_news_ferry_text:
    "Ferry 41 a été tourné sur un bac qui n'a jamais cessé de travailler. Il est payé par des personnes qui possèdent ses NFT, la plupart pour moins de 50 dollars. Notre journaliste a traversé le fleuve avec certaines d'entre elles et leur a demandé ce qu'elles attendent. La plupart ont répondu : voir leur nom à la fin du film.",
  artuvo_news_owners_title: 'À qui appartient une chanson ?',
  artuvo_news_owners_text:
    "Quand l'album Radio Pluie est diffusé, ses propriétaires sont payés. Combien c'est peu pour une chanson, et combien pour une année entière.",
  artuvo_news_risk_title: "À lire avant d'acheter une part d'un film",
  artuvo_news_risk_text:
    "La plupart des films rapportent moins qu'ils ne coûtent. Cinq questions auxquelles chaque projet devrait pouvoir répondre, et ce que cela veut dire quand il ne le peut pas.",

  // The guide: steps by their numbers, and where more can be read
  artuvo_how_to_invest: 'De votre compte à votre premier NFT',
  artuvo_questions: 'Questions et réponses',
  artuvo_register_an_account_in_vantorix: 'Créer un compte',
  // Those in _details are addresses.
  artuvo_register_an_account_in_vantorix_details: () => helpArticle(2203399, 'en'),
  artuvo_kyc_process: 'Vérifier votre identité',
  // Returns the bare address, not a link, so the caller has to wrap it. It is the same article
  // that the mining table links to for the identity check.
  artuvo_kyc_process_details: () => helpArticle(2460994, 'en'),
  artuvo_fiat_deposit: "Déposer de l'argent",
  artuvo_fiat_deposit_details: () => helpArticle(2203415, 'en'),
  artuvo_how_to_buy_usdt: 'Acheter des USDT',
  artuvo_how_to_buy_usdt_details: () => helpArticle(2203420, 'en'),
  artuvo_buy_nft_from_launchpad: 'Acheter des NFT',
  // Goes with the four purchase steps above; helpArticle is asked for 'en', as in the other
  // guides.
  artuvo_buy_nft_from_launchpad_details: () => helpArticle(7120035, 'en'),
  // Belongs between the steps for the amount and for the transfer, even though it is placed after
  // them here.
  artuvo_fiat_deposit_step_3: () => (
    <VText>
      <VText bold>Étape 3:</VText> Choisissez le compte bancaire d'où vous envoyez l'argent.
    </VText>
  ),
  // Comes before artuvo_how_to_buy_usdt_step_2 and decides what is given in exchange: the money
  // already in the wallet, so a deposit has to have arrived first.
  artuvo_how_to_buy_usdt_step_1: () => (
    <VText>
      <VText bold>Étape 1:</VText> Ouvrez la page de swap et choisissez l'argent de votre portefeuille.
    </VText>
  ),
  // Begins the second way to get USDT, from a person instead of through a swap, with steps
  // numbered from 1 again.
  artuvo_buy_usdt_from_people_step_1: () => (
    <VText>
      <VText bold>Étape 1:</VText> Ouvrez le marché des USDT et choisissez un vendeur.
    </VText>
  ),
  // The coins arrive only after the seller has confirmed the payment, so paying alone does not
  // complete the trade.
  artuvo_buy_usdt_from_people_step_2: () => (
    <VText>
      <VText bold>Étape 2:</VText> Payez le vendeur comme la transaction vous l'indique. Dès qu'il a confirmé votre
      paiement, les USDT sont dans votre portefeuille.
    </VText>
  ),
  artuvo_faq_1_question: "Qu'est-ce que je possède quand j'ai un NFT d'un projet ?",
  artuvo_faq_1_answer:
    "Une part de ce que rapporte le projet. Le film lui-même n'est pas à vous : ce qu'il devient dépend de ceux qui le font.",
  artuvo_faq_2_question: "Puis-je perdre de l'argent ?",
  artuvo_faq_2_answer:
    "Oui. Beaucoup de projets créatifs rapportent moins qu'ils ne coûtent, et vos NFT rapportent alors moins que ce que vous avez payé. N'y mettez que l'argent dont vous n'avez pas besoin.",
  artuvo_faq_3_question: 'Comment vendre mes NFT ?',
  artuvo_faq_15_question: 'À quoi sert QELTA ?',
  artuvo_faq_18_question: 'Est-ce comme épargner à la banque ?',
  artuvo_faq_20_question: 'Où puis-je en lire plus ?',
};
