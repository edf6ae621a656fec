import type { FastifyInstance, FastifyRequest } from 'fastify';
import { firstCountryPage } from './company/firstCountryPage';
import { firstPage } from './company/firstPage';
import { firstFigures } from './core/firstFigures';
import type { FirstView } from './core/pages';
import { firstPost } from './forum/firstPost';
import { firstPosts } from './forum/firstPosts';
import { firstPrices } from './home/firstPrices';
import { firstJobs } from './missions/careers/firstJobs';
import { firstOffers } from './p2p/offers/firstOffers';

/**
 * What strangers come to see, written into the page that they open: first prices and offers, posts and lists of them,
 * a page about the company, one for a country, or our open positions.
 */
export function firstView(api: FastifyInstance) {
  const figures = firstFigures(api, { home: firstPrices, market: firstOffers });
  const post = firstPost(api);
  const posts = firstPosts(api);
  const page = firstPage(api);
  const countryPage = firstCountryPage(api);
  const jobs = firstJobs(api);
  return async (request: FastifyRequest, templateOf: (name: string) => string): Promise<FirstView | undefined> =>
    (await post(request, templateOf('firstPost'))) ??
    (await posts(request, templateOf('firstPost'))) ??
    (await page(request, templateOf('firstPage'))) ??
    (await countryPage(request, templateOf('firstPage'))) ??
    (await jobs(request, templateOf('firstPage'))) ?? { body: await figures(request, templateOf) };
}
