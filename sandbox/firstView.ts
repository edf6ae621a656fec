import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { FirstView } from './core/pages';
import { firstPost } from './forum/firstPost';
import { firstOffers } from './p2p/offers/firstOffers';

/** What strangers come to see, written into the page that they open: a market's first offers, or a post. */
export function firstView(api: FastifyInstance) {
  const offers = firstOffers(api);
  const post = firstPost(api);
  return async (request: FastifyRequest, templateOf: (name: string) => string): Promise<FirstView | undefined> =>
    (await post(request, templateOf('firstPost'))) ?? { body: await offers(request, templateOf('firstOffers')) };
}
