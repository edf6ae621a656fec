/*
 * Serves short help articles as web pages and tells the server settings where they are. The texts
 * are written in English and Vietnamese together, and a request reduces the finished page to one
 * of them. The language comes from the path, not from the reader's account.
 */
import { inLanguage, said } from '../core/languages';
import { missing } from '../core/refuse';
import type { SandboxFeature } from '../core/sandbox';
import { sitePage } from '../core/sitePage';
import { serverSettings } from '../environment/settings';

type Article = [title: string, text: string];

/**
 * Stands apart because two article numbers below lead to it.
 */
const wallet: Article = [
  said('Your Vantorix wallet', 'Ví Vantorix của bạn'),
  said(
    'It holds coins and money. Whoever pays from it pays right away.',
    'Ví giữ coin và tiền của bạn. Thanh toán từ ví được thực hiện ngay.',
  ),
];

/** By the numbers under which the app's texts lead to them. */
const articles: Record<string, Article> = {
  2203399: [
    said('Create an account', 'Tạo tài khoản'),
    said(
      'You only need an email address. There is no password: each login begins with a link that we send you.',
      'Bạn chỉ cần một địa chỉ email. Không có mật khẩu: mỗi lần đăng nhập bắt đầu bằng liên kết chúng tôi gửi.',
    ),
  ],
  2460994: [
    said('Verify your identity', 'Xác minh danh tính'),
    said(
      'Have your ID and a good light ready. Most people are done in a few minutes.',
      'Hãy chuẩn bị giấy tờ tùy thân và ngồi ở nơi đủ sáng. Phần lớn mọi người xong trong vài phút.',
    ),
  ],
  2203411: wallet,
  4057206: wallet,
  2203415: [
    said('Deposit money', 'Nạp tiền'),
    said(
      'Copy the transfer message exactly: it tells us that the money is yours.',
      'Sao chép chính xác nội dung chuyển khoản: nhờ đó chúng tôi biết tiền là của bạn.',
    ),
  ],
  2203420: [
    said('Buy USDT', 'Mua USDT'),
    said(
      'One USDT is meant to be worth one US dollar. Swap the money in your wallet for it, or buy it from other people.',
      'Một USDT được giữ giá quanh một đô la Mỹ. Bạn có thể swap từ tiền trong ví, hoặc mua của người khác.',
    ),
  ],
  7120035: [
    said('Buy NFTs of a project', 'Mua NFT của một dự án'),
    said(
      'NFTs are paid for in USDT, and only whole ones are sold. You find them in your wallet afterwards.',
      'NFT được trả bằng USDT và chỉ bán nguyên chiếc. Sau khi mua, bạn thấy chúng trong ví.',
    ),
  ],
};

/** The site that explains the exchange. */
export const helpCentre: SandboxFeature = sandbox => {
  serverSettings(sandbox).bring({ help_center_url: '/sandbox/help' });
  sandbox.api.get<{ Params: { language: string; id: string } }>(
    '/sandbox/help/:language/articles/:id',
    async ({ params: { language, id } }, reply) => {
      // The number comes from the path, so only the record's own keys count: "constructor" would
      // otherwise find something inherited. An unknown number gives false.
      const article = Object.hasOwn(articles, id) && articles[id];
      // This has to end the request, since the next line takes the article apart.
      if (!article) missing('There is no such article.');
      const [title, text] = article;
      // Anything but "vi" is read in English, so "fr" becomes "en" and the page's language matches
      // its text.
      const read = language === 'vi' ? 'vi' : 'en';
      // The title and text still carry both languages when they enter the page, so the choice is
      // made on the result.
      const page = inLanguage(sitePage({ language: read, title, paragraphs: [text] }), read);
      return reply.type('text/html; charset=utf-8').send(page);
    },
  );
};
