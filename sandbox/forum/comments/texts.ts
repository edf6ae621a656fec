/*
 * Holds the two sets of sentences that invented readers use, each in English and Vietnamese. The
 * comment book picks from them by post id when it fills itself, and the live comments pick at
 * random. Since places in the lists matter, a new or moved sentence changes what the first
 * comments say: post 8002 opens with remark 8002 % 10 = 2, the third one.
 */
import { said } from '../../core/languages';

/** What readers say to a post, whatever it is about. */
export const remarks = [
  said('Clear and short. Thank you.', 'Rõ ràng, ngắn gọn. Cảm ơn bạn.'),
  said(
    'This happened to me last month. I wish I had read it before.',
    'Tháng trước mình gặp đúng chuyện này. Giá mà đọc bài sớm hơn.',
  ),
  said(
    'I do it the same way, only with smaller amounts at first.',
    'Mình cũng làm vậy, chỉ là lúc đầu với số tiền nhỏ hơn.',
  ),
  said('Does this also hold when the bank is closed?', 'Ngân hàng nghỉ thì có áp dụng không?'),
  said('Sent it to my brother. He starts this week.', 'Mình vừa gửi cho em trai. Tuần này em ấy bắt đầu.'),
  said('I see it differently, but the example is good.', 'Mình nghĩ khác, nhưng ví dụ rất hay.'),
  said(
    'It took me three tries to understand fees. Now I look at the result, not at the percent.',
    'Mình thử ba lần mới hiểu về phí. Giờ mình nhìn số nhận được chứ không nhìn phần trăm.',
  ),
  said('How long did it take you?', 'Bạn mất bao lâu?'),
  said('Good to know before the holidays.', 'Biết trước kỳ nghỉ thì tốt quá.'),
  said('Write the next one about wallets, please.', 'Bài sau bạn viết về ví nhé.'),
];

/**
 * Follow any comment, so they must fit both a question and a statement.
 */
export const answers = [
  said('The same here.', 'Mình cũng vậy.'),
  said('Good question. For me it took a day.', 'Câu hỏi hay. Với mình thì mất một ngày.'),
  said('Thank you for telling us.', 'Cảm ơn bạn đã chia sẻ.'),
  said('I would wait a little and look again.', 'Nếu là mình thì đợi một chút rồi xem lại.'),
];
