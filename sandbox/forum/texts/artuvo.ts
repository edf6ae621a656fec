/*
 * Supplies three articles about tokens and paying artists, each written in both languages.
 * postBook joins the two versions of title, description and content into one post, so an edit to
 * one language has to be repeated in the other by hand. The cover is a bare name that becomes a
 * path: "star" turns into "/sandbox/covers/star.svg".
 */
import type { WrittenPost } from '../writtenPost';

/**
 * The order here is the order in lists, newest first, because each later entry is dated 16 hours
 * earlier. It also decides the ids, which are counted up as posts are published, so an entry put
 * in front moves the numbers of those behind it. Search skips the content: "NFT" finds the second
 * article by its title in either language, while "souvenir" stands in the text of the first alone
 * and finds nothing here.
 */
export const artuvo: WrittenPost[] = [
  {
    cover: 'star',
    en: {
      title: 'What you own when you own a part of a film',
      description:
        'A token can stand for a share of the income, for a name in the credits, or for nothing but a picture.',
      content: `Before you put money into a creative project, find the sentence that begins with "Holders receive". If there is none, you are buying a souvenir. That can be fine, at the price of a souvenir.

If there is one, ask: a share of what, after which costs, and who counts?`,
    },
    vi: {
      title: 'Bạn sở hữu gì khi sở hữu một phần bộ phim',
      description: 'Token có thể là một phần doanh thu, một cái tên ở cuối phim, hoặc chỉ là một bức ảnh.',
      content: `Trước khi góp tiền vào một dự án sáng tạo, hãy tìm câu bắt đầu bằng "Người sở hữu nhận được". Nếu không có, bạn đang mua một món quà lưu niệm. Như vậy cũng được, với giá của quà lưu niệm.

Nếu có, hãy hỏi: phần của khoản gì, sau khi trừ chi phí nào, và ai là người tính?`,
    },
  },
  {
    cover: 'chart',
    en: {
      title: 'Why most NFTs are hard to sell again',
      description: 'Anybody can make a thousand of them in an afternoon. Buyers are what is rare.',
      content: `An NFT proves that you own one certain token. It doesn't prove that somebody else wants it.

Look at how often a collection was sold last month, and not at its highest price ever. If nobody bought one for weeks, the price beside it is a wish.`,
    },
    vi: {
      title: 'Vì sao phần lớn NFT khó bán lại',
      description: 'Ai cũng có thể tạo cả nghìn NFT trong một buổi chiều. Thứ hiếm là người mua.',
      content: `NFT chứng minh bạn sở hữu một token nhất định. Nó không chứng minh có người khác muốn mua.

Hãy xem tháng trước bộ sưu tập được bán bao nhiêu lần, đừng nhìn mức giá cao nhất từng có. Nếu nhiều tuần không ai mua, mức giá bên cạnh chỉ là mong ước.`,
    },
  },
  {
    cover: 'clock',
    en: {
      title: 'Five questions to ask an artist before you pay',
      description: 'Who are you, what will you make, until when, what if not, and who else has paid?',
      content: `1. What have you finished before?
2. What exactly will exist when you're done?
3. By which month?
4. What happens with the money if it doesn't work out?
5. How many people have joined, and with how much?

Somebody who is serious is glad to be asked.`,
    },
    vi: {
      title: 'Năm câu nên hỏi nghệ sĩ trước khi trả tiền',
      description: 'Bạn là ai, sẽ làm gì, đến khi nào, nếu không xong thì sao, và ai đã góp?',
      content: `1. Trước đây bạn đã hoàn thành những gì?
2. Khi xong, chính xác sẽ có gì?
3. Vào tháng nào?
4. Nếu không thành, tiền sẽ ra sao?
5. Bao nhiêu người đã tham gia, với bao nhiêu tiền?

Người nghiêm túc luôn vui khi được hỏi.`,
    },
  },
];
