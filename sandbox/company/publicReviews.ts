/*
 * Answers the list of public reviews with the figures of each source, and serves one page that
 * shows what the reviewers wrote. `card` makes the records anew at each request, because their
 * times count back from the sandbox's clock: when that is moved forward, a review of three days
 * ago stays three days old. The figures come from a table of their own and are not worked out from
 * the reviews. `site` gives both the links and the route that answers them.
 */
import type { PublicReview, PublicReviewList, ReviewSource } from '@/features/company/public-reviews/records';
import { said } from '../core/languages';
import type { SandboxFeature } from '../core/sandbox';

/**
 * In seconds, to match `clock.seconds()`.
 */
const DAY = 86_400;

/**
 * With a source it gives a link, with ":source" the pattern of the route, so that links and route
 * cannot drift apart.
 */
const site = (source: string) => `/sandbox/reviews/${source}`;

interface Written {
  author_name: string;
  source: ReviewSource;
  score: number;
  /**
   * Without it the record carries no time at all. A 0 counts as left out too, since `card` tests
   * it with `&&`.
   */
  daysAgo?: number;
  title?: string;
  content: string;
}

/**
 * The place in this list, counted over all sources together, gives the number after `#` in a
 * review's link, so a new order changes the links.
 */
const written: Written[] = [
  {
    author_name: 'Ngozi A.',
    source: 'trustpilot',
    score: 100,
    daysAgo: 3,
    title: said('Paid in minutes', 'Nhận tiền trong vài phút'),
    content: said(
      'I sold on a Sunday evening and had the money before dinner.',
      'Tôi bán tối Chủ nhật và có tiền trước bữa tối.',
    ),
  },
  {
    author_name: 'Pieter V.',
    source: 'trustpilot',
    score: 95,
    daysAgo: 9,
    title: said('Clear fees', 'Phí rõ ràng'),
    content: said('What the screen said is what I got.', 'Màn hình ghi bao nhiêu, tôi nhận đúng bấy nhiêu.'),
  },
  {
    author_name: 'Minh T.',
    source: 'facebook',
    score: 100,
    daysAgo: 14,
    content: said('Support answered at two in the morning.', 'Hai giờ sáng nhắn tin vẫn có người hỗ trợ trả lời.'),
  },
  {
    author_name: 'Amaka O.',
    source: 'facebook',
    score: 90,
    title: said('Easy to start', 'Dễ bắt đầu'),
    content: said(
      'My first trade took me ten minutes, with reading everything.',
      'Giao dịch đầu tiên mất mười phút, kể cả thời gian đọc.',
    ),
  },
  {
    author_name: 'Sipho M.',
    source: 'appstore',
    score: 80,
    daysAgo: 21,
    title: said('Good, with room to grow', 'Tốt, còn có thể tốt hơn'),
    content: said('Works well. I would like more coins.', 'Chạy tốt. Tôi muốn có thêm coin.'),
  },
  {
    author_name: 'Lerato K.',
    source: 'appstore',
    score: 100,
    daysAgo: 30,
    title: said('I know who has to act', 'Luôn biết đến lượt ai'),
    content: said('The app always tells me whose turn it is.', 'Ứng dụng luôn cho biết đến lượt ai.'),
  },
  {
    author_name: 'coinreader',
    source: 'cryptocompare',
    score: 85,
    daysAgo: 45,
    title: said('Fair prices', 'Giá hợp lý'),
    content: said('I compared with three others and stayed.', 'Tôi đã so với ba nơi khác rồi ở lại đây.'),
  },
  {
    author_name: 'Hà P.',
    source: 'cryptocompare',
    score: 95,
    daysAgo: 60,
    title: said('Calm', 'Yên tâm'),
    content: said('No noise, only what I need to know.', 'Không rườm rà, chỉ có điều tôi cần biết.'),
  },
  {
    author_name: 'Tunde B.',
    source: 'trustpilot',
    score: 90,
    daysAgo: 75,
    title: said('The dispute was solved', 'Khiếu nại được giải quyết'),
    content: said(
      'A buyer claimed he had paid. They looked at my bank statement and decided.',
      'Người mua nói đã trả. Họ xem sao kê của tôi rồi quyết định.',
    ),
  },
];

/**
 * Average score first, then the number of reviews. Changing `written` doesn't change these; `as
 * const` keeps each entry a pair rather than a list of any length.
 */
const counted = {
  trustpilot: [94, 1840],
  facebook: [96, 620],
  appstore: [92, 3110],
  cryptocompare: [88, 214],
} as const;

/** What people say about the exchange on other sites. One of these tells no numbers. */
export const publicReviews: SandboxFeature = ({ api, clock }) => {
  // The first review, at place 0, links to `/sandbox/reviews/trustpilot#1`, and its 3 days put it
  // 259,200 seconds before now. `daysAgo` is taken out so that it doesn't reach the record.
  const card = ({ daysAgo, ...review }: Written, at: number): PublicReview => ({
    ...review,
    review_url: `${site(review.source)}#${at + 1}`,
    ...(daysAgo && { published_at_timestamp: clock.seconds() - daysAgo * DAY }),
  });
  // `appstore_vn` is added by hand after the counted sources: it has no `total_items`, and its
  // link leads to the same page as `appstore`.
  api.get(
    '/api/v1/public_reviews',
    async (): Promise<PublicReviewList> => ({
      public_reviews: written.map(card),
      meta: {
        ...Object.fromEntries(
          Object.entries(counted).map(([source, [avg_score, total_items]]) => [
            source,
            { avg_score, total_items, company_page_url: site(source) },
          ]),
        ),
        appstore_vn: { avg_score: 90, company_page_url: site('appstore') },
      },
    }),
  );
  // Every source gets the same page, with the reviews of all of them. The part after `#` stays in
  // the browser and doesn't reach this route.
  api.get<{ Params: { source: string } }>(site(':source'), async (_, reply) =>
    reply.type('text/html; charset=utf-8').send(page),
  );
};

/**
 * Built once, when the module loads, and therefore below `written`. The feature above may still
 * name it, since its handler reads it only when a request comes. Authors and contents are put in
 * as they stand, so they must be valid HTML.
 */
const page = `<!doctype html><html lang="${said('en', 'vi')}"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${said('Reviews', 'Đánh giá')}</title>
<body style="margin:0;padding:16px;font:16px/24px system-ui,sans-serif;color:#2F2839;background:#F6F4F8">
${written.map(({ author_name, content }) => `<p><b>${author_name}</b><br>${content}</p>`).join('')}</body></html>`;
