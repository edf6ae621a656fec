/*
 * Supplies the Simplified Chinese wording for the courses, the distributor network with its levels
 * and commissions, the stories written about lessons, the points and the chat. Explanations that
 * carry links, bold words or lists are functions returning JSX, and short sentences with a name or
 * number are template strings. Some links are complete here, while others arrive from the caller
 * as nodes and are merely set into the sentence. Thresholds and balances passed as arguments are
 * shown as given: no entry works out a level, a commission or a remainder.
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
      请完成{' '}
      <ExternalLink href={helpArticle(2460994, 'en')} target="_blank">
        KYC 2 级认证
      </ExternalLink>
      ，学完课程后即可领取奖励。
    </VText>
  ),
  // The number is presented as a count of characters (字符), so 50 reads '请至少写 50 个字符。'
  sharing_minimum_words: ({ number }: Values<'number'>) => `请至少写 ${number} 个字符。`,
  progress: '进度',
  learn_now: '立即学习',
  estimate_lesson_duration: '所需时间',
  previous_question: '上一题',
  next_question: '下一题',
  learn_and_earn_subscribe_email: '有新课程时用邮件通知我',
  register: '订阅',
  subscribe_lae_success: '有新课程时，我们会通知您。',
  move_to_ostavel: '我们的课程已移到 Ostavel。',
  go_to_ostavel: '打开 Ostavel',
  course_reward: '奖励',
  course_lessons: '课时',
  course_log_in: '登录后学习',
  course_read_again: '再读一遍',
  course_feedback: '您觉得这门课程怎么样？',
  course_done: '您已学完这门课程。',
  course_reward_paid: '奖励已在您的钱包里。',
  courses_none: '还没有课程。请过些时候再来。',
  courses_more: '查看全部课程',
  lesson_to_questions: '回答问题',
  lesson_log_in_to_answer: '登录后答题',
  lesson_back_to_text: '返回课文',
  lesson_read_again: '您连续三次答错。请把课文再读一遍，然后重试。',
  lesson_see_answers: '查看问题和答案',
  lesson_finish: '完成这一课',
  lesson_done: '您已学完这一课。',
  lesson_next: '下一课',
  question_several_answers: '正确答案不止一个。',
  question_right_answer: '正确答案',
  question_check: '检查我的答案',
  question_wrong_answer: '还不对。请重新选择。',
  distributor_certified: '认证推广员',

  // Distributors
  what_is_distributor_content: () => (
    <VText>
      推广员通过自己的分支网络，直接把 Vantorix 带给大家。{'\n'}
      {'\n'}如果网络发展得好，您赚到的佣金会比邀请计划更多。{'\n'}
      {'\n'}注意：这不是<ExternalLink href="/referral">邀请计划</ExternalLink>。作为推广员，您可以同时从两者赚取佣金。
    </VText>
  ),
  // Each item of this list is made by hand, from a line break and a dash inside the text, and not
  // with Ul and Li as further down. Adding an item therefore means writing its line break as well,
  // because a line break in the source isn't shown.
  distributor_benefit_content: () => (
    <VText>
      加入 Vantorix 推广网络，提高您的收入：{'\n'}—— <VText bold>佣金</VText>随您的等级增长{'\n'}—— 每个达标的月份，都能
      <VText bold>分得佣金池的一份</VText>
      {'\n'}—— <VText bold>Vantorix 培训</VText>帮助您发展网络。
      <ExternalLink href="/mission/mlm-training">立即学习！</ExternalLink>
    </VText>
  ),
  // The link to the table of levels comes from the caller and is placed inside the brackets, so it
  // should be a short phrase. The rule in the last sentence takes the higher of two months: level
  // 3 last month and level 2 this month count as level 3.
  distributor_level_explanation: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      您的等级取决于您当月获得的 PV 总数（<VText>{linkToLevelsTable}</VText>）。以本月和上月等级中较高的为准。
    </VText>
  ),
  // Differs from the entry above in asking for two conditions at once: the PV total and at least
  // two distributors one level below. The list holds the conditions, and the sentence after it
  // keeps the same rule of taking the higher of this month's and last month's level.
  distributor_level_explanation_may: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      您的月度等级取决于两个条件：
      <Ul>
        <Li>
          您当月获得的 PV 总数（<VText>{linkToLevelsTable}</VText>）
        </Li>
        <Li>至少有两位比您低一级的推广员</Li>
      </Ul>
      您的佣金按本月和上月等级中较高的计算。
    </VText>
  ),
  // The closing date is part of the sentence and not an argument, so the entry can be shown as it
  // stands.
  stop_distributors_program: () => (
    <VText>
      推广员计划已于 2021 年 11 月 1 日结束。
      <ExternalLink href="/forum/post/14062-announcement-the-distributor-program-is-officially-closed-a-new-opportunity-opens-for-effective-distributors?target=_blank">
        了解更多
      </ExternalLink>
    </VText>
  ),
  // PV counts the revenue a trade brings in, not the size of the trade: if somebody's trades bring
  // 30 dollars of revenue, that is 30 PV, however large the trades were. The source line break
  // after the last "PV" becomes a single space, so it reads "PV 怎样计算".
  what_is_PV_content: () => (
    <VText>
      PV 指收益值。1 PV 等于 Vantorix 收入的 1 美元：您或您邀请的人每为我们带来 1 美元交易收入，您就得到 1 PV。PV
      怎样计算，请看<ExternalLink href="/mlm-course/16/lesson/40">这里</ExternalLink>.
    </VText>
  ),
  // The monthly minimum of 100 PV is written into this sentence, while the entry about qualifying
  // further down takes its figure as an argument. If the threshold changes, the text here has to
  // be edited by hand. The first link shows the site's name in front of its path, but its target
  // is the path alone.
  receive_commissions_requirement_content: () => (
    <VText>
      要每月领取佣金，请满足以下 2 个条件：{'\n'}- 完成推广员培训：
      <ExternalLink href="/mlm-training">{siteName()}/mlm-training</ExternalLink>
      {'\n'}- 与您邀请的人一起，当月至少获得 100 PV。佣金怎样计算，请看
      <ExternalLink href="/mlm-course/16/lesson/40">这里</ExternalLink>.
    </VText>
  ),
  // The link is a node built by the caller, label included, and comes after the full stop. It
  // should read as a phrase of its own.
  mlm_intro_training_information: ({ learnNowLink }: Nodes<'learnNowLink'>) => (
    <VText>
      请完成推广员培训，以领取佣金。<VText>{learnNowLink}</VText>
    </VText>
  ),
  // The unit PV is inside the bold text, so pass the bare figure: 100 gives "100 PV" in bold.
  mlm_qualified_condition_term: ({ qualifiedMlmProfitValueAmount }: Nodes<'qualifiedMlmProfitValueAmount'>) => (
    <VText>
      当月至少获得 <VText bold>{qualifiedMlmProfitValueAmount} PV</VText> 才能达标。
    </VText>
  ),
  // Expects the remainder, not the total: with 100 PV required and 60 earned, the caller passes
  // 40. Nothing here covers a remainder of zero, so the sentence suits a month that hasn't
  // qualified yet.
  need_more_pv_to_get_qualified: ({ morePv }: Nodes<'morePv'>) => (
    <VText>
      您还差 <VText bold>{morePv} PV</VText> 才能达标。
    </VText>
  ),
  // No space follows the month, which fits a month that ends in a Chinese character: '3月' gives
  // '3月的等级'.
  level_in_month: ({ month }: Values<'month'>) => `${month}的等级`,
  credit_user_have_points: ({ points }: Values<'points'>) => `您的积分：${points}`,

  // The page of the distributors
  learn_and_earn: '边学边赚',
  learning_announcements: '新闻',
  distributor_profile: '您的网络',
  distributor_points: '积分',
  distributor_invite: '发展您的网络',
  distributor_invite_explained: '通过您的链接加入的人交易时，您会得到 PV。',
  lae_unfinished: '还有几课没学完',
  lae_recent_stories: '大家学到了什么',
  lae_other_stories: '其他故事',
  distributor_not_yet: '您还不是推广员',
  distributor_only: '此内容仅适用于推广员。',
  distributor_by_invitation: '推广员之间互相邀请：请向一位推广员索取邀请。课程向所有人开放。',
  distributor_see_courses: '查看课程',

  // Invitations
  distributor_invitation_title: '邀请',
  distributor_invitation: ({ inviter }: Values<'inviter'>) => `${inviter} 邀请您成为推广员`,
  // The date is the last moment for accepting, as 之前 says, and not the day the invitation was
  // sent. The username names the person invited; the inviter appears in the entry above.
  distributor_invitation_for: ({ username, date }: Values<'username' | 'date'>) =>
    `此邀请是给 ${username} 的。您可以在 ${date} 之前接受。`,
  distributor_accept: '接受',
  distributor_decline: '拒绝',

  // One month of a distributor
  // A pattern for dates, not words.
  month_year_format: 'YYYY年M月',
  no_referrer: '没有人',
  change: '更改',
  level: '等级',
  commission_percentage: '佣金',
  commission_percentage_detail: '等级与佣金',
  estimated_pool_commission_if_qualified: '达标时您在佣金池中的份额',
  referrals_in_month: '网络新成员',
  account_username: '用户名',
  distributor_profit_value: 'PV',
  no_direct_distributor_to_display: '此列表中没有人。邀请他人加入您的网络吧。',
  distributor_own_network: '您带来的人',
  distributor_none_in_month: '这个月没有新成员。',
  distributor_levels_table: '等级表',
  // Marks one row of the levels as the reader's own: '3' becomes '3（您）'.
  distributor_own_level: ({ level }: Values<'level'>) => `${level}（您）`,
  distributor_qualified: '您能得到佣金',
  distributor_not_qualified: '还没有佣金',
  distributor_unpaid_month: '这个月没有佣金',
  distributor_information: '推广员',
  own_profit_value: '自己的 PV',
  total_profit_value: 'PV 总数',
  final_level: '最终等级',

  // What a distributor is
  footer_faq: '大家常问的问题',
  what_is_distributor_title: '推广员是什么？',
  what_is_PV_title: 'PV 是什么？',
  receive_commissions_requirement_title: '领取佣金需要什么条件？',
  when_receive_commissions_title: '我什么时候能拿到佣金？',
  when_receive_commissions_content: '每月发放上个月的佣金，直接进入您的钱包。',
  distributor_benefit_title: '推广员能得到什么？',
  commissions_old_referral_title: '我的邀请佣金会怎样？',
  commissions_old_referral_content: '照常保留。作为推广员赚到的另外计算。',

  // Stories and questions about a lesson
  stories_of_enlightenment: '故事',
  share_story_of_enlightenment_placeholder: '您从这一课学到了什么？',
  submit_sharing: '发送',
  require_content: '请先写点内容。',
  sharing_stories: '故事',
  sharing_questions: '问题',
  sharing_your_story: '您的故事',
  sharing_your_question: '您的问题',
  sharing_log_in: '登录后，可以阅读和写下关于这一课的内容',
  sharing_finish_lesson_first: '学完这一课，再写您自己的故事。',
  sharing_pending: '我们审阅之前，只有您能看到。',
  sharing_like: '赞',
  sharing_liked: '您已赞',
  sharing_reply: '回复',
  sharing_reply_to: ({ username }: Values<'username'>) => `回复 ${username}`,
  share_course: '分享这门课程',

  // Points
  credit_user_get_points: '怎样获得积分',
  credit_user_received_points: '已获得的积分',
  credit_user_points: '积分',
  credit_user_available: '您有',
  credit_user_accumulate: '学完课程并写下感想，获得更多积分。',
  credit_user_how_to_get_points: '您做什么',
  credit_user_points_will_be_received: '您得到',
  credit_user_complete_lession: '学完一课',
  credit_user_complete_lession_approved_enlightenement: '学完一课，并写一个通过审核的故事',
  credit_user_complete_lession_approved_question: '学完一课，并提一个通过审核的问题',
  credit_user_exchange_points_for_kovra: '用积分兑换 KOVRA',
  redeem: '兑换',
  request_successfully: '完成。KOVRA 已在您的钱包里。',
  credit_own_points: '您的积分',
  credit_spent_points: '已兑换的积分',
  credit_none_earned: '还没有积分。学完一课，获得第一笔积分。',
  credit_none_spent: '您还没有兑换过积分。',
  credit_points_to_swap: '要兑换的积分',
  credit_kovra_you_get: '您得到',
  // Here points is the amount about to be exchanged. The next two entries use the same argument
  // name for other figures.
  credit_swap_points: ({ points }: Values<'points'>) => `兑换 ${points} 积分`,
  // Pass the balance, not the amount that was typed: somebody who has 80 points and enters 100
  // should read "您的积分：80".
  credit_too_many_points: ({ points }: Values<'points'>) => `这超过了您拥有的积分。您的积分：${points}`,
  // Pass the smallest amount that can be exchanged. The text says 至少, so an amount equal to it is
  // allowed.
  credit_too_few_points: ({ points }: Values<'points'>) => `请至少兑换 ${points} 积分。`,

  // Chat
  away: '离开',
  search_user: '查找推广员',
  search_user_nobody: '您的网络里没有人叫这个名字。',
  chat_choose: '选择一个聊天，或找人写消息。',
  chat_list_empty: '还没有消息。',
};
