/*
 * Supplies announcements in English and Vietnamese, as plain data in the shape that postBook
 * publishes. There the position in the list sets the age: the second post is dated 16 hours before
 * the first, the third 32 hours before it. A new announcement that should be the latest therefore
 * goes to the top. These entries bring no id, slug or author, so postBook gives them the next
 * number, a slug made from the English title and its usual author name.
 */
import type { WrittenPost } from '../writtenPost';

/**
 * Changing an English title also changes the slug: the first one becomes
 * "support-answers-on-new-years-day-too", as the apostrophe is dropped and not turned into a
 * hyphen. Search reads title and description in the reader's language, so "disputes" finds the
 * first post in English but not in Vietnamese.
 */
export const announcement: WrittenPost[] = [
  {
    cover: 'clock',
    en: {
      title: 'Support answers on New Year’s Day too',
      description: 'We are fewer than usual, so disputes come first and other questions may take until the evening.',
      content: `Somebody is here all day. Trades that are stuck come first, then deposits, then everything else.

Banks may be closed where you live. If a payment needs longer than the time of the trade, write that to the other side early.`,
    },
    vi: {
      title: 'Bộ phận hỗ trợ làm việc cả ngày đầu năm',
      description: 'Chúng tôi ít người hơn thường ngày, nên khiếu nại được xử lý trước, câu hỏi khác có thể đến tối.',
      content: `Cả ngày đều có người trực. Giao dịch đang vướng được xử lý trước, rồi đến nạp tiền, sau đó là mọi việc khác.

Ngân hàng nơi bạn ở có thể nghỉ. Nếu việc trả tiền cần lâu hơn giờ của giao dịch, hãy nhắn sớm cho bên kia.`,
    },
  },
  {
    cover: 'shield',
    en: {
      title: 'New in the settings: see every device that is logged in',
      description: 'Look through the list once a month and log out what you do not know.',
      content: `Each entry names the device and when it was last used. One press logs it out.

Is there one that you don't know? Log it out, then change the way you log in, and look at your last withdrawals.`,
    },
    vi: {
      title: 'Mới trong phần cài đặt: xem mọi thiết bị đang đăng nhập',
      description: 'Mỗi tháng hãy xem danh sách một lần và đăng xuất thiết bị bạn không nhận ra.',
      content: `Mỗi dòng ghi tên thiết bị và lần dùng gần nhất. Nhấn một lần là đăng xuất.

Có thiết bị lạ? Hãy đăng xuất nó, đổi cách đăng nhập, rồi xem lại các lần rút gần đây.`,
    },
  },
  {
    cover: 'swap',
    en: {
      title: 'You can write for this forum',
      description: 'Send us an article. We read it, and it appears among the discussions under your name.',
      content: `Write about what you have tried yourself. A small story with a number in it is worth more than ten opinions.

We don't publish advice to buy a certain coin, links that pay the writer, or other people's texts.

Press "Write an article" beside any list of posts. Your draft stays on your device until you send it.`,
    },
    vi: {
      title: 'Bạn có thể viết bài cho diễn đàn này',
      description: 'Hãy gửi bài cho chúng tôi. Sau khi đọc, bài sẽ xuất hiện trong phần thảo luận với tên của bạn.',
      content: `Hãy viết về điều bạn đã tự thử. Một câu chuyện nhỏ có con số đáng giá hơn mười ý kiến.

Chúng tôi không đăng lời khuyên mua một coin nào đó, liên kết trả tiền cho người viết hay bài của người khác.

Nhấn "Viết bài" bên cạnh bất kỳ danh sách bài nào. Bản nháp nằm trên thiết bị của bạn cho đến khi bạn gửi.`,
    },
  },
];
