import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { type AddressInfo, connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { openServer } from './server';

/** The exchange's servers, as short as a page about the company needs them. */
const api = { answers: true, isGone: false, asked: [] as IncomingMessage[], waiting: [] as (() => void)[] };
/**
 * splice empties the list while handing out its entries, so each held request is let go once.
 */
const answerAgain = () => {
  api.answers = true;
  for (const go of api.waiting.splice(0)) go();
};
const env = {
  serverEnv: { current_country: 'vn', current_currency: 'vnd' },
  coinCurrencyConfig: { coin_currencies: [], coin_names: {}, not_coin_modes: ['home'] },
};
const exchange = createServer(async (request: IncomingMessage, response: ServerResponse) => {
  // Noted before anything can break the line, so that lost commands are counted too.
  api.asked.push(request);
  if (api.isGone || request.url === '/api/breaks') return request.socket.destroy();
  if (request.url === '/artuvo/press/') return response.setHeader('content-type', 'text/html').end('<p>');
  // A status below 100 can't be passed on: writeHead throws for it, and passOn.ts has to answer by
  // itself.
  if (request.url === '/api/nonsense') return request.socket.end('HTTP/1.1 099 ?\r\nContent-Length: 0\r\n\r\n');
  if (!api.answers) await new Promise<void>(go => api.waiting.push(go));
  // The cookie comes back as the body, which shows on whose behalf the request arrived.
  if (request.url?.startsWith('/api/'))
    return response.setHeader('set-cookie', 'session=new').end(request.headers.cookie ?? 'null');
  // Only the settings are found. Other questions get a 404, which is enough for a page about the
  // company.
  response.statusCode = request.url?.includes('env-config') ? 200 : 404;
  response.end(JSON.stringify(env));
});

const pages = mkdtempSync(join(tmpdir(), 'site-'));
let site: Awaited<ReturnType<typeof openServer>>;
const ask = (path: string, headers: Record<string, string> = {}) =>
  fetch(`http://localhost:${site.port}${path}`, { headers });
const read = async (path: string, headers?: Record<string, string>) => (await ask(path, headers)).text();

beforeAll(async () => {
  writeFileSync(join(pages, 'index.html'), '<title></title><div id="root"></div>');
  // Only this template has an <h1>, so finding one in an answer means that the first view was
  // drawn into the page.
  writeFileSync(join(pages, 'firstPage.html'), '<h1>{{title}}</h1>');
  await new Promise<void>(resolve => void exchange.listen(0, resolve));
});
beforeEach(async () => {
  // `asked` gets a new list each time, so the counts below hold for one test alone.
  Object.assign(api, { answers: true, isGone: false, asked: [] });
  const { port } = exchange.address() as AddressInfo;
  site = await openServer({
    port: 0,
    pages,
    settings: {},
    api: `http://localhost:${port}`,
    address: 'https://v.example',
  });
});
afterEach(() => site.close());
afterAll(() => {
  exchange.close();
  // close() takes no new connections but waits for open ones; this ends those as well.
  exchange.closeAllConnections();
  rmSync(pages, { recursive: true });
});

test('whoever comes while the exchange is slow gets the page all the same, and the next one gets it whole', async () => {
  api.answers = false;
  const began = Date.now();
  const answer = await ask('/home/vn/products');
  expect(answer.status).toBe(200);
  expect(await answer.text()).not.toContain('<h1>');
  expect(Date.now() - began).toBeLessThan(2000);

  // Lets the held question finish, so that the next visit finds its answer.
  answerAgain();
  expect(await read('/home/vn/products')).toContain('<h1>');
});

test.each(['WhatsApp/2.23.20.0 A', 'Mozilla/5.0 (Macintosh) Facebot Twitterbot/1.0'])(
  'a chat that shows a link waits for its words: %s',
  async name => {
    api.answers = false;
    // The exchange stays silent for 700 ms, and the page must still come with its words.
    setTimeout(answerAgain, 700);
    expect(await read('/home/vn/products', { 'user-agent': name })).toContain('<h1>');
  },
);

test('one question serves all who open a page at once, asked as nobody, and in the name that the settings give', async () => {
  const visits = ['linh', 'chidi', 'thandi'].map(name =>
    read('/home/vn/products', { cookie: `session=${name}`, 'x-forwarded-host': 'evil.example' }),
  );
  const [first, ...others] = await Promise.all(visits);
  expect(others).toEqual([first, first]);
  expect(first).toContain('https://v.example/home/vn/products');
  expect(first).not.toContain('evil');
  // Three visits with three cookies may leave one question with no cookie, and its host is that of
  // the site's address, not the one a visitor sent.
  const asked = api.asked.filter(({ url }) => url?.includes('country=vn'));
  expect(asked.map(({ headers }) => [headers.cookie, headers['x-forwarded-host']])).toEqual([[undefined, 'v.example']]);
});

test('what the app asks goes to the exchange with who asks, and its answer back to them alone', async () => {
  const names = ['linh', 'chidi'];
  const answers = await Promise.all(
    names.map(name => ask('/api/v1/users/me', { cookie: name, 'x-forwarded-host': 'e' })),
  );
  expect(await Promise.all(answers.map(answer => answer.text()))).toEqual(names);
  expect(answers[0]?.headers.get('set-cookie')).toBe('session=new');
  expect(api.asked.find(({ url }) => url?.startsWith('/api/'))?.headers['x-forwarded-host']).toBe('v.example');
});

/** What comes back for some bytes that no browser would send. */
const send = async (text: string) => {
  // A bare socket, because fetch would tidy up the address and the headers before sending them.
  const line = connect(site.port, 'localhost');
  let answer = '';
  line.on('data', part => {
    answer += part;
  });
  line.write(text.replace(/\r?\n/g, '\r\n'));
  // Resolves only when the line closes, so a request has to ask for that or be one that the server
  // cuts off.
  await new Promise(resolve => line.on('close', resolve));
  return answer;
};

test('no way of writing an address leads to another server, or names one', async () => {
  const { port } = exchange.address() as AddressInfo;
  for (const path of ['0://evil.example/api/v1/a', 'http://evil.example/api/v1/a'])
    for (const more of ['', 'Upgrade: websocket\n'])
      await send(`POST ${path} HTTP/1.1\nHost: v.example\nConnection: ${more ? 'upgrade' : 'close'}\n${more}\n`);
  await ask('//evil.example/api/');
  // The path that arrives has to begin with a slash and the host has to be the exchange's own,
  // whatever the address tried to name.
  for (const { url, headers } of api.asked) expect([url?.[0], headers.host]).toEqual(['/', `localhost:${port}`]);
});

test('nothing that somebody sends behind a question is taken for a part of what the next one asks', async () => {
  for (const length of [40, 400]) {
    await send(`GET /api/a HTTP/1.1\nHost: v\nContent-Length: ${length}\nConnection: close\n\n${'x'.repeat(length)}`);
    // Had the x's been passed on, they would stand before this question on the shared line, and
    // its cookie wouldn't come back.
    expect(await read('/api/b', { cookie: 'linh' })).toBe('linh');
  }
  // A whole request, sent as the content of another. It has 37 bytes, so the chunk below announces
  // itself with 25, in hexadecimal.
  const within = 'GET /api/hidden HTTP/1.1\r\nHost: v\r\n\r\n';
  const parts = `${within.length.toString(16)}\r\n${within}\r\n0\r\n\r\n`;
  await send(`DELETE /api/c HTTP/1.1\nHost: v\nTransfer-Encoding: chunked\nConnection: close\n\n`.concat(parts));
  // The last request noted is the DELETE itself: the one inside it stayed content.
  expect(api.asked.at(-1)).toMatchObject({ url: '/api/c', headers: { 'transfer-encoding': 'chunked' } });
});

test('a command whose answer got lost is answered, for browsers send again what was not', async () => {
  for (const path of ['/api/breaks', '/api/nonsense']) {
    const answer = await fetch(`http://localhost:${site.port}${path}`, { method: 'POST', body: '{}' });
    expect(answer.status).toBe(502);
    await expect(ask(path)).rejects.toThrow(); // a question may go elsewhere
  }
  // One for each path: neither command was sent a second time.
  expect(api.asked.filter(({ method }) => method === 'POST')).toHaveLength(2);
});

test('no page under our address can be shown within another site, whoever made it', async () => {
  // The first page is the site's own; the second is HTML from the exchange, which gets its guards
  // in passOn.ts.
  for (const path of ['/btc/vn', '/artuvo/press/'])
    expect((await ask(path)).headers.get('x-frame-options')).toBe('SAMEORIGIN');
});

test('an address that browsers read as another site leads to the page on ours', async () => {
  // Slashes and backslashes in front shrink to one slash, while those in the query stay as they
  // are.
  for (const path of ['//evil.example/btc/vn?a=//b', '///\\\\evil.example/btc/vn?a=//b']) {
    const answer = await send(`GET ${path} HTTP/1.1\nHost: v\nConnection: close\n\n`);
    expect(answer).toMatch(/^HTTP\/1.1 301 [\s\S]*location: \/evil\.example\/btc\/vn\?a=\/\/b\r/);
  }
});

test('sounds come in pieces where a browser wants them so, and no file comes that it has', async () => {
  writeFileSync(join(pages, 'ding.mp3'), '0123456789');
  const whole = await ask('/ding.mp3');
  const piece = await ask('/ding.mp3', { range: 'bytes=2-3' });
  // Both ends of a range count, so 2-3 is two bytes of the ten.
  expect([piece.status, piece.headers.get('content-range'), await piece.text()]).toEqual([206, 'bytes 2-3/10', '23']);
  expect(await read('/ding.mp3', { range: 'bytes=8-' })).toBe('89');
  // A range that begins behind the end is answered with the whole file.
  expect(await read('/ding.mp3', { range: 'bytes=99-' })).toBe('0123456789');

  // The weak form of the tag still has to match, and a 304 carries no length.
  const known = await ask('/ding.mp3', { 'if-none-match': `W/${whole.headers.get('etag')}` });
  expect([known.status, known.headers.get('content-length')]).toEqual([304, null]);
});

test('a page that looks for another address of the exchange hears when this one leads nowhere', async () => {
  // Browsers send "empty" for a fetch by a script and "document" when somebody opens a page. Only
  // the first is cut off once the exchange is gone; the second still gets its page.
  const look = () => ask('/', { 'sec-fetch-dest': 'empty' });
  expect((await look()).status).toBe(200);
  api.isGone = true; // just now
  await expect(look()).rejects.toThrow();
  expect((await ask('/', { 'sec-fetch-dest': 'document' })).status).toBe(200);
});

test('a server that is told to end answers what is under way', async () => {
  api.answers = false;
  const answer = read('/api/v1/trades', { cookie: 'linh' });
  // Waits until the request has reached the exchange; otherwise the server might close before
  // anything is under way.
  while (!api.asked.some(({ url }) => url === '/api/v1/trades')) await new Promise(resolve => setTimeout(resolve, 5));
  const closed = site.close();
  // New visitors are turned away at once, though the held request is still open.
  await expect(read('/health')).rejects.toThrow();
  answerAgain();
  expect(await answer).toBe('linh');
  await closed;
});

test('search engines are asked to come again for a list of pages while the exchange is away', async () => {
  // A server of its own, pointed at a port where no exchange listens. afterEach doesn't know it,
  // so the test closes it itself.
  const alone = await openServer({
    port: 0,
    pages,
    settings: {},
    api: 'http://localhost:9',
    address: 'https://v.example',
  });
  const { status } = await fetch(`http://localhost:${alone.port}/sitemap.xml`);
  await alone.close();
  expect(status).toBe(503);
});
