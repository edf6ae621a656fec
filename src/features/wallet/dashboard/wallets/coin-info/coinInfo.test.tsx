/*
 * Takes the page with its real feature through a refused load, a retry that succeeds and a search,
 * with the server's answers set by the test.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { CoinInfoView } from './CoinInfoView';
import { coinsListInfoFeature } from './feature';

test('coins that could not be loaded are asked for again, and found by their code', async () => {
  server.refuses('/api/v1/coins/info', 'Closed for an hour.');
  renderApp(<CoinInfoView />, coinsListInfoFeature);
  expect(await screen.findByText('Closed for an hour.')).toBeOnTheScreen();

  const coins_info = [
    { name: 'Bitcoin', currency: 'btc' },
    { name: 'Ethereum', currency: 'eth' },
  ];
  // The new answer has to be in place before the press, which sends the request again.
  server.answers('/api/v1/coins/info', { coins_info });
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('Bitcoin')).toBeOnTheScreen();
  // Trimmed and lowered to "eth", which is in the code and the name of Ethereum but in neither of
  // Bitcoin's.
  fireEvent.changeText(screen.getByRole('searchbox'), 'ETH ');
  expect(screen.getByText('Ethereum')).toBeOnTheScreen();
  expect(screen.queryByText('Bitcoin')).toBeNull();
  // A lone space is trimmed to empty text, so both coins are back.
  fireEvent.changeText(screen.getByRole('searchbox'), ' ');
  expect(screen.getByText('Bitcoin')).toBeOnTheScreen();
});
