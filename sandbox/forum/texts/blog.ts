/*
 * Supplies the blog's articles in both languages, some of them with a fixed id so that their
 * addresses stay the same wherever they stand in the list. postBook spreads an entry's own fields
 * over its defaults, so an id or slug given here wins over the counted number and the slug made
 * from the English title. The last article has neither and takes both from postBook. Two articles
 * embed something from elsewhere through a div with a data-url, which onePost completes when the
 * post is read.
 */
import type { WrittenPost } from '../writtenPost';

/**
 * Fixed ids must not repeat, since byId returns the first match. The counter starts at 9000 and
 * goes up for these entries too, so 8101 and 8102 lie below any counted id. A data-url needs
 * single quotes and a leading slash to get the domain in front: the agency form is completed that
 * way, while the tweet's whole address stays as it is. The Vietnamese form asks for its language
 * in the address, so the two are not interchangeable. The hidden critic has a Vietnamese slug for
 * readers of both languages; without it, the slug would come from the English title.
 */
export const blog: WrittenPost[] = [
  {
    id: 8101,
    cover: 'chart',
    en: {
      title: 'What a Bitcoin block looks like from the inside',
      description: 'About every ten minutes, some thousands of payments are put into one block. We opened one.',
      content: `About every ten minutes, somebody somewhere finishes a new block of Bitcoin payments. Anyone can look inside.

<div data-tweet='1' data-url='https://twitter.com/vantorix/status/1590000000000000001'></div>

A block holds the payments themselves, a fingerprint of the block before it, and a number that was very hard to find. Change one digit of one payment, and the fingerprint no longer fits: that's why nobody can quietly rewrite the past.`,
    },
    vi: {
      title: 'Bên trong một khối Bitcoin có gì',
      description:
        'Khoảng mười phút một lần, vài nghìn khoản thanh toán được gom vào một khối. Chúng tôi mở thử một khối.',
      content: `Khoảng mười phút một lần, ở đâu đó có người hoàn thành một khối thanh toán Bitcoin mới. Ai cũng có thể xem bên trong.

<div data-tweet='1' data-url='https://twitter.com/vantorix/status/1590000000000000001'></div>

Một khối gồm chính các khoản thanh toán, dấu vân tay của khối trước đó và một con số rất khó tìm ra. Chỉ cần đổi một chữ số của một khoản thanh toán, dấu vân tay sẽ không còn khớp: vì thế không ai có thể lặng lẽ viết lại quá khứ.`,
    },
  },
  {
    id: 8102,
    cover: 'landmark',
    en: {
      title: 'Exchange cash for people in your street: what an agent does',
      description: 'Agents help neighbours deposit and withdraw, at their own price. Here is how one becomes an agent.',
      content: `Not everybody has a bank account that works on weekends. An agent takes the money, and the neighbour has it in the wallet a minute later.

You need some money of your own to start with, a verified account and a phone that people can reach. Tell us where you live, and we'll call you:

<div data-typeform='1' data-url='/sandbox/forms/to/agency' data-height='32rem'></div>`,
    },
    vi: {
      title: 'Đổi tiền giúp hàng xóm: đại lý làm những gì',
      description: 'Đại lý giúp hàng xóm nạp và rút tiền theo giá của mình. Đây là cách trở thành đại lý.',
      content: `Không phải ai cũng có tài khoản ngân hàng dùng được cuối tuần. Đại lý nhận tiền, và một phút sau hàng xóm đã có tiền trong ví.

Bạn cần một ít vốn ban đầu, một tài khoản đã xác minh và số điện thoại mà mọi người gọi được. Hãy cho biết bạn ở đâu, chúng tôi sẽ gọi lại:

<div data-typeform='1' data-url='/sandbox/forms/to/agency?language=vi' data-height='32rem'></div>`,
    },
  },
  {
    id: 116303,
    slug: 'nha-phe-binh-giau-mat',
    cover: 'star',
    en: {
      title: 'The hidden critic: tell a project what you really think',
      description: 'Readers judge a project without saying who they are. The sharpest fair review wins.',
      content: `Friends say that a project is great. Critics without a name say what is wrong with it.

Read what a project promises, find its weakest point, and write about it in at most three hundred words. Be hard on the idea and kind to the people.

Write it as an article in this forum. We read everything before it appears.`,
    },
    vi: {
      title: 'Nhà phê bình giấu mặt: hãy nói thật bạn nghĩ gì về một dự án',
      description: 'Người đọc nhận xét dự án mà không cần nói mình là ai. Bài sắc sảo và công bằng nhất sẽ thắng.',
      content: `Bạn bè nói dự án nào cũng tuyệt. Nhà phê bình không tên nói điều gì chưa ổn.

Hãy đọc lời hứa của một dự án, tìm điểm yếu nhất và viết về nó trong tối đa ba trăm chữ. Nghiêm khắc với ý tưởng, tử tế với con người.

Hãy gửi bài trong diễn đàn này. Chúng tôi đọc mọi bài trước khi đăng.`,
    },
  },
  {
    cover: 'clock',
    en: {
      title: 'A day in our support team',
      description:
        'Most questions come in the evening, most of them are about banks, and the best ones come with a photo.',
      content: `At eight in the morning we read the disputes of the night. Each has two stories, and the truth is usually in a bank receipt.

In the evening the phone apps wake up. "Where is my money?" is the question we hear most, and mostly it's on its way.

You help us when you write the reference of the trade into your first sentence. It stands at the top of the trade room.`,
    },
    vi: {
      title: 'Một ngày ở bộ phận hỗ trợ',
      description: 'Phần lớn câu hỏi đến vào buổi tối, đa số về ngân hàng, và câu hỏi hay nhất luôn kèm ảnh.',
      content: `Tám giờ sáng, chúng tôi đọc các khiếu nại trong đêm. Mỗi khiếu nại có hai câu chuyện, và sự thật thường nằm trong biên lai ngân hàng.

Buổi tối, các ứng dụng điện thoại thức dậy. "Tiền của tôi đâu?" là câu chúng tôi nghe nhiều nhất, và phần lớn tiền đang trên đường.

Bạn giúp chúng tôi rất nhiều khi ghi mã giao dịch ngay câu đầu. Mã nằm ở đầu phòng giao dịch.`,
    },
  },
];
