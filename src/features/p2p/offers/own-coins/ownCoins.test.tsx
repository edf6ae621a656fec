/*
 * Renders the lazily loaded component from the index in a store that starts with the session
 * feature alone, so the accounts have to join the store on the way.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { coinAccount, openWalletMarket } from '@/testing/wallet';
import { OwnCoins } from '.';

test('who sells reads what they own and can sell all of it, also on a page that knew nothing of accounts', async () => {
  openWalletMarket();
  server.answers('/api/v1/coin_accounts/me', coinAccount('btc', '0.52'));
  const sellAll = jest.fn();
  const { store } = renderApp(<OwnCoins coin="btc" onSellAll={sellAll} />, sessionFeature);
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  // `findByText` waits, since the module, the accounts feature and the server's answer all arrive
  // asynchronously. Once the text is there, the button can be queried at once.
  expect(await screen.findByText('Available: 0.52 BTC')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Sell all' }));
  expect(sellAll).toHaveBeenCalledWith('0.52');
});
