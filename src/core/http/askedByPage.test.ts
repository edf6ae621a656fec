/*
 * Checks when an answer fetched ahead of need may stand in for a new request. The tests put
 * promises under full addresses on the global object, or call askEarly, and then see which body
 * get gives: the early one or the server's present one. A command must end the use of both kinds.
 */
import { server } from '@/testing/server';
import { askEarly, get, post } from '.';

jest.mock('@/platform/askedByPage', () => jest.requireActual('@/platform/askedByPage.web'));

const page = globalThis as { askedByPage?: Record<string, Promise<Response>> };
const path = '/api/v1/offers';
const address = `https://exchange.test${path}`;
const answer = (body: unknown, status = 200) => Promise.resolve(new Response(JSON.stringify(body), { status }));

beforeEach(() => server.answers(path, 'asked now'));

test('what the page has asked is taken over once', async () => {
  page.askedByPage = { [address]: answer('asked before') };
  expect([await get(path), await get(path)]).toEqual(['asked before', 'asked now']);
});

test.each([
  ['has no answer', () => Promise.reject(new TypeError('Failed to fetch'))],
  ['was refused', () => answer({ message: 'Not yet' }, 503)],
])('a request of the page that %s is sent again', async (_, failure) => {
  page.askedByPage = { [address]: failure() };
  expect(await get(path)).toBe('asked now');
});

test.each([
  ['a command', () => post('/api/v1/session')],
  [
    'a question that the page did not expect, as in another language',
    () => get('/frontend-api/betakiro/env-config?locale=vi'),
  ],
])('after %s its answers are out of date', async (_, change) => {
  page.askedByPage = { [address]: answer('asked before') };
  // Only that the request went out matters here, so its own failure is swallowed.
  await change().catch(() => {});
  expect(await get(path)).toBe('asked now');
});

test('what the app asked early is out of date after a command, too', async () => {
  server.answers('/api/v1/session', true, { method: 'POST' });
  await askEarly(path);
  server.answers(path, 'another user');
  // For five seconds after it came, the early answer is given to whoever asks, so the server's new
  // one stays unseen until the POST empties the map.
  expect(await get(path)).toBe('asked now');
  await post('/api/v1/session');
  expect(await get(path)).toBe('another user');
});
