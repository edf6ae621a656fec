/*
 * Runs the deposit list against a fake server and a real store, with the session, socket and
 * deposit features installed. News enters either as a raw socket message, which passes through the
 * saga, or as onUpdateDeposit, which goes straight to the slice. Between them the tests cover
 * filtering by address and coin, the order and length of a page, and news that overtakes a slow
 * answer.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { locationSlice } from '@/core/location';
import { useIsLoggedIn } from '@/core/session';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openWalletMarket } from '@/testing/wallet';
import { loadDepositSuccess, onUpdateDeposit } from './actions';
import { CoinDepositHistory } from './CoinDepositHistory';
import { coinDepositFeature } from './feature';

/**
 * Mounts the list only after login, because the socket channel name is built from the user id at
 * the moment of subscribing.
 */
const OwnDeposits = () => useIsLoggedIn() && <CoinDepositHistory coinCurrency="btc" address="bc1q" />;

test('a coin that reaches the address shows by itself, and those of other addresses do not', async () => {
  setEnvConfig({
    coinCurrencyConfig: { coin_currencies: ['btc'], coin_names: {}, not_coin_modes: [], precision_digits: { btc: 8 } },
  });
  // The empty meta has no per_page, so a new deposit is added without cutting the list.
  server.answers('/api/v1/coin_deposits?page=1&address=bc1q&coin_currency=btc', { coin_deposits: [], meta: {} });
  const { store } = renderApp(<OwnDeposits />, sessionFeature, socketFeature, coinDepositFeature);
  // The defaults describe deposit 1 at the watched address; facts override them. The channel
  // starts with 3, the id of the user who logs in below, and must match what the saga subscribes
  // to.
  const arrives = (facts: object) => {
    const deposit = { id: 1, coin_currency: 'btc', coin_address: 'bc1q', created_at_timestamp: 1, ...facts };
    const data = { channel: '3:personal', event: 'event', topic: 'deposit_created', deposit };
    act(() => void store.dispatch(socketMessageReceived({ eventFullName: 'socket:3:personal:event', data })));
  };
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  // Gives the empty answer time to arrive, so that the missing list below reflects a finished
  // load.
  await act(() => new Promise(resolve => setTimeout(resolve, 20)));
  expect(screen.queryByTestId('list-coin-deposits')).toBeNull();

  // Same coin but another address, so the slice drops it; the exact text match after the next
  // message would fail if it had been added.
  arrives({ id: 2, coin_address: 'other', coin_amount: '9', status: 'pending' });
  arrives({ coin_amount: '0.03', status: 'pending' });
  expect(screen.getByTestId('list-coin-deposits')).toHaveTextContent(/^Coin deposit0\.03000000 BTC.*Pending$/);
  // The same id again: the record is replaced in place and the row changes from Pending to Done
  // instead of a second one appearing.
  arrives({ coin_amount: '0.03', status: 'processed' });
  expect(screen.getByTestId('list-coin-deposits')).toHaveTextContent(/Done$/);
});

test('a wallet lists its deposits page by page: news come on top of the first, and a full page keeps its length', async () => {
  openWalletMarket();
  const deposit = (id: number, facts = {}) => {
    const known = { id, coin_currency: 'btc', coin_address: 'bc1q', created_at_timestamp: 1, status: 'processed' };
    return { ...known, coin_amount: `0.${id}`, ...facts };
  };
  // Two per page and two deposits in the answer, so page one starts full and each newcomer must
  // push one out.
  const meta = { current_page: 1, total_pages: 2, per_page: 2 };
  server.answers('/api/v1/coin_deposits?page=1&coin_currency=btc', { coin_deposits: [deposit(5), deposit(4)], meta });
  const OwnWallet = () => useIsLoggedIn() && <CoinDepositHistory coinCurrency="btc" />;
  const features = [sessionFeature, socketFeature, coinDepositFeature, { slices: [locationSlice] }];
  const { store } = renderApp(<OwnWallet />, ...features);
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  // Read in the order of rendering, so the comparisons check the sequence as well as the amounts.
  const amounts = () => screen.getAllByText(/ BTC$/).map(one => one.props.children);
  await waitFor(() => expect(amounts()).toEqual(['0.50000000 BTC', '0.40000000 BTC']));

  // 6 is above the newest id, 5, so it goes on top: [6, 5, 4] is cut to [6, 5].
  act(() => void store.dispatch(onUpdateDeposit(deposit(6))));
  // Its id would be the newest, but it is of another coin and is ignored.
  act(() => void store.dispatch(onUpdateDeposit(deposit(7, { coin_currency: 'eth' }))));
  // Unknown and older than the top of the list, so it belongs to a later page and is left out.
  act(() => void store.dispatch(onUpdateDeposit(deposit(3))));
  expect(amounts()).toEqual(['0.60000000 BTC', '0.50000000 BTC']);

  const older = { coin_deposits: [deposit(3)], meta: { ...meta, current_page: 2 } };
  act(() => void store.dispatch(loadDepositSuccess(older)));
  // Page two is showing now. Even the highest id so far stays out, since newcomers are added to
  // the first page only.
  act(() => void store.dispatch(onUpdateDeposit(deposit(8))));
  expect(amounts()).toEqual(['0.30000000 BTC']);
});

test('a coin that arrives while the list is on its way stays when the list comes, from before', async () => {
  openWalletMarket();
  const path = '/api/v1/coin_deposits?page=1&address=bc1q&coin_currency=btc';
  // The delay keeps the list loading while the deposit below is announced.
  server.answers(path, { coin_deposits: [], meta: {} }, { delay: 100 });
  const { store } = renderApp(<OwnDeposits />, sessionFeature, socketFeature, coinDepositFeature);
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  const deposit = { id: 1, coin_currency: 'btc', coin_address: 'bc1q', created_at_timestamp: 1, status: 'pending' };
  // Arrives during loading, so the slice shows it and also keeps it in heard. When the empty
  // answer replaces the list, heard is replayed on top of it.
  act(() => void store.dispatch(onUpdateDeposit({ ...deposit, coin_amount: '0.03' })));
  // Waits well beyond the 100 ms delay, so the check sees the state after the late answer.
  await act(() => new Promise(resolve => setTimeout(resolve, 200)));
  expect(screen.getByTestId('list-coin-deposits')).toHaveTextContent(/0\.03000000 BTC/);
});
