/*
 * Runs the price alert page as its reader meets it: text is typed and buttons are pressed, then
 * the checks look at the screen and at the requests that went out. `open` sets the market and the
 * server's answers first, renders with nobody logged in, and then sets a user, which makes
 * `OwnAlerts` mount the page. A test gives the answer for a write before the press that causes it.
 * `sent` leaves out the GETs of loading, so creating, switching and deleting can be compared in
 * the order in which they were asked for.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { locationSlice } from '@/core/location';
import { useIsLoggedIn } from '@/core/session';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { setToaster } from '@/core/toast';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openWalletMarket } from '@/testing/wallet';
import PriceAlertPage, { features } from '.';
import type { KeptPriceAlert } from './records';

const PATH = '/api/v1/price_alerts';
/**
 * By default an alert that is on and has not fired: it waits for 2,000,000,000 while the coin
 * costs 1,250,000,000. The market amount is text here, as a kept record may have it, while the
 * page sends a number.
 */
const alert = (facts: Partial<KeptPriceAlert> = {}): KeptPriceAlert => ({
  id: 1,
  active: true,
  coin_currency: 'btc',
  fiat_currency: 'vnd',
  price_type: 'price_rises_above',
  fiat_amount: 2_000_000_000,
  market_fiat_amount: '1250000000',
  created_at: 1,
  triggered_at: null,
  ...facts,
});

/**
 * The page must not mount before there is a user, because the channel it listens on is named after
 * the user's id.
 */
const OwnAlerts = () => useIsLoggedIn() && <PriceAlertPage />;

/** One BTC costs 1,250,000,000 VND. */
async function open(kept: KeptPriceAlert[] = []) {
  openWalletMarket();
  server.answers(PATH, { price_alerts: kept });
  const coins = [
    { currency: 'btc', name: 'Bitcoin' },
    { currency: 'eth', name: 'Ethereum' },
  ];
  server.answers(`${PATH}/coins`, { coins });
  const base = [sessionFeature, socketFeature, { slices: [locationSlice] }];
  const { store } = renderApp(<OwnAlerts />, ...base, ...features);
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  await screen.findByText('1,250,000,000 VND');
  return store;
}
const create = () => screen.getByRole('button', { name: 'Create price alert' });
const field = () => screen.getByTestId('alert-price-input');
/**
 * The awaited async `act` lets updates that follow the typing settle before the next line looks at
 * the button.
 */
const type = (text: string) => act(async () => fireEvent.changeText(field(), text));
const sent = () => server.requests.filter(({ method }) => method !== 'GET');

// Both prices lie 50,000,000 from the market price of 1,250,000,000, one above it and one below.
test.each([
  ['1300000000', 'price_rises_above'],
  ['1200000000', 'price_drops_to'],
])('the typed price decides what is waited for: at %s it %s', async (text, price_type) => {
  await open();
  const fiat_amount = Number(text);
  server.answers(PATH, alert({ price_type: price_type as 'price_drops_to', fiat_amount }), { method: 'POST' });
  await type(text);
  // Pressed twice on purpose: `toMatchObject` also compares the length of an array, so a second
  // POST would fail the check on `sent()` below.
  fireEvent.press(create());
  fireEvent.press(create());
  // The row's texts run together without spaces. At 25,000 VND for one USDT, 1,300,000,000 VND
  // make 52,000 USDT and 1,200,000,000 make 48,000.
  expect(await screen.findByTestId('price-alert-item')).toHaveTextContent(
    /^BTC\/VND1,[23]00,000,000[45][28],000 USDT$/,
  );
  const market_fiat_amount = 1250000000;
  expect(sent()).toMatchObject([
    { body: { coin_currency: 'btc', fiat_currency: 'vnd', price_type, fiat_amount, market_fiat_amount } },
  ]);
  await waitFor(() => expect(field()).toHaveDisplayValue(''));
  expect(create()).toBeDisabled();
});

test('no alert waits for nothing, or for what the coin costs already', async () => {
  await open();
  // Empty, zero and exactly the market price are refused; one VND more, as typed after the loop,
  // is enough.
  for (const text of ['', '0', '1250000000']) {
    await type(text);
    expect(create()).toBeDisabled();
  }
  await type('1250000001');
  expect(create()).toBeEnabled();
});

test('a refused alert leaves the typed price, and says why', async () => {
  await open();
  // Only the POST is refused. The GET on the same path has its own answer from `open`.
  server.refuses(PATH, 'You have ten already.', { method: 'POST' });
  await type('1300000000');
  fireEvent.press(create());
  expect(await screen.findByText('You have ten already.')).toBeOnTheScreen();
  expect(field()).toHaveDisplayValue('1,300,000,000');
  expect(create()).toBeEnabled();
});

test('an alert that fires goes off by itself; one that could not be switched on stays off', async () => {
  const store = await open([alert()]);
  const show = jest.fn();
  setToaster({ show, hide: jest.fn() });
  const toggle = () => screen.getByTestId('alert-price-active-switch');
  const isOn = () => toggle().props.on;
  await waitFor(toggle);
  expect(isOn()).toBe(true);

  // The 3 is the id of the user that `open` logs in. An event for this channel reaches `follow`,
  // which puts the changed alert into the slice.
  const data = { channel: '3:price_alerts', event: 'updated', price_alert: alert({ active: false }) };
  act(() => void store.dispatch(socketMessageReceived({ eventFullName: 'socket:3:price_alerts:updated', data })));
  expect(isOn()).toBe(false);

  // The switch shows the wanted state at once and takes it back when the server refuses. `toggle`
  // puts the error action before it raises the toast, so the switch can be checked right after the
  // toast was seen.
  server.refuses(`${PATH}/1/enable`, 'Not now.', { method: 'POST' });
  fireEvent(toggle(), 'valueChange', true);
  expect(isOn()).toBe(true);
  await waitFor(() => expect(show).toHaveBeenCalledWith('Not now.', expect.anything()));
  expect(isOn()).toBe(false);
});

test('a second tap on the bin does not meet the next alert', async () => {
  await open([alert({ id: 1 }), alert({ id: 2 })]);
  // Both deletions would succeed, so a tap that reached the second alert would show up in
  // `sent()`.
  for (const id of [1, 2]) server.answers(`${PATH}/${id}`, true, { method: 'DELETE' });
  const rows = await screen.findAllByTestId('price-alert-item');
  const tap = () => {
    const [bin] = screen.getAllByLabelText(/^Delete: /);
    return act(async () => void (bin && fireEvent.press(bin)));
  };
  // The first row stays in place for a while after its bin was hit, so the second tap finds the
  // same bin again and must not send anything.
  await tap();
  await tap();
  await waitFor(() => expect(screen.getAllByTestId('price-alert-item')).toHaveLength(rows.length - 1));
  expect(sent()).toMatchObject([{ method: 'DELETE', path: `${PATH}/1` }]);

  // And one that was hit by mistake can be had back.
  server.answers(PATH, alert({ id: 3 }), { method: 'POST' });
  fireEvent.press(screen.getByRole('button', { name: 'Undo' }));
  await waitFor(() => expect(screen.getAllByTestId('price-alert-item')).toHaveLength(rows.length));
  // Undo makes a new alert from the deleted one, here with id 3, as the second write after the
  // DELETE. Its success clears `deleted` in the slice, and the button goes with it.
  expect(sent()[1]).toMatchObject({ method: 'POST', path: PATH, body: { fiat_amount: alert().fiat_amount } });
  expect(screen.queryByRole('button', { name: 'Undo' })).toBeNull();
});

test('an alert that was off when it was deleted comes back off', async () => {
  await open([alert({ active: false })]);
  server.answers(`${PATH}/1`, true, { method: 'DELETE' });
  server.answers(PATH, alert({ id: 3 }), { method: 'POST' });
  server.answers(`${PATH}/3/disable`, alert({ id: 3, active: false }), { method: 'POST' });
  fireEvent.press(await screen.findByLabelText(/^Delete: /));
  fireEvent.press(await screen.findByRole('button', { name: 'Undo' }));
  // A new alert comes back switched on, so a third request has to switch it off, under the new id
  // 3 and not the old 1.
  await waitFor(() => expect(sent().map(({ path }) => path)).toEqual([`${PATH}/1`, PATH, `${PATH}/3/disable`]));
  expect(screen.getByTestId('alert-price-active-switch').props.on).toBe(false);
});

test('another coin is found by its code, and has its own price', async () => {
  await open();
  fireEvent.press(screen.getByTestId('price-alert-coin'));
  fireEvent.changeText(screen.getByTestId('search-coin'), 'eth');
  expect(screen.queryByTestId('btc-item')).toBeNull();
  fireEvent.press(within(screen.getByTestId('eth-item')).getByText('Ethereum'));
  // The rate in the slice still belongs to BTC and does not count for ETH, so no price shows until
  // one for ETH was looked up.
  expect(screen.getByText('--')).toBeOnTheScreen();
  expect(await screen.findByText('50,000,000 VND')).toBeOnTheScreen();
});
