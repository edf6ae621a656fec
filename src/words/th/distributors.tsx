/*
 * Supplies the Thai wording for the courses and the distributor network: lessons and quizzes,
 * levels and commissions, invitations, lesson stories, points and chat. Longer explanations return
 * VText trees with bold text and links, and short labels are strings. Some links are built here
 * from fixed paths or address helpers, while others arrive from the caller as nodes, so check
 * which kind an entry uses before moving a page. The rules for PV, levels and commissions are
 * spread over several entries and must be changed together.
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
      ผ่าน{' '}
      <ExternalLink href={helpArticle(2460994, 'en')} target="_blank">
        KYC ระดับ 2
      </ExternalLink>{' '}
      เพื่อรับรางวัลหลังจบคอร์ส
    </VText>
  ),
  sharing_minimum_words: ({ number }: Values<'number'>) => `เขียนอย่างน้อย ${number} ตัวอักษร`,
  progress: 'ความคืบหน้า',
  learn_now: 'เรียนเลย',
  estimate_lesson_duration: 'เวลาที่ใช้',
  previous_question: 'ก่อนหน้า',
  next_question: 'ถัดไป',
  learn_and_earn_subscribe_email: 'รับอีเมลเมื่อมีคอร์สใหม่',
  register: 'สมัครรับ',
  subscribe_lae_success: 'เราจะแจ้งคุณทางอีเมล',
  move_to_ostavel: 'คอร์สของเราย้ายไปที่ Ostavel แล้ว',
  go_to_ostavel: 'เปิด Ostavel',
  course_reward: 'รางวัล',
  course_lessons: 'บทเรียน',
  course_log_in: 'เข้าสู่ระบบเพื่อเรียน',
  course_read_again: 'อ่านอีกครั้ง',
  course_feedback: 'คุณคิดอย่างไรกับคอร์สนี้?',
  course_done: 'คุณเรียนจบคอร์สแล้ว',
  course_reward_paid: 'รางวัลอยู่ในกระเป๋าของคุณแล้ว',
  courses_none: 'ยังไม่มีคอร์ส กลับมาใหม่เร็วๆ นี้',
  courses_more: 'ดูคอร์สทั้งหมด',
  lesson_to_questions: 'ตอบคำถาม',
  lesson_log_in_to_answer: 'เข้าสู่ระบบเพื่อตอบ',
  lesson_back_to_text: 'กลับไปที่บทเรียน',
  lesson_read_again: 'ตอบผิดสามครั้งติดกัน ให้อ่านบทเรียนอีกรอบแล้วลองใหม่',
  lesson_see_answers: 'ดูคำถามและคำตอบ',
  lesson_finish: 'จบบทเรียน',
  lesson_done: 'คุณเรียนจบบทนี้แล้ว',
  lesson_next: 'บทถัดไป',
  question_several_answers: 'มีคำตอบที่ถูกมากกว่าหนึ่งข้อ',
  question_right_answer: 'คำตอบที่ถูก',
  question_check: 'ตรวจคำตอบของฉัน',
  question_wrong_answer: 'ยังไม่ถูก เลือกใหม่อีกครั้ง',
  distributor_certified: 'ตัวแทนจำหน่ายที่ได้รับการรับรอง',

  // Distributors
  what_is_distributor_content: () => (
    <VText>
      ตัวแทนจำหน่ายพา Vantorix ไปถึงคนโดยตรง ผ่านเครือข่ายที่มีสาขาของตัวเอง{'\n'}
      {'\n'}ถ้าคุณขยายเครือข่ายได้ดี คุณจะได้ค่าคอมมิชชันมากกว่าโปรแกรมชวนเพื่อน{'\n'}
      {'\n'}หมายเหตุ: นี่ไม่ใช่ <ExternalLink href="/referral">โปรแกรมชวนเพื่อน</ExternalLink>{' '}
      ตัวแทนจำหน่ายรับค่าคอมมิชชันได้จากทั้งสองทาง
    </VText>
  ),
  // The list is made by hand from line breaks and dashes. The breaks are written as explicit
  // newline strings because JSX folds the ones in the source into spaces or drops them; removing
  // one would run two items together.
  distributor_benefit_content: () => (
    <VText>
      ร่วมเครือข่ายตัวแทนจำหน่าย Vantorix เพื่อเพิ่มรายได้ของคุณ:{'\n'}- <VText bold>ค่าคอมมิชชัน</VText> ที่เพิ่มตามระดับของคุณ
      {'\n'}- <VText bold>ส่วนแบ่งจากกองค่าคอมมิชชัน</VText> ทุกเดือนที่คุณผ่านเกณฑ์{'\n'}- <VText bold>การอบรมของ Vantorix</VText>{' '}
      ที่ช่วยให้คุณขยายเครือข่าย <ExternalLink href="/mission/mlm-training">เรียนเลย!</ExternalLink>
    </VText>
  ),
  // Gives one condition, the total PV of the month, and then the rule that the higher of two
  // months counts: level 2 this month after level 3 last month still means level 3. The caller
  // supplies the link, which stands inside the brackets.
  distributor_level_explanation: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      ระดับของคุณขึ้นอยู่กับ PV รวมที่คุณได้ในเดือนนั้น (<VText>{linkToLevelsTable}</VText>) เราใช้ระดับที่สูงกว่าระหว่างเดือนนี้กับเดือนที่แล้ว
    </VText>
  ),
  // A stricter variant of the entry above with a second condition: at least two distributors
  // exactly one level below. Someone at level 3 therefore needs two at level 2 as well as the PV.
  // The rule of the higher month is the same, but here it is stated for the commission.
  distributor_level_explanation_may: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      ระดับรายเดือนของคุณขึ้นอยู่กับสองเงื่อนไข:
      <Ul>
        <Li>
          PV รวมที่คุณได้ในเดือนนั้น (<VText>{linkToLevelsTable}</VText>)
        </Li>
        <Li>มีตัวแทนจำหน่ายที่ต่ำกว่าคุณหนึ่งระดับอย่างน้อยสองคน</Li>
      </Ul>
      ค่าคอมมิชชันของคุณคิดจากระดับที่สูงกว่าระหว่างเดือนนี้กับเดือนที่แล้ว
    </VText>
  ),
  // The closing date is written into the sentence, not passed in, and the link leads to the
  // announcement.
  stop_distributors_program: () => (
    <VText>
      โปรแกรมตัวแทนจำหน่ายสิ้นสุดเมื่อวันที่ 1 พฤศจิกายน 2021{' '}
      <ExternalLink href="/forum/post/14062-announcement-the-distributor-program-is-officially-closed-a-new-opportunity-opens-for-effective-distributors?target=_blank">
        ดูเพิ่มเติม
      </ExternalLink>
    </VText>
  ),
  // Defines the unit used throughout this table: $1 earned by Vantorix is 1 PV, whether it comes
  // from the reader's own trades or from people they invited. If Vantorix earns $3 from the reader
  // and $2 from an invited person, the reader gets 5 PV. The lesson link is repeated in the next
  // entry, so update both if the lesson moves.
  what_is_PV_content: () => (
    <VText>
      PV ย่อมาจากมูลค่ากำไร 1 PV เท่ากับรายได้ $1 ของ Vantorix: ทุก $1 ที่เราได้จากการซื้อขายของคุณหรือของคนที่คุณชวนมา คุณได้ 1 PV ดูวิธีคิด
      PV ได้ <ExternalLink href="/mlm-course/16/lesson/40">ที่นี่</ExternalLink>
    </VText>
  ),
  // Both conditions must be met: the finished training and at least 100 PV in the month, counting
  // invited people, so 40 of one's own and 60 from others is enough. The 100 is fixed in this
  // text, while mlm_qualified_condition_term receives its threshold, so the two must be kept
  // equal. The link label shows siteName() before the path, but the link itself uses the path
  // alone.
  receive_commissions_requirement_content: () => (
    <VText>
      หากต้องการรับค่าคอมมิชชันทุกเดือน ต้องผ่าน 2 ข้อนี้:{'\n'} - จบการอบรมตัวแทนจำหน่ายที่:{' '}
      <ExternalLink href="/mlm-training">{siteName()}/mlm-training</ExternalLink>
      {'\n'} - ได้อย่างน้อย 100 PV ในเดือนนั้น รวมกับคนที่คุณชวนมา ดูวิธีคิดค่าคอมมิชชันได้{' '}
      <ExternalLink href="/mlm-course/16/lesson/40">ที่นี่</ExternalLink>
    </VText>
  ),
  // The link closes the sentence and is built by the caller, so its label has to read well after
  // "to receive commissions".
  mlm_intro_training_information: ({ learnNowLink }: Nodes<'learnNowLink'>) => (
    <VText>
      เรียนการอบรมตัวแทนจำหน่ายให้จบเพื่อรับค่าคอมมิชชัน <VText>{learnNowLink}</VText>
    </VText>
  ),
  // "At least" means that reaching the threshold exactly also qualifies. PV is in the text, so
  // pass the number without it.
  mlm_qualified_condition_term: ({ qualifiedMlmProfitValueAmount }: Nodes<'qualifiedMlmProfitValueAmount'>) => (
    <VText>
      คุณผ่านเกณฑ์เมื่อเดือนนั้นได้อย่างน้อย <VText bold>{qualifiedMlmProfitValueAmount}</VText> PV.
    </VText>
  ),
  // Takes what is still missing, not the threshold: with 100 needed and 70 earned, pass 30. It
  // suits a positive remainder, since 0 would still say that PV is lacking.
  need_more_pv_to_get_qualified: ({ morePv }: Nodes<'morePv'>) => (
    <VText>
      คุณยังขาดอีก <VText bold>{morePv} PV</VText> จึงจะผ่านเกณฑ์
    </VText>
  ),
  // The month is printed as it comes, so the caller must format it for Thai readers first.
  level_in_month: ({ month }: Values<'month'>) => `ระดับในเดือน ${month}`,
  credit_user_have_points: ({ points }: Values<'points'>) => `คะแนนของคุณ: ${points}`,

  // The page of the distributors
  learn_and_earn: 'เรียนรู้รับรางวัล',
  learning_announcements: 'ข่าว',
  distributor_profile: 'เครือข่ายของคุณ',
  distributor_points: 'คะแนน',
  distributor_invite: 'ขยายเครือข่ายของคุณ',
  distributor_invite_explained: 'เมื่อคนที่เข้าร่วมผ่านลิงก์ของคุณซื้อขาย คุณได้ PV',
  lae_unfinished: 'ยังเรียนไม่ครบบางบท',
  lae_recent_stories: 'คนอื่นได้เรียนรู้อะไร',
  lae_other_stories: 'เรื่องเล่าอื่น',
  distributor_not_yet: 'คุณยังไม่ได้เป็นตัวแทนจำหน่าย',
  distributor_only: 'ส่วนนี้สำหรับตัวแทนจำหน่ายเท่านั้น',
  distributor_by_invitation: 'ตัวแทนจำหน่ายเชิญกันเอง: ขอคำเชิญจากคนที่เป็นอยู่แล้ว ส่วนคอร์สเปิดให้ทุกคน',
  distributor_see_courses: 'ดูคอร์ส',

  // Invitations
  distributor_invitation_title: 'คำเชิญ',
  distributor_invitation: ({ inviter }: Values<'inviter'>) => `${inviter} เชิญคุณเป็นตัวแทนจำหน่าย`,
  // Here username is the person invited, while the entry above names the inviter; mixing them up
  // would address the invitation to its sender. The date is the last moment to accept, as the text
  // says "until".
  distributor_invitation_for: ({ username, date }: Values<'username' | 'date'>) =>
    `คำเชิญนี้สำหรับ ${username} คุณตอบรับได้ถึง ${date}`,
  distributor_accept: 'ตอบรับ',
  distributor_decline: 'ปฏิเสธ',

  // One month of a distributor
  // A pattern for dates, not words.
  month_year_format: 'MMMM YYYY',
  no_referrer: 'ไม่มี',
  change: 'เปลี่ยน',
  level: 'ระดับ',
  commission_percentage: 'ค่าคอมมิชชัน',
  commission_percentage_detail: 'ระดับและค่าคอมมิชชัน',
  estimated_pool_commission_if_qualified: 'ส่วนแบ่งจากกองกลางของคุณ ถ้าผ่านเกณฑ์',
  referrals_in_month: 'คนใหม่ในเครือข่ายของคุณ',
  account_username: 'ชื่อผู้ใช้',
  distributor_profit_value: 'PV',
  no_direct_distributor_to_display: 'ไม่มีใครในรายการนี้ เชิญใครสักคนเข้าเครือข่ายของคุณ',
  distributor_own_network: 'คนที่คุณพาเข้ามา',
  distributor_none_in_month: 'เดือนนี้ไม่มีคนใหม่',
  distributor_levels_table: 'ตารางระดับ',
  // Adds "(you)" to mark the reader's own level: 3 gives "3 (คุณ)".
  distributor_own_level: ({ level }: Values<'level'>) => `${level} (คุณ)`,
  distributor_qualified: 'คุณได้ค่าคอมมิชชัน',
  distributor_not_qualified: 'ยังไม่ได้ค่าคอมมิชชัน',
  distributor_unpaid_month: 'เดือนนี้ไม่มีค่าคอมมิชชัน',
  distributor_information: 'ตัวแทนจำหน่าย',
  own_profit_value: 'PV ของตัวเอง',
  total_profit_value: 'PV รวม',
  final_level: 'ระดับที่ใช้คิด',

  // What a distributor is
  footer_faq: 'คำถามที่คนถามบ่อย',
  what_is_distributor_title: 'ตัวแทนจำหน่ายคืออะไร?',
  what_is_PV_title: 'PV คืออะไร?',
  receive_commissions_requirement_title: 'ต้องมีอะไรจึงจะได้ค่าคอมมิชชัน?',
  when_receive_commissions_title: 'ฉันได้ค่าคอมมิชชันเมื่อไร?',
  when_receive_commissions_content: 'ทุกเดือน สำหรับเดือนก่อนหน้า เข้ากระเป๋าของคุณ',
  distributor_benefit_title: 'ตัวแทนจำหน่ายได้อะไร?',
  commissions_old_referral_title: 'ค่าคอมมิชชันชวนเพื่อนของฉันจะเป็นอย่างไร?',
  commissions_old_referral_content: 'คุณยังได้เหมือนเดิม ส่วนที่ได้ในฐานะตัวแทนจำหน่ายเป็นส่วนเพิ่ม',

  // Stories and questions about a lesson
  stories_of_enlightenment: 'เรื่องเล่า',
  share_story_of_enlightenment_placeholder: 'คุณได้เรียนรู้อะไรจากบทเรียนนี้?',
  submit_sharing: 'ส่ง',
  require_content: 'เขียนอะไรสักหน่อยก่อน',
  sharing_stories: 'เรื่องเล่า',
  sharing_questions: 'คำถาม',
  sharing_your_story: 'เรื่องเล่าของคุณ',
  sharing_your_question: 'คำถามของคุณ',
  sharing_log_in: 'เข้าสู่ระบบเพื่ออ่านและเขียนเกี่ยวกับบทเรียนนี้',
  sharing_finish_lesson_first: 'เรียนบทนี้ให้จบเพื่อเขียนเรื่องเล่าของคุณเอง',
  sharing_pending: 'มีแค่คุณที่เห็นจนกว่าเราจะอ่านแล้ว',
  sharing_like: 'ถูกใจ',
  sharing_liked: 'คุณถูกใจ',
  sharing_reply: 'ตอบกลับ',
  sharing_reply_to: ({ username }: Values<'username'>) => `ตอบกลับ ${username}`,
  share_course: 'แชร์คอร์สนี้',

  // Points
  credit_user_get_points: 'รับคะแนนอย่างไร',
  credit_user_received_points: 'คะแนนที่คุณได้',
  credit_user_points: 'คะแนน',
  credit_user_available: 'คุณมี',
  credit_user_accumulate: 'เรียนให้จบบทแล้วเขียนถึงบทนั้นเพื่อรับคะแนนเพิ่ม',
  credit_user_how_to_get_points: 'สิ่งที่คุณทำ',
  credit_user_points_will_be_received: 'คุณได้',
  credit_user_complete_lession: 'เรียนจบหนึ่งบท',
  credit_user_complete_lession_approved_enlightenement: 'เรียนจบหนึ่งบทและเขียนเรื่องเล่าที่ผ่านการอนุมัติ',
  credit_user_complete_lession_approved_question: 'เรียนจบหนึ่งบทและถามคำถามที่ผ่านการอนุมัติ',
  credit_user_exchange_points_for_kovra: 'แลกคะแนนเป็น KOVRA',
  redeem: 'แลก',
  request_successfully: 'เสร็จแล้ว KOVRA อยู่ในกระเป๋าของคุณ',
  credit_own_points: 'คะแนนของคุณ',
  credit_spent_points: 'คะแนนที่คุณแลกไป',
  credit_none_earned: 'ยังไม่มีคะแนน เรียนให้จบหนึ่งบทเพื่อรับคะแนนแรก',
  credit_none_spent: 'คุณยังไม่ได้แลกคะแนน',
  credit_points_to_swap: 'คะแนนที่จะแลก',
  credit_kovra_you_get: 'คุณได้',
  // Here points is the number about to be exchanged. The two messages that follow use the same
  // name for other quantities.
  credit_swap_points: ({ points }: Values<'points'>) => `แลก ${points} คะแนน`,
  // Here points is the balance, not the number typed in: asking for 100 with 80 available must
  // pass 80.
  credit_too_many_points: ({ points }: Values<'points'>) => `มากกว่าที่คุณมี คะแนนของคุณ: ${points}`,
  // Here points is the smallest number that can be exchanged, and that number itself is allowed.
  credit_too_few_points: ({ points }: Values<'points'>) => `แลกอย่างน้อย ${points} คะแนน`,

  // Chat
  away: 'ไม่อยู่',
  search_user: 'หาตัวแทนจำหน่าย',
  search_user_nobody: 'ไม่มีใครในเครือข่ายของคุณใช้ชื่อนี้',
  chat_choose: 'เลือกแชท หรือหาคนที่จะเขียนถึง',
  chat_list_empty: 'ยังไม่มีข้อความ',
};
