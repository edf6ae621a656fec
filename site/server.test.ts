import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { type AddressInfo, connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { openServer } from './server';

/** The exchange's servers, as short as a page about the company needs them. */
const api = { answers: true, asked: [] as IncomingMessage[], waiting: [] as (() => void)[] };
const answerAgain = () => {
  api.answers = true;
  for (const go of api.waiting.splice(0)) go();
};
const env = { serverEnv: { current_country: 'vn', current_currency: 'vnd' }, coinCurrencyConfig: {} };
const exchange = createServer(async (request: IncomingMessage, response: ServerResponse) => {
  api.asked.push(request);
  if (!api.answers) await new Promise<void>(go => api.waiting.push(go));
  if (request.url?.startsWith('/api/'))
    return response.setHeader('set-cookie', 'session=new').end(request.headers.cookie ?? 'null');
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
  writeFileSync(join(pages, 'firstPage.html'), '<h1>{{title}}</h1>');
  await new Promise<void>(resolve => void exchange.listen(0, resolve));
});
beforeEach(async () => {
  Object.assign(api, { answers: true, asked: [] });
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

  answerAgain();
  expect(await read('/home/vn/products')).toContain('<h1>');
});

test('one question serves all who open a page at once, asked as nobody, and in the name that the settings give', async () => {
  const visits = ['linh', 'chidi', 'thandi'].map(name =>
    read('/home/vn/products', { cookie: `session=${name}`, 'x-forwarded-host': 'evil.example' }),
  );
  const [first, ...others] = await Promise.all(visits);
  expect(others).toEqual([first, first]);
  expect(first).toContain('https://v.example/home/vn/products');
  expect(first).not.toContain('evil');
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

test('no way of writing an address leads to another server', async () => {
  const { port } = exchange.address() as AddressInfo;
  const line = connect(site.port, 'localhost');
  line.end(`GET 0://evil.example/api/v1/a HTTP/1.1\r\nHost: v.example\r\nConnection: close\r\n\r\n`);
  line.resume();
  await new Promise(resolve => line.on('close', resolve));
  await ask('//evil.example/api/');
  for (const { headers } of api.asked) expect(headers.host).toBe(`localhost:${port}`);
});

test('a page that looks for another address of the exchange hears when this one leads nowhere', async () => {
  const look = () => ask('/', { 'sec-fetch-dest': 'empty' });
  expect((await look()).status).toBe(200);
  await site.close();
  site = await openServer({ port: 0, pages, settings: {}, api: 'http://localhost:1' });
  await expect(look()).rejects.toThrow();
  expect((await ask('/', { 'sec-fetch-dest': 'document' })).status).toBe(200);
});

test('a server that is told to end answers what is under way', async () => {
  api.answers = false;
  const answer = read('/api/v1/trades', { cookie: 'linh' });
  while (!api.asked.some(({ url }) => url === '/api/v1/trades')) await new Promise(resolve => setTimeout(resolve, 5));
  const closed = site.close();
  await expect(read('/health')).rejects.toThrow();
  answerAgain();
  expect(await answer).toBe('linh');
  await closed;
});
