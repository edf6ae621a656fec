/*
 * Publishes the projects kept by projectBook, as a list and one at a time, and adds a picture
 * route for each entry of the imported pictures.
 */
import { refuse } from '../core/refuse';
import type { SandboxFeature } from '../core/sandbox';
import { serverSettings } from '../environment/settings';
import { pictures } from './pictures/projects';
import { projectBook } from './projectBook';

/** Creative projects whose NFTs are for sale. */
export const projects: SandboxFeature = sandbox => {
  const { api } = sandbox;
  const book = projectBook(sandbox);
  serverSettings(sandbox).bring({ artuvo_marketplace_enabled: true, artuvo_promoted_nft_id: '' });

  // The handler reads the book's own array at request time, so a changed status or quantity shows
  // in the next answer.
  api.get('/api/v1/artuvo/projects', async () => ({ projects: book.projects }));
  api.get<{ Params: { id: string } }>(
    '/api/v1/artuvo/projects/:id',
    async ({ params }) => book.named(params.id) ?? refuse('There is no such project.', 'Không có dự án này.'),
  );
  for (const [name, draw] of Object.entries(pictures))
    api.get(`/${name}.png`, async (_, reply) => reply.type('image/svg+xml; charset=utf-8').send(draw()));
};
