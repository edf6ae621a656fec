/*
 * Runs the whole App on a fake network and a fake clock, to see that it opens when domains are
 * dead, slow or silent. Each test says which domains are reachable and how long answers take; the
 * fake fetch reads both at every request. The tests then move the clock and look for Home, which
 * stands for a finished load.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { setEnvConfig } from '@/core/env/globals';
import { appAsyncStorage } from '@/platform/storage';
import { rollbackOldVersion } from '@/platform/updates';
import { App } from './App';

/**
 * Jest lifts jest.mock above the imports and lets its factory use outside variables whose names
 * begin with "mock". Root calls this one through an arrow, so it is read only when drawn.
 */
const mockHome = () => <Text>Home</Text>;
jest.mock('./faces/phone', () => ({ face: { Root: () => mockHome(), features: [], open: async () => {} } }));
jest.mock('@/platform/remoteConfig', () => ({
  getAvailableDomains: () => ['https://first.test', 'https://second.test', 'https://third.test'],
}));
jest.mock('@/platform/updates', () => ({
  rollbackOldVersion: jest.fn(async () => {}),
  getInstalledUpdate: async () => undefined,
  listenPendingUpdate: () => () => {},
}));

/**
 * Not reset between tests, unlike delay and asked, so each test sets its own.
 */
let reachable: string[] = [];
/** How long an answer takes, in ms. */
let delay = (_address: string) => 0;
const asked: string[] = [];

beforeEach(() => {
  jest.useFakeTimers();
  // Without current_country, load.ts counts the environment as not loaded and has to ask for it.
  setEnvConfig({ serverEnv: {} });
  delay = () => 0;
  asked.length = 0;
  globalThis.fetch = jest.fn(async (address: string) => {
    asked.push(address);
    // The delay comes before the refusal, so a dead domain takes its time to fail, too.
    await new Promise(resolve => setTimeout(resolve, delay(address)));
    if (!reachable.some(domain => address.startsWith(domain))) throw new TypeError('Network request failed');
    return new Response(JSON.stringify({ serverEnv: { current_country: 'vn' } }));
  }) as unknown as typeof fetch;
});
afterEach(() => jest.useRealTimers());

/**
 * The async variant lets promises settle between timers, so a chain of requests, pauses and
 * retries moves on.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test('when the known domain is dead, the first one that answers opens the app and is kept', async () => {
  reachable = ['https://second.test', 'https://third.test'];
  await appAsyncStorage.setItem('active_domain', 'https://first.test');
  render(<App />);
  await wait(2500);
  expect(screen.getByText('Home')).toBeOnTheScreen();
  expect(await appAsyncStorage.getItem('active_domain')).toBe('https://second.test');
});

test('when nobody answers, one can try again; a second failure gives up the installed update', async () => {
  reachable = [];
  render(<App />);
  await wait(10_000);
  expect(screen.getByText('Network request failed!')).toBeOnTheScreen();

  const tryAgain = async () => {
    asked.length = 0;
    const button = screen.getByRole('button');
    fireEvent.press(button);
    // The second press must not start another load: the count below would exceed two.
    fireEvent.press(button);
    await wait(10_000);
  };
  await tryAgain();
  expect(asked.filter(address => address.includes('env-config'))).toHaveLength(2); // two tries of one load
  expect(rollbackOldVersion).not.toHaveBeenCalled();
  await tryAgain();
  expect(rollbackOldVersion).toHaveBeenCalledTimes(1);

  reachable = ['https://first.test', 'https://second.test'];
  await tryAgain();
  expect(screen.getByText('Home')).toBeOnTheScreen();
});

test('the app opens by itself when the line is back', async () => {
  reachable = [];
  render(<App />);
  await wait(30_000);
  expect(screen.getByText('Network request failed!')).toBeOnTheScreen();
  reachable = ['https://second.test'];
  // The pauses between looks for a server grow from 2 to at most 16 seconds, so 20 seconds leave
  // room for another look.
  await wait(20_000);
  expect(screen.getByText('Home')).toBeOnTheScreen();
});

test.each([
  ['a line', /./, 3000],
  ['a server', /env-config/, 3000],
  ['a busy server', /env-config/, 8000],
  ['a server that nobody expects any more', /env-config/, 25_000],
])('%s that is slower than our patience opens the app all the same', async (_, slow, takes) => {
  reachable = ['https://first.test'];
  await appAsyncStorage.setItem('active_domain', 'https://first.test');
  // /./ slows every address down; /env-config/ leaves the other requests without delay.
  delay = address => (slow.test(address) ? takes : 0);
  render(<App />);
  await wait(takes + 3000);
  expect(screen.getByText('Home')).toBeOnTheScreen();
});

test('a network that swallows what is sent to one domain keeps nobody from the next', async () => {
  reachable = ['https://second.test'];
  await appAsyncStorage.setItem('active_domain', 'https://first.test');
  // The test lasts 5.5 seconds, so within it the other domains neither answer nor fail.
  delay = address => (address.includes('second') ? 0 : 60_000);
  render(<App />);
  await wait(2000); // the first domain's time
  expect(screen.queryByText('Home')).toBeNull();
  await wait(3500);
  expect(screen.getByText('Home')).toBeOnTheScreen();
});
