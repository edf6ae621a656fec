import type { WrittenPost } from '../writtenPost';

export const news: WrittenPost[] = [
  {
    cover: 'shield',
    isPinned: true,
    en: {
      title: 'Five signs that a buyer is not who they say',
      description:
        'Another name on the transfer, a hurry, a picture instead of money: what to look for before you release.',
      content: `Most buyers are honest. The few who aren't nearly always show at least one of these signs:

- The transfer comes from **another name** than the one in the trade room.
- They send a picture of a receipt and ask you to release before your bank shows the money.
- They are in a great hurry, and it's your fault if anything goes wrong.
- They want to go on in another chat app, where our support team can't read along.
- They paid "too much by mistake" and ask you to send the rest back.

Look into your own banking app, not at a picture. If anything doesn't fit, open a dispute: your coins stay locked until it's clear.`,
    },
    vi: {
      title: 'Năm dấu hiệu người mua không như họ nói',
      description:
        'Tên người chuyển khác, hối thúc, gửi ảnh thay vì gửi tiền: những điều cần xem trước khi mở khóa coin.',
      content: `Phần lớn người mua đều trung thực. Số ít còn lại hầu như luôn để lộ ít nhất một dấu hiệu sau:

- Tiền đến từ **tên khác** với tên trong phòng giao dịch.
- Họ gửi ảnh biên lai và muốn bạn mở khóa trước khi ngân hàng báo có tiền.
- Họ rất vội, và có gì trục trặc thì đều do bạn.
- Họ muốn nói chuyện qua ứng dụng khác, nơi bộ phận hỗ trợ không đọc được.
- Họ "chuyển nhầm nhiều hơn" và nhờ bạn gửi lại phần dư.

Hãy xem ứng dụng ngân hàng của chính bạn, đừng xem ảnh. Nếu có điều gì không khớp, hãy mở khiếu nại: coin của bạn vẫn được khóa cho đến khi mọi việc rõ ràng.`,
    },
  },
  {
    cover: 'clock',
    en: {
      title: 'Bank transfers on holidays: why some arrive and others wait',
      description: 'Instant transfers work on every day of the year. Ordinary ones wait for the next working day.',
      content: `Banks know two kinds of transfer. **Instant** ones arrive within a minute, also at night and on holidays. **Ordinary** ones are collected and carried out on working days only.

Before a long weekend, choose offers whose payment method is instant, and keep your amount below your bank's limit for instant transfers: above it, many banks send the money the ordinary way without asking.

If a transfer is on its way and the time of the trade runs out, write to the seller in the trade room. Don't cancel a trade that you have paid for.`,
    },
    vi: {
      title: 'Chuyển khoản ngày lễ: vì sao có lệnh đến ngay, có lệnh phải chờ',
      description: 'Chuyển nhanh hoạt động mọi ngày trong năm. Chuyển thường phải chờ đến ngày làm việc tiếp theo.',
      content: `Ngân hàng có hai kiểu chuyển khoản. **Chuyển nhanh** đến trong vòng một phút, kể cả ban đêm và ngày lễ. **Chuyển thường** được gom lại và chỉ xử lý vào ngày làm việc.

Trước kỳ nghỉ dài, hãy chọn quảng cáo có phương thức thanh toán nhanh và giữ số tiền dưới hạn mức chuyển nhanh của ngân hàng: vượt hạn mức, nhiều ngân hàng sẽ tự chuyển theo cách thường.

Nếu tiền đang trên đường mà giao dịch sắp hết giờ, hãy nhắn cho người bán trong phòng giao dịch. Đừng hủy giao dịch mà bạn đã trả tiền.`,
    },
  },
];
