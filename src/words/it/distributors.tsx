/*
 * Provides the Italian wording for the distributor network, its courses and lessons, the points
 * earned there and the chat. Besides plain strings and functions that fill in values, many entries
 * return elements, because they contain links, bold parts or lists. Those typed with Nodes take a
 * ready-made element or figure from the caller and place it inside the sentence, while those typed
 * with Values return a string. The amounts and levels are worked out before they get here; these
 * functions only place them. Several thresholds and rules are written into the sentences
 * themselves and have to be edited by hand when they change.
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
      Completa{' '}
      <ExternalLink href={helpArticle(2460994, 'en')} target="_blank">
        KYC Livello 2
      </ExternalLink>
      &nbsp;per ricevere il tuo premio dopo il corso.
    </VText>
  ),
  // The sentence speaks of characters, so the number must be a character count, despite the word
  // in the key. With 50 it reads "Scrivi almeno 50 caratteri."
  sharing_minimum_words: ({ number }: Values<'number'>) => `Scrivi almeno ${number} caratteri.`,
  progress: 'Avanzamento',
  learn_now: 'Impara ora',
  estimate_lesson_duration: 'Tempo necessario',
  previous_question: 'Precedente',
  next_question: 'Successiva',
  learn_and_earn_subscribe_email: "Ricevi un'email quando c'è un nuovo corso",
  register: 'Iscriviti',
  subscribe_lae_success: 'Ti faremo sapere.',
  move_to_ostavel: 'I nostri corsi si sono trasferiti su Ostavel.',
  go_to_ostavel: 'Apri Ostavel',
  course_reward: 'Premio',
  course_lessons: 'Lezioni',
  course_log_in: 'Accedi per imparare',
  course_read_again: 'Rileggi',
  course_feedback: 'Cosa ne pensi di questo corso?',
  course_done: 'Hai finito il corso.',
  course_reward_paid: 'Il tuo premio è nel tuo wallet.',
  courses_none: 'Ancora nessun corso. Torna presto.',
  courses_more: 'Vedi tutti i corsi',
  lesson_to_questions: 'Rispondi alle domande',
  lesson_log_in_to_answer: 'Accedi per rispondere',
  lesson_back_to_text: 'Torna alla lezione',
  lesson_read_again: 'Tre risposte di fila non erano giuste. Rileggi la lezione, poi riprova.',
  lesson_see_answers: 'Vedi domande e risposte',
  lesson_finish: 'Finisci la lezione',
  lesson_done: 'Hai finito questa lezione.',
  lesson_next: 'Prossima lezione',
  question_several_answers: 'Più di una risposta è giusta.',
  question_right_answer: 'Risposta giusta',
  question_check: 'Controlla la mia risposta',
  question_wrong_answer: 'Non è ancora giusta. Scegli di nuovo.',
  distributor_certified: 'Distributore certificato',

  // Distributors
  what_is_distributor_content: () => (
    <VText>
      I distributori portano Vantorix direttamente alle persone, con una rete che ha i suoi rami.{'\n'}
      {'\n'}Se fai crescere bene la tua rete, guadagni più provvigioni che con il programma di inviti.{'\n'}
      {'\n'}Nota: non è il <ExternalLink href="/referral">programma di inviti</ExternalLink>. Come distributore puoi
      guadagnare provvigioni da entrambi.
    </VText>
  ),
  // JSX folds line breaks in the source into spaces, so each visible new line needs its own
  // {'\n'}, followed by the dash of the next point. The &nbsp; at the start of a source line is
  // there because an ordinary space in that position would be dropped, joining the bold words to
  // the text after them.
  distributor_benefit_content: () => (
    <VText>
      Entra nella rete di distributori di Vantorix per aumentare le tue entrate:{'\n'}- <VText bold>Provvigioni</VText>
      &nbsp;che crescono con il tuo livello{'\n'}- <VText bold>Una parte del fondo provvigioni</VText>&nbsp;per ogni
      mese in cui ti qualifichi{'\n'}- <VText bold>La formazione di Vantorix</VText>&nbsp;che ti aiuta a far crescere la
      tua rete. <ExternalLink href="/mission/mlm-training">Impara ora!</ExternalLink>
    </VText>
  ),
  // The link is built by the caller and sits inside brackets, so it should be a short phrase
  // without a full stop, such as distributor_levels_table. The rule takes the higher of two
  // months: level 3 last month and level 1 this month still counts as level 3.
  distributor_level_explanation: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      Il tuo livello dipende dal totale di PV che guadagni nel mese (<VText>{linkToLevelsTable}</VText>). Conta il più
      alto tra il livello di questo mese e quello del mese scorso.
    </VText>
  ),
  // A variant of the previous explanation in which the monthly level depends on two conditions
  // together, the PV total and at least two distributors one level below. The comparison with last
  // month comes after that and decides the commission, not the level of the month itself.
  distributor_level_explanation_may: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      Il tuo livello mensile dipende da due condizioni:
      <Ul>
        <Li>
          Il totale di PV che guadagni nel mese (<VText>{linkToLevelsTable}</VText>)
        </Li>
        <Li>Almeno due distributori un livello sotto di te</Li>
      </Ul>
      La tua provvigione si basa sul più alto tra il livello di questo mese e quello del mese scorso.
    </VText>
  ),
  // The {' '} at the end of the sentence keeps a space before the link, which starts on a new
  // source line. The end date is part of the text, not a value.
  stop_distributors_program: () => (
    <VText>
      Il programma distributori è finito il 1° novembre 2021.{' '}
      <ExternalLink href="/forum/post/14062-announcement-the-distributor-program-is-officially-closed-a-new-opportunity-opens-for-effective-distributors?target=_blank">
        Scopri di più
      </ExternalLink>
    </VText>
  ),
  // Defines the unit used by the other texts: one PV for each dollar Vantorix earns from the
  // user's trades or those of the people they invited. If those trades bring in $40, the user gets
  // 40 PV, whatever the trades themselves were worth.
  what_is_PV_content: () => (
    <VText>
      PV significa "profit value", valore di profitto. 1 PV equivale a $1 di ricavi di Vantorix: per ogni $1 che
      guadagniamo dai tuoi scambi o da quelli di chi hai invitato, ricevi 1 PV. Il calcolo del PV è spiegato{' '}
      <ExternalLink href="/mlm-course/16/lesson/40">qui</ExternalLink>.
    </VText>
  ),
  // The minimum of 100 PV is fixed here, while mlm_qualified_condition_term receives its minimum
  // from the caller, so a new threshold has to be changed in both places. Own and invited people's
  // PV count together: 60 plus 45 is enough. siteName() is called each time the text is built and
  // affects just the visible address, as the link target is a path of its own.
  receive_commissions_requirement_content: () => (
    <VText>
      Per ricevere provvigioni ogni mese, soddisfa questi 2 requisiti:{'\n'} - Completa la formazione per distributori
      su: <ExternalLink href="/mlm-training">{siteName()}/mlm-training</ExternalLink>
      {'\n'} - Guadagna almeno 100 PV nel mese, insieme a chi hai invitato. Il calcolo delle provvigioni è spiegato{' '}
      <ExternalLink href="/mlm-course/16/lesson/40">qui</ExternalLink>.
    </VText>
  ),
  // The link comes after the full stop and nothing follows it, so it has to make sense by itself
  // and bring any punctuation it needs.
  mlm_intro_training_information: ({ learnNowLink }: Nodes<'learnNowLink'>) => (
    <VText>
      Finisci la formazione per distributori per ricevere provvigioni. <VText>{learnNowLink}</VText>
    </VText>
  ),
  // Pass the figure alone, as "PV" is added inside the bold part. With 100 the reader sees "almeno
  // 100 PV nel mese."
  mlm_qualified_condition_term: ({ qualifiedMlmProfitValueAmount }: Nodes<'qualifiedMlmProfitValueAmount'>) => (
    <VText>
      Per qualificarti, guadagna almeno <VText bold>{qualifiedMlmProfitValueAmount} PV</VText> nel mese.
    </VText>
  ),
  // The value is the shortfall, already subtracted by the caller: with 100 required and 65 earned,
  // pass 35. At zero the sentence no longer makes sense, so show it only while something is still
  // lacking.
  need_more_pv_to_get_qualified: ({ morePv }: Nodes<'morePv'>) => (
    <VText>
      Per qualificarti ti mancano <VText bold>{morePv} PV</VText>.
    </VText>
  ),
  // Takes the name of the month, not the level: "maggio" gives "Livello: maggio". The level itself
  // has to be shown beside this label.
  level_in_month: ({ month }: Values<'month'>) => `Livello: ${month}`,
  // The colon form suits any balance, including 0 and 1, without choosing between "punto" and
  // "punti".
  credit_user_have_points: ({ points }: Values<'points'>) => `I tuoi punti: ${points}`,

  // The page of the distributors
  learn_and_earn: 'Impara e guadagna',
  learning_announcements: 'Notizie',
  distributor_profile: 'La tua rete',
  distributor_points: 'Punti',
  distributor_invite: 'Fai crescere la tua rete',
  distributor_invite_explained: 'Quando le persone che entrano con il tuo link fanno scambi, ricevi PV.',
  lae_unfinished: 'Mancano alcune lezioni',
  lae_recent_stories: 'Cosa hanno imparato gli altri',
  lae_other_stories: 'Altre storie',
  distributor_not_yet: 'Non fai ancora parte dei distributori',
  distributor_only: 'Questo vale solo per i distributori.',
  distributor_by_invitation:
    'I distributori si invitano fra loro: chiedi un invito a uno di loro. I corsi sono aperti a tutti.',
  distributor_see_courses: 'Vedi i corsi',

  // Invitations
  distributor_invitation_title: 'Invito',
  // The inviter's name opens the sentence and is shown exactly as passed, without a capital being
  // added.
  distributor_invitation: ({ inviter }: Values<'inviter'>) => `${inviter} ti invita a diventare distributore`,
  // Names the account the invitation is meant for, which helps someone signed in under another
  // name. The date is the last day on which accepting still works, not the day it stops.
  distributor_invitation_for: ({ username, date }: Values<'username' | 'date'>) =>
    `Questo invito è per ${username}. Ultimo giorno per accettarlo: ${date}.`,
  distributor_accept: 'Accetta',
  distributor_decline: 'Rifiuta',

  // One month of a distributor
  // A pattern for dates, not words.
  month_year_format: 'MMMM YYYY',
  no_referrer: 'nessuno',
  change: 'Cambia',
  level: 'Livello',
  commission_percentage: 'Provvigione',
  commission_percentage_detail: 'Livelli e provvigioni',
  estimated_pool_commission_if_qualified: 'La tua parte del fondo, se ti qualifichi',
  referrals_in_month: 'Nuovi nella tua rete',
  account_username: 'Nome utente',
  distributor_profit_value: 'PV',
  no_direct_distributor_to_display: 'Nessuno in questo elenco. Invita qualcuno nella tua rete.',
  distributor_own_network: 'Persone che hai portato tu',
  distributor_none_in_month: 'Nessuna persona nuova in questo mese.',
  distributor_levels_table: 'tabella dei livelli',
  // Marks the reader's own row among the levels: level 3 becomes "3 (tu)".
  distributor_own_level: ({ level }: Values<'level'>) => `${level} (tu)`,
  distributor_qualified: 'Ricevi provvigioni',
  distributor_not_qualified: 'Ancora nessuna provvigione',
  distributor_unpaid_month: 'Nessuna provvigione per questo mese',
  distributor_information: 'Distributore',
  own_profit_value: 'PV propri',
  total_profit_value: 'PV totali',
  final_level: 'Livello che conta',

  // What a distributor is
  footer_faq: 'Domande frequenti',
  what_is_distributor_title: "Cos'è un distributore?",
  what_is_PV_title: "Cos'è il PV?",
  receive_commissions_requirement_title: 'Cosa mi serve per ricevere provvigioni?',
  when_receive_commissions_title: 'Quando ricevo le mie provvigioni?',
  when_receive_commissions_content: 'Ogni mese, per il mese precedente. Vanno nel tuo wallet.',
  distributor_benefit_title: 'Cosa ottengono i distributori?',
  commissions_old_referral_title: 'Cosa succede alle mie provvigioni per gli inviti?',
  commissions_old_referral_content: 'Restano tue. Quello che guadagni come distributore si aggiunge.',

  // Stories and questions about a lesson
  stories_of_enlightenment: 'Storie',
  share_story_of_enlightenment_placeholder: 'Cosa ti ha insegnato questa lezione?',
  submit_sharing: 'Invia',
  require_content: 'Prima scrivi qualcosa.',
  sharing_stories: 'Storie',
  sharing_questions: 'Domande',
  sharing_your_story: 'La tua storia',
  sharing_your_question: 'La tua domanda',
  sharing_log_in: 'Accedi per leggere e scrivere su questa lezione',
  sharing_finish_lesson_first: 'Finisci questa lezione per scrivere la tua storia.',
  sharing_pending: "Finché non l'abbiamo letto, lo vedi solo tu.",
  sharing_like: 'Mi piace',
  sharing_liked: 'Ti piace',
  sharing_reply: 'Rispondi',
  // The name is added without an @ sign or quotes, so the caller decides whether it carries
  // either.
  sharing_reply_to: ({ username }: Values<'username'>) => `Rispondi a ${username}`,
  share_course: 'Condividi questo corso',

  // Points
  credit_user_get_points: 'Come ottenere punti',
  credit_user_received_points: 'Punti che hai ricevuto',
  credit_user_points: 'Punti',
  credit_user_available: 'Hai',
  credit_user_accumulate: 'Finisci lezioni e scrivine per avere più punti.',
  credit_user_how_to_get_points: 'Cosa fai',
  credit_user_points_will_be_received: 'Ricevi',
  credit_user_complete_lession: 'Finisci una lezione',
  credit_user_complete_lession_approved_enlightenement: 'Finisci una lezione e scrivi una storia che viene approvata',
  credit_user_complete_lession_approved_question: 'Finisci una lezione e fai una domanda che viene approvata',
  credit_user_exchange_points_for_kovra: 'Converti punti in KOVRA',
  redeem: 'Converti',
  request_successfully: 'Fatto. I KOVRA sono nel tuo wallet.',
  credit_own_points: 'I tuoi punti',
  credit_spent_points: 'Punti che hai convertito',
  credit_none_earned: 'Ancora nessun punto. Finisci una lezione per avere i primi.',
  credit_none_spent: 'Non hai ancora convertito punti.',
  credit_points_to_swap: 'Punti da convertire',
  credit_kovra_you_get: 'Ricevi',
  // Here the points are the amount about to be converted, as typed by the user: 500 gives
  // "Converti 500 punti".
  credit_swap_points: ({ points }: Values<'points'>) => `Converti ${points} punti`,
  credit_too_many_points: ({ points }: Values<'points'>) => `È più di quanto hai. I tuoi punti: ${points}`,
  // In this message the value is the smallest amount that can be converted, neither the balance
  // nor the entry. If the minimum is 50 and the user types 20, pass 50.
  credit_too_few_points: ({ points }: Values<'points'>) => `Converti almeno ${points} punti.`,

  // Chat
  away: 'Assente',
  search_user: 'Trova un distributore',
  search_user_nobody: 'Nessuno nella tua rete ha questo nome.',
  chat_choose: 'Scegli una chat, o trova qualcuno a cui scrivere.',
  chat_list_empty: 'Ancora nessun messaggio.',
};
