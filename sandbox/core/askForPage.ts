import type { FastifyInstance, FastifyRequest } from 'fastify';
import { withQuery } from '@/core/http/address';
import type { Language } from './languages';

/** Asks the exchange itself what the page of a request will show, in its reader's language. */
export const askForPage =
  (api: FastifyInstance, { host }: FastifyRequest, locale: Language) =>
  (path: string, query: object = {}) =>
    api.inject({ url: withQuery(path, { ...query, locale }), headers: { host, 'x-for-page': 'yes' } });
