import type { WrittenPost } from '../writtenPost';

/** What merchants read when a page sends them here. */
export const merchants: WrittenPost[] = [
  {
    id: 13683,
    slug: 'vantorix-pay-a-z',
    isUnlisted: true,
    cover: 'shield',
    en: {
      title: 'Vantorix Pay from A to Z',
      description: 'How a shop takes coins: from the registration to the first payment.',
      content: `**Register.** Tell us where your customers find you, and upload the certificate of your business. We look at it and notify you.

**Choose how you sell.** A product gets a page of its own, with a link and a code. An invoice goes to one person. On your website, a checkout link does the rest.

**Watch the payment arrive.** The list of your payments is live. "Done" means that the coins are in your wallet.`,
    },
    vi: {
      title: 'Vantorix Pay từ A đến Z',
      description: 'Cửa hàng nhận coin thế nào: từ lúc đăng ký đến khoản thanh toán đầu tiên.',
      content: `**Đăng ký.** Cho chúng tôi biết khách hàng tìm thấy bạn ở đâu và tải lên giấy chứng nhận đăng ký kinh doanh. Chúng tôi xem hồ sơ rồi thông báo cho bạn.

**Chọn cách bán hàng.** Mỗi sản phẩm có một trang riêng, kèm liên kết và mã QR. Hóa đơn được gửi cho một người. Trên trang web của bạn, chỉ cần một liên kết thanh toán.

**Thấy ngay tiền đến.** Danh sách khoản thanh toán được cập nhật trực tiếp. "Hoàn tất" nghĩa là coin đã nằm trong ví của bạn.`,
    },
  },
  {
    id: 13745,
    slug: 'how-to-receive-crypto-payment-without-a-website',
    isUnlisted: true,
    cover: 'star',
    en: {
      title: 'How to take crypto payments without a website',
      description: 'A link in a message or a printed code is enough.',
      content: `Open your shop, choose "Products" and add what you sell, with its price in USDT.

The product's page shows a link and a code. Send the link in a message, or print the code and put it beside your till. Whoever opens it chooses how many they want and pays.

Do your prices change with each customer? Your merchant profile has a code for that: your customers enter the amount themselves.`,
    },
    vi: {
      title: 'Nhận thanh toán bằng tiền mã hóa mà không cần trang web',
      description: 'Chỉ cần một liên kết trong tin nhắn hoặc một mã QR đã in.',
      content: `Mở cửa hàng của bạn, chọn "Sản phẩm" rồi thêm món hàng cùng giá bằng USDT.

Trang của sản phẩm có liên kết và mã QR. Hãy gửi liên kết qua tin nhắn, hoặc in mã và đặt cạnh quầy. Người mở trang đó chọn số lượng rồi thanh toán.

Giá khác nhau theo từng khách? Hồ sơ nhà bán hàng có một mã riêng: khách hàng tự nhập số tiền.`,
    },
  },
  {
    id: 13836,
    slug: 'how-to-create-and-send-crypto-invoices',
    isUnlisted: true,
    cover: 'clock',
    en: {
      title: 'How to create and send crypto invoices',
      description: 'One person, one amount, and you see when it is paid.',
      content: `Open "Payments and invoices", choose "Invoices" and press "New invoice". Enter the amount in USDT, what it is for, and who is to pay: a username or an email address.

Your customer is told right away. The invoice shows whether it has been paid.`,
    },
    vi: {
      title: 'Tạo và gửi hóa đơn bằng tiền mã hóa',
      description: 'Một người, một số tiền, và bạn biết khi nào đã được trả.',
      content: `Mở "Thanh toán và hóa đơn", chọn "Hóa đơn" rồi nhấn "Hóa đơn mới". Nhập số tiền bằng USDT, nội dung và người thanh toán: tên người dùng hoặc email.

Khách hàng được thông báo ngay. Hóa đơn cho biết đã được thanh toán hay chưa.`,
    },
  },
];
