/*
 * Vietnamese wording for courses, the distributor network, its monthly results, lesson stories and
 * the exchange of points. Entries come in three forms: plain strings, functions that return a
 * string, and functions that return JSX where the text needs links, bold words or a list. The JSX
 * entries stay functions even when they take no values, so their elements are built, and
 * helpArticle and siteName are called, when the text is asked for and not when the module loads.
 * Entries typed with Nodes receive pieces to render, such as a ready link, while those typed with
 * Values receive values to print.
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
      Hoàn tất <ExternalLink href={helpArticle(2460994, 'vi')}>KYC cấp 2</ExternalLink> để nhận thưởng sau khóa học.
    </VText>
  ),
  // The sentence counts characters ('ký tự'), so number has to be a character count: 50 gives
  // 'Viết ít nhất 50 ký tự.'
  sharing_minimum_words: ({ number }: Values<'number'>) => `Viết ít nhất ${number} ký tự.`,
  progress: 'Tiến độ',
  learn_now: 'Học ngay',
  estimate_lesson_duration: 'Thời gian học',
  previous_question: 'Câu trước',
  next_question: 'Câu tiếp',
  learn_and_earn_subscribe_email: 'Nhận email khi có khóa học mới',
  register: 'Đăng ký nhận',
  subscribe_lae_success: 'Chúng tôi sẽ báo cho bạn.',
  move_to_ostavel: 'Các khóa học đã chuyển sang Ostavel.',
  go_to_ostavel: 'Mở Ostavel',
  course_reward: 'Phần thưởng',
  course_lessons: 'Bài học',
  course_log_in: 'Đăng nhập để học',
  course_read_again: 'Đọc lại',
  course_feedback: 'Bạn thấy khóa học này thế nào?',
  course_done: 'Bạn đã hoàn thành khóa học.',
  course_reward_paid: 'Phần thưởng đã có trong ví của bạn.',
  courses_none: 'Chưa có khóa học nào. Bạn quay lại sau nhé.',
  courses_more: 'Xem tất cả khóa học',
  lesson_to_questions: 'Trả lời câu hỏi',
  lesson_log_in_to_answer: 'Đăng nhập để trả lời',
  lesson_back_to_text: 'Quay lại bài học',
  lesson_read_again: 'Ba câu trả lời liên tiếp chưa đúng. Đọc lại bài học rồi thử lại nhé.',
  lesson_see_answers: 'Xem câu hỏi và đáp án',
  lesson_finish: 'Hoàn thành bài học',
  lesson_done: 'Bạn đã hoàn thành bài học này.',
  lesson_next: 'Bài tiếp theo',
  question_several_answers: 'Có nhiều đáp án đúng.',
  question_right_answer: 'Đáp án đúng',
  question_check: 'Kiểm tra đáp án',
  question_wrong_answer: 'Chưa đúng. Hãy chọn lại.',
  distributor_certified: 'Nhà phân phối có chứng nhận',

  // Distributors
  what_is_distributor_content: () => (
    <VText>
      Nhà phân phối đưa Vantorix trực tiếp đến người dùng qua một mạng lưới có nhiều nhánh.{'\n'}
      {'\n'}Nếu mở rộng mạng lưới hiệu quả, bạn nhận hoa hồng cao hơn chương trình giới thiệu.{'\n'}
      {'\n'}Lưu ý: đây không phải là <ExternalLink href="/referral">chương trình giới thiệu</ExternalLink>. Là nhà phân
      phối, bạn có thể nhận hoa hồng từ cả hai chương trình.
    </VText>
  ),
  // JSX folds a wrapped line of text into a single space and drops the whitespace between a line
  // end and the next tag. That is why each list line starts with an explicit {'\n'}, and why {' '}
  // follows the last dash and precedes the closing link; without them the bullets would run
  // together and words would stick to their neighbours. When rewrapping this text, check that
  // every such marker is still in place.
  distributor_benefit_content: () => (
    <VText>
      Tham gia mạng lưới nhà phân phối Vantorix để tăng thu nhập:{'\n'}- <VText bold>Hoa hồng</VText> tăng theo cấp của
      bạn{'\n'}- <VText bold>Chia sẻ quỹ hoa hồng</VText> trong mỗi tháng bạn đủ điều kiện{'\n'}-{' '}
      <VText bold>Chương trình đào tạo của Vantorix</VText> giúp bạn mở rộng mạng lưới hiệu quả hơn.{' '}
      <ExternalLink href="/mission/mlm-training">Học ngay!</ExternalLink>
    </VText>
  ),
  // The caller supplies the link, which sits inside the brackets in the middle of a sentence, so
  // its words should be short and lower case, like distributor_levels_table. The rule told here
  // takes the better of two months: level 3 last month and level 2 this month counts as level 3.
  distributor_level_explanation: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      Cấp của bạn được tính theo tổng PV trong tháng (<VText>{linkToLevelsTable}</VText>). Cấp cao hơn giữa tháng này và
      tháng trước sẽ được ghi nhận.
    </VText>
  ),
  // A longer form of the level rule with two conditions that must both be met: the month's total
  // PV, and at least two distributors exactly one level below. Someone at level 4 would need two
  // at level 3. The higher of this month and last month still decides the commission, as in
  // distributor_level_explanation, so keep the two texts in step.
  distributor_level_explanation_may: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      Cấp hằng tháng của bạn được tính theo hai điều kiện:
      <Ul>
        <Li>
          Tổng PV trong tháng (<VText>{linkToLevelsTable}</VText>)
        </Li>
        <Li>Có ít nhất hai nhà phân phối thấp hơn bạn một cấp</Li>
      </Ul>
      Hoa hồng được tính theo cấp cao hơn giữa tháng này và tháng trước.
    </VText>
  ),
  // Nothing here decides whether the programme is open; the caller chooses between this notice and
  // the entries that invite people in. The line breaks around the link words are trimmed by JSX,
  // so the gap before the link comes from the {' '}.
  stop_distributors_program: () => (
    <VText>
      Chương trình nhà phân phối đã kết thúc từ 01/11/2021.{' '}
      <ExternalLink href="/forum/post/14062-announcement-the-distributor-program-is-officially-closed-a-new-opportunity-opens-for-effective-distributors?target=_blank">
        Tìm hiểu thêm
      </ExternalLink>
    </VText>
  ),
  // PV follows the revenue the business earns, not the amount traded: a trade that brings in $3
  // adds 3 PV, whatever its size. Trades by the reader and by people they referred both count. The
  // lesson linked here is also linked from receive_commissions_requirement_content, so a moved
  // lesson means changing both.
  what_is_PV_content: () => (
    <VText>
      PV (profit value) là giá trị lợi nhuận. 1 PV bằng $1 doanh thu của Vantorix: cứ $1 doanh thu từ giao dịch của bạn
      hoặc của người bạn giới thiệu, bạn được cộng 1 PV. Xem cách tính PV{' '}
      <ExternalLink href="/mlm-course/16/lesson/40">tại đây</ExternalLink>.
    </VText>
  ),
  // The 100 PV minimum is written into the sentence, while mlm_qualified_condition_term takes its
  // figure from the caller, so a new minimum has to be edited here by hand. The training path also
  // appears twice, as the link target and, after siteName(), as the visible address; change both
  // together or the reader sees one address and opens another.
  receive_commissions_requirement_content: () => (
    <VText>
      Để nhận hoa hồng hằng tháng, bạn cần đáp ứng 2 điều kiện sau:{'\n'} - Hoàn thành khóa đào tạo nhà phân phối tại:{' '}
      <ExternalLink href="/btc/vn/mlm-training">{siteName()}/btc/vn/mlm-training</ExternalLink>
      {'\n'} - Cùng những người bạn giới thiệu đạt tổng cộng ít nhất 100 PV trong tháng. Xem cách tính hoa hồng{' '}
      <ExternalLink href="/mlm-course/16/lesson/40">tại đây</ExternalLink>.
    </VText>
  ),
  // The link comes after the full stop and stands alone, so it must arrive as a complete call to
  // action with its own words and target.
  mlm_intro_training_information: ({ learnNowLink }: Nodes<'learnNowLink'>) => (
    <VText>
      Hoàn thành khóa đào tạo nhà phân phối để nhận hoa hồng. <VText>{learnNowLink}</VText>
    </VText>
  ),
  // The amount and its unit share one bold element so that they read as a single figure: 100 gives
  // a bold '100 PV'.
  mlm_qualified_condition_term: ({ qualifiedMlmProfitValueAmount }: Nodes<'qualifiedMlmProfitValueAmount'>) => (
    <VText>
      Đạt ít nhất <VText bold>{qualifiedMlmProfitValueAmount} PV</VText> trong tháng để đủ điều kiện.
    </VText>
  ),
  // morePv is what is still missing, not the total or the minimum, and no subtraction happens
  // here. With a minimum of 100 and 60 already earned, the caller passes 40.
  need_more_pv_to_get_qualified: ({ morePv }: Nodes<'morePv'>) => (
    <VText>
      Bạn cần thêm <VText bold>{morePv} PV</VText> để đủ điều kiện.
    </VText>
  ),
  // The month must be finished text including its own word for month: 'tháng 3' gives 'Cấp trong
  // tháng 3', but a bare 3 would give 'Cấp trong 3'.
  level_in_month: ({ month }: Values<'month'>) => `Cấp trong ${month}`,
  // Shows the current balance, in the same words that end credit_too_many_points.
  credit_user_have_points: ({ points }: Values<'points'>) => `Điểm của bạn: ${points}`,

  // The page of the distributors
  learn_and_earn: 'Học và kiếm tiền',
  learning_announcements: 'Tin tức',
  distributor_profile: 'Mạng lưới của bạn',
  distributor_points: 'Điểm',
  distributor_invite: 'Mở rộng mạng lưới của bạn',
  distributor_invite_explained: 'Khi người tham gia qua liên kết của bạn giao dịch, bạn được cộng PV.',
  lae_unfinished: 'Còn bài học chưa hoàn thành',
  lae_recent_stories: 'Mọi người đã học được gì',
  lae_other_stories: 'Câu chuyện khác',
  distributor_not_yet: 'Bạn chưa phải là nhà phân phối',
  distributor_only: 'Phần này chỉ dành cho nhà phân phối.',
  distributor_by_invitation:
    'Nhà phân phối mời nhau tham gia: bạn có thể xin lời mời từ một người trong mạng lưới. Khóa học mở cho tất cả mọi người.',
  distributor_see_courses: 'Xem khóa học',

  // Invitations
  distributor_invitation_title: 'Lời mời',
  // The name opens the sentence and is printed unchanged, so an empty one would leave the line
  // without a subject.
  distributor_invitation: ({ inviter }: Values<'inviter'>) => `${inviter} mời bạn trở thành nhà phân phối`,
  // Here username is the person invited, not the inviter named in the title. The date is the last
  // day to accept and follows the word 'ngày', so it should be formatted already and not repeat
  // that word.
  distributor_invitation_for: ({ username, date }: Values<'username' | 'date'>) =>
    `Lời mời này dành cho ${username}. Bạn có thể chấp nhận đến ngày ${date}.`,
  distributor_accept: 'Chấp nhận',
  distributor_decline: 'Từ chối',

  // One month of a distributor
  month_year_format: '[Tháng] M, YYYY',
  no_referrer: 'không có',
  change: 'Thay đổi',
  level: 'Cấp',
  commission_percentage: 'Hoa hồng',
  commission_percentage_detail: 'Cấp và hoa hồng',
  estimated_pool_commission_if_qualified: 'Phần chia từ quỹ nếu bạn đủ điều kiện',
  referrals_in_month: 'Thành viên mới trong tháng',
  account_username: 'Tên người dùng',
  distributor_profit_value: 'PV',
  no_direct_distributor_to_display: 'Danh sách này không có ai. Hãy mời người vào mạng lưới của bạn.',
  distributor_own_network: 'Những người bạn đã giới thiệu',
  distributor_none_in_month: 'Không có thành viên mới trong tháng này.',
  distributor_levels_table: 'bảng cấp bậc',
  // Marks the reader's own level among others: level 3 becomes '3 (bạn)'.
  distributor_own_level: ({ level }: Values<'level'>) => `${level} (bạn)`,
  distributor_qualified: 'Bạn được nhận hoa hồng',
  distributor_not_qualified: 'Chưa được nhận hoa hồng',
  distributor_unpaid_month: 'Không có hoa hồng cho tháng này',
  distributor_information: 'Nhà phân phối',
  own_profit_value: 'PV cá nhân',
  total_profit_value: 'Tổng PV',
  final_level: 'Cấp được tính',

  // What a distributor is
  footer_faq: 'Câu hỏi thường gặp',
  what_is_distributor_title: 'Nhà phân phối là gì?',
  what_is_PV_title: 'PV là gì?',
  receive_commissions_requirement_title: 'Tôi cần gì để nhận hoa hồng?',
  when_receive_commissions_title: 'Khi nào tôi nhận được hoa hồng?',
  when_receive_commissions_content: 'Hằng tháng, cho tháng trước đó. Hoa hồng được chuyển vào ví của bạn.',
  distributor_benefit_title: 'Nhà phân phối được gì?',
  commissions_old_referral_title: 'Hoa hồng giới thiệu của tôi thì sao?',
  commissions_old_referral_content: 'Bạn vẫn nhận như cũ. Hoa hồng nhà phân phối được cộng thêm.',

  // Stories and questions about a lesson
  stories_of_enlightenment: 'Câu chuyện',
  share_story_of_enlightenment_placeholder: 'Bài học này đã dạy bạn điều gì?',
  submit_sharing: 'Gửi',
  require_content: 'Vui lòng viết nội dung trước.',
  sharing_stories: 'Câu chuyện',
  sharing_questions: 'Câu hỏi',
  sharing_your_story: 'Câu chuyện của bạn',
  sharing_your_question: 'Câu hỏi của bạn',
  sharing_log_in: 'Đăng nhập để đọc và viết về bài học này',
  sharing_finish_lesson_first: 'Học xong bài này để viết câu chuyện của bạn.',
  sharing_pending: 'Chỉ bạn thấy nội dung này cho đến khi chúng tôi đọc xong.',
  sharing_like: 'Thích',
  sharing_liked: 'Bạn đã thích',
  sharing_reply: 'Trả lời',
  // Names the person being answered, where sharing_reply is the bare label. The type of username
  // comes from the English table through Translated.
  sharing_reply_to: ({ username }) => `Trả lời ${username}`,
  share_course: 'Chia sẻ khóa học này',

  // Points
  credit_user_get_points: 'Cách nhận điểm',
  credit_user_received_points: 'Điểm đã nhận',
  credit_user_points: 'Điểm',
  credit_user_available: 'Bạn có',
  credit_user_accumulate: 'Học xong bài và viết cảm nhận để nhận thêm điểm.',
  credit_user_how_to_get_points: 'Việc bạn làm',
  credit_user_points_will_be_received: 'Bạn nhận',
  credit_user_complete_lession: 'Học xong một bài',
  credit_user_complete_lession_approved_enlightenement: 'Học xong một bài và viết câu chuyện được duyệt',
  credit_user_complete_lession_approved_question: 'Học xong một bài và đặt câu hỏi được duyệt',
  credit_user_exchange_points_for_kovra: 'Đổi điểm lấy KOVRA',
  redeem: 'Đổi',
  request_successfully: 'Đã xong. KOVRA đã vào ví của bạn.',
  credit_own_points: 'Điểm của bạn',
  credit_spent_points: 'Điểm đã đổi',
  credit_none_earned: 'Chưa có điểm. Học xong một bài để nhận những điểm đầu tiên.',
  credit_none_spent: 'Bạn chưa đổi điểm nào.',
  credit_points_to_swap: 'Số điểm muốn đổi',
  credit_kovra_you_get: 'Bạn nhận',
  // points is the amount about to be exchanged, so the label has to follow what the reader types:
  // 200 gives 'Đổi 200 điểm'.
  credit_swap_points: ({ points }: Values<'points'>) => `Đổi ${points} điểm`,
  // points is the balance, not the amount asked for. Someone with 80 points who tries to exchange
  // 100 should read 'Điểm của bạn: 80'.
  credit_too_many_points: ({ points }: Values<'points'>) => `Bạn không có đủ điểm. Điểm của bạn: ${points}`,
  // points is the smallest amount that can be exchanged. The comparison happens in the caller,
  // which also picks between this message and the one above.
  credit_too_few_points: ({ points }: Values<'points'>) => `Đổi ít nhất ${points} điểm.`,

  // Chat
  away: 'Vắng mặt',
  search_user: 'Tìm nhà phân phối',
  search_user_nobody: 'Không có ai tên này trong mạng lưới của bạn.',
  chat_choose: 'Hãy chọn một đoạn chat, hoặc tìm người để nhắn tin.',
  chat_list_empty: 'Chưa có tin nhắn.',
};
