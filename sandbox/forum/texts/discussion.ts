import type { WrittenPost } from '../writtenPost';

export const discussion: WrittenPost[] = [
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
];
