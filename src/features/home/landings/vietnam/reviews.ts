import type { ReviewCard } from '@/features/company/public-reviews';

/** What traders in Vietnam wrote to us, in their own words. */
export const reviews: ReviewCard[] = [
  {
    avatar: '/landing-vn-1.png',
    published_at_timestamp: 1573953173,
    title: 'Mua bán USDT cực nhanh và mượt!',
    content:
      'Tôi đã tin tưởng và giao dịch tại Vantorix hơn 4 năm, chưa bao giờ bị scam, tiền lúc nào cũng về ví nhanh hơn mong đợi.',
  },
  {
    avatar: '/landing-vn-2.png',
    published_at_timestamp: 1592615573,
    title: 'Đội ngũ hỗ trợ trên cả tuyệt vời!',
    content:
      'Sàn có đội ngũ CSKH tiếng Việt chất lượng, sẵn sàng giúp đỡ 24/7. 2h đêm tôi nhắn vẫn có người trả lời nhiệt tình trong 1 nốt nhạc!',
  },
  {
    avatar: '/landing-vn-3.png',
    published_at_timestamp: 1620177173,
    title: 'Đơn giản, dễ dùng và luôn bảo mật',
    content:
      'Vantorix có lẽ là sàn có giao diện đơn giản và thân thiện với người dùng nhất mà tôi sử dụng. Newbie mới vào ko cần xem hướng dẫn cũng hiểu phải làm gì',
  },
  {
    avatar: '/landing-vn-4.png',
    published_at_timestamp: 1564794773,
    title: 'Nạp rút VND dễ dàng tại Vantorix',
    content:
      'Giao dịch tại Vantorix từ 2019, từ đó đến nay dù có trade ở đâu thì luôn mua bán USDT tại Vantorix. Rất an tâm khi giao dịch tại đây.',
  },
];
