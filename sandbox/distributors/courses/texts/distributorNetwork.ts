import { said } from '../../../core/languages';
import type { Course } from '../records';

/** Whoever finishes it is a certified distributor. */
export const distributorNetwork: Course = {
  id: 16,
  title: said('The distributor network', 'Mạng lưới nhà phân phối'),
  description: said(
    'How your work is counted, what you earn, and how to begin. At its end you are a certified distributor.',
    'Công việc của bạn được tính thế nào, bạn nhận được gì và bắt đầu ra sao. Học xong, bạn là nhà phân phối có chứng nhận.',
  ),
  reward: '25',
  lessons: [
    {
      id: 40,
      title: said('What PV is', 'PV là gì'),
      description: said('The one number that everything follows from.', 'Con số quyết định mọi thứ khác.'),
      minutes: 3,
      content: said(
        `PV is short for profit value. **1 PV is 1 US dollar that Vantorix earned** from your trades or from those of the people you brought.

### An example

Chidi came by your link. This month Vantorix earned 40 dollars from his trades, and 25 from yours.

- Your own PV: 25
- Your total PV: 25 + 40 = 65

To receive commission for a month you need at least **100 PV** in it, together with your referrals. Here 35 PV are missing.

PV begins at 0 again on the first day of each month.`,
        `PV là viết tắt của profit value, tức giá trị lợi nhuận. **1 PV là 1 đô la Mỹ mà Vantorix thu được** từ giao dịch của bạn hoặc của những người bạn giới thiệu.

### Ví dụ

Chidi đăng ký qua liên kết của bạn. Tháng này Vantorix thu được 40 đô la từ giao dịch của anh ấy và 25 đô la từ giao dịch của bạn.

- PV của riêng bạn: 25
- Tổng PV của bạn: 25 + 40 = 65

Để nhận hoa hồng của một tháng, bạn cần ít nhất **100 PV** trong tháng đó, tính cả người bạn giới thiệu. Ở đây còn thiếu 35 PV.

PV bắt đầu lại từ 0 vào ngày đầu mỗi tháng.`,
      ),
      questions: [
        {
          ask: said('What is 1 PV?', '1 PV là gì?'),
          answers: [
            said('1 dollar that you traded', '1 đô la bạn đã giao dịch'),
            said('1 person whom you brought', '1 người bạn đã giới thiệu'),
            said('1 dollar that Vantorix earned', '1 đô la Vantorix thu được'),
          ],
          correct: [2],
        },
        {
          ask: said(
            'You have 30 PV, your referrals 80. Do you receive commission this month?',
            'Bạn có 30 PV, những người bạn giới thiệu có 80 PV. Tháng này bạn có nhận hoa hồng không?',
          ),
          answers: [
            said('Yes: together that is more than 100', 'Có: cộng lại là hơn 100'),
            said('No: I need 100 PV of my own', 'Không: tôi phải tự có 100 PV'),
          ],
          correct: [0],
        },
      ],
    },
    {
      id: 41,
      title: said('Your level and your commission', 'Cấp bậc và hoa hồng'),
      description: said('Why a good month counts twice.', 'Vì sao một tháng tốt được tính hai lần.'),
      minutes: 3,
      content: said(
        `Your total PV of the month decides your level, and your level decides your share: the higher it is, the more per cent of the revenue are yours.

**The better of two months counts.** If last month's level was higher than this month's, your commission still follows last month's. So one weak month costs you nothing.

Commission arrives once a month, in your wallet, for the month before. What you earn in the referral programme stays yours and comes on top.

You find your level, your PV and what is still missing on your distributor page.`,
        `Tổng PV trong tháng quyết định cấp bậc, và cấp bậc quyết định phần của bạn: cấp càng cao, tỷ lệ doanh thu bạn nhận càng lớn.

**Tháng tốt hơn trong hai tháng được tính.** Nếu cấp của tháng trước cao hơn tháng này, hoa hồng vẫn theo cấp của tháng trước. Vì vậy một tháng yếu không làm bạn mất gì.

Hoa hồng về ví của bạn mỗi tháng một lần, cho tháng trước đó. Phần bạn nhận từ chương trình giới thiệu vẫn là của bạn và được cộng thêm.

Cấp bậc, PV và phần còn thiếu đều có trên trang nhà phân phối của bạn.`,
      ),
      questions: [
        {
          ask: said(
            'Last month you were at level 3, this month at level 2. Which one counts?',
            'Tháng trước bạn ở cấp 3, tháng này ở cấp 2. Cấp nào được tính?',
          ),
          answers: [said('Level 2', 'Cấp 2'), said('Level 3', 'Cấp 3'), said('The average', 'Trung bình của hai cấp')],
          correct: [1],
        },
        {
          ask: said('When does commission arrive?', 'Khi nào có hoa hồng?'),
          answers: [
            said('Every month, for the month before', 'Hằng tháng, cho tháng trước đó'),
            said('After each trade', 'Sau mỗi giao dịch'),
            said('Once a year', 'Mỗi năm một lần'),
          ],
          correct: [0],
        },
      ],
    },
    {
      id: 42,
      title: said('Bring people honestly', 'Giới thiệu một cách trung thực'),
      description: said('What to say, and what never to promise.', 'Nên nói gì và không bao giờ hứa gì.'),
      minutes: 3,
      content: said(
        `People stay with whoever told them the truth. Show somebody how you use Vantorix yourself: one small purchase says more than an hour of talk.

### Say

- what you do with it, and what it costs,
- that prices fall as well as rise,
- that you earn commission when they trade.

### Never

- promise a profit,
- keep somebody's password, codes or coins for them,
- pay for them or let them pay through your account.

Help each newcomer through their first trade. Whoever has done one safely does the second alone.`,
        `Người ta ở lại với người nói thật. Hãy cho họ xem chính bạn dùng Vantorix thế nào: một lần mua nhỏ thuyết phục hơn một giờ nói chuyện.

### Nên nói

- bạn dùng Vantorix để làm gì và tốn bao nhiêu phí,
- giá có thể tăng và cũng có thể giảm,
- bạn nhận hoa hồng khi họ giao dịch.

### Không bao giờ

- hứa sẽ có lãi,
- giữ hộ mật khẩu, mã hay coin của người khác,
- trả tiền thay họ hoặc để họ trả tiền qua tài khoản của bạn.

Hãy giúp mỗi người mới hoàn tất giao dịch đầu tiên. Ai đã làm một lần an toàn sẽ tự làm được lần thứ hai.`,
      ),
      questions: [
        {
          ask: said('What do you tell a newcomer? Choose two.', 'Bạn nói gì với người mới? Chọn hai câu.'),
          answers: [
            said('That prices can fall', 'Giá có thể giảm'),
            said('That they will make a profit', 'Họ chắc chắn có lãi'),
            said('That you earn commission', 'Bạn nhận hoa hồng'),
          ],
          correct: [0, 2],
        },
        {
          ask: said(
            'A friend asks you to keep their coins for them. What do you say?',
            'Một người bạn nhờ bạn giữ hộ coin. Bạn nói gì?',
          ),
          answers: [
            said('Yes, if they pay me for it', 'Được, nếu họ trả công'),
            said('No, but I show them their own wallet', 'Không, nhưng tôi chỉ cho họ ví của chính họ'),
          ],
          correct: [1],
        },
      ],
    },
    {
      id: 43,
      title: said('Your first month', 'Tháng đầu tiên của bạn'),
      description: said('A plan that fits beside a job.', 'Một kế hoạch vừa với người đang đi làm.'),
      minutes: 2,
      content: said(
        `You don't need a stage. Four small steps are enough to begin.

1. **First week:** make two trades of your own, so that you know every step.
2. **Second week:** tell three people who have asked you about coins before. Send them your link.
3. **Third week:** sit beside them at their first trade.
4. **Fourth week:** look at your distributor page. Who hasn't traded yet? Ask what stopped them.

Write below what worked for you. Others learn from it, and approved stories bring you points.`,
        `Bạn không cần sân khấu. Bốn bước nhỏ là đủ để bắt đầu.

1. **Tuần một:** tự làm hai giao dịch để biết rõ từng bước.
2. **Tuần hai:** kể cho ba người từng hỏi bạn về coin. Gửi họ liên kết của bạn.
3. **Tuần ba:** ngồi cạnh họ khi họ làm giao dịch đầu tiên.
4. **Tuần bốn:** xem trang nhà phân phối của bạn. Ai chưa giao dịch? Hỏi xem điều gì khiến họ dừng lại.

Hãy viết bên dưới điều gì đã hiệu quả với bạn. Người khác học được từ đó, và câu chuyện được duyệt mang lại điểm cho bạn.`,
      ),
      questions: [
        {
          ask: said('What comes first?', 'Việc gì làm trước?'),
          answers: [
            said('Inviting as many people as possible', 'Mời càng nhiều người càng tốt'),
            said('Making two trades of your own', 'Tự làm hai giao dịch'),
            said('Renting an office', 'Thuê văn phòng'),
          ],
          correct: [1],
        },
        {
          ask: said("Somebody hasn't traded yet. What do you do?", 'Có người chưa giao dịch. Bạn làm gì?'),
          answers: [
            said('Ask what stopped them', 'Hỏi điều gì khiến họ dừng lại'),
            said('Trade with their account', 'Giao dịch bằng tài khoản của họ'),
          ],
          correct: [0],
        },
      ],
    },
  ],
};
