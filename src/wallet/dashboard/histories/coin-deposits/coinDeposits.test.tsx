/*
 * Checks that live socket messages alone can fill and change the deposit list. The server answers
 * the first load with an empty page, so what appears later can only have come from the dispatched
 * messages. The real session, socket and deposit features run together here.
 */
import { act, screen } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { useIsLoggedIn } from '@/core/session';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { CoinDepositHistory } from './CoinDepositHistory';
import { coinDepositFeature } from './feature';

/**
 * Holds the list back until somebody is logged in, so its first load and its subscription happen
 * with a user present.
 */
const OwnDeposits = () => useIsLoggedIn() && <CoinDepositHistory coinCurrency="btc" address="bc1q" />;

test('a coin that reaches the address shows by itself, and those of other addresses do not', async () => {
  // Eight digits for btc are why 0.03 is expected as 0.03000000 below.
  setEnvConfig({
    coinCurrencyConfig: { coin_currencies: ['btc'], coin_names: {}, not_coin_modes: [], precision_digits: { btc: 8 } },
  });
  server.answers('/api/v1/coin_deposits?page=1&address=bc1q&coin_currency=btc', { coin_deposits: [], meta: {} });
  const { store } = renderApp(<OwnDeposits />, sessionFeature, socketFeature, coinDepositFeature);
  const arrives = (facts: object) => {
    // The given facts win over these defaults. Messages without an id of their own all concern
    // deposit 1.
    const deposit = { id: 1, coin_currency: 'btc', coin_address: 'bc1q', created_at_timestamp: 1, ...facts };
    const data = { channel: '3:personal', event: 'event', topic: 'deposit_created', deposit };
    act(() => void store.dispatch(socketMessageReceived({ eventFullName: 'socket:3:personal:event', data })));
  };
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  // Lets the empty answer arrive first. A successful load replaces the list and would wipe out a
  // deposit that came before it.
  await act(() => new Promise(resolve => setTimeout(resolve, 20)));
  expect(screen.queryByTestId('list-coin-deposits')).toBeNull();

  arrives({ id: 2, coin_address: 'other', coin_amount: '9', status: 'pending' });
  arrives({ coin_amount: '0.03', status: 'pending' });
  expect(screen.getByTestId('list-coin-deposits')).toHaveTextContent(/^0\.03000000 BTC.*Pending$/);
  // The same id as before, so the entry is replaced and its status moves from Pending to
  // Completed.
  arrives({ coin_amount: '0.03', status: 'processed' });
  expect(screen.getByTestId('list-coin-deposits')).toHaveTextContent(/Completed$/);
});
