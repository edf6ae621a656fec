/*
 * Builds one Fastify server with the state that its features share, and opens it on a port. The
 * parts are made in order of need, since rooms take domains, users and files, and notices take
 * rooms. Hooks then wrap each request: they may drop it, find its user, and on the way out add the
 * time, translate and compress. The features add their routes afterwards, and the port opens last,
 * so nobody meets a half-built exchange.
 */
import { gzipSync } from 'node:zlib';
import multipart from '@fastify/multipart';
import fastify, { type FastifyRequest } from 'fastify';
import { encodeDomains } from '@/platform/settingsRecord';
import { makeClock } from './core/clock';
import { readCookie } from './core/cookies';
import { makeDomains } from './core/domains';
import { guardDoor, plainAddress } from './core/door';
import { MOST_MEGABYTES, makeFiles } from './core/files';
import { addressWithoutMarks, inLanguage, languageOf, localeOf } from './core/languages';
import { makeLedger, NotEnoughMoney } from './core/ledger';
import { passPages } from './core/livePages';
import { makeNotices } from './core/notices';
import { openOperator } from './core/operator';
import { servePages } from './core/pages';
import { makeRandom } from './core/random';
import { logRequests } from './core/requestLog';
import { openRooms } from './core/rooms';
import { Refusal, type Sandbox, type SandboxOptions } from './core/sandbox';
import { makeUsers } from './core/users';
import { features } from './features';

/** Opens the exchange's servers, played on one machine, at the given port of the loopback address. */
export async function openExchange(options: SandboxOptions) {
  const api = fastify({
    forceCloseConnections: true,
    // The website's own server may stand between (see `isOurs`). What its visitors say of themselves counts nothing.
    trustProxy: 'loopback',
    bodyLimit: 256 * 1024, // of a record; files have limits of their own
    exposeHeadRoutes: false,
    // Runs before routing, so routes and hooks see only the rewritten address.
    rewriteUrl: ({ url = '/' }) => addressWithoutMarks(plainAddress(url)),
  });
  // One megabyte more than a video may have, so the parser does not cut off a file that is only
  // just over that limit.
  await api.register(multipart, { limits: { fileSize: (MOST_MEGABYTES.video + 1) * 1024 * 1024 } });
  const clock = makeClock({ start: options.start });
  const random = makeRandom(options.seed);
  const users = makeUsers();
  const domains = makeDomains(api);
  const files = makeFiles(api);
  const rooms = openRooms(domains, users, files);
  const sandbox: Sandbox = {
    options,
    api,
    clock,
    random,
    users,
    ledger: makeLedger(clock.seconds),
    operator: openOperator(api, clock, users),
    domains,
    files,
    pageSettings: {},
    rooms,
    notices: makeNotices(rooms, clock),
  };

  // Hooks of one kind run in the order they are added, so this comes before any session is read.
  // `hijack` tells Fastify that no reply will follow; the caller sees a broken connection instead
  // of an HTTP error.
  api.addHook('onRequest', async (request, reply) => {
    if (!domains.mayAnswer(request.raw)) {
      reply.hijack();
      return void request.raw.socket.destroy();
    }
  });
  guardDoor(api, domains);
  api.addHook('onRequest', async request => {
    request.session = readCookie(request, 'session');
    request.user = users.ofSession(request.session);
    // Kept on the user beyond this request, so it holds the language of their latest one.
    if (request.user) request.user.language = languageOf(request);
  });
  // Who sends nothing has left out every field: what is missing is said by the rules of each command.
  api.addHook('preValidation', async request => {
    // `??=` also replaces a body that is JSON `null`.
    if (request.method !== 'GET') request.body ??= {};
  });
  // The user's record, wherever it is answered, brings the key to their rooms. It lasts as long as this session.
  api.addHook('preSerialization', async ({ user, session = '' }, _, answer) => {
    // Compared by identity: a copy of the record gets no key. The key goes into a fresh object, so
    // the stored record never holds it.
    const withKey = (value: unknown) =>
      user && value === user.record ? { ...user.record, socket_token: users.roomKeyOf(session) } : value;
    const told = answer as { user?: unknown } | null;
    return told?.user ? { ...told, user: withKey(told.user) } : withKey(told);
  });
  // An app takes the time from here: many a device is minutes or years off.
  api.addHook('onSend', async (request, reply) => {
    if (!/^\/(frontend-)?api\//.test(request.url)) return;
    // Scripts on another origin can read the `date` header only when it is exposed.
    reply.headers({ date: new Date(clock.now()).toUTCString(), 'access-control-expose-headers': 'date' });
  });
  // Must come before compression, which turns the text into a buffer that this hook would pass on
  // untouched.
  api.addHook('onSend', async (request, _, body) =>
    typeof body === 'string' ? inLanguage(body, localeOf(request)) : body,
  );
  const requests = logRequests(api);
  api.addHook('onSend', async (request, reply, body) => {
    // Exactly 1000 characters still go out plain, as do buffers and streams.
    const isWorthIt = typeof body === 'string' && body.length > 1000 && !reply.hasHeader('content-encoding');
    if (!isWorthIt || !request.headers['accept-encoding']?.includes('gzip')) return body;
    // A length set earlier would count the uncompressed text.
    reply.header('content-encoding', 'gzip').removeHeader('content-length');
    return gzipSync(body);
  });
  api.setErrorHandler((error: Error & { statusCode?: number }, _, reply) => {
    if (error instanceof Refusal)
      return reply.code(error.status).send({ message: error.message, error_code: error.errorCode });
    if (error instanceof NotEnoughMoney)
      return reply.code(422).send({ message: error.message, error_code: 'not_enough_balance' });
    // Errors with a status, such as Fastify's 413 for a body that is too large, are answers to the
    // caller. Those without one are unexpected: they are logged and become a 500.
    if (!error.statusCode) console.error(error);
    return reply.code(error.statusCode ?? 500).send({ message: error.message });
  });

  for (const feature of features) feature(sandbox);
  // Worked out for each request. The features' entries come last and win over the three above them
  // if names collide.
  const pageSettings = (request: FastifyRequest) => ({
    ENV_NAME: options.env,
    API_URL: `${request.protocol}://${request.host}`,
    BUILT_IN_API_DOMAINS: encodeDomains(domains.addresses(request)),
    ...Object.fromEntries(Object.entries(sandbox.pageSettings).map(([name, value]) => [name, value(request)])),
  });
  api.get('/frontend-api/page-settings', async request => pageSettings(request));
  // An http or https address is passed on to a running page server; any other value goes to
  // `servePages`.
  if (/^https?:/.test(options.pages)) passPages(api, options.pages, pageSettings);
  else servePages(api, options.pages, pageSettings);

  const close = async () => {
    clock.stop();
    sandbox.rooms.close();
    domains.close();
    await api.close();
  };
  try {
    const port = await domains.open(options.port);
    return { sandbox, port, close, requests };
  } catch (error) {
    // If the port cannot be opened, the caller gets no `close`, so what already runs is stopped
    // here before the error goes on.
    await close();
    throw error;
  }
}
