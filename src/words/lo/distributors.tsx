/*
 * Supplies the Lao wording for courses, distributor levels and commissions, lesson stories, points
 * and chat. Short texts are strings or functions that return strings, while texts with links, bold
 * words or lists are functions that return markup built from the shared components. Gaps typed
 * with Values go into template strings; gaps typed with Nodes go into markup, where a whole
 * element such as a link can stand. The program's rules are spelled out in several sentences, so a
 * changed rule has to be carried through each of them. No level, PV total or points balance is
 * worked out here; results come in from the caller.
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
      ຜ່ານ{' '}
      <ExternalLink href={helpArticle(2460994, 'en')} target="_blank">
        KYC ລະດັບ 2
      </ExternalLink>{' '}
      ເພື່ອຮັບລາງວັນຫຼັງຈາກຈົບຫຼັກສູດ.
    </VText>
  ),
  // The Lao sentence speaks of letters, not words, so the number is read as a count of characters.
  // With number 50 the reader is asked for at least fifty letters.
  sharing_minimum_words: ({ number }: Values<'number'>) => `ຂຽນຢ່າງໜ້ອຍ ${number} ຕົວອັກສອນ.`,
  progress: 'ຄວາມຄືບໜ້າ',
  learn_now: 'ຮຽນດຽວນີ້',
  estimate_lesson_duration: 'ເວລາທີ່ໃຊ້',
  previous_question: 'ກ່ອນໜ້າ',
  next_question: 'ຕໍ່ໄປ',
  learn_and_earn_subscribe_email: 'ຮັບອີເມວເມື່ອມີຫຼັກສູດໃໝ່',
  register: 'ຕິດຕາມ',
  subscribe_lae_success: 'ພວກເຮົາຈະແຈ້ງທ່ານ.',
  move_to_ostavel: 'ຫຼັກສູດຂອງພວກເຮົາຍ້າຍໄປ Ostavel ແລ້ວ.',
  go_to_ostavel: 'ເປີດ Ostavel',
  course_reward: 'ລາງວັນ',
  course_lessons: 'ບົດຮຽນ',
  course_log_in: 'ເຂົ້າສູ່ລະບົບເພື່ອຮຽນ',
  course_read_again: 'ອ່ານອີກ',
  course_feedback: 'ທ່ານຄິດແນວໃດກັບຫຼັກສູດນີ້?',
  course_done: 'ທ່ານຈົບຫຼັກສູດນີ້ແລ້ວ.',
  course_reward_paid: 'ລາງວັນຢູ່ໃນກະເປົາເງິນຂອງທ່ານແລ້ວ.',
  courses_none: 'ຍັງບໍ່ມີຫຼັກສູດ. ກັບມາເບິ່ງໃໝ່ໄວໆນີ້.',
  courses_more: 'ເບິ່ງຫຼັກສູດທັງໝົດ',
  lesson_to_questions: 'ຕອບຄຳຖາມ',
  lesson_log_in_to_answer: 'ເຂົ້າສູ່ລະບົບເພື່ອຕອບ',
  lesson_back_to_text: 'ກັບໄປບົດຮຽນ',
  lesson_read_again: 'ທ່ານຕອບບໍ່ຖືກສາມເທື່ອຕິດກັນ. ອ່ານບົດຮຽນອີກເທື່ອໜຶ່ງ, ແລ້ວລອງໃໝ່.',
  lesson_see_answers: 'ເບິ່ງຄຳຖາມ ແລະ ຄຳຕອບ',
  lesson_finish: 'ຈົບບົດຮຽນ',
  lesson_done: 'ທ່ານຈົບບົດຮຽນນີ້ແລ້ວ.',
  lesson_next: 'ບົດຮຽນຕໍ່ໄປ',
  question_several_answers: 'ມີຫຼາຍກວ່າໜຶ່ງຄຳຕອບທີ່ຖືກ.',
  question_right_answer: 'ຄຳຕອບທີ່ຖືກ',
  question_check: 'ກວດຄຳຕອບຂອງຂ້ອຍ',
  question_wrong_answer: 'ຍັງບໍ່ຖືກ. ເລືອກໃໝ່.',
  distributor_certified: 'ຜູ້ຈັດຈຳໜ່າຍທີ່ຮັບຮອງແລ້ວ',

  // Distributors
  what_is_distributor_content: () => (
    <VText>
      ຜູ້ຈັດຈຳໜ່າຍນຳ Vantorix ໄປຫາຄົນໂດຍກົງ, ຜ່ານເຄືອຂ່າຍທີ່ມີສາຂາຂອງຕົນເອງ.{'\n'}
      {'\n'}ຖ້າທ່ານຂະຫຍາຍເຄືອຂ່າຍໄດ້ດີ, ທ່ານຈະໄດ້ຄ່ານາຍໜ້າຫຼາຍກວ່າໃນໂຄງການຊວນໝູ່.{'\n'}
      {'\n'}ໝາຍເຫດ: ນີ້ບໍ່ແມ່ນ<ExternalLink href="/referral">ໂຄງການຊວນໝູ່</ExternalLink>. ຜູ້ຈັດຈຳໜ່າຍສາມາດໄດ້ຄ່ານາຍໜ້າຈາກທັງສອງໂຄງການ.
    </VText>
  ),
  // The three benefits form a list made of newline characters and hyphens inside running text. JSX
  // drops line breaks in the source together with the spaces around them, so the breaks are
  // written as '\n', and the spaces at the ends of lines as ' '. Without those the hyphen or the
  // bold words would run into the text beside them. When adding a benefit, copy the whole pattern:
  // newline, hyphen, space, bold name.
  distributor_benefit_content: () => (
    <VText>
      ເຂົ້າເຄືອຂ່າຍຜູ້ຈັດຈຳໜ່າຍຂອງ Vantorix ເພື່ອເພີ່ມລາຍໄດ້:{'\n'}- <VText bold>ຄ່ານາຍໜ້າ</VText> ທີ່ເພີ່ມຂຶ້ນຕາມລະດັບຂອງທ່ານ{'\n'}-{' '}
      <VText bold>ສ່ວນແບ່ງຈາກກອງຄ່ານາຍໜ້າ</VText> ສຳລັບທຸກເດືອນທີ່ທ່ານຜ່ານເງື່ອນໄຂ{'\n'}- <VText bold>ການຝຶກອົບຮົມຂອງ Vantorix</VText>{' '}
      ທີ່ຊ່ວຍທ່ານຂະຫຍາຍເຄືອຂ່າຍ. <ExternalLink href="/mission/mlm-training">ຮຽນດຽວນີ້!</ExternalLink>
    </VText>
  ),
  // The link to the levels table arrives as a finished element and sits inside the parentheses.
  // That is why this returns markup: an element put into a template string would show as "[object
  // Object]". The rule it tells is that the higher level of this month and the last one counts, so
  // somebody at level 3 last month and level 2 now is still counted at level 3.
  distributor_level_explanation: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      ລະດັບຂອງທ່ານຂຶ້ນກັບ PV ທັງໝົດທີ່ໄດ້ໃນເດືອນ (<VText>{linkToLevelsTable}</VText>). ນັບລະດັບທີ່ສູງກວ່າລະຫວ່າງເດືອນນີ້ ແລະ ເດືອນກ່ອນ.
    </VText>
  ),
  // Differs from distributor_level_explanation by a second condition: besides the month's PV, at
  // least two distributors must stand one level below the reader. The closing sentence keeps the
  // rule that commission follows the higher level of this month and the last. The two conditions
  // are true list items here, so no newline characters are needed between them.
  distributor_level_explanation_may: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      ລະດັບປະຈຳເດືອນຂອງທ່ານຂຶ້ນກັບສອງເງື່ອນໄຂ:
      <Ul>
        <Li>
          PV ທັງໝົດທີ່ທ່ານໄດ້ໃນເດືອນ (<VText>{linkToLevelsTable}</VText>)
        </Li>
        <Li>ມີຜູ້ຈັດຈຳໜ່າຍຢ່າງໜ້ອຍສອງຄົນທີ່ຢູ່ຕ່ຳກວ່າທ່ານໜຶ່ງລະດັບ</Li>
      </Ul>
      ຄ່ານາຍໜ້າຂອງທ່ານຄິດຕາມລະດັບທີ່ສູງກວ່າລະຫວ່າງເດືອນນີ້ ແລະ ເດືອນກ່ອນ.
    </VText>
  ),
  // Takes no values, because the closing day is part of the sentence. It is still a function, like
  // the other markup texts here, so the element is made when the text is asked for and not when
  // the table loads.
  stop_distributors_program: () => (
    <VText>
      ໂຄງການຜູ້ຈັດຈຳໜ່າຍຈົບແລ້ວໃນວັນທີ 1 ພະຈິກ 2021.{' '}
      <ExternalLink href="/forum/post/14062-announcement-the-distributor-program-is-officially-closed-a-new-opportunity-opens-for-effective-distributors?target=_blank">
        ອ່ານເພີ່ມ
      </ExternalLink>
    </VText>
  ),
  // PV is counted from the platform's income, not from the size of a trade: each $1 of income from
  // the reader's trades, or from those of people they invited, gives 1 PV. So a $1,000 trade that
  // brings in $10 of income is worth 10 PV. The other PV texts in this table rest on this
  // definition, so keep them in step with it.
  what_is_PV_content: () => (
    <VText>
      PV ແມ່ນມູນຄ່າກຳໄລ. 1 PV ເທົ່າກັບ $1 ຂອງລາຍຮັບ Vantorix: ທຸກໆ $1 ທີ່ພວກເຮົາໄດ້ຈາກການຊື້ຂາຍຂອງທ່ານ ຫຼື ຂອງຄົນທີ່ທ່ານຊວນ, ທ່ານໄດ້ 1 PV.
      ເບິ່ງວິທີຄິດໄລ່ PV <ExternalLink href="/mlm-course/16/lesson/40">ຢູ່ນີ້</ExternalLink>.
    </VText>
  ),
  // Both conditions have to be met in the sentence's terms: the training finished, and at least
  // 100 PV in the month, invited people included, so 60 of one's own and 40 from others is enough.
  // The 100 is written into the text, while mlm_qualified_condition_term takes its figure from the
  // caller; change them together. The visible address starts with siteName(), called each time the
  // text is built, but the link itself is a path on the same site.
  receive_commissions_requirement_content: () => (
    <VText>
      ເພື່ອຮັບຄ່ານາຍໜ້າທຸກເດືອນ, ຕ້ອງຜ່ານ 2 ເງື່ອນໄຂນີ້:{'\n'} - ຈົບການຝຶກອົບຮົມຜູ້ຈັດຈຳໜ່າຍທີ່:{' '}
      <ExternalLink href="/mlm-training">{siteName()}/mlm-training</ExternalLink>
      {'\n'} - ໄດ້ຢ່າງໜ້ອຍ 100 PV ໃນເດືອນ, ລວມກັບຄົນທີ່ທ່ານຊວນ. ເບິ່ງວິທີຄິດໄລ່ຄ່ານາຍໜ້າ
      <ExternalLink href="/mlm-course/16/lesson/40">ຢູ່ນີ້</ExternalLink>.
    </VText>
  ),
  // The link comes after the full stop as a sentence of its own, so learnNowLink should read as a
  // complete call to act, as learn_now does.
  mlm_intro_training_information: ({ learnNowLink }: Nodes<'learnNowLink'>) => (
    <VText>
      ຮຽນການຝຶກອົບຮົມຜູ້ຈັດຈຳໜ່າຍໃຫ້ຈົບເພື່ອຮັບຄ່ານາຍໜ້າ. <VText>{learnNowLink}</VText>
    </VText>
  ),
  // The unit PV is inside the bold text, so pass the bare figure: 100 shows as "100 PV". This is
  // the monthly threshold itself, not what the reader still lacks; need_more_pv_to_get_qualified
  // is for that.
  mlm_qualified_condition_term: ({ qualifiedMlmProfitValueAmount }: Nodes<'qualifiedMlmProfitValueAmount'>) => (
    <VText>
      ຕ້ອງໄດ້ຢ່າງໜ້ອຍ <VText bold>{qualifiedMlmProfitValueAmount} PV</VText> ໃນເດືອນ ຈຶ່ງຜ່ານເງື່ອນໄຂ.
    </VText>
  ),
  // Expects the shortfall, already subtracted. With a threshold of 100 PV and 70 earned, morePv is
  // 30. The text makes no sense for zero or less, so it suits a reader who hasn't qualified yet.
  need_more_pv_to_get_qualified: ({ morePv }: Nodes<'morePv'>) => (
    <VText>
      ຍັງຂາດ <VText bold>{morePv} PV</VText> ເພື່ອຜ່ານເງື່ອນໄຂ.
    </VText>
  ),
  // The month has to arrive as readable text, since a raw date object would be printed in its long
  // default form.
  level_in_month: ({ month }: Values<'month'>) => `ລະດັບໃນ ${month}`,
  // The figure follows a colon, so the sentence reads the same for 0, 1 or 500 points.
  credit_user_have_points: ({ points }: Values<'points'>) => `ຄະແນນຂອງທ່ານ: ${points}`,

  // The page of the distributors
  learn_and_earn: 'ຮຽນແລ້ວໄດ້ລາງວັນ',
  learning_announcements: 'ຂ່າວ',
  distributor_profile: 'ເຄືອຂ່າຍຂອງທ່ານ',
  distributor_points: 'ຄະແນນ',
  distributor_invite: 'ຂະຫຍາຍເຄືອຂ່າຍຂອງທ່ານ',
  distributor_invite_explained: 'ເມື່ອຄົນທີ່ສະໝັກຜ່ານລິ້ງຂອງທ່ານຊື້ຂາຍ, ທ່ານຈະໄດ້ PV.',
  lae_unfinished: 'ຍັງຂາດບາງບົດຮຽນ',
  lae_recent_stories: 'ສິ່ງທີ່ຄົນອື່ນໄດ້ຮຽນຮູ້',
  lae_other_stories: 'ເລື່ອງອື່ນໆ',
  distributor_not_yet: 'ທ່ານຍັງບໍ່ແມ່ນຜູ້ຈັດຈຳໜ່າຍ',
  distributor_only: 'ສ່ວນນີ້ສຳລັບຜູ້ຈັດຈຳໜ່າຍເທົ່ານັ້ນ.',
  distributor_by_invitation: 'ຜູ້ຈັດຈຳໜ່າຍເຊີນກັນເອງ: ຂໍຄຳເຊີນຈາກຜູ້ໃດຜູ້ໜຶ່ງ. ທຸກຄົນຮຽນຫຼັກສູດໄດ້.',
  distributor_see_courses: 'ເບິ່ງຫຼັກສູດ',

  // Invitations
  distributor_invitation_title: 'ຄຳເຊີນ',
  // The inviter's name opens the sentence, so an empty name would leave it starting with a space
  // and no subject.
  distributor_invitation: ({ inviter }: Values<'inviter'>) => `${inviter} ເຊີນທ່ານເປັນຜູ້ຈັດຈຳໜ່າຍ`,
  // Names the invited account as well as the last day to accept, which lets somebody signed in
  // under another account see that the invitation isn't theirs. The date is printed as given, so
  // it has to be formatted beforehand.
  distributor_invitation_for: ({ username, date }: Values<'username' | 'date'>) =>
    `ຄຳເຊີນນີ້ແມ່ນສຳລັບ ${username}. ທ່ານຕອບຮັບໄດ້ຮອດ ${date}.`,
  distributor_accept: 'ຕອບຮັບ',
  distributor_decline: 'ປະຕິເສດ',

  // One month of a distributor
  // A pattern for dates, not words.
  month_year_format: 'MMMM YYYY',
  no_referrer: 'ບໍ່ມີ',
  change: 'ປ່ຽນ',
  level: 'ລະດັບ',
  commission_percentage: 'ຄ່ານາຍໜ້າ',
  commission_percentage_detail: 'ລະດັບ ແລະ ຄ່ານາຍໜ້າ',
  estimated_pool_commission_if_qualified: 'ສ່ວນແບ່ງຂອງທ່ານຈາກກອງ, ຖ້າຜ່ານເງື່ອນໄຂ',
  referrals_in_month: 'ຄົນໃໝ່ໃນເຄືອຂ່າຍຂອງທ່ານ',
  account_username: 'ຊື່ຜູ້ໃຊ້',
  distributor_profit_value: 'PV',
  no_direct_distributor_to_display: 'ບໍ່ມີໃຜໃນລາຍການນີ້. ເຊີນຄົນເຂົ້າເຄືອຂ່າຍຂອງທ່ານ.',
  distributor_own_network: 'ຄົນທີ່ທ່ານພາມາ',
  distributor_none_in_month: 'ເດືອນນີ້ບໍ່ມີຄົນໃໝ່.',
  distributor_levels_table: 'ຕາຕະລາງລະດັບ',
  // Adds "(you)" after the level, so that the reader can find their own among others: level 3
  // becomes "3 (ທ່ານ)". Use it for the reader's level and show the rest plain.
  distributor_own_level: ({ level }: Values<'level'>) => `${level} (ທ່ານ)`,
  distributor_qualified: 'ທ່ານໄດ້ຄ່ານາຍໜ້າ',
  distributor_not_qualified: 'ຍັງບໍ່ໄດ້ຄ່ານາຍໜ້າ',
  distributor_unpaid_month: 'ເດືອນນີ້ບໍ່ໄດ້ຄ່ານາຍໜ້າ',
  distributor_information: 'ຜູ້ຈັດຈຳໜ່າຍ',
  own_profit_value: 'PV ຂອງຕົນເອງ',
  total_profit_value: 'PV ທັງໝົດ',
  final_level: 'ລະດັບທີ່ນັບ',

  // What a distributor is
  footer_faq: 'ຄຳຖາມທີ່ພົບເລື້ອຍ',
  what_is_distributor_title: 'ຜູ້ຈັດຈຳໜ່າຍແມ່ນໃຜ?',
  what_is_PV_title: 'PV ແມ່ນຫຍັງ?',
  receive_commissions_requirement_title: 'ຂ້ອຍຕ້ອງເຮັດຫຍັງເພື່ອຮັບຄ່ານາຍໜ້າ?',
  when_receive_commissions_title: 'ຂ້ອຍໄດ້ຄ່ານາຍໜ້າເມື່ອໃດ?',
  when_receive_commissions_content: 'ທຸກເດືອນ, ສຳລັບເດືອນກ່ອນ. ຄ່ານາຍໜ້າເຂົ້າກະເປົາເງິນຂອງທ່ານ.',
  distributor_benefit_title: 'ຜູ້ຈັດຈຳໜ່າຍໄດ້ຫຍັງ?',
  commissions_old_referral_title: 'ຄ່ານາຍໜ້າຈາກການຊວນໝູ່ຂອງຂ້ອຍຈະເປັນແນວໃດ?',
  commissions_old_referral_content: 'ຍັງເປັນຂອງທ່ານ. ສິ່ງທີ່ໄດ້ໃນຖານະຜູ້ຈັດຈຳໜ່າຍແມ່ນເພີ່ມໃສ່ອີກ.',

  // Stories and questions about a lesson
  stories_of_enlightenment: 'ເລື່ອງເລົ່າ',
  share_story_of_enlightenment_placeholder: 'ບົດຮຽນນີ້ສອນຫຍັງທ່ານ?',
  submit_sharing: 'ສົ່ງ',
  require_content: 'ຂຽນບາງຢ່າງກ່ອນ.',
  sharing_stories: 'ເລື່ອງເລົ່າ',
  sharing_questions: 'ຄຳຖາມ',
  sharing_your_story: 'ເລື່ອງຂອງທ່ານ',
  sharing_your_question: 'ຄຳຖາມຂອງທ່ານ',
  sharing_log_in: 'ເຂົ້າສູ່ລະບົບເພື່ອອ່ານ ແລະ ຂຽນກ່ຽວກັບບົດຮຽນນີ້',
  sharing_finish_lesson_first: 'ຮຽນບົດນີ້ໃຫ້ຈົບກ່ອນ ຈຶ່ງຂຽນເລື່ອງຂອງທ່ານໄດ້.',
  sharing_pending: 'ມີແຕ່ທ່ານທີ່ເຫັນ ຈົນກວ່າພວກເຮົາຈະອ່ານແລ້ວ.',
  sharing_like: 'ຖືກໃຈ',
  sharing_liked: 'ທ່ານຖືກໃຈແລ້ວ',
  sharing_reply: 'ຕອບ',
  // The username is printed without any mark in front of it; a caller that wants an "@" has to
  // include it.
  sharing_reply_to: ({ username }: Values<'username'>) => `ຕອບ ${username}`,
  share_course: 'ແຊຣ໌ຫຼັກສູດນີ້',

  // Points
  credit_user_get_points: 'ວິທີໄດ້ຄະແນນ',
  credit_user_received_points: 'ຄະແນນທີ່ທ່ານໄດ້',
  credit_user_points: 'ຄະແນນ',
  credit_user_available: 'ທ່ານມີ',
  credit_user_accumulate: 'ຮຽນບົດຮຽນໃຫ້ຈົບ ແລະ ຂຽນກ່ຽວກັບມັນ ເພື່ອໄດ້ຄະແນນເພີ່ມ.',
  credit_user_how_to_get_points: 'ສິ່ງທີ່ທ່ານເຮັດ',
  credit_user_points_will_be_received: 'ທ່ານໄດ້',
  credit_user_complete_lession: 'ຮຽນບົດຮຽນໃຫ້ຈົບ',
  credit_user_complete_lession_approved_enlightenement: 'ຮຽນບົດຮຽນໃຫ້ຈົບ ແລະ ຂຽນເລື່ອງທີ່ໄດ້ຮັບອະນຸມັດ',
  credit_user_complete_lession_approved_question: 'ຮຽນບົດຮຽນໃຫ້ຈົບ ແລະ ຖາມຄຳຖາມທີ່ໄດ້ຮັບອະນຸມັດ',
  credit_user_exchange_points_for_kovra: 'ແລກຄະແນນເປັນ KOVRA',
  redeem: 'ແລກ',
  request_successfully: 'ສຳເລັດແລ້ວ. KOVRA ຢູ່ໃນກະເປົາເງິນຂອງທ່ານ.',
  credit_own_points: 'ຄະແນນຂອງທ່ານ',
  credit_spent_points: 'ຄະແນນທີ່ແລກໄປ',
  credit_none_earned: 'ຍັງບໍ່ມີຄະແນນ. ຮຽນໃຫ້ຈົບໜຶ່ງບົດເພື່ອໄດ້ຄະແນນທຳອິດ.',
  credit_none_spent: 'ທ່ານຍັງບໍ່ໄດ້ແລກຄະແນນ.',
  credit_points_to_swap: 'ຄະແນນທີ່ຈະແລກ',
  credit_kovra_you_get: 'ທ່ານໄດ້',
  // Here points is the number about to be exchanged. The two messages below use the same gap name
  // for other figures, so check which one a call needs.
  credit_swap_points: ({ points }: Values<'points'>) => `ແລກ ${points} ຄະແນນ`,
  // Here points is the balance the reader has, not the number they typed. Somebody with 40 points
  // who enters 50 should be told about 40.
  credit_too_many_points: ({ points }: Values<'points'>) => `ຫຼາຍກວ່າທີ່ທ່ານມີ. ຄະແນນຂອງທ່ານ: ${points}`,
  // Here points is the smallest number that can be exchanged, and that number itself is enough:
  // with 10, an entry of 9 is too few and 10 is accepted by the wording.
  credit_too_few_points: ({ points }: Values<'points'>) => `ແລກຢ່າງໜ້ອຍ ${points} ຄະແນນ.`,

  // Chat
  away: 'ບໍ່ຢູ່',
  search_user: 'ຊອກຜູ້ຈັດຈຳໜ່າຍ',
  search_user_nobody: 'ບໍ່ມີໃຜໃນເຄືອຂ່າຍຂອງທ່ານໃຊ້ຊື່ນີ້.',
  chat_choose: 'ເລືອກແຊັດ, ຫຼື ຊອກຄົນທີ່ຈະຂຽນຫາ.',
  chat_list_empty: 'ຍັງບໍ່ມີຂໍ້ຄວາມ.',
};
