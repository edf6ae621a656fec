import type { FastifyInstance, FastifyRequest } from 'fastify';
import { isApiPath } from '../../site/apiPaths';
import type { Domains } from './domains';
import { said, withoutMarks } from './languages';
import { Refusal } from './sandbox';

/**
 * One address can be written in many ways, as with "%61pi" for "api", or with a host before it, as browsers ask a proxy.
 * Whoever decides by it knows only this one.
 */
export const plainAddress = (address: string) =>
  address.replace(/^https?:\/\/[^/?]*\/?/i, '/').replace(/%[2-7][\da-f]/gi, code => {
    const sign = decodeURIComponent(code);
    return /[\w.~-]/.test(sign) ? sign : code;
  });

/**
 * What is decided before any feature sees a request: whether it is meant for us, and whether the page that sends it may.
 * The session alone proves little, as browsers add it to whatever a page of a neighbouring host sends us.
 */
export function guardDoor(api: FastifyInstance, domains: Domains) {
  api.addHook('onRequest', async (request, reply) => {
    // Pages and mails name the address under which they were asked for: nobody else may choose it.
    if (!domains.isOurs(request.raw)) throw new Refusal(421, `There is no ${request.host} here.`);
    // Answers belong to who asks. After a logout nothing of them is left in the browser.
    if (isApiPath(request.url)) reply.header('cache-control', 'no-store');

    const { origin, 'sec-fetch-site': from = '', 'sec-fetch-dest': by = 'empty' } = request.headers; // only browsers say these
    // A link or a picture asks without an origin, and some questions send a mail. One can also stand in a user's text on
    // a page of ours: no part of a page has anything to ask here, only its script.
    const isByOthers = ['cross-site', 'same-site'].includes(String(from)) || by !== 'empty';
    if (origin === undefined && isAsked(request.url) && isByOthers) throw foreignPage();
    if (origin === undefined) return;
    const isOwn = isOwnPage(origin, request) || domains.hasPage(origin);
    if (isOwn)
      reply.headers({
        'access-control-allow-origin': origin,
        'access-control-allow-credentials': 'true',
        'access-control-allow-methods': 'GET, POST, PUT, DELETE',
        'access-control-allow-headers': request.headers['access-control-request-headers'] ?? '*',
        vary: 'origin',
      });
    if (request.method === 'OPTIONS') return reply.code(204).send();
    if (!isOwn && !['GET', 'HEAD'].includes(request.method)) throw foreignPage();
  });
  api.addHook('preValidation', async request => {
    request.body = withoutMarks(request.body);
  });
}

const isAsked = (url: string) => /^\/(frontend-)?api\//.test(url);
const foreignPage = () =>
  new Refusal(
    403,
    said('Open Vantorix itself to do this.', 'Hãy mở chính trang Vantorix để thực hiện thao tác này.'),
    'foreign_page',
  );
const isOwnPage = (origin: string, { protocol, host }: FastifyRequest) => origin === `${protocol}://${host}`;
