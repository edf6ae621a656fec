import { resolve } from 'node:path';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { BuildSettings } from '@/platform/settingsRecord';
import { isApiPath } from '../../site/apiPaths';
import { openSite } from '../../site/site';

/** Asks the exchange from within. */
export const askWithin = (api: FastifyInstance, host: string) => async (path: string) => {
  const { statusCode, body } = await api.inject({ url: path, headers: { host, 'x-for-page': 'yes' } });
  return { status: statusCode, text: body };
};

/**
 * The website as visitors get it from its own server (`site`), which asks the exchange here without a detour. `settings`
 * name the exchange as the asking browser knows this machine.
 */
export function servePages(
  api: FastifyInstance,
  folder: string,
  settings: (request: FastifyRequest) => Partial<BuildSettings>,
) {
  // Whoever tries something here sees it at once, however busy the machine is.
  const answer = openSite(resolve(folder), { patience: 10_000, fresh: 0 });

  api.setNotFoundHandler(async (request, reply) => {
    const { method, url, headers, protocol, host } = request;
    if (isApiPath(url) || method !== 'GET')
      return reply.code(404).send({ message: `Nothing answers ${method} ${url}`, error_code: 'not_found' });

    const exchange = { address: `${protocol}://${host}`, settings: settings(request), ask: askWithin(api, host) };
    const page = await answer({ url, headers }, exchange);
    if (!page) return reply.code(404).send({ message: `There is no file ${url}` });
    return reply.code(page.status).headers(page.headers).send(page.body);
  });
}
