import type { WrittenPost } from '../writtenPost';

/** Readers write their guess as a comment. */
export const game: WrittenPost[] = [
  {
    cover: 'star',
    en: {
      title: 'Puzzle: which of these three addresses is for Bitcoin?',
      description: 'One begins with T, one with 0x, one with bc1. Write your guess below the post.',
      content: `A friend wants to send you coins and asks which of your addresses is the right one:

1. TQ5…k9x
2. 0x8f…21c
3. bc1q…7dp

**Write your guess as a comment.** A hint stands in the article about networks.`,
    },
    vi: {
      title: 'Câu đố: địa chỉ nào trong ba địa chỉ này dùng cho Bitcoin?',
      description: 'Một bắt đầu bằng T, một bằng 0x, một bằng bc1. Hãy viết câu trả lời bên dưới.',
      content: `Một người bạn muốn gửi coin cho bạn và hỏi địa chỉ nào mới đúng:

1. TQ5…k9x
2. 0x8f…21c
3. bc1q…7dp

**Hãy viết câu trả lời vào phần bình luận.** Gợi ý nằm trong bài về các mạng.`,
    },
  },
  {
    cover: 'shield',
    en: {
      title: 'Puzzle: find the mistake in this mail',
      description: 'It looks like ours. One thing in it can never stand in a mail from us.',
      content: `> Dear customer, your account will be closed today. To keep it, answer this mail with the code from your authenticator app. Your anti-phishing code: (none)

There are at least two mistakes. **Which ones do you see?**`,
    },
    vi: {
      title: 'Câu đố: tìm lỗi trong email này',
      description: 'Trông giống email của chúng tôi. Nhưng có một điều không bao giờ có trong email từ chúng tôi.',
      content: `> Kính gửi quý khách, tài khoản của bạn sẽ bị đóng hôm nay. Để giữ tài khoản, hãy trả lời email này kèm mã trong ứng dụng xác thực. Mã chống lừa đảo: (không có)

Có ít nhất hai lỗi. **Bạn thấy lỗi nào?**`,
    },
  },
  {
    cover: 'chart',
    en: {
      title: 'Puzzle: down 50%, then up 50%. Are you back where you began?',
      description: 'Take a coin that costs 100. The answer surprises most people.',
      content: `A coin costs 100. In January it loses half of its price, in February it gains half.

**What does it cost in March?** Write your number below, and by how much it would have to rise to be back at 100.`,
    },
    vi: {
      title: 'Câu đố: giảm 50% rồi tăng 50%. Bạn có về lại điểm đầu?',
      description: 'Lấy một coin giá 100. Câu trả lời khiến nhiều người bất ngờ.',
      content: `Một coin giá 100. Tháng 1 mất một nửa giá, tháng 2 tăng một nửa.

**Tháng 3 giá bao nhiêu?** Hãy viết con số của bạn bên dưới, và cần tăng bao nhiêu phần trăm để về lại 100.`,
    },
  },
];
