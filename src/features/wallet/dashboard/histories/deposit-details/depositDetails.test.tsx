/*
 * Opens the details page with its real feature and a fake server, and checks the link, the notice
 * about small deposits and the change from one deposit to another. The helper open renders deposit
 * 15 and returns a function that moves the same page to another id, keeping the store. Links are
 * caught by a small routine instead of being opened.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { NativeAppActions } from '@/core/app-state/actions';
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import type { Location } from '@/core/location/records';
import { PageLocation } from '@/navigation/location/PageLocation';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openWalletMarket } from '@/testing/wallet';
import { DepositCoinDetailsContainer } from './DepositCoinDetailsContainer';
import { depositCoinDetailsFeature } from './feature';

/**
 * An address of this shape is used on Ethereum as well as on BSC, so the network field has to
 * decide which explorer is right.
 */
const deposit = {
  id: 15,
  coin_currency: 'usdt',
  coin_address: '0x52908400098527886E0F7030069857D2E4169EE7',
  coin_amount: '25',
  created_at_timestamp: 1,
  status: 'verified',
  network: 'BSC',
  tx_hash: '0xab12',
};

const pageOf = (id: number) => (
  <PageLocation value={{ payload: { id } } as unknown as Location}>
    <DepositCoinDetailsContainer />
  </PageLocation>
);

/**
 * Shared by the tests in this file; the exact comparison in the first test holds because nothing
 * was opened before it.
 */
const opened: unknown[] = [];
const watchLinks = function* () {
  yield* takeEvery(NativeAppActions.openLinkInApp, ({ payload }) => void opened.push(payload));
};

function open(min_deposits = {}) {
  openWalletMarket();
  // Changes the shared configuration, so each call sets the minimums anew; without an argument it
  // clears those of an earlier test.
  Object.assign(COIN_CURRENCY_CONFIG, { min_deposits });
  const { rerender, store } = renderApp(pageOf(15), depositCoinDetailsFeature, { routines: { watchLinks } });
  const { Provider } = jest.requireActual<typeof import('react-redux')>('react-redux');
  // Rerendering replaces the whole tree, so the provider has to be given again. With the same
  // store, deposit 15 is still in the state when the next id opens.
  return (id: number) => rerender(<Provider store={store}>{pageOf(id)}</Provider>);
}

test('the transaction leads to the explorer of its own network, which the address alone does not tell', async () => {
  server.answers('/api/v1/coin_deposits/15', deposit);
  open();
  expect(await screen.findByText('25.00 USDT')).toBeOnTheScreen();
  expect(screen.getByText('Verified')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('link', { name: '0xab12' }));
  expect(opened).toEqual(['https://bscscan.com/tx/0xab12']);
});

test('a deposit that was too small to count says so, and a tag stands apart from its address', async () => {
  // Made to meet both conditions of the notice: the status is illegal, and 0.5 is below the
  // minimum of 2 set further down.
  const xrp = {
    ...deposit,
    coin_currency: 'xrp',
    coin_address: 'rhxB?dt=50804',
    coin_amount: '0.5',
    status: 'illegal',
  };
  server.answers('/api/v1/coin_deposits/15', { ...xrp, network: 'xrp' });
  open({ xrp: '2' });
  expect(await screen.findByText('50804')).toBeOnTheScreen();
  expect(screen.getByText('rhxB')).toBeOnTheScreen();
  expect(screen.getByText(/^Deposit at least/)).toHaveTextContent(/below 2 XRP won't be credited/);
});

test('a deposit that could not be loaded can be asked for again, and no other one stands in its place', async () => {
  // Without a network and a hash, their labels must be missing too, not just their values.
  server.answers('/api/v1/coin_deposits/15', { ...deposit, network: undefined, tx_hash: undefined });
  const goTo = open();
  await screen.findByText('25.00 USDT');
  expect(screen.queryByText(/^(Network|Transaction):$/)).toBeNull();

  // Refused before the page moves on, so the load that the new id causes is the one that fails.
  // The amount of deposit 15 must be gone by then.
  server.refuses('/api/v1/coin_deposits/16', 'Closed for an hour.');
  goTo(16);
  expect(await screen.findByText('Closed for an hour.')).toBeOnTheScreen();
  expect(screen.queryByText('25.00 USDT')).toBeNull();
  // Another amount than before, so that "7.00 USDT" can only come from the second try for deposit
  // 16.
  server.answers('/api/v1/coin_deposits/16', { ...deposit, id: 16, coin_amount: '7' });
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('7.00 USDT')).toBeOnTheScreen();
});
