import { asText } from '../../site/template';
import type { SandboxFeature } from '../core/sandbox';
import { serverSettings } from '../environment/settings';

/** The site of the project whose token is sold here once the setting `token_sale_enabled` is on. */
export const tokenSale: SandboxFeature = sandbox => {
  serverSettings(sandbox).bring({ token_sale_site: '/sandbox/token-sale' });
  sandbox.api.get<{ Params: { page: string } }>('/sandbox/token-sale/:page', async ({ params: { page } }, reply) =>
    reply
      .type('text/html; charset=utf-8')
      .send(`<!doctype html><title>Nhà Chung</title><h1>Nhà Chung</h1><p>${asText(page)}</p>`),
  );
};
