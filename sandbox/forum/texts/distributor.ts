/*
 * Holds advice for people who teach others to buy coins, as plain data with an English and a
 * Vietnamese text in each post. The array is exported as it stands, and index.ts hands it on under
 * the distributor key without joining anything to it. Nothing is computed here, so a change to a
 * text or to the order of the posts goes straight into that group.
 */
import type { WrittenPost } from '../writtenPost';

/**
 * These posts set no id, slug or author_name, so other code has no fixed value from here to link
 * to or to sign them with. The numbers of the list in the first post are typed into the text: a
 * step put between 2 and 3 means renumbering the later ones by hand, in both languages.
 */
export const distributor: WrittenPost[] = [
  {
    cover: 'star',
    en: {
      title: 'For distributors: how to teach a first purchase in ten minutes',
      description: 'Let the other person hold the phone. What they have pressed themselves, they remember.',
      content: `1. Ask what they need coins for. Many questions answer themselves then.
2. Let them choose the offer and read the seller's reviews aloud.
3. Buy the smallest amount together.
4. Show them where to find support, and go home.`,
    },
    vi: {
      title: 'Dành cho nhà phân phối: dạy lần mua đầu tiên trong mười phút',
      description: 'Hãy để người kia cầm điện thoại. Điều họ tự nhấn thì họ sẽ nhớ.',
      content: `1. Hỏi họ cần coin để làm gì. Nhiều câu hỏi sẽ tự có lời đáp.
2. Để họ chọn quảng cáo và đọc to đánh giá về người bán.
3. Cùng mua số tiền nhỏ nhất.
4. Chỉ cho họ nơi tìm bộ phận hỗ trợ, rồi ra về.`,
    },
  },
  {
    cover: 'shield',
    en: {
      title: 'For distributors: what you may promise, and what not',
      description: 'Explain how it works. Never say what a coin will be worth.',
      content: `You may say what a fee is, how long something takes and who helps when it goes wrong. You may not promise a profit, guard other people's codes or log in for them.

Somebody who lost money on your advice won't ask you again, and neither will their family.`,
    },
    vi: {
      title: 'Dành cho nhà phân phối: được hứa gì và không được hứa gì',
      description: 'Hãy giải thích cách hoạt động. Đừng bao giờ nói coin sẽ đáng giá bao nhiêu.',
      content: `Bạn có thể nói phí là gì, việc gì mất bao lâu và ai giúp khi có trục trặc. Bạn không được hứa lợi nhuận, giữ mã của người khác hay đăng nhập thay họ.

Người mất tiền vì lời khuyên của bạn sẽ không hỏi bạn lần nữa, gia đình họ cũng vậy.`,
    },
  },
  {
    cover: 'clock',
    en: {
      title: 'For distributors: a good week in five short visits',
      description: 'Those who come back to people sell more than those who look for new ones.',
      content: `Write down whom you taught and when. After a week, ask how the second purchase went. It's the one that most people stumble over, because nobody sits beside them.`,
    },
    vi: {
      title: 'Dành cho nhà phân phối: một tuần tốt trong năm lần ghé thăm ngắn',
      description: 'Người quay lại thăm khách cũ bán được nhiều hơn người chỉ đi tìm khách mới.',
      content: `Hãy ghi lại bạn đã dạy ai và khi nào. Sau một tuần, hãy hỏi lần mua thứ hai thế nào. Đó là lần nhiều người vấp nhất, vì không còn ai ngồi cạnh.`,
    },
  },
];
