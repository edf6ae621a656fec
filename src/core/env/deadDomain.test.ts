/*
 * Plays a domain that stops answering, with a fake fetch and a fake clock. Importing deadDomain is
 * what sets its watch over requests, so the first test must run before the describe block loads
 * the module.
 */
import { get, post, setApiAddress } from '@/core/http';

jest.mock('@/platform/remoteConfig', () => ({
  getAvailableDomains: () => ['https://first.test', 'https://second.test'],
}));

const asked: string[] = [];

/** The second domain answers at once; the first does what the test says. */
function play(first: () => Promise<Response>) {
  globalThis.fetch = jest.fn(async (address: string) => {
    asked.push(address);
    return address.startsWith('https://second.test') ? new Response('{}') : first();
  }) as unknown as typeof fetch;
}

beforeEach(() => {
  jest.useFakeTimers();
  asked.length = 0;
  // A test may end with requests going to the second domain, so each one starts again from the
  // first.
  setApiAddress('https://first.test');
});
afterEach(() => jest.useRealTimers());

test('what the first screen asked before anybody knew other domains is looked after too', async () => {
  play(() => new Promise(() => {}));
  const answered = jest.fn();
  get('/api/v1/offers').then(answered);
  await jest.advanceTimersByTimeAsync(2000);
  await import('./deadDomain');
  // The five seconds of silence count from the sending, not from the import: 3000 ms are left
  // here, and the rest is room for the search.
  await jest.advanceTimersByTimeAsync(7000);
  expect(answered).toHaveBeenCalledTimes(1);
});

describe('once they are known', () => {
  beforeAll(() => import('./deadDomain'));

  test('a domain that refuses while the app is open is left after two commands without an answer', async () => {
    play(() => Promise.reject(new TypeError('Network request failed')));
    for (const _ of ['one lost answer says little', 'two are a pattern', 'now from elsewhere']) {
      post('/api/v1/trades').catch(() => {});
      // The second refusal brings the count to 2 and starts the search, which needs this time to
      // finish before the third command.
      await jest.advanceTimersByTimeAsync(100);
    }
    expect(asked.at(-1)).toBe('https://second.test/api/v1/trades');
  });

  test.each([
    ['falls silent', () => new Promise<Response>(() => {})],
    ['breaks off', () => Promise.reject(new TypeError('Network request failed'))],
  ])('where a domain %s, a question is asked again elsewhere, and a command never', async (_, first) => {
    play(first);
    const answered = jest.fn();
    get('/api/v1/offers').then(answered);
    post('/api/v1/trades').catch(() => {});
    await jest.advanceTimersByTimeAsync(9000);
    expect(answered).toHaveBeenCalledTimes(1);
    expect(asked.filter(address => address.endsWith('/trades'))).toEqual(['https://first.test/api/v1/trades']);
  });
});
