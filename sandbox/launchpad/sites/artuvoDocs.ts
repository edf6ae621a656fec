/*
 * Serves a short page about Artuvo and tells the website where to find it.
 */
import { said } from '../../core/languages';
import type { SandboxFeature } from '../../core/sandbox';
import { sitePage } from '../../core/sitePage';
import { serverSettings } from '../../environment/settings';

const page = {
  title: said('About Artuvo', 'Về Artuvo'),
  paragraphs: [
    said(
      'Artuvo chooses the projects, counts what they earn and pays it out to the owners of their NFTs.',
      'Artuvo chọn dự án, tính doanh thu và chia cho người sở hữu NFT.',
    ),
    said(
      'QELTA is its token. Each month some of it goes to everyone who owns NFTs of a project.',
      'QELTA là token của Artuvo. Mỗi tháng, một phần được chia cho người sở hữu NFT của các dự án.',
    ),
  ],
};

/** What the marketplace tells about itself. */
export const artuvoDocs: SandboxFeature = sandbox => {
  // This address must stay the same as the route below, or the website's link leads nowhere.
  serverSettings(sandbox).bring({ artuvo_docs_url: '/sandbox/artuvo' });
  // The page is built anew for each request, and the content type makes browsers show it as HTML.
  sandbox.api.get('/sandbox/artuvo', async (_, reply) => reply.type('text/html; charset=utf-8').send(sitePage(page)));
};
