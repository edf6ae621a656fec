/*
 * Provides the Persian text for the distributor network and its courses: levels, commissions,
 * invitations, lessons, stories, points and chat. Longer explanations are functions returning JSX,
 * because they mix links, bold words and lists; short messages are strings or template functions.
 * Where a link or figure depends on the page, it arrives as a node, while fixed destinations are
 * written into the sentence. Several entries state the same rules on PV and levels in different
 * words, so a change of rule has to be carried through them together.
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
      برای گرفتن پاداش پس از دوره،{' '}
      <ExternalLink href={helpArticle(2460994, 'en')} target="_blank">
        KYC سطح 2
      </ExternalLink>{' '}
      را کامل کنید.
    </VText>
  ),
  // The sentence counts characters (نویسه), not words, so the number passed in must be a minimum
  // length in characters.
  sharing_minimum_words: ({ number }: Values<'number'>) => `دست‌کم ${number} نویسه بنویسید.`,
  progress: 'پیشرفت',
  learn_now: 'شروع یادگیری',
  estimate_lesson_duration: 'زمان لازم',
  previous_question: 'قبلی',
  next_question: 'بعدی',
  learn_and_earn_subscribe_email: 'با آمدن دورهٔ جدید ایمیل بگیرید',
  register: 'اشتراک',
  subscribe_lae_success: 'خبرتان می‌کنیم.',
  move_to_ostavel: 'دوره‌های ما به Ostavel رفته‌اند.',
  go_to_ostavel: 'باز کردن Ostavel',
  course_reward: 'پاداش',
  course_lessons: 'درس‌ها',
  course_log_in: 'برای یادگیری وارد شوید',
  course_read_again: 'خواندن دوباره',
  course_feedback: 'نظرتان دربارهٔ این دوره چیست؟',
  course_done: 'دوره را تمام کردید.',
  course_reward_paid: 'پاداش در کیف پول شماست.',
  courses_none: 'هنوز دوره‌ای نیست. به‌زودی سر بزنید.',
  courses_more: 'دیدن همهٔ دوره‌ها',
  lesson_to_questions: 'پاسخ به پرسش‌ها',
  lesson_log_in_to_answer: 'برای پاسخ دادن وارد شوید',
  lesson_back_to_text: 'بازگشت به درس',
  lesson_read_again: 'سه پاسخ پشت سر هم درست نبود. درس را یک بار دیگر بخوانید، بعد دوباره تلاش کنید.',
  lesson_see_answers: 'دیدن پرسش‌ها و پاسخ‌ها',
  lesson_finish: 'پایان درس',
  lesson_done: 'این درس را تمام کردید.',
  lesson_next: 'درس بعدی',
  question_several_answers: 'بیش از یک پاسخ درست است.',
  question_right_answer: 'پاسخ درست',
  question_check: 'بررسی پاسخ من',
  question_wrong_answer: 'هنوز درست نیست. دوباره انتخاب کنید.',
  distributor_certified: 'توزیع‌کنندهٔ تأییدشده',

  // Distributors
  what_is_distributor_content: () => (
    <VText>
      توزیع‌کننده‌ها Vantorix را مستقیم به مردم می‌رسانند، با شبکه‌ای که شاخه‌های خودش را دارد.{'\n'}
      {'\n'}اگر شبکه‌تان را خوب رشد دهید، بیشتر از برنامهٔ دعوت پورسانت می‌گیرید.{'\n'}
      {'\n'}توجه: این همان <ExternalLink href="/referral">برنامهٔ دعوت</ExternalLink> نیست. توزیع‌کننده می‌تواند از هر دو
      پورسانت بگیرد.
    </VText>
  ),
  // The list is made of new lines and hyphens inside one text block. The last hyphen is followed
  // by an explicit space because its bold text starts on the next source line, where JSX would
  // otherwise drop the gap. The claims differ in scope: commission grows with the level, while a
  // share of the pool is given only for months in which the conditions are met.
  distributor_benefit_content: () => (
    <VText>
      برای بالا بردن درآمدتان به شبکهٔ توزیع‌کننده‌های Vantorix بپیوندید:{'\n'}- <VText bold>پورسانت</VText> که با سطح شما
      بیشتر می‌شود{'\n'}- <VText bold>سهمی از صندوق پورسانت</VText> برای هر ماهی که شرایطش را داشته باشید{'\n'}-{' '}
      <VText bold>آموزش Vantorix</VText> که به رشد شبکه‌تان کمک می‌کند.{' '}
      <ExternalLink href="/mission/mlm-training">همین حالا یاد بگیرید!</ExternalLink>
    </VText>
  ),
  // The level follows the month's total PV, and the higher of this month's and last month's level
  // is the one that counts: level 2 now after level 3 last month still counts as 3. The link to
  // the table of levels is passed in whole and sits between brackets.
  distributor_level_explanation: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      سطح شما به کل PV ماه بستگی دارد (<VText>{linkToLevelsTable}</VText>). از سطح این ماه و ماه گذشته، آن که بالاتر است
      به حساب می‌آید.
    </VText>
  ),
  // Adds a second condition to the rule above: besides enough PV, at least two distributors one
  // level lower, so reaching level 4 also takes two at level 3. The conditions form a real list,
  // with the rule about the better of two months kept after it because it applies to the result,
  // not as a third condition.
  distributor_level_explanation_may: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      سطح ماهانهٔ شما به دو شرط بستگی دارد:
      <Ul>
        <Li>
          کل PV که در ماه به دست می‌آورید (<VText>{linkToLevelsTable}</VText>)
        </Li>
        <Li>دست‌کم دو توزیع‌کننده یک سطح پایین‌تر از شما</Li>
      </Ul>
      پورسانت شما بر پایهٔ سطح این ماه یا ماه گذشته است، هر کدام که بالاتر باشد.
    </VText>
  ),
  // Takes no values: the closing date and the link to the announcement are both fixed in the
  // sentence.
  stop_distributors_program: () => (
    <VText>
      برنامهٔ توزیع‌کننده‌ها 1 نوامبر 2021 تمام شد.{' '}
      <ExternalLink href="/forum/post/14062-announcement-the-distributor-program-is-officially-closed-a-new-opportunity-opens-for-effective-distributors?target=_blank">
        بیشتر بدانید
      </ExternalLink>
    </VText>
  ),
  // PV is earned on the platform's revenue, not on the amount traded: if the trades of a user and
  // the people they invited bring in $25, that makes 25 PV. The dollar sign is plain JSX text here
  // and inserts nothing.
  what_is_PV_content: () => (
    <VText>
      PV یعنی ارزش سود. 1 PV برابر $1 درآمد Vantorix است: برای هر $1 که از معامله‌های شما یا دعوت‌شدگانتان به دست می‌آوریم،
      1 PV می‌گیرید. روش محاسبهٔ PV را <ExternalLink href="/mlm-course/16/lesson/40">اینجا</ExternalLink> ببینید.
    </VText>
  ),
  // Both conditions must hold in the same sentence: the training finished and at least 100 PV in
  // the month, counted together with the people invited, so 60 of one's own and 40 from them are
  // enough. The 100 is written out, whereas mlm_qualified_condition_term receives its figure, so
  // the two must agree. The visible address starts with siteName() but the link itself is a
  // relative path; a new path has to be entered in both.
  receive_commissions_requirement_content: () => (
    <VText>
      برای گرفتن پورسانت هر ماه، این 2 شرط لازم است:{'\n'} - آموزش توزیع‌کننده‌ها را تمام کنید:{' '}
      <ExternalLink href="/mlm-training">{siteName()}/mlm-training</ExternalLink>
      {'\n'} - همراه دعوت‌شدگانتان در ماه دست‌کم 100 PV به دست آورید. روش محاسبهٔ پورسانت را{' '}
      <ExternalLink href="/mlm-course/16/lesson/40">اینجا</ExternalLink> ببینید.
    </VText>
  ),
  // The caller supplies the complete link, label included, so this sentence ends before it and
  // adds only the space between them.
  mlm_intro_training_information: ({ learnNowLink }: Nodes<'learnNowLink'>) => (
    <VText>
      برای گرفتن پورسانت، آموزش توزیع‌کننده‌ها را تمام کنید. <VText>{learnNowLink}</VText>
    </VText>
  ),
  // PV stands inside the bold text next to the figure, so pass the number alone: 100 gives "100
  // PV".
  mlm_qualified_condition_term: ({ qualifiedMlmProfitValueAmount }: Nodes<'qualifiedMlmProfitValueAmount'>) => (
    <VText>
      برای داشتن شرایط، در ماه دست‌کم <VText bold>{qualifiedMlmProfitValueAmount} PV</VText> به دست آورید.
    </VText>
  ),
  // Expects what is still missing, not what has been earned: with a threshold of 100 and 70
  // reached, pass 30. The wording suits only someone who is still short; at zero it would ask for
  // 0 PV more.
  need_more_pv_to_get_qualified: ({ morePv }: Nodes<'morePv'>) => (
    <VText>
      برای داشتن شرایط <VText bold>{morePv} PV</VText> دیگر لازم دارید.
    </VText>
  ),
  // The month is inserted as given, so it must already be formatted for the reader.
  level_in_month: ({ month }: Values<'month'>) => `سطح در ${month}`,
  credit_user_have_points: ({ points }: Values<'points'>) => `امتیاز شما: ${points}`,

  // The page of the distributors
  learn_and_earn: 'یاد بگیرید و پاداش بگیرید',
  learning_announcements: 'خبرها',
  distributor_profile: 'شبکهٔ شما',
  distributor_points: 'امتیازها',
  distributor_invite: 'شبکه‌تان را رشد دهید',
  distributor_invite_explained: 'وقتی کسانی که با لینک شما آمده‌اند معامله کنند، PV می‌گیرید.',
  lae_unfinished: 'بعضی از درس‌ها مانده است',
  lae_recent_stories: 'دیگران چه یاد گرفته‌اند',
  lae_other_stories: 'تجربه‌های دیگر',
  distributor_not_yet: 'هنوز توزیع‌کننده نیستید',
  distributor_only: 'این بخش فقط برای توزیع‌کننده‌هاست.',
  distributor_by_invitation: 'توزیع‌کننده‌ها یکدیگر را دعوت می‌کنند: از یکی دعوت بخواهید. دوره‌ها برای همه باز است.',
  distributor_see_courses: 'دیدن دوره‌ها',

  // Invitations
  distributor_invitation_title: 'دعوت',
  // The name of the inviter opens the sentence, so the text has no fixed first word.
  distributor_invitation: ({ inviter }: Values<'inviter'>) => `${inviter} شما را دعوت می‌کند که توزیع‌کننده شوید`,
  // Names the one account the invitation is meant for and the last date for accepting it. The date
  // comes ready to read; nothing here compares it with today.
  distributor_invitation_for: ({ username, date }: Values<'username' | 'date'>) =>
    `این دعوت برای ${username} است. تا ${date} می‌توانید آن را بپذیرید.`,
  distributor_accept: 'پذیرفتن',
  distributor_decline: 'نپذیرفتن',

  // One month of a distributor
  // A pattern for dates, not words.
  month_year_format: 'MMMM YYYY',
  no_referrer: 'هیچ‌کس',
  change: 'تغییر',
  level: 'سطح',
  commission_percentage: 'پورسانت',
  commission_percentage_detail: 'سطح‌ها و پورسانت',
  estimated_pool_commission_if_qualified: 'سهم شما از صندوق، اگر شرایطش را داشته باشید',
  referrals_in_month: 'تازه‌های شبکهٔ شما',
  account_username: 'نام کاربری',
  distributor_profit_value: 'PV',
  no_direct_distributor_to_display: 'این فهرست خالی است. کسی را به شبکه‌تان دعوت کنید.',
  distributor_own_network: 'کسانی که شما آورده‌اید',
  distributor_none_in_month: 'در این ماه کسی اضافه نشده است.',
  distributor_levels_table: 'جدول سطح‌ها',
  // Adds "you" in brackets after a level, so '3' becomes "3 (شما)".
  distributor_own_level: ({ level }: Values<'level'>) => `${level} (شما)`,
  distributor_qualified: 'پورسانت می‌گیرید',
  distributor_not_qualified: 'هنوز پورسانتی نیست',
  distributor_unpaid_month: 'برای این ماه پورسانتی نیست',
  distributor_information: 'توزیع‌کننده',
  own_profit_value: 'PV خودتان',
  total_profit_value: 'کل PV',
  final_level: 'سطحی که به حساب می‌آید',

  // What a distributor is
  footer_faq: 'پرسش‌های مردم',
  what_is_distributor_title: 'توزیع‌کننده کیست؟',
  what_is_PV_title: 'PV چیست؟',
  receive_commissions_requirement_title: 'برای گرفتن پورسانت چه لازم است؟',
  when_receive_commissions_title: 'پورسانتم را چه وقت می‌گیرم؟',
  when_receive_commissions_content: 'هر ماه، برای ماه قبل. به کیف پولتان می‌رود.',
  distributor_benefit_title: 'توزیع‌کننده‌ها چه به دست می‌آورند؟',
  commissions_old_referral_title: 'پورسانت دعوت من چه می‌شود؟',
  commissions_old_referral_content: 'می‌ماند. درآمد توزیع‌کنندگی به آن اضافه می‌شود.',

  // Stories and questions about a lesson
  stories_of_enlightenment: 'تجربه‌ها',
  share_story_of_enlightenment_placeholder: 'از این درس چه یاد گرفتید؟',
  submit_sharing: 'ارسال',
  require_content: 'اول چیزی بنویسید.',
  sharing_stories: 'تجربه‌ها',
  sharing_questions: 'پرسش‌ها',
  sharing_your_story: 'تجربهٔ شما',
  sharing_your_question: 'پرسش شما',
  sharing_log_in: 'برای خواندن و نوشتن دربارهٔ این درس وارد شوید',
  sharing_finish_lesson_first: 'برای نوشتن تجربهٔ خودتان، این درس را تمام کنید.',
  sharing_pending: 'تا آن را نخوانیم، فقط خودتان می‌بینید.',
  sharing_like: 'پسندیدن',
  sharing_liked: 'این را پسندیده‌اید',
  sharing_reply: 'پاسخ',
  sharing_reply_to: ({ username }: Values<'username'>) => `پاسخ به ${username}`,
  share_course: 'هم‌رسانی این دوره',

  // Points
  credit_user_get_points: 'چطور امتیاز بگیرید',
  credit_user_received_points: 'امتیازهایی که گرفته‌اید',
  credit_user_points: 'امتیاز',
  credit_user_available: 'دارید',
  credit_user_accumulate: 'درس‌ها را تمام کنید و درباره‌شان بنویسید تا امتیاز بیشتری بگیرید.',
  credit_user_how_to_get_points: 'کار شما',
  credit_user_points_will_be_received: 'می‌گیرید',
  credit_user_complete_lession: 'تمام کردن یک درس',
  credit_user_complete_lession_approved_enlightenement: 'تمام کردن یک درس و نوشتن تجربه‌ای که تأیید شود',
  credit_user_complete_lession_approved_question: 'تمام کردن یک درس و پرسیدن پرسشی که تأیید شود',
  credit_user_exchange_points_for_kovra: 'تبدیل امتیاز به KOVRA',
  redeem: 'تبدیل',
  request_successfully: 'انجام شد. KOVRA در کیف پول شماست.',
  credit_own_points: 'امتیازهای شما',
  credit_spent_points: 'امتیازهای تبدیل‌شده',
  credit_none_earned: 'هنوز امتیازی ندارید. برای اولین امتیاز یک درس را تمام کنید.',
  credit_none_spent: 'هنوز امتیازی تبدیل نکرده‌اید.',
  credit_points_to_swap: 'امتیاز برای تبدیل',
  credit_kovra_you_get: 'می‌گیرید',
  // Here points is the amount about to be exchanged: '500' gives "تبدیل 500 امتیاز".
  credit_swap_points: ({ points }: Values<'points'>) => `تبدیل ${points} امتیاز`,
  // Here points is the user's balance, not the amount they typed: asking for 200 with 120
  // available must show 120.
  credit_too_many_points: ({ points }: Values<'points'>) => `این بیشتر از موجودی شماست. امتیاز شما: ${points}`,
  // Here points is the smallest amount that can be exchanged. The words say "at least", so exactly
  // that amount is enough.
  credit_too_few_points: ({ points }: Values<'points'>) => `دست‌کم ${points} امتیاز تبدیل کنید.`,

  // Chat
  away: 'دور از صفحه',
  search_user: 'پیدا کردن توزیع‌کننده',
  search_user_nobody: 'کسی در شبکهٔ شما این نام را ندارد.',
  chat_choose: 'گفتگویی انتخاب کنید یا کسی را برای نوشتن پیدا کنید.',
  chat_list_empty: 'هنوز پیامی نیست.',
};
