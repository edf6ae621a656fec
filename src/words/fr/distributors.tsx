/*
 * Supplies the French wording for courses, the distributor network, its commissions, points,
 * stories and chat. Entries that need links, bold text or lists are functions returning JSX
 * elements, so they have to be rendered and cannot be joined to a string; entries with a simple
 * gap return strings. Values such as a name or a number come through Values, while Nodes marks
 * pieces the caller may build as elements, for example a link placed inside a sentence. The
 * figures and rules quoted in the texts are wording only: nothing here works out a level, a
 * commission or a balance.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Ul, VText } from '@/ui/markup';
import { helpArticle, siteName } from '@/ui/markup/addresses';
import type { distributors as english } from '../en/distributors';

/** The distributor network: what one earns, learns and writes there. */
export const distributors: Translated<typeof english> = {
  // Courses and lessons
  need_verify_to_receive_reward: () => (
    <VText>
      Terminez la{' '}
      <ExternalLink href={helpArticle(2460994, 'en')} target="_blank">
        vérification d'identité (KYC) de niveau&nbsp;2
      </ExternalLink>
      &nbsp;pour recevoir votre récompense après le cours.
    </VText>
  ),
  // The sentence counts characters, although the key speaks of words, so the number passed must be
  // a character minimum: 50 gives "Écrivez au moins 50 caractères."
  sharing_minimum_words: ({ number }: Values<'number'>) => `Écrivez au moins ${number} caractères.`,
  progress: 'Progression',
  learn_now: 'Apprendre maintenant',
  estimate_lesson_duration: 'Temps nécessaire',
  previous_question: 'Précédente',
  next_question: 'Suivante',
  learn_and_earn_subscribe_email: 'Recevoir un e-mail à chaque nouveau cours',
  register: "S'abonner",
  subscribe_lae_success: 'Nous vous donnerons des nouvelles.',
  move_to_ostavel: 'Nos cours sont maintenant sur Ostavel.',
  go_to_ostavel: 'Ouvrir Ostavel',
  course_reward: 'Récompense',
  course_lessons: 'Leçons',
  course_log_in: 'Se connecter pour apprendre',
  course_read_again: 'Relire',
  course_feedback: 'Que pensez-vous de ce cours ?',
  course_done: 'Vous avez terminé le cours.',
  course_reward_paid: 'Votre récompense est dans votre portefeuille.',
  courses_none: 'Pas encore de cours. Revenez bientôt.',
  courses_more: 'Voir tous les cours',
  lesson_to_questions: 'Répondre aux questions',
  lesson_log_in_to_answer: 'Se connecter pour répondre',
  lesson_back_to_text: 'Retour à la leçon',
  lesson_read_again: 'Trois réponses de suite étaient fausses. Relisez la leçon, puis réessayez.',
  lesson_see_answers: 'Voir les questions et les réponses',
  lesson_finish: 'Terminer la leçon',
  lesson_done: 'Vous avez terminé cette leçon.',
  lesson_next: 'Leçon suivante',
  question_several_answers: 'Plusieurs réponses sont justes.',
  question_right_answer: 'Bonne réponse',
  question_check: 'Vérifier ma réponse',
  question_wrong_answer: "Ce n'est pas encore ça. Choisissez à nouveau.",
  distributor_certified: 'Distributeur certifié',

  // Distributors
  what_is_distributor_content: () => (
    <VText>
      Les distributeurs font connaître Vantorix directement aux gens, par un réseau qui a ses propres branches.{'\n'}
      {'\n'}Si vous développez bien votre réseau, vous gagnez plus de commission que dans le programme de parrainage.
      {'\n'}
      {'\n'}À savoir : ce n'est pas le <ExternalLink href="/referral">programme de parrainage</ExternalLink>. Comme
      distributeur, vous pouvez gagner une commission dans les deux.
    </VText>
  ),
  // JSX drops line breaks typed in the source, so each item of this list starts with an explicit
  // '\n' and a dash. The {' '} after a dash at the end of a line is needed for the same reason:
  // without it the space would vanish and the dash would touch the bold words that follow.
  distributor_benefit_content: () => (
    <VText>
      Rejoignez le réseau de distributeurs de Vantorix pour augmenter vos revenus :{'\n'}-{' '}
      <VText bold>Une commission</VText>&nbsp;qui grandit avec votre niveau{'\n'}-{' '}
      <VText bold>Une part du pool de commissions</VText>&nbsp;pour chaque mois où vous remplissez les conditions{'\n'}-{' '}
      <VText bold>Une formation Vantorix</VText>&nbsp;qui vous aide à développer votre réseau.{' '}
      <ExternalLink href="/mission/mlm-training">Apprendre maintenant !</ExternalLink>
    </VText>
  ),
  // The caller supplies the link to the table of levels, and it appears inside the brackets. The
  // rule explained is that the higher of two months counts: someone at level 3 last month and
  // level 1 this month is still treated as level 3.
  distributor_level_explanation: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      Votre niveau dépend du total de PV que vous gagnez dans le mois (<VText>{linkToLevelsTable}</VText>). Le plus haut
      niveau entre ce mois-ci et le mois dernier compte.
    </VText>
  ),
  // Differs from distributor_level_explanation by adding a second condition: at least two
  // distributors one level below. Here the conditions are real list elements rather than dashes
  // after '\n'. The closing sentence repeats the two-month rule, so a change to that rule concerns
  // both entries.
  distributor_level_explanation_may: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      Votre niveau du mois dépend de deux conditions :
      <Ul>
        <Li>
          Le total de PV que vous gagnez dans le mois (<VText>{linkToLevelsTable}</VText>)
        </Li>
        <Li>Au moins deux distributeurs un niveau en dessous de vous</Li>
      </Ul>
      Votre commission se calcule sur le plus haut niveau entre ce mois-ci et le mois dernier.
    </VText>
  ),
  // The closing day is written into the sentence and not passed in, so it is already in French
  // form. The {' '} keeps a space between the full stop and the link, which sits on its own source
  // line.
  stop_distributors_program: () => (
    <VText>
      Le programme des distributeurs a pris fin le 1er novembre 2021.{' '}
      <ExternalLink href="/forum/post/14062-announcement-the-distributor-program-is-officially-closed-a-new-opportunity-opens-for-effective-distributors?target=_blank">
        En savoir plus
      </ExternalLink>
    </VText>
  ),
  // PV follow what the platform earns, not the amount traded: if trades by a person and their
  // referrals bring in $5 of revenue, that person receives 5 PV. A trade of $500 is therefore not
  // worth 500 PV. The dollar signs are ordinary JSX text and start no substitution.
  what_is_PV_content: () => (
    <VText>
      PV veut dire "profit value", la valeur du gain. 1 PV correspond à $1 de revenus de Vantorix : pour chaque $1 que
      nous gagnons avec vos transactions ou celles de vos filleuls, vous recevez 1 PV. Voyez comment les PV se calculent{' '}
      <ExternalLink href="/mlm-course/16/lesson/40">ici</ExternalLink>.
    </VText>
  ),
  // The threshold of 100 PV is fixed in this sentence, whereas mlm_qualified_condition_term
  // receives its amount from the caller; if the threshold changes, this text must be edited by
  // hand. Referrals count towards it, so 60 PV of one's own and 40 from referrals are enough.
  // siteName() runs when the entry is called, not when the module loads, and only affects the
  // visible label, because the link itself is a relative path. The lesson it points to is the same
  // one used in what_is_PV_content.
  receive_commissions_requirement_content: () => (
    <VText>
      Pour recevoir une commission chaque mois, remplissez ces 2 conditions :{'\n'} - Terminez la formation des
      distributeurs sur : <ExternalLink href="/mlm-training">{siteName()}/mlm-training</ExternalLink>
      {'\n'} - Gagnez au moins 100 PV dans le mois, avec vos filleuls. Voyez comment la commission se calcule{' '}
      <ExternalLink href="/mlm-course/16/lesson/40">ici</ExternalLink>.
    </VText>
  ),
  // The link comes last, after a complete sentence, so it should read as a call to action of its
  // own, like the wording in learn_now.
  mlm_intro_training_information: ({ learnNowLink }: Nodes<'learnNowLink'>) => (
    <VText>
      Terminez la formation des distributeurs pour recevoir une commission. <VText>{learnNowLink}</VText>
    </VText>
  ),
  // The unit is added here, inside the bold text, so the caller passes the amount alone: 100 is
  // shown as "100 PV". Passing '100 PV' would print the unit twice.
  mlm_qualified_condition_term: ({ qualifiedMlmProfitValueAmount }: Nodes<'qualifiedMlmProfitValueAmount'>) => (
    <VText>
      Gagnez au moins <VText bold>{qualifiedMlmProfitValueAmount} PV</VText> dans le mois pour remplir les conditions.
    </VText>
  ),
  // Expects the shortfall, not the total, because no subtraction happens here. With 100 PV
  // required and 70 earned, the caller passes 30 and the text reads "Il vous manque 30 PV". It
  // only makes sense while something is still missing.
  need_more_pv_to_get_qualified: ({ morePv }: Nodes<'morePv'>) => (
    <VText>
      Il vous manque <VText bold>{morePv} PV</VText> pour remplir les conditions.
    </VText>
  ),
  // The month must already be in words or formatted; 'mai' gives "Niveau, mai".
  level_in_month: ({ month }: Values<'month'>) => `Niveau, ${month}`,
  // Here points is the current balance, shown after the colon exactly as received.
  credit_user_have_points: ({ points }: Values<'points'>) => `Vos points : ${points}`,

  // The page of the distributors
  learn_and_earn: 'Apprendre et gagner',
  learning_announcements: 'Actualités',
  distributor_profile: 'Votre réseau',
  distributor_points: 'Points',
  distributor_invite: 'Développer votre réseau',
  distributor_invite_explained:
    'Quand des personnes inscrites par votre lien achètent ou vendent, vous recevez des PV.',
  lae_unfinished: 'Il manque des leçons',
  lae_recent_stories: "Ce que d'autres ont appris",
  lae_other_stories: 'Autres récits',
  distributor_not_yet: "Vous n'êtes pas encore distributeur",
  distributor_only: 'Réservé aux distributeurs.',
  distributor_by_invitation:
    "Les distributeurs s'invitent entre eux : demandez une invitation à l'un d'eux. Les cours sont ouverts à tous.",
  distributor_see_courses: 'Voir les cours',

  // Invitations
  distributor_invitation_title: 'Invitation',
  // The name opens the sentence, so nothing may be needed before it: 'mina42' gives "mina42 vous
  // invite à devenir distributeur".
  distributor_invitation: ({ inviter }: Values<'inviter'>) => `${inviter} vous invite à devenir distributeur`,
  // The invitation is tied to one username, which the text names so that someone signed in to
  // another account can notice. The date follows "jusqu'au", which already contains the article,
  // so it should begin with the day and not with "le". The wording includes that last day.
  distributor_invitation_for: ({ username, date }: Values<'username' | 'date'>) =>
    `Cette invitation est pour ${username}. Vous pouvez l'accepter jusqu'au ${date}.`,
  distributor_accept: 'Accepter',
  distributor_decline: 'Refuser',

  // One month of a distributor
  // A pattern for dates, not words.
  month_year_format: 'MMMM YYYY',
  no_referrer: 'personne',
  change: 'Modifier',
  level: 'Niveau',
  commission_percentage: 'Commission',
  commission_percentage_detail: 'Niveaux et commission',
  estimated_pool_commission_if_qualified: 'Votre part du pool, si vous remplissez les conditions',
  referrals_in_month: 'Nouveaux dans votre réseau',
  account_username: "Nom d'utilisateur",
  distributor_profit_value: 'PV',
  no_direct_distributor_to_display: "Personne dans cette liste. Invitez quelqu'un dans votre réseau.",
  distributor_own_network: 'Personnes que vous avez amenées',
  distributor_none_in_month: 'Aucune nouvelle personne ce mois-là.',
  distributor_levels_table: 'tableau des niveaux',
  // Adds "(vous)" to mark the reader's own level, so 'Niveau 2' becomes "Niveau 2 (vous)".
  distributor_own_level: ({ level }: Values<'level'>) => `${level} (vous)`,
  distributor_qualified: 'Vous recevez une commission',
  distributor_not_qualified: 'Pas encore de commission',
  distributor_unpaid_month: 'Pas de commission pour ce mois',
  distributor_information: 'Distributeur',
  own_profit_value: 'Vos PV',
  total_profit_value: 'Total des PV',
  final_level: 'Niveau qui compte',

  // What a distributor is
  footer_faq: 'Questions fréquentes',
  what_is_distributor_title: "Qu'est-ce qu'un distributeur ?",
  what_is_PV_title: 'Que sont les PV ?',
  receive_commissions_requirement_title: 'Que faut-il pour recevoir une commission ?',
  when_receive_commissions_title: 'Quand est-ce que je reçois ma commission ?',
  when_receive_commissions_content: 'Chaque mois, pour le mois précédent. Elle va dans votre portefeuille.',
  distributor_benefit_title: 'Que reçoivent les distributeurs ?',
  commissions_old_referral_title: 'Que devient ma commission de parrainage ?',
  commissions_old_referral_content: "Vous la gardez. Ce que vous gagnez comme distributeur s'y ajoute.",

  // Stories and questions about a lesson
  stories_of_enlightenment: 'Récits',
  share_story_of_enlightenment_placeholder: "Qu'est-ce que cette leçon vous a appris ?",
  submit_sharing: 'Envoyer',
  require_content: "Écrivez d'abord quelque chose.",
  sharing_stories: 'Récits',
  sharing_questions: 'Questions',
  sharing_your_story: 'Votre récit',
  sharing_your_question: 'Votre question',
  sharing_log_in: 'Se connecter pour lire et écrire sur cette leçon',
  sharing_finish_lesson_first: 'Terminez cette leçon pour écrire votre propre récit.',
  sharing_pending: "Personne d'autre ne le voit tant que nous ne l'avons pas lu.",
  sharing_like: "J'aime",
  sharing_liked: 'Vous aimez ceci',
  sharing_reply: 'Répondre',
  // Takes the bare username, since "à" is already in the sentence and adding it again would double
  // it.
  sharing_reply_to: ({ username }: Values<'username'>) => `Répondre à ${username}`,
  share_course: 'Partager ce cours',

  // Points
  credit_user_get_points: 'Comment avoir des points',
  credit_user_received_points: 'Points reçus',
  credit_user_points: 'Points',
  credit_user_available: 'Vous avez',
  credit_user_accumulate: 'Terminez des leçons et écrivez à leur sujet pour avoir plus de points.',
  credit_user_how_to_get_points: 'Ce que vous faites',
  credit_user_points_will_be_received: 'Vous recevez',
  credit_user_complete_lession: 'Terminer une leçon',
  credit_user_complete_lession_approved_enlightenement: 'Terminer une leçon et écrire un récit qui est accepté',
  credit_user_complete_lession_approved_question: 'Terminer une leçon et poser une question qui est acceptée',
  credit_user_exchange_points_for_kovra: 'Échanger des points en KOVRA',
  redeem: 'Échanger',
  request_successfully: "C'est fait. Les KOVRA sont dans votre portefeuille.",
  credit_own_points: 'Vos points',
  credit_spent_points: 'Points échangés',
  credit_none_earned: 'Pas encore de points. Terminez une leçon pour avoir les premiers.',
  credit_none_spent: "Vous n'avez pas encore échangé de points.",
  credit_points_to_swap: 'Points à échanger',
  credit_kovra_you_get: 'Vous recevez',
  // In this entry points is the amount about to be exchanged: 120 gives "Échanger 120 points". The
  // next two entries use the same parameter name for other quantities, so the values are not
  // interchangeable.
  credit_swap_points: ({ points }: Values<'points'>) => `Échanger ${points} points`,
  // Here points is what the person owns, not what they typed. With a balance of 80 and a request
  // for 120, the caller passes 80, and the text ends with "Vos points : 80".
  credit_too_many_points: ({ points }: Values<'points'>) => `Vous n'en avez pas autant. Vos points : ${points}`,
  // Here points is the smallest amount accepted, and that amount itself is allowed: with a minimum
  // of 50, a request for 20 is answered with "Échangez au moins 50 points."
  credit_too_few_points: ({ points }: Values<'points'>) => `Échangez au moins ${points} points.`,

  // Chat
  away: 'Absent',
  search_user: 'Trouver un distributeur',
  search_user_nobody: 'Personne dans votre réseau ne porte ce nom.',
  chat_choose: "Choisissez une discussion, ou trouvez quelqu'un à qui écrire.",
  chat_list_empty: 'Aucun message pour le moment.',
};
