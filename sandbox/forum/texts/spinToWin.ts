/*
 * Holds three written forum posts about the prize wheel, each with a cover and its words in
 * English and Vietnamese. It is plain data: nothing runs here beyond building the array, and the
 * import is a type that is gone at run time. The annotation makes the compiler demand a cover and
 * both languages of an entry, while the optional fields of `WrittenPost`, such as `id`, `slug` and
 * `country`, are left out by all three.
 */
import type { WrittenPost } from '../writtenPost';

/**
 * Lists of this type stand newest first in `WrittenGroups`, so the place of an entry matters
 * there. `content` is Markdown inside a template literal: an apostrophe needs no escape, but a
 * backtick or a dollar sign before a brace would.
 */
export const spinToWin: WrittenPost[] = [
  {
    cover: 'star',
    en: {
      title: 'Spin to Win: how the wheel decides',
      description: 'The result is drawn by our servers before the wheel turns. The wheel only shows it.',
      content: `However hard you press, the chance stays the same, and nobody's turn changes yours. When the wheel stops, it says what you have won and what brings it to your wallet.`,
    },
    vi: {
      title: 'Spin to Win: vòng quay quyết định thế nào',
      description: 'Máy chủ rút kết quả trước khi vòng quay chạy. Vòng quay chỉ hiển thị kết quả đó.',
      content: `Bạn nhấn mạnh đến đâu thì cơ hội vẫn vậy, và lượt của người khác không ảnh hưởng đến bạn. Khi dừng, vòng quay cho biết bạn trúng gì và cần làm gì để nhận quà vào ví.`,
    },
  },
  {
    cover: 'clock',
    en: {
      title: 'Spin to Win: play for a minute, not for an evening',
      description: 'A free turn is fun. Trading more than you want for another turn is not worth it.',
      content: `The prizes are small, and they are meant to be. Never make a trade only to get a turn: its cost is nearly always higher than what the wheel gives on average.`,
    },
    vi: {
      title: 'Spin to Win: chơi một phút, đừng chơi cả tối',
      description: 'Lượt miễn phí thì vui. Giao dịch nhiều hơn ý muốn để có thêm lượt thì không đáng.',
      content: `Phần thưởng nhỏ, và được cố ý như vậy. Đừng giao dịch chỉ để có lượt quay: chi phí hầu như luôn cao hơn phần thưởng trung bình.`,
    },
  },
  {
    cover: 'shield',
    en: {
      title: 'Spin to Win: nobody has to pay to receive a prize',
      description: 'Somebody asks for a "release fee"? It is a fraud, whatever logo stands above it.',
      content: `Prizes arrive in your wallet by themselves once you have taken the steps that the wheel names. We don't ask for a fee, a deposit or a code for them, and we don't write to winners in other chat apps.`,
    },
    vi: {
      title: 'Spin to Win: không ai phải trả tiền để nhận thưởng',
      description: 'Có người đòi "phí giải ngân"? Đó là lừa đảo, dù phía trên có logo gì.',
      content: `Phần thưởng tự vào ví sau khi bạn làm xong các bước mà vòng quay nêu. Chúng tôi không đòi phí, tiền cọc hay mã để trao thưởng, và không nhắn cho người thắng qua ứng dụng khác.`,
    },
  },
];
