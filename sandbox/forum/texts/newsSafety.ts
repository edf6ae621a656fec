import type { WrittenPost } from '../writtenPost';

/** How people keep what is theirs. */
export const safety: WrittenPost[] = [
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
    cover: 'shield',
    en: {
      title: 'A mail from us, or from somebody else? Your anti-phishing code tells',
      description: 'Choose a word that only you know. It then stands in every mail that really comes from us.',
      content: `Copies of our mails are easy to make. What a copy can't know is your **anti-phishing code**: a word that you choose in the settings, and that we write into every mail to you.

No code, or another one? Don't press anything in it. Open the app yourself and look there.

We never ask for a code by mail, by phone or in a chat. Nobody who works here needs it.`,
    },
    vi: {
      title: 'Email từ chúng tôi hay từ người khác? Mã chống lừa đảo sẽ cho biết',
      description: 'Chọn một từ chỉ bạn biết. Từ đó sẽ có trong mọi email thật sự do chúng tôi gửi.',
      content: `Làm giả email của chúng tôi không khó. Điều bản giả không thể biết là **mã chống lừa đảo** của bạn: một từ bạn chọn trong phần cài đặt, và chúng tôi ghi vào mọi email gửi cho bạn.

Không có mã, hoặc mã khác? Đừng nhấn gì trong đó. Hãy tự mở ứng dụng và xem ở đó.

Chúng tôi không bao giờ hỏi mã qua email, điện thoại hay chat. Không ai làm việc ở đây cần đến nó.`,
    },
  },
  {
    cover: 'shield',
    en: {
      title: 'Your phone shows "no service"? Check your accounts first',
      description:
        'Thieves sometimes move a phone number to their own SIM card. How to notice, and what to do in the first hour.',
      content: `If your phone loses its network at home, where it always had one, somebody may have talked your provider into giving them your number. Codes by SMS then arrive with them.

1. Call your provider from another phone and have the number blocked.
2. Log in to Vantorix over Wi-Fi and log out all other devices in the settings.
3. Change the password of your email.

Codes from an authenticator app don't travel with the number. It takes two minutes to change to one.`,
    },
    vi: {
      title: 'Điện thoại báo "không có dịch vụ"? Hãy kiểm tra tài khoản trước',
      description:
        'Kẻ gian đôi khi chuyển số điện thoại sang SIM của chúng. Cách nhận ra và việc cần làm trong giờ đầu.',
      content: `Nếu điện thoại mất sóng ngay tại nhà, nơi trước giờ vẫn có, có thể ai đó đã thuyết phục nhà mạng cấp lại số của bạn cho họ. Khi đó mã gửi qua SMS sẽ đến tay họ.

1. Gọi nhà mạng từ điện thoại khác và yêu cầu khóa số.
2. Đăng nhập Vantorix qua Wi-Fi và đăng xuất mọi thiết bị khác trong phần cài đặt.
3. Đổi mật khẩu email.

Mã từ ứng dụng xác thực không đi theo số điện thoại. Chỉ mất hai phút để chuyển sang dùng ứng dụng.`,
    },
  },
  {
    cover: 'shield',
    en: {
      title: 'Someone promises to double your coins? They want the first half',
      description: 'No company, no famous person and no exchange gives back twice what you send.',
      content: `It looks like a live video with somebody famous, a countdown and an address. Whoever sends one coin is promised two. Nobody has ever received anything.

A payment in coins can't be called back: not by you, not by us, not by the police. That's why thieves like them.

Ask yourself one question before you send: would I give this person the same sum in cash, in the street?`,
    },
    vi: {
      title: 'Ai đó hứa nhân đôi coin của bạn? Họ chỉ muốn nửa đầu tiên',
      description: 'Không công ty, người nổi tiếng hay sàn nào trả lại gấp đôi số bạn gửi.',
      content: `Trông như một video trực tiếp với người nổi tiếng, đồng hồ đếm ngược và một địa chỉ. Gửi một coin sẽ được hứa trả hai. Chưa ai từng nhận được gì.

Khoản thanh toán bằng coin không thể gọi lại: bạn không, chúng tôi không, công an cũng không. Vì thế kẻ gian thích coin.

Trước khi gửi, hãy tự hỏi: mình có đưa người này cùng số tiền đó bằng tiền mặt ngoài đường không?`,
    },
  },
  {
    cover: 'shield',
    en: {
      title: 'Save the addresses that you trust',
      description:
        'With a list of your own addresses, nobody who gets into your account can send your coins elsewhere.',
      content: `In the settings you can switch on a list of trusted addresses. From then on coins only leave to an address on it.

New addresses need a code, and a wrong letter can't slip in later: you choose a name instead of pasting forty characters.

Send a small amount first when you use an address for the first time. The second fee is cheaper than a lost sum.`,
    },
    vi: {
      title: 'Lưu những địa chỉ bạn tin tưởng',
      description:
        'Khi có danh sách địa chỉ riêng, người lọt vào tài khoản cũng không thể gửi coin của bạn đi nơi khác.',
      content: `Trong phần cài đặt, bạn có thể bật danh sách địa chỉ tin cậy. Từ đó coin chỉ có thể được gửi đến địa chỉ trong danh sách.

Địa chỉ mới cần có mã, và sau này không thể sai một chữ: bạn chọn tên thay vì dán bốn mươi ký tự.

Lần đầu dùng một địa chỉ, hãy gửi thử một ít. Thêm một lần phí vẫn rẻ hơn mất cả khoản.`,
    },
  },
  {
    cover: 'star',
    en: {
      title: "How to read a trader's reviews",
      description:
        'One angry review says little. Look at how many trades there are, how old they are and what the last ones say.',
      content: `- **Number of trades.** Ten good reviews from ten trades are fine; a thousand trades with 98% are better.
- **The last month.** Somebody who was reliable last year may have sold the account.
- **What people write.** "Slow, but paid" is something else than "asked me to cancel".

After your own trade, leave a sentence that would have helped you before it.`,
    },
    vi: {
      title: 'Cách đọc đánh giá về người giao dịch',
      description: 'Một đánh giá giận dữ nói lên rất ít. Hãy xem số giao dịch, thời gian và những đánh giá gần nhất.',
      content: `- **Số giao dịch.** Mười đánh giá tốt từ mười giao dịch là ổn; một nghìn giao dịch với 98% còn tốt hơn.
- **Tháng gần nhất.** Người đáng tin năm ngoái có thể đã bán tài khoản.
- **Nội dung.** "Chậm nhưng có trả" khác hẳn "bảo tôi hủy giao dịch".

Sau giao dịch của mình, hãy để lại một câu mà trước đó bạn đã muốn đọc.`,
    },
  },
];
