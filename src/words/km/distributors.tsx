/*
 * Supplies the Khmer wording for the distributor network, its courses, stories, points,
 * invitations and chat as one object keyed by message name. Fixed texts are plain strings, texts
 * with a value to fit in are functions returning a string, and texts with links or bold parts are
 * functions returning markup. A caller picks a key and, for a function, passes one object with the
 * named arguments. Nothing here formats, calculates or keeps state, so numbers and dates must
 * arrive ready to show. The English table is imported as a type, which checks this object without
 * adding code at run time.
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
      បញ្ចប់{' '}
      <ExternalLink href={helpArticle(2460994, 'en')} target="_blank">
        KYC កម្រិត 2
      </ExternalLink>{' '}
      ដើម្បីទទួលរង្វាន់របស់អ្នកក្រោយវគ្គសិក្សា។
    </VText>
  ),
  // The text counts characters, although the key speaks of words, so pass a character limit: 50
  // asks for at least 50 characters. Khmer nouns don't change with the count, so one template also
  // serves 1.
  sharing_minimum_words: ({ number }: Values<'number'>) => `សូមសរសេរយ៉ាងតិច ${number} តួអក្សរ។`,
  progress: 'វឌ្ឍនភាព',
  learn_now: 'រៀនឥឡូវ',
  estimate_lesson_duration: 'ពេលត្រូវការ',
  previous_question: 'មុន',
  next_question: 'បន្ទាប់',
  learn_and_earn_subscribe_email: 'ទទួលអ៊ីមែល ពេលមានវគ្គសិក្សាថ្មី',
  register: 'ចុះឈ្មោះទទួល',
  subscribe_lae_success: 'យើងនឹងផ្ញើដំណឹងទៅអ្នក។',
  move_to_ostavel: 'វគ្គសិក្សារបស់យើងបានប្ដូរទៅ Ostavel ហើយ។',
  go_to_ostavel: 'បើក Ostavel',
  course_reward: 'រង្វាន់',
  course_lessons: 'មេរៀន',
  course_log_in: 'ចូលគណនី ដើម្បីរៀន',
  course_read_again: 'អានម្ដងទៀត',
  course_feedback: 'អ្នកគិតយ៉ាងណាអំពីវគ្គសិក្សានេះ?',
  course_done: 'អ្នកបានបញ្ចប់វគ្គសិក្សានេះហើយ។',
  course_reward_paid: 'រង្វាន់របស់អ្នកនៅក្នុងកាបូបហើយ។',
  courses_none: 'មិនទាន់មានវគ្គសិក្សាទេ។ សូមត្រឡប់មកវិញឆាប់ៗ។',
  courses_more: 'មើលវគ្គសិក្សាទាំងអស់',
  lesson_to_questions: 'ឆ្លើយសំណួរ',
  lesson_log_in_to_answer: 'ចូលគណនី ដើម្បីឆ្លើយ',
  lesson_back_to_text: 'ត្រឡប់ទៅមេរៀន',
  lesson_read_again: 'ចម្លើយបីជាប់គ្នាមិនត្រឹមត្រូវទេ។ សូមអានមេរៀនម្ដងទៀត រួចព្យាយាមឡើងវិញ។',
  lesson_see_answers: 'មើលសំណួរ និងចម្លើយ',
  lesson_finish: 'បញ្ចប់មេរៀន',
  lesson_done: 'អ្នកបានបញ្ចប់មេរៀននេះហើយ។',
  lesson_next: 'មេរៀនបន្ទាប់',
  question_several_answers: 'មានចម្លើយត្រឹមត្រូវលើសពីមួយ។',
  question_right_answer: 'ចម្លើយត្រឹមត្រូវ',
  question_check: 'ពិនិត្យចម្លើយខ្ញុំ',
  question_wrong_answer: 'មិនទាន់ត្រឹមត្រូវទេ។ សូមជ្រើសរើសម្ដងទៀត។',
  distributor_certified: 'អ្នកចែកចាយដែលមានការបញ្ជាក់',

  // Distributors
  what_is_distributor_content: () => (
    <VText>
      អ្នកចែកចាយនាំ Vantorix ទៅដល់មនុស្សដោយផ្ទាល់ តាមបណ្ដាញដែលមានសាខាផ្ទាល់ខ្លួន។{'\n'}
      {'\n'}បើអ្នកពង្រីកបណ្ដាញបានល្អ អ្នករកកម្រៃជើងសាបានច្រើនជាងកម្មវិធីអញ្ជើញមិត្តភក្ដិ។{'\n'}
      {'\n'}ចំណាំ៖ នេះមិនមែនជា <ExternalLink href="/referral">កម្មវិធីអញ្ជើញមិត្តភក្ដិ</ExternalLink> ទេ។ ក្នុងនាមជាអ្នកចែកចាយ
      អ្នកអាចរកកម្រៃជើងសាពីទាំងពីរ។
    </VText>
  ),
  // The list is made by hand: a newline and a hyphen open each of the three items. JSX drops
  // spaces at the end of a source line, so the explicit {' '} after a hyphen keeps it apart from
  // the bold words that follow on the next line.
  distributor_benefit_content: () => (
    <VText>
      ចូលរួមបណ្ដាញអ្នកចែកចាយ Vantorix ដើម្បីបង្កើនចំណូលរបស់អ្នក៖{'\n'}- <VText bold>កម្រៃជើងសា</VText> ដែលកើនតាមកម្រិតរបស់អ្នក{'\n'}-{' '}
      <VText bold>ចំណែកពីមូលនិធិកម្រៃជើងសា</VText> សម្រាប់ខែនីមួយៗដែលអ្នកបំពេញលក្ខខណ្ឌ{'\n'}-{' '}
      <VText bold>ការបណ្ដុះបណ្ដាលពី Vantorix</VText> ដែលជួយអ្នកពង្រីកបណ្ដាញ។{' '}
      <ExternalLink href="/mission/mlm-training">រៀនឥឡូវ!</ExternalLink>
    </VText>
  ),
  // The link arrives as a node and stands inside the parentheses, so its words and target belong
  // to the caller. The rule told here takes the higher level of two months: level 3 last month and
  // level 2 this month count as 3.
  distributor_level_explanation: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      កម្រិតរបស់អ្នកអាស្រ័យលើ PV សរុបដែលអ្នករកបានក្នុងខែ (<VText>{linkToLevelsTable}</VText>)។ យើងយកកម្រិតខ្ពស់ជាង រវាងខែនេះ និងខែមុន។
    </VText>
  ),
  // Adds a second condition to the monthly PV: at least two distributors exactly one level below
  // the reader. Level 4, for example, needs two people at level 3. The closing sentence keeps the
  // rule that the better of this month and last month counts for commissions.
  distributor_level_explanation_may: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      កម្រិតប្រចាំខែរបស់អ្នកអាស្រ័យលើលក្ខខណ្ឌពីរ៖
      <Ul>
        <Li>
          PV សរុបដែលអ្នករកបានក្នុងខែ (<VText>{linkToLevelsTable}</VText>)
        </Li>
        <Li>អ្នកចែកចាយយ៉ាងតិចពីរនាក់ ដែលមានកម្រិតទាបជាងអ្នកមួយកម្រិត</Li>
      </Ul>
      កម្រៃជើងសារបស់អ្នកគិតតាមកម្រិតខ្ពស់ជាង រវាងខែនេះ និងខែមុន។
    </VText>
  ),
  // The closing day is written into the sentence instead of being an argument, so date formatting
  // elsewhere doesn't reach it.
  stop_distributors_program: () => (
    <VText>
      កម្មវិធីអ្នកចែកចាយបានបញ្ចប់នៅថ្ងៃទី 1 ខែវិច្ឆិកា ឆ្នាំ 2021។{' '}
      <ExternalLink href="/forum/post/14062-announcement-the-distributor-program-is-officially-closed-a-new-opportunity-opens-for-effective-distributors?target=_blank">
        ស្វែងយល់បន្ថែម
      </ExternalLink>
    </VText>
  ),
  // One PV stands for $1 of income from trades by the reader or by people they invited. Trades
  // that bring in $30 and $70 from those two sources make 100 PV, just the monthly minimum named
  // in receive_commissions_requirement_content. Both texts link to the same lesson, so move the
  // two links together.
  what_is_PV_content: () => (
    <VText>
      PV គឺជាតម្លៃនៃប្រាក់ចំណេញ។ 1 PV ស្មើនឹងចំណូល $1 របស់ Vantorix៖ រាល់ $1 ដែលយើងរកបានពីការជួញដូររបស់អ្នក ឬរបស់អ្នកដែលអ្នកបានអញ្ជើញ
      អ្នកទទួលបាន 1 PV។ មើលរបៀបគណនា PV <ExternalLink href="/mlm-course/16/lesson/40">នៅទីនេះ</ExternalLink>។
    </VText>
  ),
  // The threshold of 100 PV is part of this text, while mlm_qualified_condition_term receives its
  // threshold as an argument; a new threshold has to be typed in here as well. Being a function,
  // the entry asks siteName() for the name at each call and not once when the module loads. The
  // name appears just in the visible words, as the link itself is relative.
  receive_commissions_requirement_content: () => (
    <VText>
      ដើម្បីទទួលកម្រៃជើងសារាល់ខែ អ្នកត្រូវបំពេញលក្ខខណ្ឌ 2 នេះ៖{'\n'} - បញ្ចប់ការបណ្ដុះបណ្ដាលអ្នកចែកចាយនៅ៖{' '}
      <ExternalLink href="/mlm-training">{siteName()}/mlm-training</ExternalLink>
      {'\n'} - រកបានយ៉ាងតិច 100 PV ក្នុងខែ រួមជាមួយអ្នកដែលអ្នកបានអញ្ជើញ។ មើលរបៀបគណនាកម្រៃជើងសា{' '}
      <ExternalLink href="/mlm-course/16/lesson/40">នៅទីនេះ</ExternalLink>។
    </VText>
  ),
  mlm_intro_training_information: ({ learnNowLink }: Nodes<'learnNowLink'>) => (
    <VText>
      បញ្ចប់ការបណ្ដុះបណ្ដាលអ្នកចែកចាយ ដើម្បីទទួលកម្រៃជើងសា។ <VText>{learnNowLink}</VText>
    </VText>
  ),
  // The unit follows the argument inside the bold part, so pass a bare number: 100 gives "100 PV",
  // and a value that already had its unit would show it twice.
  mlm_qualified_condition_term: ({ qualifiedMlmProfitValueAmount }: Nodes<'qualifiedMlmProfitValueAmount'>) => (
    <VText>
      រកឱ្យបានយ៉ាងតិច <VText bold>{qualifiedMlmProfitValueAmount} PV</VText> ក្នុងខែ ដើម្បីបំពេញលក្ខខណ្ឌ។
    </VText>
  ),
  // Expects the shortfall, not the PV already earned: with 100 needed and 65 earned, pass 35. Zero
  // would be shown as still missing 0 PV, so the caller decides when this applies.
  need_more_pv_to_get_qualified: ({ morePv }: Nodes<'morePv'>) => (
    <VText>
      អ្នកនៅខ្វះ <VText bold>{morePv} PV</VText> ដើម្បី​បំពេញ​លក្ខខណ្ឌ។
    </VText>
  ),
  // The month is turned into text as it comes. A raw date object would print its weekday, time and
  // zone, so format it first.
  level_in_month: ({ month }: Values<'month'>) => `កម្រិតក្នុង ${month}`,
  credit_user_have_points: ({ points }: Values<'points'>) => `ពិន្ទុរបស់អ្នក៖ ${points}`,

  // The page of the distributors
  learn_and_earn: 'រៀនបានរង្វាន់',
  learning_announcements: 'ព័ត៌មាន',
  distributor_profile: 'បណ្ដាញរបស់អ្នក',
  distributor_points: 'ពិន្ទុ',
  distributor_invite: 'ពង្រីកបណ្ដាញរបស់អ្នក',
  distributor_invite_explained: 'ពេលមនុស្សដែលបានចូលរួមតាមតំណរបស់អ្នក ធ្វើការជួញដូរ អ្នកទទួលបាន PV។',
  lae_unfinished: 'មេរៀនខ្លះមិនទាន់ចប់',
  lae_recent_stories: 'អ្វីដែលអ្នកដទៃបានរៀន',
  lae_other_stories: 'រឿងផ្សេងទៀត',
  distributor_not_yet: 'អ្នកមិនទាន់ជាអ្នកចែកចាយទេ',
  distributor_only: 'ផ្នែកនេះសម្រាប់តែអ្នកចែកចាយប៉ុណ្ណោះ។',
  distributor_by_invitation: 'អ្នកចែកចាយអញ្ជើញគ្នាទៅវិញទៅមក៖ សូមសុំការអញ្ជើញពីម្នាក់។ វគ្គសិក្សាបើកសម្រាប់គ្រប់គ្នា។',
  distributor_see_courses: 'មើលវគ្គសិក្សា',

  // Invitations
  distributor_invitation_title: 'ការអញ្ជើញ',
  distributor_invitation: ({ inviter }: Values<'inviter'>) => `${inviter} អញ្ជើញអ្នកឱ្យក្លាយជាអ្នកចែកចាយ`,
  // The date is the deadline for accepting, worded as "until", and closes the second sentence.
  distributor_invitation_for: ({ username, date }: Values<'username' | 'date'>) =>
    `ការអញ្ជើញនេះសម្រាប់ ${username}។ អ្នកអាចទទួលយកបានដល់ ${date}។`,
  distributor_accept: 'ទទួលយក',
  distributor_decline: 'បដិសេធ',

  // One month of a distributor
  // A pattern for dates, not words.
  month_year_format: 'MMMM YYYY',
  no_referrer: 'គ្មាន',
  change: 'ប្ដូរ',
  level: 'កម្រិត',
  commission_percentage: 'កម្រៃជើងសា',
  commission_percentage_detail: 'កម្រិត និងកម្រៃជើងសា',
  estimated_pool_commission_if_qualified: 'ចំណែករបស់អ្នកពីមូលនិធិ បើអ្នកបំពេញលក្ខខណ្ឌ',
  referrals_in_month: 'អ្នកថ្មីក្នុងបណ្ដាញរបស់អ្នក',
  account_username: 'ឈ្មោះអ្នកប្រើ',
  distributor_profit_value: 'PV',
  no_direct_distributor_to_display: 'គ្មាននរណាក្នុងបញ្ជីនេះទេ។ សូមអញ្ជើញម្នាក់ចូលបណ្ដាញរបស់អ្នក។',
  distributor_own_network: 'អ្នកដែលអ្នកបាននាំមក',
  distributor_none_in_month: 'គ្មានអ្នកថ្មីក្នុងខែនេះទេ។',
  distributor_levels_table: 'តារាងកម្រិត',
  // Marks the reader's own level among others: 3 becomes "3 (អ្នក)", the added word meaning "you".
  distributor_own_level: ({ level }: Values<'level'>) => `${level} (អ្នក)`,
  distributor_qualified: 'អ្នកទទួលបានកម្រៃជើងសា',
  distributor_not_qualified: 'មិនទាន់មានកម្រៃជើងសា',
  distributor_unpaid_month: 'គ្មានកម្រៃជើងសាសម្រាប់ខែនេះ',
  distributor_information: 'អ្នកចែកចាយ',
  own_profit_value: 'PV ផ្ទាល់ខ្លួន',
  total_profit_value: 'PV សរុប',
  final_level: 'កម្រិតដែលយកមកគិត',

  // What a distributor is
  footer_faq: 'សំណួរញឹកញាប់',
  what_is_distributor_title: 'តើអ្នកចែកចាយជាអ្វី?',
  what_is_PV_title: 'តើ PV ជាអ្វី?',
  receive_commissions_requirement_title: 'តើខ្ញុំត្រូវការអ្វី ដើម្បីទទួលកម្រៃជើងសា?',
  when_receive_commissions_title: 'ពេលណាខ្ញុំទទួលបានកម្រៃជើងសា?',
  when_receive_commissions_content: 'រាល់ខែ សម្រាប់ខែមុន។ វាចូលកាបូបរបស់អ្នក។',
  distributor_benefit_title: 'តើអ្នកចែកចាយទទួលបានអ្វី?',
  commissions_old_referral_title: 'ចុះកម្រៃជើងសាពីការអញ្ជើញមិត្តភក្ដិរបស់ខ្ញុំ?',
  commissions_old_referral_content: 'អ្នកនៅតែទទួលបានវាដដែល។ អ្វីដែលអ្នករកបានជាអ្នកចែកចាយ គឺបន្ថែមពីលើ។',

  // Stories and questions about a lesson
  stories_of_enlightenment: 'រឿងរ៉ាវ',
  share_story_of_enlightenment_placeholder: 'មេរៀននេះបានបង្រៀនអ្វីដល់អ្នក?',
  submit_sharing: 'ផ្ញើ',
  require_content: 'សូមសរសេរអ្វីមួយជាមុនសិន។',
  sharing_stories: 'រឿងរ៉ាវ',
  sharing_questions: 'សំណួរ',
  sharing_your_story: 'រឿងរបស់អ្នក',
  sharing_your_question: 'សំណួររបស់អ្នក',
  sharing_log_in: 'ចូលគណនី ដើម្បីអាន និងសរសេរអំពីមេរៀននេះ',
  sharing_finish_lesson_first: 'សូមបញ្ចប់មេរៀននេះ ដើម្បីសរសេររឿងរបស់អ្នក។',
  sharing_pending: 'មានតែអ្នកទេដែលឃើញវា រហូតដល់យើងអានរួច។',
  sharing_like: 'ចូលចិត្ត',
  sharing_liked: 'អ្នកចូលចិត្តវា',
  sharing_reply: 'ឆ្លើយតប',
  sharing_reply_to: ({ username }: Values<'username'>) => `ឆ្លើយតប ${username}`,
  share_course: 'ចែករំលែកវគ្គសិក្សានេះ',

  // Points
  credit_user_get_points: 'របៀបទទួលពិន្ទុ',
  credit_user_received_points: 'ពិន្ទុដែលអ្នកទទួលបាន',
  credit_user_points: 'ពិន្ទុ',
  credit_user_available: 'អ្នកមាន',
  credit_user_accumulate: 'បញ្ចប់មេរៀន ហើយសរសេរអំពីវា ដើម្បីទទួលពិន្ទុបន្ថែម។',
  credit_user_how_to_get_points: 'អ្វីដែលអ្នកធ្វើ',
  credit_user_points_will_be_received: 'អ្នកទទួលបាន',
  credit_user_complete_lession: 'បញ្ចប់មេរៀនមួយ',
  credit_user_complete_lession_approved_enlightenement: 'បញ្ចប់មេរៀនមួយ ហើយសរសេររឿងដែលត្រូវបានអនុម័ត',
  credit_user_complete_lession_approved_question: 'បញ្ចប់មេរៀនមួយ ហើយសួរសំណួរដែលត្រូវបានអនុម័ត',
  credit_user_exchange_points_for_kovra: 'ប្ដូរពិន្ទុយក KOVRA',
  redeem: 'ប្ដូរ',
  request_successfully: 'រួចរាល់។ KOVRA នៅក្នុងកាបូបរបស់អ្នកហើយ។',
  credit_own_points: 'ពិន្ទុរបស់អ្នក',
  credit_spent_points: 'ពិន្ទុដែលអ្នកបានប្ដូរ',
  credit_none_earned: 'មិនទាន់មានពិន្ទុទេ។ សូមបញ្ចប់មេរៀនមួយ ដើម្បីទទួលពិន្ទុដំបូង។',
  credit_none_spent: 'អ្នកមិនទាន់បានប្ដូរពិន្ទុទេ។',
  credit_points_to_swap: 'ពិន្ទុដែលត្រូវប្ដូរ',
  credit_kovra_you_get: 'អ្នកទទួលបាន',
  credit_swap_points: ({ points }: Values<'points'>) => `ប្ដូរ ${points} ពិន្ទុ`,
  // Pass the points the user owns, not the number they typed: someone who has 320 and enters 500
  // should read 320 here.
  credit_too_many_points: ({ points }: Values<'points'>) => `លើសពីអ្វីដែលអ្នកមាន។ ពិន្ទុរបស់អ្នក៖ ${points}`,
  // Here the same argument name means the smallest swap accepted, so this and
  // credit_too_many_points take different numbers for one and the same form entry.
  credit_too_few_points: ({ points }: Values<'points'>) => `សូមប្ដូរយ៉ាងតិច ${points} ពិន្ទុ។`,

  // Chat
  away: 'មិននៅ',
  search_user: 'រកអ្នកចែកចាយ',
  search_user_nobody: 'គ្មាននរណាក្នុងបណ្ដាញរបស់អ្នកមានឈ្មោះនេះទេ។',
  chat_choose: 'ជ្រើសរើសឆាតមួយ ឬរកអ្នកដែលអ្នកចង់សរសេរទៅ។',
  chat_list_empty: 'មិនទាន់មានសារទេ។',
};
