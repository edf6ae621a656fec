/*
 * Turns a fixed list of texts into article records once, when the feature is set up, and then
 * serves them in two ways. The JSON list filters by coin, cuts out a page and completes the
 * addresses with the host of the request. Those addresses lead to the second route, which finds
 * the article by its id and writes it as an HTML page in the reader's language. Both routes read
 * the same records and change nothing in them.
 */
import type { CoinArticle } from '@/features/invest/investments/articles/records';
import { asText } from '../../site/template';
import { inLanguage, languageOf, said } from '../core/languages';
import { type PageQuery, pageOf } from '../core/paging';
import { missing } from '../core/refuse';
import type { SandboxFeature } from '../core/sandbox';

/**
 * Title and summary are pairs of English and Vietnamese that said has made into one string. The
 * list hands that string on as it is; the article page gets one language out of it with
 * inLanguage.
 */
interface Written {
  title: string;
  summary: string;
  source: string;
  /**
   * The bare name of a picture: 'clock' becomes /sandbox/covers/clock.svg.
   */
  cover: string;
  /**
   * Currency codes in lower case, compared with the query letter by letter. An article with an
   * empty list appears only when no coin is chosen.
   */
  coins: string[];
}

/** The newest first, one every seven hours. */
const written: Written[] = [
  {
    title: said(
      'Solana nodes agree on a faster way to start anew',
      'Các nút Solana thống nhất cách khởi động lại nhanh hơn',
    ),
    summary: said(
      'After a stop, the network will need minutes where it needed hours. The change reaches everybody in spring; until then nothing is different for people who own SOL.',
      'Sau khi dừng, mạng chỉ cần vài phút thay vì vài giờ. Thay đổi sẽ áp dụng cho mọi người vào mùa xuân; từ nay đến đó, người giữ SOL không thấy gì khác.',
    ),
    source: 'Chain Courier',
    cover: 'clock',
    coins: ['sol'],
  },
  {
    title: said('Why Bitcoin and Ethereum so often fall together', 'Vì sao Bitcoin và Ethereum thường cùng giảm'),
    summary: said(
      'Large funds hold both and sell both when they need money. Whoever owns the two is less protected from a bad week than it seems.',
      'Các quỹ lớn giữ cả hai và bán cả hai khi cần tiền. Người giữ hai coin này ít được bảo vệ trước một tuần xấu hơn mình nghĩ.',
    ),
    source: 'The Plain Ledger',
    cover: 'chart',
    coins: ['btc', 'eth'],
  },
  {
    title: said('Cardano votes on who pays for its next year', 'Cardano bỏ phiếu về ngân sách năm tới'),
    summary: said(
      'Owners of ADA decide until the end of the month. The largest proposal would spend a tenth of the common fund.',
      'Người giữ ADA có thể bỏ phiếu đến cuối tháng. Đề xuất lớn nhất sẽ dùng một phần mười quỹ chung.',
    ),
    source: 'Chain Courier',
    cover: 'landmark',
    coins: ['ada'],
  },
  {
    title: said(
      'Three signs of a coin that somebody wants to get rid of',
      'Ba dấu hiệu của một coin mà ai đó muốn bán tháo',
    ),
    summary: said(
      'A sudden rise without news, few buyers at each price, and strangers who praise it in every chat: then it is often too late to buy.',
      'Giá tăng đột ngột mà không có tin tức, ít người mua ở mỗi mức giá và người lạ khen coin ở mọi nhóm chat: khi đó thường đã quá muộn để mua.',
    ),
    source: 'Slow Money',
    cover: 'shield',
    coins: [],
  },
  {
    title: said('Avalanche lowers its fees once more', 'Avalanche tiếp tục giảm phí'),
    summary: said(
      'Small payments now cost less than a cent. Games and shops had asked for it.',
      'Các khoản thanh toán nhỏ giờ tốn chưa đến một xu. Đây là điều các trò chơi và cửa hàng đã đề nghị.',
    ),
    source: 'The Plain Ledger',
    cover: 'swap',
    coins: ['avax'],
  },
  {
    title: said('Chainlink joins forces with two Asian banks', 'Chainlink hợp tác với hai ngân hàng châu Á'),
    summary: said(
      'The banks test how prices reach their own chains. Whether LINK is needed for that is still open.',
      'Hai ngân hàng thử nghiệm cách đưa giá vào chuỗi riêng của họ. Việc này có cần LINK hay không vẫn chưa rõ.',
    ),
    source: 'Chain Courier',
    cover: 'star',
    coins: ['link', 'eth'],
  },
  {
    title: said(
      'What a year of Solana taught its first investors',
      'Một năm với Solana dạy gì cho những nhà đầu tư đầu tiên',
    ),
    summary: said(
      'Who bought in parts slept better than who bought once. Both made about the same.',
      'Người mua từng phần ngủ ngon hơn người mua một lần. Kết quả của cả hai gần như nhau.',
    ),
    source: 'Slow Money',
    cover: 'chart',
    coins: ['sol'],
  },
];

/**
 * In seconds, because the publication times are counted in seconds too.
 */
const HOURS = 3600;
/**
 * A string, like the values that arrive in a query.
 */
const A_PAGE = '5';

/** News about coins, as a press service brings it, and the site on which the whole articles stand. */
export const coinArticles: SandboxFeature = ({ api, options }) => {
  // Milliseconds become whole seconds. The start of the sandbox is used and not its clock, so the
  // publication times stay put when the clock is moved on.
  const start = Math.floor(options.start / 1000);
  // Position decides both id and age: index 0 is article 1, three hours before the start, and
  // index 6 is article 7, 45 hours before it. Nothing sorts later, so the newest text has to stand
  // first, and a text put in front shifts the addresses of all that follow.
  const all = written.map(
    ({ title, summary, source, cover, coins }, index): CoinArticle => ({
      id: index + 1,
      ...{ title, summary, source, coin_currencies: coins },
      url: `/sandbox/articles/${index + 1}`,
      image_url: `/sandbox/covers/${cover}.svg`,
      published_at_timestamp: start - (index * 7 + 3) * HOURS,
    }),
  );

  // Only the page number is taken from the query; a per_page sent along has no effect.
  api.get<{ Querystring: PageQuery & { coinCurrency?: string } }>('/api/v1/coin_articles', async request => {
    const { coinCurrency = 'all', page } = request.query;
    // Filtering comes before paging, so that pages are made of matching articles only. Without a
    // coin the seven articles fill a page of five and one of two; 'sol' leaves two articles, and
    // an unknown coin leaves none.
    const wanted = all.filter(
      ({ coin_currencies }) => coinCurrency === 'all' || coin_currencies?.includes(coinCurrency),
    );
    const { items, meta } = pageOf(wanted, { page, per_page: A_PAGE });
    const { protocol, host } = request;
    // The host is known only now, so the full address is put into a copy and the shared record
    // keeps its short one. The picture's address stays without a host.
    return { coin_articles: items.map(one => ({ ...one, url: `${protocol}://${host}${one.url}` })), meta };
  });

  api.get<{ Params: { id: string } }>('/sandbox/articles/:id', async (request, reply) => {
    // An id that is no number becomes NaN, which equals nothing, and so ends as a missing article.
    const article = all.find(({ id }) => id === Number(request.params.id));
    // The lines below use the article without another check, so they rely on missing not to
    // return.
    if (!article) missing('There is no such article.');
    const language = languageOf(request);
    // The language is picked first and asText comes last, since its result goes straight into the
    // HTML.
    const [title, summary, source] = [article.title, article.summary, article.source].map(text =>
      asText(inLanguage(text, language)),
    );
    return reply.type('text/html; charset=utf-8').send(`<!doctype html>
<html lang="${language}"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title>
<style>body{max-width:640px;margin:0 auto;padding:32px 16px;font:18px/28px system-ui,sans-serif;color:#2F2839}</style>
<p>${source}</p><h1>${title}</h1><p>${summary}</p>`);
  });
};
