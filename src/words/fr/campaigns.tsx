/*
 * Supplies the French wording for promotional pages: a friendship race, a lucky wheel, coupons,
 * gift boxes, a coin handbook, two themed community pages and an investment contest. Fixed wording
 * sits in plain strings, and counts, percentages and dates come in through small functions that
 * return template strings. Two contest banners return VText trees instead, because parts of their
 * sentences are bold. The module holds no state and works nothing out: whether a campaign is
 * running, what a turn has won and how much of it is paid are settled by the caller, which then
 * picks the matching entry.
 */
import type { Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/kit/VText';
import type { campaigns as english } from '../en/campaigns';

/**
 * The type comes from the English table, so an entry is added or renamed there first and then
 * here, with the same key and parameters. Several strings carry campaign terms as literal text,
 * among them the R70 to R720 gift range, the 24 hour limit and the 20% and 80% shares. Nothing
 * links those figures to the values passed to the functions, so a change of terms means editing
 * the strings by hand. The leading space in investment_contest_team_challenge_profit is deliberate
 * content: it separates "(gain)" from whatever text is placed before it.
 */
export const campaigns: Translated<typeof english> = {
  // Playing
  request_switch_new_version: "Mettez l'application à jour pour jouer à ce jeu.",

  // Friendship race
  race_title: "Course de l'amitié",
  race_text:
    'Quand les amis que vous avez invités font des swaps, vous avancez. Plus ils en font, plus vous allez loin.',
  race_swap: 'Faire un swap',
  race_rules: 'Les règles de la course',
  // The number stands after a colon instead of in front of the noun, so 0, 1 and 12 all read
  // correctly and no separate singular form is needed.
  race_friends: ({ count }: Values<'count'>) => `Amis : ${count}`,
  // The amount must carry its own currency, as the text adds none. The wording says the reward is
  // in the wallet, so it suits money that has been credited, not a sum still expected.
  race_reward: ({ amount }: Values<'amount'>) => `Votre récompense, dans votre portefeuille : ${amount}`,

  // Lucky wheel
  wheel_title: 'ROUE DE LA CHANCE',
  wheel_open: 'Voir la roue',
  wheel_spin: 'Lancer la roue',
  // Takes the same colon form as race_friends, which lets one sentence serve for one gift or for
  // many.
  wheel_gifts: ({ gifts }: Values<'gifts'>) => `Cadeaux sur la roue : ${gifts}`,
  wheel_has_turn: "Vous avez un tour aujourd'hui.",
  wheel_no_turn: "Vous n'avez plus de tour pour l'instant. Vous en recevez un nouveau chaque jour.",
  // One of two shares of a wheel gift, each released by its own condition. The spin texts further
  // down give this one as 20% and the sale share as 80%, which together make up the whole gift.
  // For a gift of R100, verifying identity at level 2 releases R20 and selling crypto for rand
  // releases the other R80. Pass the number without a percent sign, since the template adds it.
  wheel_part_kyc: ({ percent }: Values<'percent'>) =>
    `${percent}% sont à vous une fois votre identité vérifiée au niveau 2.`,
  // The counterpart of wheel_part_kyc, tied to a sale of crypto for rand. The condition is written
  // into the sentence, so this entry cannot serve for a share that some other step releases. If
  // the split changes, spin_part_sale and spin_part_kyc have to change with the numbers passed
  // here.
  wheel_part_sale: ({ percent }: Values<'percent'>) =>
    `${percent}% sont à vous quand vous vendez des cryptos en rands.`,
  // Describes a share that has already been paid, while the two entries above describe shares
  // still waiting on a condition. It names no condition, so it works for either share once it is
  // in the wallet. With the 20% and 80% split, passing 20 after the identity check gives "20% sont
  // dans votre portefeuille."
  wheel_part_paid: ({ percent }: Values<'percent'>) => `${percent}% sont dans votre portefeuille.`,
  // Despite the parameter's name, the value has to begin with a date, because "jusqu'au" already
  // contains the article: "5 mai à 14:00" reads well, but "14:00" alone does not. The second
  // sentence makes this a hard limit, after which the remaining shares are lost, so the value
  // should be the real end of the period. spin_step_3 gives that period as 24 hours after the
  // gift.
  wheel_parts_until: ({ time }: Values<'time'>) =>
    `Vous avez jusqu'au ${time}. Après, vous ne pourrez plus recevoir ce qui manque encore.`,
  wheel_next_kyc: 'Vérifier votre identité',
  wheel_next_sale: 'Vendre des cryptos en rands',
  solvira_win_gift_title: 'Vous avez gagné',
  solvira_unlock_des: "C'est dans votre portefeuille.",
  solvira_unlock_reward_now: 'Ouvrir le portefeuille',

  // Every campaign
  load_more: 'Afficher plus',
  solvira_register_with_email: 'Créer un compte avec votre e-mail',

  // Coupons
  coupon_code: 'Code du bon',
  coupon_code_required: 'Saisissez le code de votre bon.',
  coupon_use: 'Utiliser le bon',
  coupon_use_successfully: 'Bon utilisé. Ce que vous avez reçu est dans votre portefeuille.',
  coupon_log_in: 'Se connecter pour utiliser votre bon',
  // "jusqu'au" includes the article, so the date must come without one: "31 mai", not "le 31 mai".
  // This is the wording for a campaign that is still open; coupon_over below replaces it once
  // coupons stop working.
  coupon_until: ({ date }: Values<'date'>) => `Vous pouvez utiliser des bons jusqu'au ${date}.`,
  coupon_over: 'Cette campagne est terminée. Ses bons ne fonctionnent plus.',
  coupon_rules: 'Ce que vous recevez',
  coupon_video: 'Voir la vidéo',

  // Sell in May
  may_until: ({ date }: Values<'date'>) => `Vous pouvez participer jusqu'au ${date}.`,
  may_daily: 'Boîtes du jour',
  may_trade: 'Boîtes des transactions',
  // Neither this line nor the next two names the boxes: "Reste à ouvrir", "De nouvelles" and "en
  // apporte une" all lean on a heading such as may_daily or may_trade. Shown away from such a
  // heading, they would not say what is left to open. The colon form also lets a count of 0 or 1
  // read correctly.
  may_left: ({ count }: Values<'count'>) => `Reste à ouvrir : ${count}`,
  // Follows "le", so the value must start with a date, as in "6 mai à 09:00". It announces further
  // boxes and therefore fits only while more are due; may_last is the wording for when none will
  // come.
  may_next: ({ time }: Values<'time'>) => `De nouvelles arrivent le ${time}.`,
  may_over: 'Cette campagne est terminée. Ce que vous avez gagné a été versé directement dans votre portefeuille.',
  may_over_without_gifts: "Cette campagne est terminée. Cette fois, vous n'avez rien gagné.",
  may_last: "Il n'en arrivera plus.",
  // States the rule for earning a box by trading: the first trade with a given person counts if it
  // reaches the least amount, and repeat trades with that same person bring nothing more. With
  // least at "R200", a first trade of R250 with someone brings one box, and a second trade with
  // them brings none. The least value needs its currency, while traded follows a colon and is
  // shown as passed.
  may_for_trades: ({ least, traded }: Values<'least' | 'traded'>) =>
    `Votre première transaction avec une personne en apporte une si elle est d'au moins ${least}. Vos transactions jusqu'ici : ${traded}.`,
  may_open: 'Ouvrir une boîte',
  may_gifts: 'Vos cadeaux',
  may_no_gifts: 'Aucun pour le moment. Ce que vous gagnez va directement dans votre portefeuille.',

  // Spin to win
  spin_business_title: 'Faites-vous payer en cryptos',
  spin_to_win: 'Tournez et gagnez',
  spin_hero_text: 'Besoin de ZAR rapidement ? Échangez vos cryptos directement en ZAR en 2 secondes.',
  spin_join_community: 'Rejoindre la communauté',
  spin_activities_title: "Vous êtes chef d'entreprise ou salarié ?",
  spin_activities_text: 'Qui que vous soyez, Vantorix vous aide à faire plus avec votre argent. Voici quelques idées',
  spin_discover: 'Découvrir',
  spin_handbook: 'Guide des cryptomonnaies',
  spin_trusted_title: 'Ils nous ont fait confiance',
  spin_trusted_text: 'Nous sommes heureux que nos clients le soient.',
  spin_about_title: 'Pourquoi Vantorix',
  spin_about_1: 'Petit capital',
  spin_about_1_text: 'Investir est simple, dès 1 USD',
  spin_about_2: 'Application',
  spin_about_2_text: 'Facile à utiliser pour les débutants',
  spin_about_3: 'Portefeuille en monnaie locale',
  spin_about_3_text: 'Achetez et vendez directement avec votre monnaie',
  spin_about_4: 'Forum',
  spin_about_4_text: "Beaucoup d'actualités et de connaissances gratuites",
  spin_about_5: 'Note',
  spin_about_5_text: 'Satisfaction de 4.7/5 sur Trustpilot',
  spin_about_6: 'Service client',
  spin_about_6_text: 'À votre écoute 24/7',
  spin_register_email: 'Inscription en 1 étape par e-mail',
  spin_rewards_how: 'Comment recevoir les lots',
  spin_no_turn: "Plus de tour aujourd'hui. Revenez demain et terminez toutes les missions ci-dessous pour gagner",
  spin_step_1: 'Étape 1: Créez un nouveau compte',
  spin_step_2: 'Étape 2: Recevez un tour de roue avec un cadeau au hasard, de R70 à R720',
  spin_step_3:
    'Étape 3: Dans les 24 heures après le cadeau, terminez le KYC de niveau 2 (obligatoire) et votre première vente de cryptos en ZAR pour débloquer le bonus',
  spin_part_kyc: '*KYC de niveau 2 : 20% débloqués',
  spin_part_sale: '*Vente de vos cryptos en ZAR : 80% débloqués',
  wheel_subtitle: 'DES CADEAUX POUR LES NOUVEAUX AMIS | TOURNEZ ET GAGNEZ',
  spin_business_text: "Vos clients paient avec leur téléphone. Vous recevez l'argent dans votre portefeuille.",
  spin_payday_title: 'Investissez un peu à chaque paie',
  spin_payday_text: "Choisissez vos cryptos et commencez avec un montant dont vous n'avez pas besoin.",
  spin_rand_title: 'Changez vos cryptos en rands',
  spin_rand_text: "Voyez ce que vous recevez avant d'échanger, frais inclus.",

  // A handbook about coins
  handbook_get: 'Recevoir le guide',
  handbook_open: 'Ouvrir le guide',
  phone_is_required: 'Saisissez votre numéro de téléphone.',
  phone_invalid: 'Saisissez uniquement des chiffres, sans espaces ni signes.',
  solvira_crypto_handbook_op_1: 'Avant de commencer',
  solvira_crypto_handbook_op_1_1: "Ce qu'est une crypto",
  solvira_crypto_handbook_op_1_2: 'Où se gardent les cryptos',
  solvira_crypto_handbook_op_1_3: 'Pourquoi les prix bougent',
  solvira_crypto_handbook_op_2: 'Vos premières cryptos',
  solvira_crypto_handbook_op_2_1: 'Comment choisir une annonce',
  solvira_crypto_handbook_op_2_2: 'Comment payer le vendeur',
  solvira_crypto_handbook_op_2_3: 'Ce que cela coûte',
  solvira_crypto_handbook_op_3: 'Protégez ce que vous avez',
  solvira_crypto_handbook_op_3_1: 'Liens de connexion et codes',
  solvira_crypto_handbook_op_3_2: 'Comment repérer une arnaque',
  solvira_crypto_handbook_op_3_3: "Ce qu'est un litige",
  solvira_crypto_handbook_op_4: 'Les étapes suivantes',
  solvira_crypto_handbook_op_4_1: 'Acheter un peu chaque mois',
  solvira_crypto_handbook_op_4_2: 'Quand vendre',

  // Morvane
  mrv_intro_text: 'Apprenez ce que sont les cryptos, gagnez-en et progressez avec des personnes qui font de même.',
  mrv_activities_title: 'Ce que vous pouvez faire',
  mrv_activities_content_post_one: 'Répondez à une question sous un article.',
  mrv_activities_title_two: 'Donnez votre avis sur un article',
  mrv_activities_content_post_two: 'Dites aux autres ce que vous en pensez.',
  mrv_join_now: 'Participer',
  mrv_comming_soon: 'Bientôt',
  mrv_core_value_title: "De quoi il s'agit",
  mrv_core_values_01_des: "Comprenez ce que vous achetez avant de l'acheter.",
  mrv_slogan: 'Apprendre - Gagner - Progresser',
  mrv_core_values_01_title: 'Apprendre',
  mrv_core_values_02_title: 'Gagner',
  mrv_core_values_03_title: 'Progresser',
  mrv_core_values_02_des: 'Gagnez avec ce que vous savez.',
  mrv_core_values_03_des: "Allez plus loin avec d'autres.",
  mrv_about_op_1: 'Commencez petit',
  mrv_about_op_1_sub: "Commencez avec un montant dont vous n'avez pas besoin.",
  mrv_about_op_2: 'Une seule application',
  mrv_about_op_2_sub: 'Achetez, vendez, échangez et investissez au même endroit.',
  mrv_about_op_3: 'Votre monnaie',
  mrv_about_op_3_sub: "Payez et recevez l'argent dans la monnaie de votre pays.",
  mrv_about_op_4: 'Forum',
  mrv_about_op_4_sub: "Demandez, répondez et lisez ce que d'autres ont appris.",
  mrv_about_op_5: 'Avis',
  mrv_about_op_5_sub: "Voyez ce que l'on dit d'une personne avant d'acheter ou de vendre.",
  mrv_about_op_6: 'Service client',
  mrv_about_op_6_sub: 'Notre service client répond jour et nuit.',

  // Solvira
  solvira_confidence: 'Confiance',
  solvira_self_control: 'Maîtrise de soi',
  solvira_earn_money: "Gagner de l'argent",
  solvira_intro_desc:
    'Pour les femmes qui décident de leur argent. Apprenez ce que sont les cryptos, posez vos questions, commencez petit.',
  solvira_join_fb: 'Rejoignez-nous sur Facebook',
  solvira_featured_activities: 'Participer',
  solvira_featured_activities_sub_one: 'Chaque activité a un article dans notre forum.',
  solvira_featured_activities_sub_two: 'Il explique comment participer.',
  solvira_featured_activities_title: 'Concours photo',
  solvira_content_post_one: 'Montrez en une photo ce que représente pour vous votre propre argent.',
  solvira_content_post_two_title: 'Discussions en direct',
  solvira_content_post_two: 'Des femmes qui achètent et vendent des cryptos répondent à vos questions.',
  solvira_content_post_three_title: 'La roue Solvira',
  solvira_content_post_three: 'Comment elle fonctionne, et ce que vous pouvez gagner.',
  solvira_join_now: 'Lire comment',
  solvira_core_value: 'Ce que Solvira défend',
  solvira_core_value_sub: 'Connaissez votre argent, et décidez par vous-même.',
  solvira_core_value_intro_one: 'Connaissez les mots et les étapes avant de dépenser quoi que ce soit.',
  solvira_core_value_intro_two: "Décidez d'abord du montant dont vous n'avez pas besoin, et tenez-vous-y.",
  solvira_core_value_intro_three: "Vendez au prix que vous choisissez, et connaissez les frais à l'avance.",
  solvira_crypto_handbook: 'Guide des cryptos',
  solvira_about_op_1: 'Dès un petit montant',
  solvira_about_op_1_sub: 'Vous choisissez combien.',
  solvira_about_op_2: 'Sur votre téléphone',
  solvira_about_op_2_sub: 'Vos cryptos et vos transactions, où que vous soyez.',
  solvira_about_op_3: 'Avec votre propre banque',
  solvira_about_op_3_sub: "Payez et recevez l'argent dans votre monnaie.",
  solvira_about_op_4: "Avec d'autres",
  solvira_about_op_4_sub: 'Lisez et posez vos questions dans notre forum.',
  solvira_about_op_5: 'Avec des personnes que vous choisissez',
  solvira_about_op_5_sub: "Lisez d'abord les avis sur une personne.",
  solvira_about_op_6: "Avec de l'aide",
  solvira_about_op_6_sub: 'Notre service client répond jour et nuit.',

  // Investment contest
  investment_contest_title: "Concours d'investissement",
  // Takes no data, but is a function because the sentence contains bold parts and so has to be
  // built as elements. The inner VText holds the whole sentence as one run of text, with the bold
  // pieces nested inside it. JSX turns the line break after "Seul" into one space, and &nbsp;
  // keeps "USD" on the same line as its number when the banner wraps.
  investment_contest_banner_program_describe: () => (
    <VText>
      <VText>
        Relevez les défis de notre concours d'achat et de vente de cryptos <VText bold>sans aucun capital</VText>. Seul
        ou en équipe, vous pouvez gagner <VText bold>un vrai prix de plus de 4 000&nbsp;USD !</VText>
      </VText>
    </VText>
  ),
  // A shorter version of the same offer, with the stake of 0 USD set against the prize. The prize
  // figure is typed out both here and in the entry above, so the two have to be changed together
  // or the banners will disagree. The spaces before the bold parts survive because they sit within
  // a line, where JSX does not trim them.
  investment_contest_banner_program_get_more: () => (
    <VText>
      <VText>
        Investissez <VText bold>0&nbsp;USD</VText>, recevez plus de <VText bold>4 000&nbsp;USD</VText>
      </VText>
    </VText>
  ),
  investment_contest_banner_program_join: "S'inscrire",
  // Past tense, so it fits only once the contest has ended. The date comes after "le" and must not
  // bring its own article: "12 juin" gives "Ce concours s'est terminé le 12 juin." The entry below
  // then points the reader to the next contest.
  investment_contest_over: ({ date }: Values<'date'>) => `Ce concours s'est terminé le ${date}.`,
  investment_contest_next: 'Vous pouvez vous inscrire au prochain.',
  investment_contest_capital: 'Sans votre propre argent',
  investment_contest_capital_text: 'Tout le monde commence avec le même montant. Personne ne le verse.',
  investment_contest_profit: "Le plus gros gain en pourcentage l'emporte",
  investment_contest_profit_text: 'Chaque semaine a ses classements, pour les personnes et pour les équipes.',
  investment_contest_risk: "Avant d'utiliser votre propre argent",
  investment_contest_risk_text:
    "Les prix baissent aussi vite qu'ils montent. Ce qui a réussi dans un concours peut vous coûter de l'argent ensuite.",
  investment_contest_rule: 'Règles',
  investment_contest_rule_participants: 'Qui peut participer',
  investment_contest_rule_participants_condition: 'toute personne qui a un compte Vantorix, seule ou en équipe',
  investment_contest_rule_registration_period: "Période d'inscription",
  // Starts in lower case and has no full stop because it is a value to go with the label
  // investment_contest_rule_registration_period, just as the participants condition goes with its
  // own label. "30 juin" gives "jusqu'au 30 juin". Only the closing date is stated, so the text
  // says nothing about when registration opens.
  investment_contest_rule_time_registration: ({ date }: Values<'date'>) => `jusqu'au ${date}`,
  investment_contest_rule_learn_more: 'Toutes les règles',
  investment_contest_boards: 'Classements',
  investment_contest_no_boards: "La première semaine n'a pas encore commencé.",
  investment_contest_board_users: 'Personnes',
  investment_contest_board_teams: 'Équipes',
  investment_contest_board_name: 'Nom',
  investment_contest_board_members: 'Membres',
  investment_contest_board_profit: 'Gain',
  investment_contest_team_challenge: "Défi d'équipe",
  investment_contest_team_challenge_challenge: "Ce qu'il faut faire",
  investment_contest_team_challenge_reward: 'Ce que reçoit votre équipe',
  investment_contest_team_challenge_invite_friend: "Inviter un ami dans l'équipe",
  investment_contest_team_challenge_profit: ' (gain)',
  investment_contest_team_challenge_join_now: "S'inscrire avec votre équipe",
  investment_contest_partner: 'Partenaires',
  investment_contest_about_us: 'À propos de Vantorix',
  investment_contest_about_us_established: "Des particuliers s'achètent et se vendent des cryptos ici depuis 2014.",
  investment_contest_about_us_trading_platform:
    "Nous bloquons les cryptos du vendeur jusqu'à la confirmation du paiement.",
  investment_contest_about_us_join_now: "S'inscrire maintenant",
};
