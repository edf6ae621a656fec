/*
 * Tests whom the exchange lets in: which pages, hosts and sockets get an answer, and how much one
 * caller may ask for. One exchange is shared by the file and reached over real HTTP and
 * websockets, since the checks depend on headers, ports and raw paths. Where a refusal is tested,
 * a request that differs in one thing often stands beside it and succeeds, which shows what the
 * refusal hangs on.
 */
import { type IncomingMessage, request } from 'node:http';
import { io } from 'socket.io-client';
import { useExchange } from '../testing';

const exchange = useExchange();
/**
 * A function, because it is to read the port when a test runs and not while the file loads.
 */
const own = () => `http://localhost:${exchange.port}`;

test('pages of other sites, and of neighbours on other ports, send no commands and read no answers', async () => {
  const linh = exchange.as('linh');
  const write = (origin?: string) =>
    linh('POST', '/api/v1/messages', { receiver_username: 'chidi', content: 'Hi' }, origin ? { origin } : {});
  // The list goes from a strange site to the exchange's own host name on another port, which is a
  // different origin all the same. Browsers send "null" for pages without an origin of their own.
  for (const origin of ['https://evil.example', 'http://games.localhost:1', 'http://localhost:1', 'null']) {
    expect(await write(origin)).toMatchObject({ status: 403, body: { error_code: 'foreign_page' } });
    // The status doesn't matter here: without this header a browser keeps the answer from the page
    // that asked.
    const read = await linh('GET', '/api/v1/users/me', undefined, { origin });
    expect(read.headers).not.toHaveProperty('access-control-allow-origin');
  }
  // Phones name no origin.
  for (const origin of [own(), undefined]) expect((await write(origin)).status).toBe(200);
  const read = await linh('GET', '/api/v1/users/me', undefined, { origin: own() });
  expect(read.headers['access-control-allow-origin']).toBe(own());
  // What a user reads is not left behind in the browser.
  expect(read.headers['cache-control']).toBe('no-store');
});

test('a server of this machine may stand before the exchange: its address is then ours, and no other one', async () => {
  // `isOurs` remembers a forwarded address once its name is one of this machine's; `hasPage` then
  // accepts it as an origin.
  const ask = (website: string, origin?: string) =>
    exchange.as()('GET', '/frontend-api/betakiro/env-config', undefined, {
      'x-forwarded-host': website,
      ...(origin && { origin }),
    });
  const answer = await ask('localhost:9000', 'http://localhost:9000');
  expect(answer.body).toMatchObject({ websocketHost: 'http://localhost:9000' });
  expect(answer.headers['access-control-allow-origin']).toBe('http://localhost:9000');
  // The second begins like this machine, yet in a URL all before the `@` is user info and the host
  // is the last part.
  for (const website of ['evil.example', 'localhost:80:x@evil.example', 'localhost, evil.example'])
    expect((await ask(website)).status).toBe(421);
});

test.each([
  ['https://evil.example', false],
  ['null', false],
  [undefined, true],
])('a page of %s opens a websocket: %s', async (origin, does) => {
  const extraHeaders = { ...(origin && { origin }), cookie: 'session=any' };
  // Without reconnection a refusal ends in a single `connect_error`, so the promise below settles
  // either way.
  const socket = io(own(), { transports: ['websocket'], reconnection: false, extraHeaders });
  const opened = await new Promise(resolve => {
    socket.on('connect', () => resolve(true)).on('connect_error', () => resolve(false));
  });
  socket.close();
  expect(opened).toBe(does);
});

// Only a script of the exchange's own page passes. A picture on that page is refused too, since
// loading it would already send a mail.
test.each([
  ['cross-site', 'document', 403],
  ['same-site', 'empty', 403],
  ['same-origin', 'image', 403],
  ['none', 'document', 403],
  ['same-origin', 'empty', 200],
])('what a %s page asks as %s has our answers, and the mails that some send: %i', async (site, by, status) => {
  const linh = exchange.as('linh');
  // The user's first request comes before the count, so that letters it might cause are not
  // counted.
  await linh('GET', '/api/v1/users/me');
  const mails = exchange.sandbox.operator.letters().length;
  const headers = { 'sec-fetch-site': site, 'sec-fetch-dest': by };
  // The second is the same address.
  for (const api of ['api', '%61p%69'])
    expect((await linh('GET', `/${api}/v1/trades/download`, undefined, headers)).status).toBe(status);
  // Two letters, one for each spelling: `%61` is "a" and `%69` is "i", so both paths mean `/api`.
  expect(exchange.sandbox.operator.letters().length - mails).toBe(status === 200 ? 2 : 0);
});

test('whoever sits at an open browser cannot hide our warnings among hundreds of lists', async () => {
  const linh = exchange.as('linh');
  const statuses = [];
  for (let count = 0; count < 21; count += 1)
    statuses.push((await linh('POST', '/api/v1/coin_withdrawals/download', {})).status);
  // `indexOf` finds the first refusal: twenty requests pass and the 21st does not.
  expect(statuses.indexOf(429)).toBe(20);
  // Another list, asked for the first time here, is refused as well: the limit holds across lists
  // and not for each one.
  expect((await linh('GET', '/api/v1/trades/download')).status).toBe(429);
});

test('an address with a host before it, as a proxy is asked, opens no other door', async () => {
  const ask = (more = {}) =>
    new Promise<IncomingMessage>(resolve => {
      const headers = { host: new URL(own()).host, ...more };
      // The whole address stands where usually only the path does. The header `no-store` below
      // shows that such a request is treated as one to the API.
      const path = `${own()}/%61pi/v1/offers`;
      request({ port: exchange.port, path, headers }, answer => resolve(answer.resume())).end();
    });
  expect(await ask()).toMatchObject({ statusCode: 200, headers: { 'cache-control': 'no-store' } });
  expect((await ask({ 'sec-fetch-site': 'cross-site', 'sec-fetch-dest': 'document' })).statusCode).toBe(403);
});

test('nobody has pages or mails name another host, or a neighbour on another port', async () => {
  const ask = (host: string) =>
    new Promise(resolve => {
      const headers = { host, 'content-type': 'application/json' };
      const options = { port: exchange.port, method: 'POST', path: '/api/v1/users/request_login', headers };
      request(options, answer => resolve(answer.resume().statusCode)).end('{"email":"a@b.vn"}');
    });
  // Begins with the exchange's true host and port, so a check of the beginning alone would let it
  // through.
  const hidden = `${new URL(own()).host}:x@evil.example`;
  // "localhost" without a port stands for port 80, which is not the one this request came to.
  for (const host of ['evil.example', 'localhost:1', 'localhost', hidden]) expect(await ask(host)).toBe(421);
  // The same request with the right host succeeds, so the 421 above comes from the host alone.
  expect(await ask(new URL(own()).host)).toBe(200);
});

test('a stranger cannot send so much at once that everybody else waits, or that the exchange ends', async () => {
  // The exchange runs in the test's own process, so this counter includes its work; it counts in
  // microseconds, hence the division below.
  const start = process.cpuUsage();
  const send = async (letters: number) => {
    const contact_message = { name: 'A'.repeat(letters), email: 'a@b.vn' };
    return (await exchange.as()('POST', '/api/v1/contact_messages', { contact_message })).status;
  };
  // The long name within the limit must be handled quickly, the far bigger one refused for its
  // size.
  expect([await send(250_000), await send(30_000_000)]).toEqual([200, 413]);
  expect(process.cpuUsage(start).user / 1000).toBeLessThan(3000); // in ms
});

test('a session that ends takes the rooms of its user along, and nothing said to the rooms does harm', async () => {
  const [here, there] = [exchange.as('linh'), exchange.as('linh')];
  // This key belongs to the session `there`, the one that is logged out later; the next line makes
  // sure that each session has its own.
  const { id, socket_token: key } = (await there('GET', '/api/v1/users/me')).body;
  expect((await here('GET', '/api/v1/users/me')).body.socket_token).not.toBe(key);

  const listen = async (token: string) => {
    const socket = io(own(), { transports: ['websocket'], reconnection: false });
    const heard: unknown[] = [];
    socket.onAny(name => heard.push(name));
    await new Promise(resolve => socket.on('connect', () => resolve(undefined)));
    // Wishes of the wrong shape, among them a room that cannot be turned into text and a token
    // that merely has a length. The answer awaited after them shows that the server still works.
    for (const wish of [
      undefined,
      null,
      1,
      {},
      { room: { toString: 1 } },
      { room: `${id}:news`, token: { length: 1 } },
    ])
      socket.emit('subscribe', wish).emit('unsubscribe', wish);
    const isLetIn = await socket.emitWithAck('subscribe', { room: `${id}:news`, token });
    socket.emit('subscribe', { room: 'all' });
    // Joining "all" is not confirmed, so it is called out again and again until this socket hears
    // something. From then on, silence means that a message was not for it.
    await until(() => {
      exchange.sandbox.rooms.send('all', 'hi', {});
      return heard.length > 0;
    });
    return { socket, heard, isLetIn };
  };
  const listener = await listen(key);
  const stranger = await listen('');
  const tell = () => exchange.sandbox.rooms.send(`${id}:news`, 'told', {});
  tell();
  await until(() => listener.heard.includes(`socket:${id}:news:told`));

  await there('POST', '/api/v1/users/logout');
  // The server itself closes the socket that came in with the key of the ended session.
  await until(() => listener.socket.disconnected);
  // The old key still opens a connection, but no longer the user's room.
  const late = await listen(key);
  tell();
  // That nothing arrives cannot be waited for, so a message gets 100 ms to show up where it should
  // not.
  await new Promise(resolve => setTimeout(resolve, 100));
  expect([listener, stranger, late].map(({ isLetIn }) => isLetIn)).toEqual([true, false, false]);
  for (const { socket, heard } of [late, stranger]) {
    expect(heard).not.toContain(`socket:${id}:news:told`);
    socket.close();
  }
});

/**
 * Asks again every 20 ms and has no limit of its own; the test's timeout ends it. `isSo` runs each
 * time, so it may also do something, as the call to "all" does.
 */
async function until(isSo: () => boolean) {
  while (!isSo()) await new Promise(resolve => setTimeout(resolve, 20));
}
