/*
 * Holds the English wording for courses, lessons, the distributor network, its invitations, points
 * and chat. Short texts are strings, and texts with a number or name are functions that return a
 * string. Where a sentence needs a link, bold words or a list, the entry is a function that
 * returns JSX, and it has to be called even when it takes nothing. Values are joined into strings,
 * while Nodes are placed as JSX children, which lets a caller put a whole link into the middle of
 * a sentence. JSX drops the line breaks of the source, so each wanted break or space at a line's
 * edge is written out as {'\n'} or {' '}.
 */
import type { Nodes, Values } from '@/i18n/table';
import { ExternalLink, Li, Ul, VText } from '@/ui/markup';
import { helpArticle, siteName } from '@/ui/markup/addresses';

/** The distributor network: what one earns, learns and writes there. */
export const distributors = {
  // Courses and lessons
  need_verify_to_receive_reward: () => (
    <VText>
      Complete{' '}
      <ExternalLink href={helpArticle(2460994, 'en')} target="_blank">
        KYC Level 2
      </ExternalLink>{' '}
      to get your reward after the course.
    </VText>
  ),
  // The limit counts characters, whatever the key suggests: 50 gives 'Write at least 50
  // characters.' Nothing is measured here, so number has to be the same limit that the caller
  // checks the text against.
  sharing_minimum_words: ({ number }: Values<'number'>) => `Write at least ${number} characters.`,
  progress: 'Progress',
  learn_now: 'Learn now',
  estimate_lesson_duration: 'Time needed',
  previous_question: 'Previous',
  next_question: 'Next',
  learn_and_earn_subscribe_email: 'Get an email when there is a new course',
  register: 'Subscribe',
  subscribe_lae_success: "You'll hear from us.",
  move_to_ostavel: 'Our courses have moved to Ostavel.',
  go_to_ostavel: 'Open Ostavel',
  course_reward: 'Reward',
  course_lessons: 'Lessons',
  course_log_in: 'Log in to learn',
  course_read_again: 'Read again',
  course_feedback: 'What do you think of this course?',
  course_done: "You've finished the course.",
  course_reward_paid: 'Your reward is in your wallet.',
  courses_none: 'No courses yet. Come back soon.',
  courses_more: 'See all courses',
  lesson_to_questions: 'Answer the questions',
  lesson_log_in_to_answer: 'Log in to answer',
  lesson_back_to_text: 'Back to the lesson',
  lesson_read_again: "Three answers in a row weren't right. Read the lesson once more, then try again.",
  lesson_see_answers: 'See the questions and answers',
  lesson_finish: 'Finish the lesson',
  lesson_done: "You've finished this lesson.",
  lesson_next: 'Next lesson',
  question_several_answers: 'More than one answer is right.',
  question_right_answer: 'Right answer',
  question_check: 'Check my answer',
  question_wrong_answer: "That isn't right yet. Choose again.",
  distributor_certified: 'Certified distributor',

  // Distributors
  what_is_distributor_content: () => (
    <VText>
      Distributors bring Vantorix directly to people, through a network with its own branches.{'\n'}
      {'\n'}If you grow your network well, you earn more commission than in the referral programme.{'\n'}
      {'\n'}Note: this isn't the <ExternalLink href="/referral">referral programme</ExternalLink>. As a distributor, you
      can earn commission from both.
    </VText>
  ),
  // The list is made of plain text: each '\n- ' starts a new line with a dash. The {' '} after the
  // last dash keeps it apart from the bold words, and the one before the link does the same for
  // "Learn now!"; without them JSX would join the pieces.
  distributor_benefit_content: () => (
    <VText>
      Join the Vantorix distributor network to raise your income:{'\n'}- <VText bold>Commission</VText> that grows with
      your level{'\n'}- <VText bold>A share of the commission pool</VText> for every month in which you qualify{'\n'}-{' '}
      <VText bold>Vantorix training</VText> that helps you grow your network.{' '}
      <ExternalLink href="/mission/mlm-training">Learn now!</ExternalLink>
    </VText>
  ),
  // The link arrives as a finished element and stands between the brackets, so its words should
  // read as a noun, like distributor_levels_table. The text explains a rule and works nothing out:
  // someone at level 3 last month and level 2 this month is counted at level 3.
  distributor_level_explanation: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      Your level depends on the total PV you earn in the month (<VText>{linkToLevelsTable}</VText>). The higher of this
      month's and last month's level counts.
    </VText>
  ),
  // A variant of the entry above for months in which PV alone isn't enough. Reaching the PV with
  // only one distributor a level below still misses the second condition. The rule that the higher
  // of two months counts is repeated here, so a change to it belongs in both entries. The
  // conditions use Ul and Li, which is why no dashes or '\n' are typed.
  distributor_level_explanation_may: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      Your monthly level depends on two conditions:
      <Ul>
        <Li>
          The total PV you earn in the month (<VText>{linkToLevelsTable}</VText>)
        </Li>
        <Li>At least two distributors one level below you</Li>
      </Ul>
      Your commission is based on the higher of this month's and last month's level.
    </VText>
  ),
  // The end date is part of the sentence and not a parameter, so no date formatting reaches it.
  // The {' '} after the full stop keeps the link from sticking to it.
  stop_distributors_program: () => (
    <VText>
      The distributor programme ended on 1 November 2021.{' '}
      <ExternalLink href="/forum/post/14062-announcement-the-distributor-program-is-officially-closed-a-new-opportunity-opens-for-effective-distributors?target=_blank">
        Learn more
      </ExternalLink>
    </VText>
  ),
  // PV follows the revenue from a trade, not the sum traded: a trade that brings in $3 gives 3 PV,
  // whether it was your own or a referral's. The lesson behind "here" is also linked from
  // receive_commissions_requirement_content, so if it moves, both addresses need the change.
  what_is_PV_content: () => (
    <VText>
      PV stands for profit value. 1 PV equals $1 of Vantorix revenue: for every $1 we make from your trades or your
      referrals' trades, you get 1 PV. See how PV is worked out{' '}
      <ExternalLink href="/mlm-course/16/lesson/40">here</ExternalLink>.
    </VText>
  ),
  // siteName() is called each time this entry is, so the visible address follows what it returns
  // then, while the link itself is a path without a host. The minimum of 100 PV and the count of 2
  // requirements are typed into the text. mlm_qualified_condition_term takes its minimum from the
  // caller instead, so the two agree only while that value is 100 as well.
  receive_commissions_requirement_content: () => (
    <VText>
      To receive commission every month, meet these 2 requirements:{'\n'} - Complete the distributor training at:{' '}
      <ExternalLink href="/mlm-training">{siteName()}/mlm-training</ExternalLink>
      {'\n'} - Earn at least 100 PV in the month, together with your referrals. See how commission is worked out{' '}
      <ExternalLink href="/mlm-course/16/lesson/40">here</ExternalLink>.
    </VText>
  ),
  // The link closes the text as a sentence of its own, with no punctuation added after it. Its
  // element therefore has to bring its own words and, if wanted, its own full stop.
  mlm_intro_training_information: ({ learnNowLink }: Nodes<'learnNowLink'>) => (
    <VText>
      Finish the distributor training to receive commission. <VText>{learnNowLink}</VText>
    </VText>
  ),
  // Pass the amount alone, because "PV" is already inside the bold part: 100 reads "Earn at least
  // 100 PV in the month to qualify."
  mlm_qualified_condition_term: ({ qualifiedMlmProfitValueAmount }: Nodes<'qualifiedMlmProfitValueAmount'>) => (
    <VText>
      Earn at least <VText bold>{qualifiedMlmProfitValueAmount} PV</VText> in the month to qualify.
    </VText>
  ),
  // Expects what is still missing, not the total or the minimum. With a minimum of 100 PV and 65
  // earned, the caller subtracts and passes 35. Nothing here catches a zero, which would read "You
  // need 0 PV more to qualify", so show this only while something is missing.
  need_more_pv_to_get_qualified: ({ morePv }: Nodes<'morePv'>) => (
    <VText>
      You need <VText bold>{morePv} PV</VText> more to qualify.
    </VText>
  ),
  // The month comes in as finished text, for example 'March' for 'Level in March'.
  // month_year_format below is a pattern for formatting dates and is not applied here.
  level_in_month: ({ month }: Values<'month'>) => `Level in ${month}`,
  // With the number after a colon, no plural is needed: 0, 1 and 120 all read correctly, as in
  // 'Your points: 120'.
  credit_user_have_points: ({ points }: Values<'points'>) => `Your points: ${points}`,

  // The page of the distributors
  learn_and_earn: 'Learn and earn',
  learning_announcements: 'News',
  distributor_profile: 'Your network',
  distributor_points: 'Points',
  distributor_invite: 'Grow your network',
  distributor_invite_explained: 'When people who join by your link trade, you get PV.',
  lae_unfinished: 'Some lessons are missing',
  lae_recent_stories: 'What others have learned',
  lae_other_stories: 'Other stories',
  distributor_not_yet: "You aren't a distributor yet",
  distributor_only: 'This is for distributors only.',
  distributor_by_invitation:
    'Distributors invite each other: ask one for an invitation. The courses are open to everyone.',
  distributor_see_courses: 'See the courses',

  // Invitations
  distributor_invitation_title: 'Invitation',
  // The name opens the sentence, so an empty one would leave it starting with a space and no
  // subject.
  distributor_invitation: ({ inviter }: Values<'inviter'>) => `${inviter} invites you to become a distributor`,
  // Both values are inserted as given, so the date must already be written out for the reader. The
  // sentence only tells whom the invitation is for and how long it lasts; it doesn't compare the
  // date with today.
  distributor_invitation_for: ({ username, date }: Values<'username' | 'date'>) =>
    `This invitation is for ${username}. You can accept it until ${date}.`,
  distributor_accept: 'Accept',
  distributor_decline: 'Decline',

  // One month of a distributor
  // A pattern for dates, not words.
  month_year_format: 'MMMM YYYY',
  no_referrer: 'no one',
  change: 'Change',
  level: 'Level',
  commission_percentage: 'Commission',
  commission_percentage_detail: 'Levels and commission',
  estimated_pool_commission_if_qualified: 'Your share of the pool, if you qualify',
  referrals_in_month: 'New in your network',
  account_username: 'Username',
  distributor_profit_value: 'PV',
  no_direct_distributor_to_display: 'No one on this list. Invite someone to your network.',
  distributor_own_network: 'People you brought in',
  distributor_none_in_month: 'No new people in this month.',
  distributor_levels_table: 'table of levels',
  // Marks the reader's own level among others: 'Level 2' becomes 'Level 2 (you)'. The brackets are
  // part of the wording, so the caller passes the bare level.
  distributor_own_level: ({ level }: Values<'level'>) => `${level} (you)`,
  distributor_qualified: 'You get commission',
  distributor_not_qualified: 'No commission yet',
  distributor_unpaid_month: 'No commission for this month',
  distributor_information: 'Distributor',
  own_profit_value: 'Own PV',
  total_profit_value: 'Total PV',
  final_level: 'Level that counts',

  // What a distributor is
  footer_faq: 'Questions people ask',
  what_is_distributor_title: 'What is a distributor?',
  what_is_PV_title: 'What is PV?',
  receive_commissions_requirement_title: 'What do I need to receive commission?',
  when_receive_commissions_title: 'When do I get my commission?',
  when_receive_commissions_content: 'Every month, for the month before. It goes to your wallet.',
  distributor_benefit_title: 'What do distributors get?',
  commissions_old_referral_title: 'What happens to my referral commission?',
  commissions_old_referral_content: 'You keep it. What you earn as a distributor comes on top.',

  // Stories and questions about a lesson
  stories_of_enlightenment: 'Stories',
  share_story_of_enlightenment_placeholder: 'What has this lesson taught you?',
  submit_sharing: 'Send',
  require_content: 'Write something first.',
  sharing_stories: 'Stories',
  sharing_questions: 'Questions',
  sharing_your_story: 'Your story',
  sharing_your_question: 'Your question',
  sharing_log_in: 'Log in to read and write about this lesson',
  sharing_finish_lesson_first: 'Finish this lesson to write your own story.',
  sharing_pending: 'Only you can see this until we have read it.',
  sharing_like: 'Like',
  sharing_liked: 'You like this',
  sharing_reply: 'Reply',
  // Reads the same as comment_answer_to in the forum's wording but is a separate entry, so a new
  // phrasing has to be made in both to stay alike. No sign is put before the name.
  sharing_reply_to: ({ username }: Values<'username'>) => `Reply to ${username}`,
  share_course: 'Share this course',

  // Points
  credit_user_get_points: 'How to get points',
  credit_user_received_points: 'Points you got',
  credit_user_points: 'Points',
  credit_user_available: 'You have',
  credit_user_accumulate: 'Finish lessons and write about them to get more points.',
  credit_user_how_to_get_points: 'What you do',
  credit_user_points_will_be_received: 'You get',
  credit_user_complete_lession: 'Finish a lesson',
  credit_user_complete_lession_approved_enlightenement: 'Finish a lesson and write a story that is approved',
  credit_user_complete_lession_approved_question: 'Finish a lesson and ask a question that is approved',
  credit_user_exchange_points_for_kovra: 'Swap points for KOVRA',
  redeem: 'Swap',
  request_successfully: 'Done. The KOVRA is in your wallet.',
  credit_own_points: 'Your points',
  credit_spent_points: 'Points you swapped',
  credit_none_earned: 'No points yet. Finish a lesson to get your first ones.',
  credit_none_spent: "You haven't swapped any points yet.",
  credit_points_to_swap: 'Points to swap',
  credit_kovra_you_get: 'You get',
  // Here points is the amount about to be swapped: 500 gives 'Swap 500 points'. The next two
  // entries use the same parameter name for other numbers.
  credit_swap_points: ({ points }: Values<'points'>) => `Swap ${points} points`,
  // Here points is what the reader owns, not what they typed. Someone with 300 who asks for 500
  // should see 'Your points: 300'.
  credit_too_many_points: ({ points }: Values<'points'>) => `That's more than you have. Your points: ${points}`,
  // Here points is the smallest amount that can be swapped. If that is 100 and someone types 40,
  // pass 100, not 40 or the missing 60.
  credit_too_few_points: ({ points }: Values<'points'>) => `Swap at least ${points} points.`,

  // Chat
  away: 'Away',
  search_user: 'Find a distributor',
  search_user_nobody: 'No one in your network has this name.',
  chat_choose: 'Choose a chat, or find someone to write to.',
  chat_list_empty: 'No messages yet.',
};
