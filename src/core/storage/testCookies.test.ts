/*
 * Runs storing, retrieving and clearing against mocked cookies, first with a localhost address,
 * then with another host.
 */
import { setApiAddress } from '@/core/http/address';
import { cookies } from '@/platform/cookies';
import { clearCookiesForTest, retrieveCookiesForTest, storeCookiesForTest } from '.';

jest.mock('@/platform/target', () => ({ ...jest.requireActual('@/platform/target'), isTestEnv: true }));
jest.mock('@/platform/cookies', () => ({
  cookies: { get: jest.fn(async () => 'session=abc; seen=1'), set: jest.fn() },
}));
/**
 * The code calls `.catch` on what `set` returns, so the mock has to give a promise.
 */
const set = jest.mocked(cookies.set).mockResolvedValue();

test("a session on this machine outlives a restart by the test's tooling, a real server's does not", async () => {
  setApiAddress('http://localhost:8080');
  await storeCookiesForTest();
  await retrieveCookiesForTest();
  // The saved text is split at '; ', and the port 8080 is gone.
  expect(set.mock.calls).toEqual([
    ['http://localhost', 'session=abc'],
    ['http://localhost', 'seen=1'],
  ]);

  set.mockClear();
  await clearCookiesForTest();
  await retrieveCookiesForTest();
  setApiAddress('https://vantorix.com');
  await storeCookiesForTest();
  await retrieveCookiesForTest();
  expect(set).not.toHaveBeenCalled();
});
