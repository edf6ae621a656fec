/*
 * Plays the part of a web page against InAppBrowser, then tests the helpers that build replies.
 * The mocked page leaves its callbacks in mockPage, through which a test speaks as the page or
 * makes it fail. Answers arrive as script text at the shared inject mock, and callbackOf runs that
 * text to see what the page would be given.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useImperativeHandle } from 'react';
import { Text } from 'react-native';
import type { WebPageProps } from '@/platform/webPageRecord';
import { renderApp } from '@/testing/renderApp';
import { InAppBrowser } from './InAppBrowser';
import { replyScript, resolved } from './messages';

const mockPage = { say: (_text: string, _from: string) => {}, inject: jest.fn(), fail: () => {} };
function MockWebPage({ ref, onMessage, onFail, address }: WebPageProps) {
  useImperativeHandle(ref, () => ({ inject: mockPage.inject, goBack: () => false, say: jest.fn(), reload: jest.fn() }));
  // Set again on each render, so that a test reaches the latest callbacks; before the first render
  // they do nothing.
  mockPage.say = (text, from) => onMessage?.(text, from);
  mockPage.fail = () => onFail?.();
  return <Text>{address}</Text>;
}
jest.mock('@/platform/WebPage', () => ({ WebPage: (props: WebPageProps) => <MockWebPage {...props} /> }));
jest.mock('@/platform/viewCapture', () => ({ captureView: async () => Promise.reject(new Error('No picture')) }));

const site = 'https://game.test/start';
/**
 * The data is JSON text inside JSON, since readData parses it a second time. The async act gives
 * the handlers' promises time to settle.
 */
const say = (event: string, data: object | undefined, responseId?: string, from = site) =>
  act(async () => mockPage.say(JSON.stringify({ event, data: data && JSON.stringify(data), responseId }), from));

/** What the page's own callback is given, when the app's script runs there. */
function callbackOf(script: string) {
  const callbackEvent = jest.fn();
  new Function('window', script)({ VantorixBrowser: { callbackEvent } });
  return callbackEvent.mock.calls[0];
}

// The mock outlives a test, and old calls would upset not.toHaveBeenCalled and lastCall.
beforeEach(() => mockPage.inject.mockClear());

test('a page names itself and gets answers; messages of other sites and without a name to answer to count for nothing', async () => {
  renderApp(<InAppBrowser url={site} />);
  await say('config', { title: 'Nobody' });
  await say('config', { title: 'Stranger' }, 'r1', 'https://stranger.test/');
  // Neither message changed the title: the first has no responseId, the second comes from another
  // site.
  expect(screen.getByText('game.test')).toBeOnTheScreen();

  await say('config', { title: 'Lucky draw' }, 'r2');
  expect(screen.getByText('Lucky draw')).toBeOnTheScreen();
  expect(mockPage.inject).not.toHaveBeenCalled();

  await say('language', undefined, 'r3');
  expect(callbackOf(mockPage.inject.mock.lastCall[0])).toEqual(['r3', { type: 'resolve', payload: { string: 'en' } }]);
  await say('shareScreen', {}, 'r4');
  expect(callbackOf(mockPage.inject.mock.lastCall[0])).toEqual(['r4', { type: 'reject', message: 'No picture' }]);
});

test('a page that cannot be reached can be tried again, and left', () => {
  renderApp(<InAppBrowser url={site} hideNavBar />);
  act(() => mockPage.fail());
  expect(screen.queryByText(site)).toBeNull();
  expect(screen.getByRole('button', { name: 'Close' })).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(screen.getByText(site)).toBeOnTheScreen();
});

// The last two rows differ because typeof null is 'object', so null is wrapped, while undefined
// leaves the payload empty.
test.each([
  [5, { number: 5 }],
  [true, { boolean: true }],
  [undefined, {}],
  [null, { object: null }],
])('a handler that gives %p answers %p', (result, payload) => {
  expect(resolved(result)).toEqual({ type: 'resolve', payload });
});

test('nothing that a page sends runs as a script when it comes back', () => {
  const evil = `');window.stolen=1;('\\\n</script>\u2028`;
  const script = replyScript(evil, resolved(evil));
  expect(script).not.toContain('<');
  expect(callbackOf(script)).toEqual([evil, { type: 'resolve', payload: { string: evil } }]);
});

test('a page that does not listen for answers suffers no harm', () => {
  // This window has no VantorixBrowser, so the && chain stops before the call.
  expect(() => new Function('window', replyScript('r', resolved(1)))({})).not.toThrow();
});
