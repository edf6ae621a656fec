/*
 * Builds the posts of the discussion group, each written once in English and once in Vietnamese. A
 * local array of signed opinion posts is joined with the posts imported from the questions module,
 * and the joined array is what index.ts puts under the discussion key. The work is done once, when
 * the module is first loaded, and there are no functions to call. The type import is erased when
 * TypeScript compiles, so questions is the one import that exists at run time.
 */
import type { WrittenPost } from '../writtenPost';
import { questions } from './questions';

/**
 * Posts signed with an author_name. The first two carry a fixed id, 8001 and 8002, and the other
 * three leave it out, so code that reads this array can't count on an id being there. A content
 * string is a template literal: its line breaks and blank lines are part of the text, which is why
 * continued lines start at the left edge, as indentation would end up in the post. Titles stand in
 * single quotes, so an apostrophe in one needs escaping, while double quotes don't. Details told
 * in both languages, such as 500 rupees or 14:05, have to be changed in both.
 */
const opinions: WrittenPost[] = [
  {
    id: 8001,
    cover: 'swap',
    author_name: 'linh',
    en: {
      title: 'Do you keep a little USDT ready, or buy it when you need it?',
      description: 'I used to buy each time. Now I keep some, and wonder what others do.',
      content: `I pay a designer abroad in USDT every month. At first I bought exactly what I needed on the day. Twice the price was bad that evening, and once I had to wait for a seller.

Now I keep enough for two months. It costs me nothing, but it's money that lies there.

What do you do, and why?`,
    },
    vi: {
      title: 'Bạn giữ sẵn một ít USDT hay khi cần mới mua?',
      description: 'Trước đây mình mua từng lần. Giờ mình giữ sẵn một ít và muốn biết mọi người làm thế nào.',
      content: `Mỗi tháng mình trả cho một bạn thiết kế ở nước ngoài bằng USDT. Lúc đầu, hôm nào cần mình mới mua đúng số đó. Hai lần tối đó giá xấu, một lần mình phải chờ người bán.

Giờ mình giữ sẵn đủ cho hai tháng. Không tốn gì, nhưng tiền nằm yên ở đó.

Bạn thì sao, và vì sao?`,
    },
  },
  {
    id: 8002,
    cover: 'chart',
    author_name: 'chidi',
    en: {
      title: 'How do you set the price of your offers?',
      description: 'A fixed price, or one that follows the market? What has worked for you?',
      content: `I have tried both. With a fixed price I forget to change it and wake up to trades that lose money. With a price that follows the market I sleep well, but buyers ask why it was different a minute ago.

How far from the market price do you go on quiet days?`,
    },
    vi: {
      title: 'Bạn đặt giá quảng cáo của mình thế nào?',
      description: 'Giá cố định hay giá theo thị trường? Cách nào hợp với bạn?',
      content: `Mình đã thử cả hai. Với giá cố định, mình quên đổi và sáng dậy thấy những giao dịch lỗ. Với giá theo thị trường, mình ngủ ngon, nhưng người mua hỏi sao một phút trước giá lại khác.

Ngày vắng khách, bạn đặt giá cách giá thị trường bao xa?`,
    },
  },
  {
    cover: 'star',
    author_name: 'arjun',
    en: {
      title: 'How I explained Bitcoin to my father',
      description: 'He sold fabric for forty years and understood it faster than I did.',
      content: `I began with blocks and computers, and he looked out of the window. Then I said: "Imagine that the whole market keeps the same ledger, and a sale only counts when everybody has written it down."

"So nobody can tear out a page," he said. "And if my copy burns, yours is still there."

He bought a little for 500 rupees. Every Sunday he asks me what it's worth, and every Sunday we talk. How did you explain it at home?`,
    },
    vi: {
      title: 'Mình đã giải thích Bitcoin cho bố thế nào',
      description: 'Ông bán vải bốn mươi năm và hiểu nhanh hơn mình.',
      content: `Mình bắt đầu bằng khối và máy tính, còn ông nhìn ra cửa sổ. Rồi mình nói: "Bố hình dung cả chợ cùng giữ một cuốn sổ, và mỗi lần bán chỉ được tính khi mọi người đều đã ghi."

"Vậy là không ai xé được trang nào," ông nói. "Và nếu sổ của bố cháy thì vẫn còn sổ của con."

Ông mua thử một ít với 500 rupee. Chủ nhật nào ông cũng hỏi giờ đáng bao nhiêu, và Chủ nhật nào hai bố con cũng nói chuyện. Ở nhà bạn giải thích thế nào?`,
    },
  },
  {
    cover: 'clock',
    author_name: 'hoa',
    en: {
      title: 'Is it rude to remind a seller after five minutes?',
      description: 'The money has gone out, the trade room is silent. When do you write?',
      content: `I never know. I don't want to push anybody who is just having dinner. But my money is there, and fifteen minutes feel long when one looks at a screen.

Now I write one sentence right after paying: "Sent from Lê Thị Hoa, Techcombank, 14:05." Since then nearly everybody answers quickly.`,
    },
    vi: {
      title: 'Nhắc người bán sau năm phút có bất lịch sự không?',
      description: 'Tiền đã chuyển, phòng giao dịch im lặng. Khi nào bạn nhắn?',
      content: `Mình chưa bao giờ biết chắc. Mình không muốn giục người đang ăn tối. Nhưng tiền của mình ở đó, và mười lăm phút nhìn màn hình thì dài lắm.

Giờ mình viết một câu ngay sau khi trả: "Đã chuyển từ Lê Thị Hoa, Techcombank, 14:05." Từ đó hầu như ai cũng trả lời nhanh.`,
    },
  },
  {
    cover: 'shield',
    author_name: 'thandi',
    en: {
      title: 'I nearly sent money to a stranger "from support"',
      description: 'He knew my name and my last trade. What gave him away was a hurry.',
      content: `He wrote to me in another chat app, with our logo as his picture. My account was "under review", and I should move my coins to a safe address within ten minutes.

I asked him to write to me in the app. He couldn't. That was all it took.

I'm writing this because I felt stupid for a day. I'm not, and neither are you if it happens to you.`,
    },
    vi: {
      title: 'Suýt nữa mình gửi tiền cho một người lạ "từ bộ phận hỗ trợ"',
      description: 'Anh ta biết tên và giao dịch gần nhất của mình. Điều khiến anh ta lộ ra là sự vội vàng.',
      content: `Anh ta nhắn cho mình ở một ứng dụng khác, dùng logo làm ảnh đại diện. Tài khoản của mình "đang bị xem xét" và mình phải chuyển coin sang địa chỉ an toàn trong mười phút.

Mình bảo anh ta nhắn trong ứng dụng này. Anh ta không làm được. Chỉ cần vậy thôi.

Mình viết bài này vì đã thấy mình ngốc cả một ngày. Mình không ngốc, và bạn cũng vậy nếu gặp chuyện này.`,
    },
  },
];

/**
 * The opinions come first: their five posts take positions 0 to 4, and the first question follows
 * at position 5. Spreading makes a new array but keeps the same post objects, so a post added to
 * opinions later at run time would not show up here, while a changed field of an existing post
 * would. An empty questions array adds nothing and leaves the five opinions.
 */
export const discussion: WrittenPost[] = [...opinions, ...questions];
