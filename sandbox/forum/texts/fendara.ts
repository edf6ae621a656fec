import type { WrittenPost } from '../writtenPost';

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

export const fendara: WrittenPost[] = [
  // The introduction has an address in each language.
  { ...start, id: 9971, slug: 'Fendara-dau-tu-crypto-theo-phong-cach-vantorix' },
  { ...start, id: 12776, slug: 'fendara-cryptocurrency-with-vantorix-style', isUnlisted: true },
];
