import type { FastifyInstance, FastifyRequest } from 'fastify';
import { firstPage } from './company/firstPage';
import type { FirstView } from './core/pages';
import { firstPost } from './forum/firstPost';
import { firstOffers } from './p2p/offers/firstOffers';

/** What strangers come to see, written into the page that they open: a market's first offers, a post, or a page about the company. */
export function firstView(api: FastifyInstance) {
  const offers = firstOffers(api);
  const post = firstPost(api);
  const page = firstPage(api);
  return async (request: FastifyRequest, templateOf: (name: string) => string): Promise<FirstView | undefined> =>
    (await post(request, templateOf('firstPost'))) ??
    (await page(request, templateOf('firstPage'))) ?? { body: await offers(request, templateOf('firstOffers')) };
}
