/*
 * Checks what callers of the request functions get when an answer is refused, unreadable, cut off
 * or missing, and how addresses are put together. The test server answers by path; where a raw
 * response is needed, a test replaces the global fetch itself. The last test runs the saga
 * postOnce up to its question about the outcome.
 */
import { runSaga } from 'redux-saga';
import { loadWords } from '@/i18n';
import { server } from '@/testing/server';
import { ApiError, get, post, postOnce, segment } from '.';

test('a refusal carries what the server said; a machine in between says nothing to the user', async () => {
  const said = { message: 'Too little', error_code: 'too_little', least_amount: '5' };
  server.answers('/api/v1/offers', said, { method: 'POST', status: 422 });
  const refusal = { name: 'ApiError', message: 'Too little', status: 422, error_code: 'too_little' };
  await expect(post('/api/v1/offers', {})).rejects.toMatchObject({ ...refusal, answer: { least_amount: '5' } });

  // HTML does not parse as JSON, so the message stays empty for failureOf to fill, while the
  // status is kept.
  globalThis.fetch = async () => new Response('<h1>Bad gateway</h1>', { status: 502 });
  await expect(get('/api/v1/offers')).rejects.toMatchObject({ message: '', status: 502 });
});

test('without an answer there is no status, so that nobody is signed out by a lost connection', async () => {
  server.isAway();
  const error = await get('/api/v1/users/me').catch((problem: ApiError) => problem);
  expect(error).toBeInstanceOf(ApiError);
  expect((error as ApiError).status).toBeUndefined();
});

test('an answer that breaks off behind its head is no success; one that says it is empty is', async () => {
  globalThis.fetch = async () => new Response('', { status: 200 });
  await expect(post('/api/v1/trades', {})).rejects.toMatchObject({ status: undefined });
  // An empty text with status 200 counts as cut off unless the length is declared as 0.
  globalThis.fetch = async () => new Response('', { status: 200, headers: { 'content-length': '0' } });
  await expect(post('/api/v1/trades', {})).resolves.toBeUndefined();
});

test('queries join what the path already asks, and parts of a path cannot leave it', async () => {
  server.answers('/api/v1/posts?is_requester=true&ids%5B%5D=1&ids%5B%5D=2', true);
  expect(await get('/api/v1/posts?is_requester=true', { ids: [1, 2], page: undefined })).toBe(true);
  expect(segment('../me?x')).toBe('..%2Fme%3Fx');
  // Percent-encoding leaves dots alone, and a bare .. would make this address /api/me.
  expect(new URL(`https://exchange.test/api/users/${segment('..')}/me`).pathname).toMatch(/^\/api\/users\//);
});

test.each([
  ['/api/v1/coin_withdrawals', true],
  ['/api/v1/fiat_deposits/7/confirm_money_sent?currency=vnd', false],
])(
  'a lost command to %s was not carried out; that nothing was done reads who has not paid yet: %s',
  async (path, isTold) => {
    await loadWords('coreStatuses');
    server.isAway();
    const away = globalThis.fetch;
    // The command finds no server, but the question about its key gets {}: without an answer in
    // it, the command was not carried out. postOnce then throws the first error, reworded only if
    // followsPayment does not match the path, as it does for confirm_money_sent.
    globalThis.fetch = async (...asked) => (`${asked[0]}`.endsWith('/outcome') ? new Response('{}') : away(...asked));
    const error = await runSaga({ onError: () => {} }, postOnce, path, {})
      .toPromise()
      .catch((problem: ApiError) => problem);
    expect(error).toBeInstanceOf(ApiError);
    expect((error as ApiError).message.includes('nothing was done')).toBe(isTold);
  },
);
