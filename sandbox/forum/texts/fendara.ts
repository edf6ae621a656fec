/*
 * Builds the fendara group: lessons for beginners, and an introduction that can be reached as two
 * separate posts. The introduction's cover and texts are kept in one constant, and the exported
 * array spreads that constant into two entries with different ids and slugs. The lessons are
 * written directly in the array. index.ts passes the result on under the fendara key.
 */
import type { WrittenPost } from '../writtenPost';

/**
 * Pick limits this to the three fields both entries share, so the compiler refuses an id or slug
 * written here, which would belong to one address and not to both. The annotation also checks the
 * cover where it is written; without it, TypeScript would widen 'star' to string.
 */
const start: Pick<WrittenPost, 'cover' | 'en' | 'vi'> = {
  cover: 'star',
  en: {
    title: 'Fendara: learn about coins the Vantorix way',
    description: 'Short lessons for people who have never owned a coin. Begin here and read them in any order.',
    content: `Fendara is our series for people who have never owned a coin. Each lesson takes about three minutes and ends with something that you can try with a small amount.

**Begin with these:** what a coin is, how a wallet works, and how to buy from a person without worrying.

Nobody has to hurry. Prices go up and down; only use money that you don't need for rent, school or the doctor.`,
  },
  vi: {
    title: 'Fendara: tìm hiểu coin theo phong cách Vantorix',
    description: 'Những bài ngắn cho người chưa từng có coin. Bắt đầu từ đây và đọc theo thứ tự nào cũng được.',
    content: `Fendara là loạt bài của chúng tôi cho người chưa từng có coin. Mỗi bài đọc khoảng ba phút và kết thúc bằng một việc bạn có thể thử với số tiền nhỏ.

**Hãy bắt đầu với:** coin là gì, ví hoạt động ra sao, và cách mua từ người khác mà không phải lo.

Không ai phải vội. Giá có lên có xuống; chỉ dùng khoản tiền bạn không cần cho tiền nhà, học phí hay khám bệnh.`,
  },
};

/**
 * The lesson number is just typed into the title, and lesson 2 stands before lesson 1, so a
 * position in this array can't be read as a lesson number. The series label 'fendara-basic' is
 * also used by posts in knowledge.ts, and a new spelling has to be made in both places. The two
 * introductions at the end carry no series. They share the same en and vi objects: an edit to
 * start changes 9971 and 12776 alike, and just the second is marked as unlisted.
 */
export const fendara: WrittenPost[] = [
  {
    cover: 'swap',
    series: 'fendara-basic',
    en: {
      title: 'Lesson 2: buying from a person, and why that works',
      description: 'You pay somebody you have never met. Three things make sure that you get your coins.',
      content: `1. The coins are **locked** before you pay.
2. The seller has **reviews** to lose.
3. Our **support team** decides when two people can't agree.

Try it with the smallest amount that an offer allows. The second time you'll wonder what you were worried about.`,
    },
    vi: {
      title: 'Bài 2: mua từ một người khác, và vì sao được việc',
      description: 'Bạn trả tiền cho người chưa từng gặp. Ba điều bảo đảm bạn nhận được coin.',
      content: `1. Coin được **khóa** trước khi bạn trả tiền.
2. Người bán có **đánh giá** để giữ gìn.
3. **Bộ phận hỗ trợ** quyết định khi hai bên không thống nhất.

Hãy thử với số tiền nhỏ nhất mà quảng cáo cho phép. Lần thứ hai bạn sẽ tự hỏi trước đó mình lo điều gì.`,
    },
  },
  {
    cover: 'landmark',
    series: 'fendara-basic',
    en: {
      title: 'Lesson 1: what is a coin?',
      description: 'Money that no bank keeps a list of, because everybody keeps it.',
      content: `Your bank keeps a list: this much belongs to you. You trust the bank.

With a coin, thousands of computers keep the same list. You don't have to trust any of them, because one that lies is noticed by the others.

There are many coins. Some want to be money, some pay for a service, and some are only a joke that got out of hand. Begin with the well-known ones.`,
    },
    vi: {
      title: 'Bài 1: coin là gì?',
      description: 'Loại tiền không ngân hàng nào giữ sổ, vì mọi người cùng giữ sổ.',
      content: `Ngân hàng giữ một danh sách: từng này là của bạn. Bạn tin ngân hàng.

Với coin, hàng nghìn máy tính giữ cùng một danh sách. Bạn không cần tin máy nào cả, vì máy nào nói dối sẽ bị các máy khác phát hiện.

Có rất nhiều coin. Có coin muốn làm tiền, có coin trả cho một dịch vụ, và có coin chỉ là trò đùa đi quá xa. Hãy bắt đầu với những coin quen thuộc.`,
    },
  },
  // The introduction has an address in each language.
  { ...start, id: 9971, slug: 'Fendara-dau-tu-crypto-theo-phong-cach-vantorix' },
  { ...start, id: 12776, slug: 'fendara-cryptocurrency-with-vantorix-style', isUnlisted: true },
];
