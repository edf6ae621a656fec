import type { WrittenPost } from '../writtenPost';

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
      description:
        'Agents help neighbours deposit and withdraw, and earn on every order. Here is how one becomes an agent.',
      content: `Not everybody has a bank account that works on weekends. An agent takes the money, and the neighbour has it in the wallet a minute later.

You need some money of your own to start with, a verified account and a phone that people can reach. Tell us where you live, and we'll call you:

<div data-typeform='1' data-url='/sandbox/forms/to/agency' data-height='32rem'></div>`,
    },
    vi: {
      title: 'Đổi tiền giúp hàng xóm: đại lý làm những gì',
      description: 'Đại lý giúp hàng xóm nạp và rút tiền, có thu nhập từ mỗi lệnh. Đây là cách trở thành đại lý.',
      content: `Không phải ai cũng có tài khoản ngân hàng dùng được cuối tuần. Đại lý nhận tiền, và một phút sau hàng xóm đã có tiền trong ví.

Bạn cần một ít vốn ban đầu, một tài khoản đã xác minh và số điện thoại mà mọi người gọi được. Hãy cho biết bạn ở đâu, chúng tôi sẽ gọi lại:

<div data-typeform='1' data-url='/sandbox/forms/to/agency?language=vi' data-height='32rem'></div>`,
    },
  },
];
