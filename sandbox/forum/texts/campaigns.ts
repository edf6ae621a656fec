/*
 * Supplies the pages that campaigns link to, with rules and explanations in both languages. Every
 * entry is unlisted, so the book's country view leaves it out, and with it the group lists, the
 * search and the related posts of others. byId still finds it, which is how its own address keeps
 * working. Two texts are kept apart as templates and spread into several entries, each with its
 * own id and slug.
 */
import type { WrittenPost } from '../writtenPost';

/**
 * Published under three ids, one with a Vietnamese slug and two with English ones. The copies
 * share the same text objects, so an edit here changes all three pages. The id and slug are left
 * to the copies: without a slug of their own, all three would get "friendship-race-the-rules" from
 * the title.
 */
const race: WrittenPost = {
  cover: 'chart',
  isUnlisted: true,
  en: {
    title: 'Friendship race: the rules',
    description: 'Invite friends. The more they swap, the further you move.',
    content: `Share your invite link. Who joins by it and swaps brings you forward.

The page of the race shows how many friends count, and the reward that you have reached.`,
  },
  vi: {
    title: 'Đường đua tình bạn: thể lệ',
    description: 'Mời bạn bè. Họ swap càng nhiều, bạn càng tiến xa.',
    content: `Hãy chia sẻ liên kết mời của bạn. Ai tham gia qua liên kết và thực hiện swap sẽ đưa bạn tiến lên.

Trang của cuộc đua cho biết bao nhiêu bạn bè được tính và phần thưởng bạn đã đạt.`,
  },
};

/**
 * Shared by two entries, 70928 with a Vietnamese slug and 72512 with an English one. Either
 * address shows both languages, as the slug plays no part in choosing the text. The unlisted mark
 * has to stay here, because the copies don't set it themselves and would otherwise turn up in
 * lists and search.
 */
const contest: WrittenPost = {
  cover: 'chart',
  isUnlisted: true,
  en: {
    title: 'Investment contest: the rules',
    description: 'You trade without money of your own. Your profit in percent decides.',
    content: `Everyone begins with the same amount, and nobody pays it in. At the end of each week the boards show who made the most of it, in percent.

You can take part alone or in a team. A team has the average profit of its members.`,
  },
  vi: {
    title: 'Cuộc thi đầu tư: thể lệ',
    description: 'Bạn giao dịch mà không cần vốn của mình. Lợi nhuận theo phần trăm quyết định thứ hạng.',
    content: `Mọi người bắt đầu với số tiền như nhau và không ai phải nộp tiền. Cuối mỗi tuần, bảng xếp hạng cho biết ai có lợi nhuận cao nhất, tính theo phần trăm.

Bạn có thể tham gia một mình hoặc theo đội. Kết quả của đội là lợi nhuận trung bình của các thành viên.`,
  },
};

/** What campaigns lead to. Nobody finds these in the lists once a campaign is over. */
export const campaigns: WrittenPost[] = [
  { ...race, id: 119901, slug: 'duong-dua-tinh-ban' },
  { ...race, id: 120859, slug: 'friendship-race-the-more-transactions-the-higher-the-bonus' },
  {
    ...race,
    id: 121155,
    slug: 'refer-and-earn-refer-earn-repeat-win-up-to-20-usdt-for-you-and-8-usdt-for-your-friends',
  },
  { ...contest, id: 70928, slug: 'cuoc-thi-dau-tu' },
  { ...contest, id: 72512, slug: 'investment-contest' },
  {
    id: 100430,
    slug: 'cuoc-thi-anh-online',
    cover: 'star',
    isUnlisted: true,
    en: {
      title: 'Solvira photo contest',
      description: 'Show with one photo what money of your own means to you.',
      content: `Take a photo, write two sentences about it and send both as an article in this forum. We read everything before it appears.

Show no bank card, no password and nobody who doesn't want to be seen.`,
    },
    vi: {
      title: 'Cuộc thi ảnh Solvira',
      description: 'Kể bằng một bức ảnh: tiền của riêng bạn có ý nghĩa gì với bạn.',
      content: `Hãy chụp một bức ảnh, viết hai câu về nó và gửi cả hai thành một bài trong diễn đàn này. Chúng tôi đọc mọi bài trước khi đăng.

Đừng để lộ thẻ ngân hàng, mật khẩu hay người không muốn xuất hiện.`,
    },
  },
  {
    id: 104522,
    slug: 'livestream-solvira',
    cover: 'clock',
    isUnlisted: true,
    en: {
      title: 'Solvira live talks',
      description: 'Women who trade coins answer your questions.',
      content: `Write your question below this post. We read it out in the next talk, without your name if you ask for it.`,
    },
    vi: {
      title: 'Trò chuyện trực tiếp cùng Solvira',
      description: 'Những phụ nữ giao dịch coin trả lời câu hỏi của bạn.',
      content: `Hãy viết câu hỏi dưới bài này. Chúng tôi sẽ đọc câu hỏi trong buổi tới và không nêu tên nếu bạn muốn.`,
    },
  },
  {
    id: 99275,
    slug: 'qua-mung-ban-moi-cu-quay-la-trung',
    cover: 'star',
    isUnlisted: true,
    en: {
      title: 'The Solvira wheel: how it works',
      description: 'One turn a day. What you win is in your wallet right away.',
      content: `Log in, open the wheel and press the button. Our servers draw the gift, and the wheel shows it.

There is one turn a day for everyone. Nobody has to pay for a turn or for a gift.`,
    },
    vi: {
      title: 'Vòng quay Solvira: cách chơi',
      description: 'Mỗi ngày một lượt. Quà bạn trúng vào ví ngay.',
      content: `Hãy đăng nhập, mở vòng quay và nhấn nút. Máy chủ rút quà và vòng quay hiển thị quà đó.

Mỗi người có một lượt mỗi ngày. Không ai phải trả tiền để quay hay để nhận quà.`,
    },
  },
];
