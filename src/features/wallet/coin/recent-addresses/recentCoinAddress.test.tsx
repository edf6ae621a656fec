/*
 * Follows the recent addresses from the server's answer to the screen and through a logout. The
 * feature's slice and routine run in a real store beside the session, and only the server's
 * answers are prepared. The second half checks that neither the stored list nor an answer still on
 * its way reaches whoever comes next.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { reinitializeReducers } from '@/core/store';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import RecentCoinAddresses, { recentCoinAddressFeature } from '.';
import { getUsedCoinAddress } from './actions';

test('an address of this coin is chosen again, and the next user sees none', async () => {
  setEnvConfig({ serverEnv: { coin_currency: 'btc', coin_currency_name: 'Bitcoin' } });
  // Three records leave one row: the repeated btc address is merged, and the eth one belongs to
  // another coin.
  server.answers('/api/v1/users/recent_used_coin_addresses', [
    { address: 'bc1qmine', coin_currency: 'btc' },
    { address: 'bc1qmine', coin_currency: 'btc' },
    { address: '0xmine', coin_currency: 'eth' },
  ]);
  const onSelect = jest.fn();
  const { store } = renderApp(<RecentCoinAddresses onSelect={onSelect} />, recentCoinAddressFeature, sessionFeature);
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  fireEvent.press(await screen.findByLabelText('bc1qmine'));
  expect(onSelect).toHaveBeenCalledWith('bc1qmine');
  expect(screen.queryByLabelText('0xmine')).not.toBeOnTheScreen();

  act(() => void store.dispatch(reinitializeReducers()));
  await waitFor(() => expect(screen.queryByLabelText('bc1qmine')).not.toBeOnTheScreen());

  // The answer to a question of the first user comes late.
  server.answers('/api/v1/users/recent_used_coin_addresses', [{ address: 'bc1qlate', coin_currency: 'btc' }], {
    delay: 30,
  });
  // The request starts before the reset and is answered 30 ms later, so the wait of 60 ms outlasts
  // it. Without that wait the last check would pass before the answer could do harm.
  act(() => void store.dispatch(getUsedCoinAddress()));
  act(() => void store.dispatch(reinitializeReducers()));
  await act(() => new Promise(resolve => setTimeout(resolve, 60)));
  expect(screen.queryByLabelText('bc1qlate')).not.toBeOnTheScreen();
});
