/*
 * Assembles the news group from four parts: posts about paying in a particular country, written
 * here, and three imported arrays on safety, money and history. Each local post carries a
 * lower-case country code next to its English and Vietnamese texts, and the code marks whom the
 * post is meant for; the array itself is neither filtered nor sorted here. The parts are joined
 * once, when the module loads, and index.ts passes the result on unchanged under the news key.
 */
import type { WrittenPost } from '../writtenPost';
import { history } from './newsHistory';
import { money } from './newsMoney';
import { safety } from './newsSafety';

/** Each country reads its own first. */
const ofCountries: WrittenPost[] = [
  {
    cover: 'landmark',
    country: 'vn',
    en: {
      title: 'Vietnam: transfers by QR code arrive with the right message',
      description: 'Scan the code in the trade room, and account, amount and message are filled in by your bank.',
      content: `A wrong transfer message is the most common reason why a seller can't find a payment. Banks in Vietnam read the same QR code, so nobody has to type it.

1. Open the trade and save the picture of the code, or scan it with a second phone.
2. Choose "Scan QR" in your banking app.
3. Compare the name with the one in the trade room, then confirm.

If your bank changes the message, write the original one into the chat of the trade.`,
    },
    vi: {
      title: 'Việt Nam: chuyển khoản bằng mã QR, không lo sai nội dung',
      description: 'Quét mã trong phòng giao dịch, ngân hàng tự điền số tài khoản, số tiền và nội dung chuyển khoản.',
      content: `Sai nội dung chuyển khoản là lý do phổ biến nhất khiến người bán không tìm thấy tiền. Các ngân hàng ở Việt Nam đọc chung một loại mã QR, nên không ai phải gõ lại.

1. Mở giao dịch và lưu ảnh mã, hoặc quét bằng điện thoại khác.
2. Chọn "Quét QR" trong ứng dụng ngân hàng.
3. So tên người nhận với tên trong phòng giao dịch rồi xác nhận.

Nếu ngân hàng đổi nội dung, hãy gửi nội dung gốc vào phần chat của giao dịch.`,
    },
  },
  {
    cover: 'landmark',
    country: 'ng',
    en: {
      title: 'Nigeria: what to do when a bank transfer hangs',
      description: 'The money has left your account and the seller sees nothing. Wait, write, and keep the session ID.',
      content: `Most transfers between Nigerian banks arrive within a minute. When one hangs, your bank has taken the money and the other bank has not confirmed it yet.

- Don't send it a second time.
- Find the **session ID** in the receipt of your banking app, and write it to the seller in the trade room.
- If the time runs out, open a dispute. The coins stay locked, and our support team looks at both sides.

Transfers that fail for good come back to your account, often on the next working day.`,
    },
    vi: {
      title: 'Nigeria: làm gì khi lệnh chuyển khoản bị treo',
      description: 'Tiền đã rời tài khoản mà người bán chưa thấy gì. Hãy chờ, nhắn tin và giữ lại mã phiên.',
      content: `Phần lớn lệnh chuyển giữa các ngân hàng Nigeria đến trong một phút. Khi bị treo, ngân hàng của bạn đã trừ tiền nhưng ngân hàng kia chưa xác nhận.

- Đừng gửi lần thứ hai.
- Tìm **mã phiên** trong biên lai của ứng dụng ngân hàng và gửi cho người bán trong phòng giao dịch.
- Nếu hết giờ, hãy mở khiếu nại. Coin vẫn được khóa và bộ phận hỗ trợ sẽ xem cả hai phía.

Lệnh không thành công sẽ được hoàn về tài khoản của bạn, thường vào ngày làm việc tiếp theo.`,
    },
  },
  {
    cover: 'landmark',
    country: 'za',
    en: {
      title: 'South Africa: PayShap or EFT, and which one a trade can wait for',
      description:
        'PayShap arrives within a minute. An ordinary EFT between two banks can take until the next working day.',
      content: `With PayShap you pay to a phone number or account, and the seller has the money within a minute, also on Sundays. Each bank sets its own limit for it.

An ordinary EFT to another bank is free or cheap, but may only arrive on the next working day. The time of a trade can be over by then.

Choose an offer that names PayShap when you're in a hurry. For larger amounts, ask the seller first whether they bank where you do: transfers inside one bank are there right away.`,
    },
    vi: {
      title: 'Nam Phi: PayShap hay EFT, giao dịch chờ được loại nào',
      description: 'PayShap đến trong một phút. EFT thường giữa hai ngân hàng có thể mất đến ngày làm việc tiếp theo.',
      content: `Với PayShap, bạn trả vào số điện thoại hoặc tài khoản và người bán nhận tiền trong một phút, kể cả Chủ nhật. Mỗi ngân hàng đặt hạn mức riêng.

EFT thường sang ngân hàng khác miễn phí hoặc rẻ, nhưng có thể đến ngày làm việc tiếp theo mới tới. Khi đó giao dịch có thể đã hết giờ.

Nếu vội, hãy chọn quảng cáo có PayShap. Với số tiền lớn, hãy hỏi người bán có dùng cùng ngân hàng không: chuyển trong cùng ngân hàng sẽ đến ngay.`,
    },
  },
];

/**
 * The order of the spreads is the order of the group: the three country posts take positions 0 to
 * 2, the first safety post follows at 3, and money and history come after the last safety post.
 * Moving a spread therefore moves a whole block of posts. An empty part adds nothing, but each
 * part must be an array that is ready when this line runs. If one of the three imported modules
 * imported this one in return, its constant could still be unset at this point and loading would
 * fail with a ReferenceError.
 */
export const news: WrittenPost[] = [...ofCountries, ...safety, ...money, ...history];
