/*
 * Checks the phone's game screen when a game cannot start, when a retry succeeds and when the name
 * is unknown. The real slice and routine run against a fake server.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useIsLoggedIn } from '@/core/session';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { marketingGameFeature } from '../feature';
import { GameInAppScreen } from './GameInAppScreen';

// The browser is replaced by its address as text, so a test can read what would be opened. Text is
// required inside because jest lifts this call above the imports.
jest.mock('@/navigation/phone/browser/InAppBrowser', () => {
  const { Text } = jest.requireActual<typeof import('react-native')>('react-native');
  return { InAppBrowser: ({ url }: { url: string }) => <Text>{url}</Text> };
});

/** The page is for users alone. */
const Game = ({ game }: { game: string }) =>
  useIsLoggedIn() ? <GameInAppScreen match={{ params: { game } }} /> : null;

function open(game: string) {
  const { store } = renderApp(<Game game={game} />, sessionFeature, marketingGameFeature);
  // Game renders nothing until this sign-in, so the first request goes out with a user present.
  // The user has no country_code, hence "en" in the address.
  act(() => void store.dispatch(setCurrentUser({ id: 4, username: 'chidi' })));
}

test('a game that cannot start says so, and can be tried again or left', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  server.isAway();
  open('quobaria');
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.getByRole('button', { name: 'Back' })).toBeOnTheScreen();

  // The game "quobaria" is asked for under this other name; a path built from "quobaria" would
  // find no answer here.
  const path = '/api/v1/game_coin_catchings';
  server.answers(`${path}/user_valid_for_game`, { valid: true });
  server.answers(`${path}/game_url`, { url: 'https://game.test' });
  server.answers(`${path}/user_code`, { code: 'c1' }, { method: 'POST' });
  fireEvent.press(retry);
  expect(await screen.findByText('https://game.test/en?code=c1')).toBeOnTheScreen();
});

test('a game that nobody knows is no empty screen, and no dead end', () => {
  // "foo" is neither played inside the app nor known as an outside site, so the message stands at
  // once, without a request.
  open('foo');
  expect(screen.getByText("We can't find this game")).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Go to the home page' })).toBeOnTheScreen();
});
