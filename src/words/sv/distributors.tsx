/*
 * Swedish wording for the courses and the distributor network: lessons, levels and commission,
 * invitations, stories, points and chat. Short texts are strings or template functions, while
 * texts with links or bold parts are functions returning markup. Where a link depends on the
 * screen, the caller passes it in as a node; the other links are written into the text. The rules
 * on levels, PV and commission are only described here, never calculated, so figures such as the
 * remaining PV must arrive ready-made. Some thresholds are passed in and others are part of the
 * wording, and the latter have to be edited by hand.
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
      Slutför{' '}
      <ExternalLink href={helpArticle(2460994, 'en')} target="_blank">
        KYC-nivå 2
      </ExternalLink>
      &nbsp;för att få din belöning efter kursen.
    </VText>
  ),
  // The number counts characters ("tecken"), not words as the key suggests: 50 gives "Skriv minst
  // 50 tecken."
  sharing_minimum_words: ({ number }: Values<'number'>) => `Skriv minst ${number} tecken.`,
  progress: 'Förlopp',
  learn_now: 'Lär dig nu',
  estimate_lesson_duration: 'Tid som behövs',
  previous_question: 'Föregående',
  next_question: 'Nästa',
  learn_and_earn_subscribe_email: 'Få ett mejl när det finns en ny kurs',
  register: 'Prenumerera',
  subscribe_lae_success: 'Vi hör av oss.',
  move_to_ostavel: 'Våra kurser har flyttat till Ostavel.',
  go_to_ostavel: 'Öppna Ostavel',
  course_reward: 'Belöning',
  course_lessons: 'Lektioner',
  course_log_in: 'Logga in för att lära dig',
  course_read_again: 'Läs igen',
  course_feedback: 'Vad tycker du om kursen?',
  course_done: 'Du är klar med kursen.',
  course_reward_paid: 'Din belöning finns i din plånbok.',
  courses_none: 'Inga kurser än. Kom tillbaka snart.',
  courses_more: 'Se alla kurser',
  lesson_to_questions: 'Svara på frågorna',
  lesson_log_in_to_answer: 'Logga in för att svara',
  lesson_back_to_text: 'Tillbaka till lektionen',
  lesson_read_again: 'Tre svar i rad var fel. Läs lektionen en gång till och försök sedan igen.',
  lesson_see_answers: 'Se frågorna och svaren',
  lesson_finish: 'Avsluta lektionen',
  lesson_done: 'Du är klar med lektionen.',
  lesson_next: 'Nästa lektion',
  question_several_answers: 'Mer än ett svar är rätt.',
  question_right_answer: 'Rätt svar',
  question_check: 'Kontrollera mitt svar',
  question_wrong_answer: 'Det är inte rätt än. Välj igen.',
  distributor_certified: 'Certifierad distributör',

  // Distributors
  what_is_distributor_content: () => (
    <VText>
      Distributörer för ut Vantorix direkt till människor, genom ett nätverk med egna grenar.{'\n'}
      {'\n'}Om du får ditt nätverk att växa bra tjänar du mer provision än i vänprogrammet.{'\n'}
      {'\n'}Obs: det här är inte <ExternalLink href="/referral">vänprogrammet</ExternalLink>. Som distributör kan du
      tjäna provision från båda.
    </VText>
  ),
  // This list is made of {'\n'} and hyphens instead of list tags, since JSX folds line breaks in
  // the source into nothing or a single space. Removing a {'\n'} would join two points into one
  // line. Wrapped text such as "växer med din nivå" still gets its one space.
  distributor_benefit_content: () => (
    <VText>
      Gå med i Vantorix distributörsnätverk för att öka din inkomst:{'\n'}- <VText bold>Provision</VText>&nbsp;som växer
      med din nivå{'\n'}- <VText bold>En del av provisionspotten</VText>&nbsp;för varje månad då du kvalificerar dig
      {'\n'}- <VText bold>Vantorix utbildning</VText>&nbsp;som hjälper ditt nätverk att växa.{' '}
      <ExternalLink href="/mission/mlm-training">Lär dig nu!</ExternalLink>
    </VText>
  ),
  // The caller supplies the link to the levels table, and the brackets around it belong to this
  // text. The rule is that the higher of two months counts: level 3 last month and level 2 this
  // month means level 3.
  distributor_level_explanation: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      Din nivå beror på hur många PV du tjänar totalt under månaden (<VText>{linkToLevelsTable}</VText>). Den högsta av
      den här och förra månadens nivå räknas.
    </VText>
  ),
  // Variant with a second condition: besides the PV total, at least two distributors must stand
  // one level below, so level 3 needs two at level 2. The higher of this and last month's level
  // still decides, here said of the commission.
  distributor_level_explanation_may: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      Din månadsnivå beror på två villkor:
      <Ul>
        <Li>
          Hur många PV du tjänar totalt under månaden (<VText>{linkToLevelsTable}</VText>)
        </Li>
        <Li>Minst två distributörer en nivå under dig</Li>
      </Ul>
      Din provision baseras på den högsta av den här och förra månadens nivå.
    </VText>
  ),
  stop_distributors_program: () => (
    <VText>
      Distributörsprogrammet upphörde den 1 november 2021.{' '}
      <ExternalLink href="/forum/post/14062-announcement-the-distributor-program-is-officially-closed-a-new-opportunity-opens-for-effective-distributors?target=_blank">
        Läs mer
      </ExternalLink>
    </VText>
  ),
  // One PV stands for one dollar of revenue, not of trade volume. Revenue of $5 from the user's
  // own trades and $20 from those of invited people makes 25 PV. The dollar signs are ordinary
  // text, as this is JSX and not a template string.
  what_is_PV_content: () => (
    <VText>
      PV står för vinstvärde (profit value). 1&nbsp;PV motsvarar $1 av Vantorix intäkter: för varje $1 som vi tjänar på
      dina affärer, eller på affärer som görs av dem du har bjudit in, får du 1&nbsp;PV. Se hur PV räknas ut{' '}
      <ExternalLink href="/mlm-course/16/lesson/40">här</ExternalLink>.
    </VText>
  ),
  // Both requirements must be met. The PV of the user and of invited people are added, so 40 and
  // 60 just reach the minimum of 100. That figure is written into the sentence and will not follow
  // a changed threshold. siteName() is used only for the visible label; the link itself is a path
  // within the site.
  receive_commissions_requirement_content: () => (
    <VText>
      För att få provision varje månad behöver du uppfylla de här 2 kraven:{'\n'} - Slutför distributörsutbildningen på:{' '}
      <ExternalLink href="/mlm-training">{siteName()}/mlm-training</ExternalLink>
      {'\n'} - Tjäna minst 100&nbsp;PV under månaden, tillsammans med dem du har bjudit in. Se hur provisionen räknas ut{' '}
      <ExternalLink href="/mlm-course/16/lesson/40">här</ExternalLink>.
    </VText>
  ),
  // The blank before the nested tag survives because both stand on the same source line. Moving
  // the tag to a line of its own would need a {' '} in its place.
  mlm_intro_training_information: ({ learnNowLink }: Nodes<'learnNowLink'>) => (
    <VText>
      Slutför distributörsutbildningen för att få provision. <VText>{learnNowLink}</VText>
    </VText>
  ),
  // Here the threshold is an argument, unlike the fixed 100 in the requirements above. Pass the
  // number without a unit, since "PV" is added inside the bold part.
  mlm_qualified_condition_term: ({ qualifiedMlmProfitValueAmount }: Nodes<'qualifiedMlmProfitValueAmount'>) => (
    <VText>
      Tjäna minst <VText bold>{qualifiedMlmProfitValueAmount}&nbsp;PV</VText> under månaden för att kvalificera dig.
    </VText>
  ),
  // The argument is what is still lacking, not what has been earned. With a threshold of 100 and
  // 70 earned, pass 30; no subtraction happens here.
  need_more_pv_to_get_qualified: ({ morePv }: Nodes<'morePv'>) => (
    <VText>
      Du behöver <VText bold>{morePv}&nbsp;PV</VText> till för att kvalificera dig.
    </VText>
  ),
  // The month follows "i" in mid-sentence, where Swedish writes it in lower case: "Nivå i mars".
  level_in_month: ({ month }: Values<'month'>) => `Nivå i ${month}`,
  credit_user_have_points: ({ points }: Values<'points'>) => `Dina poäng: ${points}`,

  // The page of the distributors
  learn_and_earn: 'Lär dig och tjäna',
  learning_announcements: 'Nyheter',
  distributor_profile: 'Ditt nätverk',
  distributor_points: 'Poäng',
  distributor_invite: 'Få ditt nätverk att växa',
  distributor_invite_explained: 'När de som går med via din länk handlar får du PV.',
  lae_unfinished: 'Några lektioner saknas',
  lae_recent_stories: 'Vad andra har lärt sig',
  lae_other_stories: 'Andra berättelser',
  distributor_not_yet: 'Du är inte distributör än',
  distributor_only: 'Det här gäller bara distributörer.',
  distributor_by_invitation:
    'Distributörer bjuder in varandra: be någon av dem om en inbjudan. Kurserna är öppna för alla.',
  distributor_see_courses: 'Se kurserna',

  // Invitations
  distributor_invitation_title: 'Inbjudan',
  distributor_invitation: ({ inviter }: Values<'inviter'>) => `${inviter} bjuder in dig att bli distributör`,
  // The invitation is bound to one username, so show the invited account and not the inviter, who
  // is named in the entry above. The date is the limit for accepting, and is printed in whatever
  // format it arrives.
  distributor_invitation_for: ({ username, date }: Values<'username' | 'date'>) =>
    `Inbjudan gäller ${username}. Du kan tacka ja till ${date}.`,
  distributor_accept: 'Tacka ja',
  distributor_decline: 'Tacka nej',

  // One month of a distributor
  // A pattern for dates, not words.
  month_year_format: 'MMMM YYYY',
  no_referrer: 'ingen',
  change: 'Ändra',
  level: 'Nivå',
  commission_percentage: 'Provision',
  commission_percentage_detail: 'Nivåer och provision',
  estimated_pool_commission_if_qualified: 'Din del av potten, om du kvalificerar dig',
  referrals_in_month: 'Nya i ditt nätverk',
  account_username: 'Användarnamn',
  distributor_profit_value: 'PV',
  no_direct_distributor_to_display: 'Det finns ingen på den här listan. Bjud in någon till ditt nätverk.',
  distributor_own_network: 'Personer du har tagit med',
  distributor_none_in_month: 'Inga nya personer den här månaden.',
  distributor_levels_table: 'nivåtabell',
  // Marks the reader's own level among others: 3 becomes "3 (du)".
  distributor_own_level: ({ level }: Values<'level'>) => `${level} (du)`,
  distributor_qualified: 'Du får provision',
  distributor_not_qualified: 'Ingen provision än',
  distributor_unpaid_month: 'Ingen provision för den här månaden',
  distributor_information: 'Distributör',
  own_profit_value: 'Egna PV',
  total_profit_value: 'PV totalt',
  final_level: 'Nivå som räknas',

  // What a distributor is
  footer_faq: 'Vanliga frågor',
  what_is_distributor_title: 'Vad är en distributör?',
  what_is_PV_title: 'Vad är PV?',
  receive_commissions_requirement_title: 'Vad krävs för att få provision?',
  when_receive_commissions_title: 'När får jag min provision?',
  when_receive_commissions_content: 'Varje månad, för månaden innan. Den går till din plånbok.',
  distributor_benefit_title: 'Vad får distributörer?',
  commissions_old_referral_title: 'Vad händer med min provision från vänprogrammet?',
  commissions_old_referral_content: 'Du behåller den. Det du tjänar som distributör kommer utöver.',

  // Stories and questions about a lesson
  stories_of_enlightenment: 'Berättelser',
  share_story_of_enlightenment_placeholder: 'Vad har lektionen lärt dig?',
  submit_sharing: 'Skicka',
  require_content: 'Skriv något först.',
  sharing_stories: 'Berättelser',
  sharing_questions: 'Frågor',
  sharing_your_story: 'Din berättelse',
  sharing_your_question: 'Din fråga',
  sharing_log_in: 'Logga in för att läsa och skriva om lektionen',
  sharing_finish_lesson_first: 'Slutför lektionen för att skriva en egen berättelse.',
  sharing_pending: 'Bara du ser det här tills vi har läst det.',
  sharing_like: 'Gilla',
  sharing_liked: 'Du gillar det här',
  sharing_reply: 'Svara',
  // No @ is added, so the name appears exactly as passed.
  sharing_reply_to: ({ username }: Values<'username'>) => `Svara ${username}`,
  share_course: 'Dela kursen',

  // Points
  credit_user_get_points: 'Så får du poäng',
  credit_user_received_points: 'Poäng du har fått',
  credit_user_points: 'Poäng',
  credit_user_available: 'Du har',
  credit_user_accumulate: 'Slutför lektioner och skriv om dem för att få fler poäng.',
  credit_user_how_to_get_points: 'Vad du gör',
  credit_user_points_will_be_received: 'Du får',
  credit_user_complete_lession: 'Slutför en lektion',
  credit_user_complete_lession_approved_enlightenement: 'Slutför en lektion och skriv en berättelse som godkänns',
  credit_user_complete_lession_approved_question: 'Slutför en lektion och ställ en fråga som godkänns',
  credit_user_exchange_points_for_kovra: 'Byt poäng mot KOVRA',
  redeem: 'Byt',
  request_successfully: 'Klart. Dina KOVRA finns i din plånbok.',
  credit_own_points: 'Dina poäng',
  credit_spent_points: 'Poäng du har bytt',
  credit_none_earned: 'Inga poäng än. Slutför en lektion för att få dina första.',
  credit_none_spent: 'Du har inte bytt några poäng än.',
  credit_points_to_swap: 'Poäng att byta',
  credit_kovra_you_get: 'Du får',
  // Here points is the amount about to be exchanged. The two messages below use the same argument
  // name for other figures, so the three calls cannot share one value.
  credit_swap_points: ({ points }: Values<'points'>) => `Byt ${points} poäng`,
  // Here points is the balance, not the amount typed in. Someone who enters 500 while holding 320
  // should read "Dina poäng: 320".
  credit_too_many_points: ({ points }: Values<'points'>) => `Det är mer än du har. Dina poäng: ${points}`,
  // Here points is the smallest amount that can be exchanged: a minimum of 100 gives "Byt minst
  // 100 poäng.", however little was entered.
  credit_too_few_points: ({ points }: Values<'points'>) => `Byt minst ${points} poäng.`,

  // Chat
  away: 'Borta',
  search_user: 'Hitta en distributör',
  search_user_nobody: 'Ingen i ditt nätverk har det namnet.',
  chat_choose: 'Välj en chatt, eller hitta någon att skriva till.',
  chat_list_empty: 'Inga meddelanden än.',
};
