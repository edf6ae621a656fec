/*
 * Answers the list of press articles, and serves the logos and article pages that this list points
 * to, all from tables held in memory. Each article becomes a record numbered by its place in
 * `articles`, and the article page turns that number back into a place, so the order of the table
 * ties both together. Logos are drawn from name and colour when asked for, by one loop for
 * publishers and price sites alike. On start the feature also hands the server settings a link for
 * each price site.
 */
import type { PressRecord } from '@/features/company/press/records';
import { asText } from '../../site/template';
import { said } from '../core/languages';
import type { SandboxFeature } from '../core/sandbox';
import { serverSettings } from '../environment/settings';

/** A logo as publishers have them: their name in letters of their own. */
const logoOf = (name: string, color: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 180 48" width="180" height="48"><text x="90" y="33" text-anchor="middle" font-family="Georgia,serif" font-weight="700" font-size="21" fill="${color}">${name}</text></svg>`;

/**
 * The key is both what an article names as its `publisher` and the file name of the logo, as in
 * `/press/coin-weekly.png`. Names go into the SVG as they stand, so they must be valid there as
 * text.
 */
const publishers: Record<string, [name: string, color: string]> = {
  'morning-post': ['Morning Post', '#1D1627'],
  'coin-weekly': ['Coin Weekly', '#5B2C83'],
  'lagos-ledger': ['Lagos Ledger', '#0F6B4F'],
  'cape-business': ['Cape Business', '#8F3B0F'],
};
/**
 * A key here serves three ends: the name in the setting `price_listing_sites`, the last part of
 * its `/sandbox/social/` link, and the logo's file name under `/exchange_index/`.
 */
const sites: Record<string, [name: string, color: string]> = {
  pricepages: ['PricePages', '#1B4F8F'],
  coinboard: ['CoinBoard', '#0F6B4F'],
};

interface Article extends Pick<PressRecord, 'title' | 'summary' | 'published_date'> {
  /**
   * Must be a key of `publishers`. The type is a plain string, so the compiler doesn't notice a
   * key without a logo.
   */
  publisher: string;
  /**
   * Left out, it counts as true; only an article without a picture has to say so.
   */
  hasPicture?: boolean;
}

/**
 * Add new articles at the end: one put in between shifts the ids and links of those after it.
 */
const articles: Article[] = [
  {
    publisher: 'morning-post',
    title: said('Where neighbours sell each other Bitcoin', 'Nơi hàng xóm bán Bitcoin cho nhau'),
    summary: said(
      'On Vantorix, the buyer pays the seller by bank transfer while the coins stay locked.',
      'Trên Vantorix, người mua chuyển khoản cho người bán trong lúc coin được khóa.',
    ),
    published_date: '2021-03-05',
  },
  {
    publisher: 'coin-weekly',
    title: said('We tried it: from an offer to our own coins', 'Dùng thử: từ quảng cáo đến đồng coin của mình'),
    summary: said(
      'Our reporter bought coins for 20 dollars and stopped the time.',
      'Phóng viên của chúng tôi mua 20 đô la coin và bấm giờ.',
    ),
    published_date: '2022-11-18',
  },
  {
    publisher: 'lagos-ledger',
    title: said('Paid in coins, spent in naira', 'Nhận lương bằng coin, tiêu bằng naira'),
    summary: said(
      'Designers in Lagos tell how they bring home what customers abroad pay them.',
      'Các nhà thiết kế ở Lagos kể cách họ mang về tiền công từ khách nước ngoài.',
    ),
    published_date: '2024-06-02',
  },
  {
    publisher: 'cape-business',
    title: said('Who decides when a trade goes wrong?', 'Ai quyết định khi giao dịch có vấn đề?'),
    summary: said('A day with the support team of an exchange.', 'Một ngày cùng bộ phận hỗ trợ của một sàn giao dịch.'),
    published_date: '',
  },
  {
    publisher: 'morning-post',
    title: said('Five questions to ask before you buy coins', 'Năm câu hỏi nên đặt ra trước khi mua coin'),
    summary: said(
      'Fees, time, price: what to look at first, wherever you buy.',
      'Phí, thời gian, giá: cần xem gì trước, dù bạn mua ở đâu.',
    ),
    published_date: '2026-01-27',
    hasPicture: false,
  },
];

/**
 * The index comes from `map`: place 0 gives id 1 and `/sandbox/press/1`. Taking `publisher` and
 * `hasPicture` out first keeps them from the record, and without a picture the three attachment
 * fields are missing altogether rather than empty.
 */
const recordOf = ({ publisher, hasPicture = true, ...article }: Article, index: number): PressRecord => ({
  id: index + 1,
  link: `/sandbox/press/${index + 1}`,
  ...article,
  ...(hasPicture && {
    attachment: `${publisher}.png`,
    attachment_thumb_url: `/press/${publisher}.png`,
    attachment_full_url: `/press/${publisher}.png`,
  }),
});

/** What newspapers wrote about the exchange, the newspapers themselves, and sites that list prices. */
export const press: SandboxFeature = sandbox => {
  const { api } = sandbox;
  const links = Object.keys(sites).map(key => [key, `/sandbox/social/${key}`]);
  serverSettings(sandbox).bring({ price_listing_sites: Object.fromEntries(links) });

  // Links become absolute here because host and protocol are known only from the request; the
  // reader stays on the address by which they asked.
  api.get(
    '/api/v1/presses/details',
    async ({ protocol, host }): Promise<PressRecord[]> =>
      articles.map(recordOf).map(record => ({ ...record, link: `${protocol}://${host}${record.link}` })),
  );

  // The paths end in `.png` but the answer is SVG, so the content type has to say so for a browser
  // to draw it.
  for (const [folder, logos] of Object.entries({ press: publishers, exchange_index: sites }))
    for (const [key, [name, color]] of Object.entries(logos))
      api.get(`/${folder}/${key}.png`, async (_, reply) =>
        reply.type('image/svg+xml; charset=utf-8').send(logoOf(name, color)),
      );

  api.get<{ Params: { id: string } }>('/sandbox/press/:id', async ({ params }, reply) => {
    // "1" reads place 0. With five articles, "0", "6" and "abc" lead to the places -1, 5 and NaN,
    // where nothing stands, and so to a 404.
    const article = articles[Number(params.id) - 1];
    if (!article) return reply.code(404).send('');
    const { title, summary } = article;
    return reply
      .type('text/html; charset=utf-8')
      .send(`<!doctype html><title>${asText(title)}</title><h1>${asText(title)}</h1><p>${asText(summary)}</p>`);
  });
};
