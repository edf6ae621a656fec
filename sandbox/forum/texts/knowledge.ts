import type { WrittenPost } from '../writtenPost';

const firstPurchase: Pick<WrittenPost, 'cover' | 'en' | 'vi'> = {
  cover: 'star',
  en: {
    title: 'How to buy your first Bitcoin, step by step',
    description: 'From an empty wallet to your first coins: what you press, what you pay and when the coins are yours.',
    content: `You don't have to buy a whole Bitcoin. The smallest offers begin at the price of a lunch.

1. **Choose an offer.** The best price stands first. Look at the seller's reviews too.
2. **Enter an amount** in your own money. You see how much Bitcoin you get before anything happens.
3. **Pay the seller** with the details in the trade room. Copy the transfer message exactly: that's how the seller finds your money.
4. **Press "I have paid the seller".** The seller checks their bank and releases the coins.

From the first moment the coins are locked: the seller can't take them back while you pay.`,
  },
  vi: {
    title: 'Mua Bitcoin lần đầu, từng bước một',
    description: 'Từ ví trống đến những coin đầu tiên: bạn nhấn gì, trả gì và khi nào coin là của bạn.',
    content: `Bạn không cần mua cả một Bitcoin. Quảng cáo nhỏ nhất chỉ bằng giá một bữa trưa.

1. **Chọn quảng cáo.** Giá tốt nhất đứng đầu. Hãy xem cả đánh giá về người bán.
2. **Nhập số tiền** bằng tiền của bạn. Bạn thấy mình nhận được bao nhiêu Bitcoin trước khi làm gì.
3. **Trả tiền cho người bán** theo thông tin trong phòng giao dịch. Sao chép đúng nội dung chuyển khoản: nhờ đó người bán tìm ra tiền của bạn.
4. **Nhấn "Tôi đã trả tiền cho người bán".** Người bán kiểm tra ngân hàng rồi mở khóa coin.

Coin được khóa ngay từ đầu: người bán không thể lấy lại trong lúc bạn trả tiền.`,
  },
};

export const knowledge: WrittenPost[] = [
  { ...firstPurchase, id: 7001, isPinned: true },
  // The next three are opened by their old links only: two copies, and one that has moved.
  { ...firstPurchase, id: 7557, isUnlisted: true },
  { ...firstPurchase, id: 7666, isUnlisted: true },
  { ...firstPurchase, id: 7002, slug: 'buy-bitcoin', isUnlisted: true, movedTo: 7001 },
];
