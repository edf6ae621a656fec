/*
 * Runs the whole page with its store and routines against a test server. The helper `open` logs a
 * user in and mounts the page, so the answer for a position has to be set before it is called.
 * Live updates are played by dispatching the action that a socket message causes. What was sent is
 * checked in the server's list of requests, what came of it on the screen.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { useState } from 'react';
import { useIsLoggedIn } from '@/core/session';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { messagesMissed, socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openWalletMarket } from '@/testing/wallet';
import { position } from '../position/example';
import type { AmmPosition } from '../records';
import AmmPositionDetailsPage, { features } from '.';

const pathOf = (ref: string) => `/api/v1/amm_positions/${ref}`;
/**
 * At 50000 the example position earns; one test opens at 70000 to put the price outside its range.
 */
const btcPool = { id: 1, token0: 'btc', token1: 'usdt', price: '50000', current_tick: 108200 };

async function open(ref = 'POOL7', price = '50000') {
  openWalletMarket({ campaign_liquidity_dual_earning_bonus_apr_countries: { vn: 0.02 } });
  server.answers('/api/v1/amm_pools', { amm_pools: [{ ...btcPool, price }] });
  // Page puts the real function here when it renders.
  let goTo = (_: string) => {};
  const Page = () => {
    const [shown, setShown] = useState(ref);
    goTo = next => act(() => setShown(next));
    // Nothing is mounted before the login, so the page's first requests are made for a known user.
    return useIsLoggedIn() && <AmmPositionDetailsPage match={{ params: { ref: shown } }} location={{} as never} />;
  };
  const { store } = renderApp(<Page />, sessionFeature, socketFeature, ...(features ?? []));
  // The id is the 3 in the channel name that `hear` uses below.
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  // Sends the full example position with these facts laid over it. Facts from an earlier call are
  // not kept, so each call must name all that differs from the example.
  const hear = (facts: Partial<AmmPosition>) => {
    const data = { channel: '3:amm_positions', event: 'update', ...position(facts) };
    act(() => void store.dispatch(socketMessageReceived({ eventFullName: 'socket:3:amm_positions:update', data })));
  };
  // Wrapped, because Page assigns a new `goTo` at each render and a plain reference would keep an
  // old one.
  return { store, hear, goTo: (next: string) => goTo(next) };
}
const status = () => screen.getByTestId('amm-position-status');
/**
 * Repeated requests stay in the list, so comparing it whole also proves that nothing was sent
 * twice.
 */
const sent = (method: string) => server.requests.filter(one => one.method === method).map(({ path }) => path);

test('everything is taken out once, to the last digit, and the page follows it into the wallet', async () => {
  server.answers(pathOf('POOL7'), position());
  server.answers(`${pathOf('POOL7')}/remove`, true, { method: 'PUT', delay: 20 });
  const { hear } = await open();
  fireEvent.press(await screen.findByRole('button', { name: 'Take out' }));
  const dialog = within(screen.getByTestId('remove-amm-position'));
  expect(dialog.getByText('0.00100003 BTC')).toBeOnTheScreen();
  expect(dialog.getByText('50.35 USDT')).toBeOnTheScreen();
  expect(dialog.getByText('100.35 USD')).toBeOnTheScreen();
  fireEvent.press(dialog.getByTestId('dialog-confirm'));
  await waitFor(() => expect(sent('PUT')).toEqual([`${pathOf('POOL7')}/remove`]));
  // The request alone does not change the status; that waits for the messages below.
  expect(status()).toHaveTextContent('Earning');

  // News of another position comes first. If the slice did not compare refs, the page would now
  // show an aborted one.
  hear({ ref: 'POOL8', id: 8, status: 'aborted' });
  hear({ status: 'stopping' });
  expect(status()).toHaveTextContent('Being closed');
  hear({ status: 'stopped', stopped_at_timestamp: 9 });
  expect(screen.getByText('Your position in BTC/USDT is closed')).toBeOnTheScreen();
  // The steps exist only while the status is started.
  expect(screen.queryByRole('button', { name: 'Take out' })).toBeNull();
});

test('collecting fees waits for the position itself, and a refused one can be asked for again', async () => {
  server.answers(pathOf('POOL7'), position());
  server.refuses(`${pathOf('POOL7')}/harvest`, 'Try again soon.', { method: 'POST' });
  const { hear } = await open();
  const collect = async () => {
    fireEvent.press(await screen.findByRole('button', { name: 'Collect fees' }));
    fireEvent.press(within(screen.getByTestId('harvest-amm-position')).getByTestId('dialog-confirm'));
  };
  // Looks at the other button: taking out is disabled for as long as a harvest is marked as
  // running.
  const isWorking = () => screen.getByRole('button', { name: 'Take out' }).props.accessibilityState?.disabled;
  await collect();
  // The request has to be seen first, since the button is also enabled before anything was
  // pressed.
  await waitFor(() => expect(sent('POST')).toHaveLength(1));
  await waitFor(() => expect(isWorking()).toBeFalsy());

  server.answers(`${pathOf('POOL7')}/harvest`, true, { method: 'POST' });
  await act(() => new Promise(resolve => setTimeout(resolve, 650))); // a double press is one
  await collect();
  await waitFor(() => expect(sent('POST')).toHaveLength(2));
  // An accepted request leaves the mark standing, because the fees have not moved yet.
  expect(isWorking()).toBe(true);
  // Only the value in USD differs here. The slice compares fee0 and fee1, which are unchanged, so
  // the mark stays.
  hear({ fees_usd: '0.36' }); // it only earned some more
  expect(isWorking()).toBe(true);
  // Now the fees have dropped, which clears the mark. With both at 0 there is also nothing left to
  // collect, so that button is disabled for another reason than before.
  hear({ fee0: '0', fee1: '0', fees_usd: '0' });
  expect(isWorking()).toBeFalsy();
  expect(screen.getByRole('button', { name: 'Collect fees' })).toBeDisabled();
});

// The label over the amounts follows the status, so the same element is read before and after the
// update.
test('coins are said to be in the pool only once they are', async () => {
  server.answers(pathOf('POOL7'), position({ status: 'starting' }));
  const { hear } = await open();
  expect(await screen.findByTestId('position-principal')).toHaveTextContent(/^Leaves your wallet/);
  hear({ status: 'started' });
  expect(screen.getByTestId('position-principal')).toHaveTextContent(/^In the pool/);
});

test('a campaign promises more for a position that earns, and for no other', async () => {
  server.answers(pathOf('POOL7'), position());
  const { hear } = await open();
  // The setting of 0.02 times 100 gives the 2 in this text.
  const promise = /you can earn an extra 2% a year/;
  expect(await screen.findByText(promise)).toBeOnTheScreen();
  // The price is still inside the range; the status alone ends the promise.
  hear({ status: 'stopping' });
  expect(screen.queryByText(promise)).toBeNull();
});

test('a position whose range the price has left does not earn, and is seen to be closed', async () => {
  server.answers(pathOf('POOL7'), position());
  const { hear } = await open('POOL7', '70000');
  await screen.findByText('Your position in BTC/USDT is open');
  expect(screen.queryByText('Earning')).toBeNull(); // nor before the price is known
  // The price comes with the list of pools, a different request from the position's, so the title
  // can be there before this status is.
  await waitFor(() => expect(status()).toHaveTextContent('Not earning'));
  expect(screen.queryByText(/you can earn an extra/)).toBeNull();
  // Being closed takes precedence over being out of range.
  hear({ status: 'stopping' });
  expect(status()).toHaveTextContent('Being closed');
});

test('one page never shows the position of another, and a lost load can be repeated', async () => {
  server.answers(pathOf('POOL7'), position());
  server.refuses(pathOf('POOL8'), 'Not there.');
  const { goTo, store } = await open();
  await screen.findByText('Your position in BTC/USDT is open');
  // Changes only the ref in the params; the page stays mounted and the store still holds the first
  // position.
  goTo('POOL8');
  // Checked without waiting: the old position has to vanish at once, not when the answer for the
  // new one comes.
  expect(screen.queryByText('Your position in BTC/USDT is open')).toBeNull();
  expect(await screen.findByText('Not there.')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Take out' })).toBeNull();

  // Replaces the refusal, so that the same request succeeds when it is repeated.
  server.answers(pathOf('POOL8'), position({ ref: 'POOL8', pool_name: 'ETH/USDT' }));
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await screen.findByText('Your position in ETH/USDT is open');
  // After a cut line it looks again by itself.
  server.answers(pathOf('POOL8'), position({ ref: 'POOL8', pool_name: 'ETH/USDT', status: 'stopped' }));
  // Nothing is pressed here: the missed messages alone must lead to a new load, which brings the
  // stopped status.
  act(() => void store.dispatch(messagesMissed()));
  expect(await screen.findByText('Your position in ETH/USDT is closed')).toBeOnTheScreen();
});

test('an address that names no position says so', async () => {
  await open('');
  expect(await screen.findByText("This page doesn't exist")).toBeOnTheScreen();
});
