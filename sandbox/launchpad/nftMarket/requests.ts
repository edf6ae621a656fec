/*
 * Connects the market to the API and to the operator's actions. Setting it up also starts the
 * crowd, whose timer waits for the launch from then on, while its rush serves the operator's
 * action.
 */
import { missing } from '../../core/refuse';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import { nfts } from '../../environment/coins';
import { nftBooks } from './books';
import { crowd } from './crowd';
import { presale } from './presale';

/** Where pieces of projects are bought: of the project itself, and of each other. */
export const nftMarket: SandboxFeature = sandbox => {
  const { api, operator } = sandbox;
  const books = nftBooks(sandbox);
  const { rush } = crowd(sandbox);

  api.get<{ Params: { nft: string } }>('/api/v1/artuvo/order_books/:nft', async ({ params: { nft } }) => {
    // Checked before the book is asked, so a coin such as btc is answered with 404.
    if (!nfts.includes(nft)) missing(`There is no order book "${nft}".`);
    return books.record(nft);
  });
  api.post<{ Params: { id: string }; Body: { quantity?: unknown } }>('/api/v1/artuvo/projects/:id/buy', async request =>
    presale(sandbox).buy(signedIn(request), request.params.id, request.body.quantity),
  );
  operator.add({
    name: 'nft-rush',
    group: 'Projects',
    label: 'Let hundreds of people press "Buy" at a project in the same second',
    fields: { project: '3', people: '300' },
    // The fields arrive as text, so '300' becomes a number before it limits the loop.
    run: ({ project = '', people }) => rush(project, Number(people)),
  });
};
