/*
 * Plays the wheel against a fake server, on the website and on a phone, from the press to the gift
 * or the refusal. On a phone the web page is replaced by a stub, and the tests speak in its place
 * through the props it was given.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { WebPageProps } from '@/platform/webPageRecord';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import { features } from '.';
import { WheelPage } from './page/WheelPage';
import { WheelScreen } from './page/WheelScreen';

/**
 * The props of the last rendered `WebPage`, through which a test can send messages or report a
 * failure.
 */
let page: WebPageProps | undefined;
jest.mock('@/platform/WebPage', () => ({
  WebPage(props: WebPageProps) {
    page = props;
    return null;
  },
}));
// A fixed site address, which the senders in the phone test either match or don't.
jest.mock('@/ui/base/pictureAddress', () => ({
  addDomainIfEligible: (path: string) => `https://vantorix.test${path}`,
}));

const path = '/api/v1/lucky_wheels/solvira';
/**
 * Counts requests that reached the server, not presses.
 */
const spins = () => server.requests.filter(request => request.path === `${path}/spin`);
const spin = () => fireEvent.press(screen.getByTestId('btn-spin-wheel'));

// Every test starts with a turn; what a spin brings is up to the test.
beforeEach(() => server.answers(path, { has_turn: true }));

test('a turn is spent once, and the gift is the one that the servers drew', async () => {
  // The delay keeps the first draw open while the second press lands, which is the case that
  // `takeLeading` has to ignore.
  server.answers(`${path}/spin`, { gift: '40 USDT' }, { method: 'POST', delay: 20 });
  const { moves } = openPage({ default: WheelPage, features }, {}, {});
  expect(await screen.findByText('You have a turn today.')).toBeOnTheScreen();
  spin();
  spin();
  expect(await screen.findByTestId('wheel-gift')).toHaveTextContent('40 USDT');
  expect(spins()).toHaveLength(1);
  fireEvent.press(screen.getByText('Open wallet'));
  expect(moves).toEqual([{ type: 'root.dashboard.wallets' }]);
  // Leaving for the wallet also clears the result, so the popup doesn't stay behind.
  expect(screen.queryByTestId('wheel-gift')).toBeNull();
});

test('a gift that still asks for something is not called paid, and leads there', async () => {
  const conditions = [
    { type: 'kyc', percent: 20, met: true },
    { type: 'sale', percent: 80, met: false },
  ];
  server.answers(`${path}/spin`, { gift: '10 USDT', conditions }, { method: 'POST' });
  const { moves } = openPage({ default: WheelPage, features }, {}, {});
  spin();
  // The met part (20) is told as paid, the open part (80) as still to be earned.
  expect(await screen.findByTestId('wheel-gift-terms')).toHaveTextContent(/^20% is in your wallet.80% is yours when/);
  expect(screen.queryByText("It's in your wallet.")).toBeNull();
  fireEvent.press(screen.getByText('Sell coins for rand'));
  expect(moves).toMatchObject([{ type: 'root.swapForm' }]);
});

test.each([
  ['rejected', 'Verify your identity', 'root.kyc', undefined],
  ['awaiting_review', 'Sell coins for rand', 'root.swapForm', "We're checking your documents"],
  ['permanently_rejected', 'Sell coins for rand', 'root.swapForm', /^We can't take new documents from you/],
])('whose documents are "%s" is led to "%s"', async (doc_status, button, type, why) => {
  // With both parts open, identity comes first in the list. It is passed over for the sale when
  // the user has no documents to send, so the same gift leads to different places.
  const conditions = [
    { type: 'kyc', percent: 20, met: false },
    { type: 'sale', percent: 80, met: false },
  ];
  server.answers(`${path}/spin`, { gift: '10 USDT', conditions }, { method: 'POST' });
  const { moves } = openPage({ default: WheelPage, features }, {}, { doc_status });
  spin();
  const leadsOn = await screen.findByRole('button', { name: button });
  // The explanation is expected only where documents can't be sent now; the `rejected` user, who
  // can send new ones, must see none.
  expect(screen.queryAllByText(/documents/).map(text => text.props.children)).toEqual(
    why ? [expect.stringMatching(why)] : [],
  );
  fireEvent.press(leadsOn);
  expect(moves).toMatchObject([{ type }]);
});

test('without a turn the wheel stands still, and says why', async () => {
  // Status 403 is the one that opens the popup about turns instead of a notice.
  server.refuses(`${path}/spin`, 'No', { method: 'POST', status: 403 });
  openPage({ default: WheelPage, features }, {}, {});
  spin();
  expect(await screen.findByText('You have no turn left for now. You get a new one every day.')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('OK'));
  await waitFor(() => expect(screen.queryByTestId('wheel-no-turn')).not.toBeOnTheScreen());
  expect(screen.queryByTestId('wheel-gift')).toBeNull();
});

test('a gift that stands nowhere on the wheel was won all the same', async () => {
  // `GIFTS` has no '5 USDT', so `slotOf` picks from an empty list and gives undefined. There is no
  // slot to ride to, and the popup opens without waiting for `onWin`.
  server.answers(`${path}/spin`, { gift: '5 USDT' }, { method: 'POST' });
  openPage({ default: WheelPage, features }, {}, {});
  spin();
  expect(await screen.findByTestId('wheel-gift')).toHaveTextContent('5 USDT');
});

test('on a phone the wheel is a page of our site, which can start a spin but win nothing', async () => {
  server.answers(`${path}/spin`, { gift: '10 USDT' }, { method: 'POST' });
  openPage({ default: WheelScreen, features }, {}, {});
  const say = (text: string, from = 'https://vantorix.test/home/vn/qua-mung-chi-em') =>
    act(async () => page?.onMessage?.(text, from));
  // The first message comes from another site, and the second, though from the right one, finds no
  // gift to show. Neither may cause a request or a popup.
  await say('startSpin', 'https://elsewhere.test');
  await say('winSpinWheel');
  expect(spins()).toHaveLength(0);
  expect(screen.queryByTestId('wheel-gift')).toBeNull();

  await say('startSpin');
  // The draw has to reach the server before the page reports the end of its ride.
  await waitFor(() => expect(spins()).toHaveLength(1));
  await say('winSpinWheel');
  expect(await screen.findByTestId('wheel-gift')).toHaveTextContent('10 USDT');
});

test('a wheel that a phone cannot reach can be asked for again', async () => {
  openPage({ default: WheelScreen, features }, {}, {});
  await act(async () => page?.onFail?.());
  // Emptied so that only a newly rendered `WebPage` can fill it: that proves the retry brought the
  // page back.
  page = undefined;
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(page).toBeDefined();
});
