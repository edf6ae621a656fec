import { Refusal, type SandboxFeature } from '../../core/sandbox';
import { nfts } from '../../environment/coins';
import { nftBooks } from './books';

/** What stands on offer for a project's pieces. Everybody may look. */
export const nftMarket: SandboxFeature = sandbox => {
  const books = nftBooks(sandbox);
  sandbox.api.get<{ Params: { nft: string } }>('/api/v1/artuvo/order_books/:nft', async ({ params: { nft } }) => {
    if (!nfts.includes(nft)) throw new Refusal(404, `There is no order book "${nft}".`);
    return books.record(nft);
  });
};
