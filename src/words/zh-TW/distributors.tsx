/*
 * Holds the Traditional Chinese wording for courses, the distributor network, its invitations and
 * months, lesson stories, points and chat. Plain text is a string, text with a gap is a function
 * returning a string, and text with links, bold parts or line breaks is a function returning JSX.
 * Values come in as text to insert, while Nodes come in as ready elements, so the caller decides
 * what a link looks like and the table decides where it stands. Several rules, such as the monthly
 * PV needed for commission, appear in more than one entry and have to agree.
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
      請完成{' '}
      <ExternalLink href={helpArticle(2460994, 'en')} target="_blank">
        KYC 2 級驗證
      </ExternalLink>
      ，學完課程後即可領取獎勵。
    </VText>
  ),
  // The sentence counts characters (字元), so the number passed has to be a character count: 50
  // reads as at least 50 characters.
  sharing_minimum_words: ({ number }: Values<'number'>) => `請至少寫 ${number} 個字元。`,
  progress: '進度',
  learn_now: '立即學習',
  estimate_lesson_duration: '所需時間',
  previous_question: '上一題',
  next_question: '下一題',
  learn_and_earn_subscribe_email: '有新課程時以電子郵件通知我',
  register: '訂閱',
  subscribe_lae_success: '有新課程時，我們會通知您。',
  move_to_ostavel: '我們的課程已移到 Ostavel。',
  go_to_ostavel: '開啟 Ostavel',
  course_reward: '獎勵',
  course_lessons: '單元',
  course_log_in: '登入後學習',
  course_read_again: '再讀一遍',
  course_feedback: '您覺得這門課程如何？',
  course_done: '您已學完這門課程。',
  course_reward_paid: '獎勵已在您的錢包裡。',
  courses_none: '還沒有課程。請過些時候再來。',
  courses_more: '查看全部課程',
  lesson_to_questions: '回答問題',
  lesson_log_in_to_answer: '登入後答題',
  lesson_back_to_text: '返回課文',
  lesson_read_again: '您連續三次答錯。請把課文再讀一遍，然後重試。',
  lesson_see_answers: '查看問題和答案',
  lesson_finish: '完成這一課',
  lesson_done: '您已學完這一課。',
  lesson_next: '下一課',
  question_several_answers: '正確答案不止一個。',
  question_right_answer: '正確答案',
  question_check: '檢查我的答案',
  question_wrong_answer: '還不對。請重新選擇。',
  distributor_certified: '認證推廣員',

  // Distributors
  what_is_distributor_content: () => (
    <VText>
      推廣員透過自己的分支網絡，直接把 Vantorix 帶給大家。{'\n'}
      {'\n'}如果網絡發展得好，您賺到的佣金會比邀請計畫更多。{'\n'}
      {'\n'}注意：這不是<ExternalLink href="/referral">邀請計畫</ExternalLink>。作為推廣員，您可以同時從兩者賺取佣金。
    </VText>
  ),
  // JSX joins lines of text with a single space but drops a line break that touches a tag or a
  // brace. That is why each wanted break is an explicit '\n' string, and why the source lines are
  // broken only beside tags: a break in the middle of a Chinese phrase would leave a stray space
  // in it.
  distributor_benefit_content: () => (
    <VText>
      加入 Vantorix 推廣網絡，提高您的收入：{'\n'}—— <VText bold>佣金</VText>隨您的等級增長{'\n'}—— 每個達標的月份，都能
      <VText bold>分得佣金池的一份</VText>
      {'\n'}—— <VText bold>Vantorix 培訓</VText>幫助您發展網絡。
      <ExternalLink href="/mission/mlm-training">立即學習！</ExternalLink>
    </VText>
  ),
  // The caller passes the whole link to the levels table, and it lands inside the full-width
  // brackets. The level that counts is the higher of two months: level 2 this month and level 4
  // last month give level 4.
  distributor_level_explanation: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      您的等級取決於您當月獲得的PV總數（<VText>{linkToLevelsTable}</VText>）。以本月和上月等級中較高的為準。
    </VText>
  ),
  // Differs from distributor_level_explanation by a second condition: besides the PV total, at
  // least two distributors one level below are needed. For level 3 that means two at level 2. The
  // sentence after the list keeps the rule that the higher of two months counts.
  distributor_level_explanation_may: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      您的月度等級取決於兩個條件：
      <Ul>
        <Li>
          您當月獲得的PV總數（<VText>{linkToLevelsTable}</VText>）
        </Li>
        <Li>至少有兩位比您低一級的推廣員</Li>
      </Ul>
      您的佣金依本月和上月等級中較高的計算。
    </VText>
  ),
  // Takes no values because the closing day is written into the sentence. It is still a function,
  // like the other entries that return JSX.
  stop_distributors_program: () => (
    <VText>
      推廣員計畫已於 2021 年 11 月 1 日結束。
      <ExternalLink href="/forum/post/14062-announcement-the-distributor-program-is-officially-closed-a-new-opportunity-opens-for-effective-distributors?target=_blank">
        了解更多
      </ExternalLink>
    </VText>
  ),
  // One PV stands for one US dollar of income to the platform, not of trade volume: trades that
  // bring in 40 dollars give 40 PV. The line break between 1 and PV becomes a single space, so it
  // reads 1 PV.
  what_is_PV_content: () => (
    <VText>
      PV指收益值。1 PV等於 Vantorix 收入的 1 美元：您或您邀請的人每為我們帶來 1 美元交易收入，您就得到 1
      PV。PV如何計算，請看<ExternalLink href="/mlm-course/16/lesson/40">這裡</ExternalLink>。
    </VText>
  ),
  // Both conditions must hold in the same month. The 100 PV include those of invited people, so 60
  // of one's own and 40 from others are enough. siteName() runs when the entry is called, not when
  // the module loads, and only builds the visible label; the path is written in the label and in
  // the href, so change both together.
  receive_commissions_requirement_content: () => (
    <VText>
      要每月領取佣金，請滿足以下 2 個條件：{'\n'}- 完成推廣員培訓：
      <ExternalLink href="/mlm-training">{siteName()}/mlm-training</ExternalLink>
      {'\n'}- 與您邀請的人一起，當月至少獲得 100 PV。佣金如何計算，請看
      <ExternalLink href="/mlm-course/16/lesson/40">這裡</ExternalLink>。
    </VText>
  ),
  // The link arrives complete, label included, and closes the paragraph after the full stop.
  mlm_intro_training_information: ({ learnNowLink }: Nodes<'learnNowLink'>) => (
    <VText>
      請完成推廣員培訓，以領取佣金。<VText>{learnNowLink}</VText>
    </VText>
  ),
  // The unit PV is in the text, so only the number is passed: 100 gives 100 PV in bold. The same
  // threshold is written out in receive_commissions_requirement_content, which does not follow
  // this value and has to be edited by hand if it changes.
  mlm_qualified_condition_term: ({ qualifiedMlmProfitValueAmount }: Nodes<'qualifiedMlmProfitValueAmount'>) => (
    <VText>
      當月至少獲得 <VText bold>{qualifiedMlmProfitValueAmount} PV</VText>才能達標。
    </VText>
  ),
  // Expects the remaining difference, not the threshold: with 100 needed and 70 earned, pass 30.
  // Nothing is subtracted here, and at 0 the sentence would still say that something is lacking.
  need_more_pv_to_get_qualified: ({ morePv }: Nodes<'morePv'>) => (
    <VText>
      您還差 <VText bold>{morePv} PV</VText>才能達標。
    </VText>
  ),
  // There is no space before 的, which suits a month ending in a Chinese character. Written with
  // the month_year_format pattern below, November 2021 gives 2021年11月的等級.
  level_in_month: ({ month }: Values<'month'>) => `${month}的等級`,
  credit_user_have_points: ({ points }: Values<'points'>) => `您的點數：${points}`,

  // The page of the distributors
  learn_and_earn: '邊學邊賺',
  learning_announcements: '新聞',
  distributor_profile: '您的網絡',
  distributor_points: '點數',
  distributor_invite: '發展您的網絡',
  distributor_invite_explained: '透過您的連結加入的人交易時，您會得到PV。',
  lae_unfinished: '還有幾課沒學完',
  lae_recent_stories: '大家學到了什麼',
  lae_other_stories: '其他故事',
  distributor_not_yet: '您還不是推廣員',
  distributor_only: '此內容僅適用於推廣員。',
  distributor_by_invitation: '推廣員之間互相邀請：請向一位推廣員索取邀請。課程向所有人開放。',
  distributor_see_courses: '查看課程',

  // Invitations
  distributor_invitation_title: '邀請',
  distributor_invitation: ({ inviter }: Values<'inviter'>) => `${inviter} 邀請您成為推廣員`,
  // The date is a limit to accept before (之前), and it is inserted as given, so it must already be
  // formatted for the reader.
  distributor_invitation_for: ({ username, date }: Values<'username' | 'date'>) =>
    `此邀請是給 ${username} 的。您可以在 ${date} 之前接受。`,
  distributor_accept: '接受',
  distributor_decline: '拒絕',

  // One month of a distributor
  // A pattern for dates, not words.
  month_year_format: 'YYYY年M月',
  no_referrer: '沒有人',
  change: '變更',
  level: '等級',
  commission_percentage: '佣金',
  commission_percentage_detail: '等級與佣金',
  estimated_pool_commission_if_qualified: '達標時您在佣金池中的份額',
  referrals_in_month: '網絡新成員',
  account_username: '使用者名稱',
  distributor_profit_value: 'PV',
  no_direct_distributor_to_display: '此清單中沒有人。邀請他人加入您的網絡吧。',
  distributor_own_network: '您帶來的人',
  distributor_none_in_month: '這個月沒有新成員。',
  distributor_levels_table: '等級表',
  // Marks the reader's own level by adding （您） after it: 3 becomes 3（您）.
  distributor_own_level: ({ level }: Values<'level'>) => `${level}（您）`,
  distributor_qualified: '您能得到佣金',
  distributor_not_qualified: '還沒有佣金',
  distributor_unpaid_month: '這個月沒有佣金',
  distributor_information: '推廣員',
  own_profit_value: '自己的PV',
  total_profit_value: 'PV總數',
  final_level: '最終等級',

  // What a distributor is
  footer_faq: '大家常問的問題',
  what_is_distributor_title: '推廣員是什麼？',
  what_is_PV_title: 'PV是什麼？',
  receive_commissions_requirement_title: '領取佣金需要什麼條件？',
  when_receive_commissions_title: '我什麼時候能拿到佣金？',
  when_receive_commissions_content: '每月發放上個月的佣金，直接進入您的錢包。',
  distributor_benefit_title: '推廣員能得到什麼？',
  commissions_old_referral_title: '我的邀請佣金會如何？',
  commissions_old_referral_content: '照常保留。作為推廣員賺到的另外計算。',

  // Stories and questions about a lesson
  stories_of_enlightenment: '故事',
  share_story_of_enlightenment_placeholder: '您從這一課學到了什麼？',
  submit_sharing: '傳送',
  require_content: '請先寫點內容。',
  sharing_stories: '故事',
  sharing_questions: '問題',
  sharing_your_story: '您的故事',
  sharing_your_question: '您的問題',
  sharing_log_in: '登入後，可以閱讀和寫下關於這一課的內容',
  sharing_finish_lesson_first: '學完這一課，再寫您自己的故事。',
  sharing_pending: '我們審閱之前，只有您能看到。',
  sharing_like: '讚',
  sharing_liked: '已按讚',
  sharing_reply: '回覆',
  sharing_reply_to: ({ username }: Values<'username'>) => `回覆 ${username}`,
  share_course: '分享這門課程',

  // Points
  credit_user_get_points: '如何獲得點數',
  credit_user_received_points: '已獲得的點數',
  credit_user_points: '點數',
  credit_user_available: '您有',
  credit_user_accumulate: '學完課程並寫下感想，獲得更多點數。',
  credit_user_how_to_get_points: '您做什麼',
  credit_user_points_will_be_received: '您得到',
  credit_user_complete_lession: '學完一課',
  credit_user_complete_lession_approved_enlightenement: '學完一課，並寫一個通過審核的故事',
  credit_user_complete_lession_approved_question: '學完一課，並提一個通過審核的問題',
  credit_user_exchange_points_for_kovra: '用點數兌換 KOVRA',
  redeem: '兌換',
  request_successfully: '完成。KOVRA 已在您的錢包裡。',
  credit_own_points: '您的點數',
  credit_spent_points: '已兌換的點數',
  credit_none_earned: '還沒有點數。學完一課，獲得第一筆點數。',
  credit_none_spent: '您還沒有兌換過點數。',
  credit_points_to_swap: '要兌換的點數',
  credit_kovra_you_get: '您得到',
  // Takes the number being exchanged, unlike credit_too_many_points, which takes the number owned,
  // and credit_too_few_points, which takes the smallest number allowed.
  credit_swap_points: ({ points }: Values<'points'>) => `兌換 ${points} 點`,
  // Pass the balance, not the number typed in: somebody who owns 120 and enters 200 should read
  // 您的點數：120.
  credit_too_many_points: ({ points }: Values<'points'>) => `這超過了您擁有的點數。您的點數：${points}`,
  // The limit itself is accepted, since 至少 means at least: with 50 passed, exactly 50 points are
  // enough.
  credit_too_few_points: ({ points }: Values<'points'>) => `請至少兌換 ${points} 點。`,

  // Chat
  away: '離開',
  search_user: '尋找推廣員',
  search_user_nobody: '您的網絡裡沒有人叫這個名字。',
  chat_choose: '選擇一個聊天，或找人寫訊息。',
  chat_list_empty: '還沒有訊息。',
};
