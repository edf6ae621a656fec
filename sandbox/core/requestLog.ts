import type { FastifyInstance } from 'fastify';
import { drawRequests } from './requestsPage';

/** A request that the exchange answers, and how it went the last time. */
export interface KnownRequest {
  /** Such as "GET /api/v1/offers/:id". */
  name: string;
  last?: { at: number; status: number; question: string; answer: string };
}

/** Names of what nobody else may read; the code of a country or an error is none. */
const SECRET = /(token|otp|secret|password|key|(?<!country_|error_)code|otpauth_url)$/i;
/** Addresses hold tokens too: they are that long, and nothing else is. */
const TOKEN = /[A-Z\d]{16,}/g;
/** So many items show how the others look. */
const ITEMS = 2;

const readable = (value: unknown) => {
  const text = JSON.stringify(
    value,
    (name, part) => {
      if (typeof part === 'string') return SECRET.test(name) ? '…' : part.replace(TOKEN, '…');
      if (!Array.isArray(part) || part.length <= ITEMS) return part;
      return [...part.slice(0, ITEMS), `… ${part.length - ITEMS} more`];
    },
    2,
  );
  return text === '{}' ? '' : (text ?? '');
};

/**
 * Notes every request that is added from now on, and shows them at `/sandbox/requests` with the last question and
 * answer. Has to stand before answers are compressed.
 */
export function logRequests(api: FastifyInstance): ReadonlyMap<string, KnownRequest> {
  const known = new Map<string, KnownRequest>();
  // What an address takes in brackets says only how its id looks.
  const nameOf = (method: string, url = '') => `${method} ${url.replace(/\(.*?\)/g, '')}`;

  api.addHook('onRoute', ({ method, url }) => {
    if (!/^\/(frontend-)?api\//.test(url)) return;
    for (const name of [method].flat().map(one => nameOf(one, url))) known.set(name, { name });
  });
  api.addHook('onSend', async ({ method, routeOptions, params, query, body }, reply, answer) => {
    const request = known.get(nameOf(method, routeOptions.url));
    const isRecord = typeof answer === 'string' && String(reply.getHeader('content-type')).includes('json');
    if (request)
      request.last = {
        at: Date.now(),
        status: reply.statusCode,
        question: readable({ ...(params as object), ...(query as object), ...(body as object) }),
        answer: isRecord ? readable(JSON.parse(answer)) : '',
      };
    return answer;
  });

  api.get('/sandbox/requests', async (_, reply) => reply.type('text/html').send(drawRequests([...known.values()])));
  return known;
}
