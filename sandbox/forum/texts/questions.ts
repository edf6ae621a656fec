import type { WrittenPost } from '../writtenPost';

/** What readers ask each other. */
export const questions: WrittenPost[] = [
  {
    cover: 'landmark',
    author_name: 'nam',
    en: {
      title: 'Which bank do you use for trades?',
      description: 'Mine is closed for transfers between eleven and one at night, which is when I have time.',
      content: `Every night my bank "maintains its systems". Do others do that too? I'm looking for one with free transfers, a high limit and an app that shows the sender's full name.`,
    },
    vi: {
      title: 'Bạn dùng ngân hàng nào để giao dịch?',
      description: 'Ngân hàng của mình ngừng chuyển khoản từ mười một giờ đến một giờ đêm, đúng lúc mình rảnh.',
      content: `Đêm nào ngân hàng của mình cũng "bảo trì hệ thống". Các ngân hàng khác có vậy không? Mình đang tìm nơi chuyển miễn phí, hạn mức cao và ứng dụng hiện đủ tên người gửi.`,
    },
  },
  {
    cover: 'swap',
    author_name: 'bola',
    en: {
      title: 'First week of selling: what I would tell myself',
      description: 'Start with small limits, answer fast, and do not promise what your bank cannot do.',
      content: `1. My first offer had a limit of a million. I got three large trades at once and no sleep.
2. People forgive a slow bank. They don't forgive silence.
3. I wrote "release in 1 minute". Then I went under the shower.

What did you learn in your first week?`,
    },
    vi: {
      title: 'Tuần đầu đi bán: những điều mình muốn nói với chính mình',
      description: 'Bắt đầu với giới hạn nhỏ, trả lời nhanh, và đừng hứa điều ngân hàng không làm được.',
      content: `1. Quảng cáo đầu tiên của mình có giới hạn một triệu. Mình có ba giao dịch lớn cùng lúc và một đêm mất ngủ.
2. Người ta tha thứ cho ngân hàng chậm. Không ai tha thứ cho sự im lặng.
3. Mình viết "mở khóa trong 1 phút". Rồi mình đi tắm.

Tuần đầu tiên bạn học được gì?`,
    },
  },
  {
    cover: 'chart',
    author_name: 'diya',
    en: {
      title: 'Do you look at Bitcoin every day?',
      description: 'I deleted the widget from my phone. It was the best decision of the month.',
      content: `I own a little and don't want to sell for years. Still I looked forty times a day, I counted. Nothing I saw ever changed what I did.

Now I have two alerts, one far above and one far below. In between there is my life. How often do you look?`,
    },
    vi: {
      title: 'Ngày nào bạn cũng xem giá Bitcoin chứ?',
      description: 'Mình đã xóa tiện ích khỏi điện thoại. Đó là quyết định hay nhất tháng.',
      content: `Mình có một ít và nhiều năm nữa cũng chưa muốn bán. Vậy mà mình xem bốn mươi lần một ngày, mình đã đếm. Chưa lần nào điều mình thấy làm thay đổi việc mình làm.

Giờ mình có hai cảnh báo, một ở rất cao, một ở rất thấp. Ở giữa là cuộc sống của mình. Bạn xem bao lâu một lần?`,
    },
  },
  {
    cover: 'star',
    author_name: 'sizwe',
    en: {
      title: 'What do you write into a review?',
      description: 'Five stars and "good" help nobody. I try to say one thing that the next buyer wants to know.',
      content: `My three favourites so far:

- "Released before I had put down the phone."
- "Asked for a second photo, explained why."
- "Slow on Sundays. Church."

What was the most useful review that you have read?`,
    },
    vi: {
      title: 'Bạn viết gì trong đánh giá?',
      description: 'Năm sao và "tốt" chẳng giúp ai. Mình cố nói một điều mà người mua sau muốn biết.',
      content: `Ba câu mình thích nhất đến giờ:

- "Mở khóa trước khi tôi kịp đặt điện thoại xuống."
- "Xin thêm một tấm ảnh, có giải thích lý do."
- "Chủ nhật hơi chậm. Đi lễ."

Đánh giá hữu ích nhất bạn từng đọc là gì?`,
    },
  },
  {
    cover: 'clock',
    author_name: 'linh',
    en: {
      title: 'Sending money home: how much reaches your family?',
      description: 'My sister works abroad. We compared three ways, with everything counted.',
      content: `She sent the same sum three times: by her bank, by a transfer shop and in USDT, which I sold here.

The shop was the fastest and cost the most. The bank took three days. With USDT I had the money in the evening, but we both needed an hour to learn it.

Count the time too. How do you do it?`,
    },
    vi: {
      title: 'Gửi tiền về nhà: gia đình bạn nhận được bao nhiêu?',
      description: 'Chị mình làm việc ở nước ngoài. Hai chị em đã so ba cách, tính đủ mọi khoản.',
      content: `Chị gửi cùng số tiền ba lần: qua ngân hàng, qua tiệm chuyển tiền và bằng USDT rồi mình bán ở đây.

Tiệm nhanh nhất và đắt nhất. Ngân hàng mất ba ngày. Với USDT, tối đó mình đã có tiền, nhưng hai chị em mất một tiếng để học cách làm.

Hãy tính cả thời gian nữa. Bạn gửi bằng cách nào?`,
    },
  },
  {
    cover: 'landmark',
    author_name: 'chidi',
    en: {
      title: 'My shop takes coins now. Nobody pays with them. Yet?',
      description: 'Three months, four payments. I still keep the sign in the window.',
      content: `I repair phones. The sign says "We accept coins" since October. Four people have paid that way, two of them to see whether it works.

But eleven came in because of the sign and paid in cash. So it has earned its place. Does anybody here do better?`,
    },
    vi: {
      title: 'Tiệm của mình đã nhận coin. Chưa ai trả bằng coin. Hay là sắp?',
      description: 'Ba tháng, bốn lần thanh toán. Mình vẫn để tấm biển trong cửa kính.',
      content: `Mình sửa điện thoại. Từ tháng 10, tấm biển ghi "Có nhận coin". Bốn người đã trả như vậy, hai người trong đó chỉ để xem có được không.

Nhưng mười một người bước vào vì tấm biển rồi trả tiền mặt. Vậy là nó xứng đáng ở đó. Có ai ở đây khá hơn không?`,
    },
  },
  {
    cover: 'shield',
    author_name: 'arjun',
    en: {
      title: 'Where do you keep your recovery codes?',
      description: 'Not the codes themselves, please. Only the kind of place.',
      content: `Mine were on a piece of paper in a book, until my mother gave the book away. We got it back.

Now there are two copies in two houses. Is that too much, or too little?`,
    },
    vi: {
      title: 'Bạn cất mã khôi phục ở đâu?',
      description: 'Đừng viết mã ra đây nhé. Chỉ cần kể kiểu chỗ cất thôi.',
      content: `Mã của mình ở trên một mẩu giấy kẹp trong sách, cho đến khi mẹ mình đem cho cuốn sách. May là lấy lại được.

Giờ mình có hai bản ở hai nhà. Vậy là nhiều quá hay ít quá?`,
    },
  },
];
