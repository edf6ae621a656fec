/*
 * Runs the race page against a fake server, from the request to the cards, the notices and the
 * moves to other pages. One test goes from a refusal through a retry to the steps, the other
 * covers an answer with a message but no steps.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import * as marketingGame from '..';

const path = '/api/v1/game_friendship_races/progress';
const open = () => openPage(marketingGame, { game: 'friendship-race' }, {});

test('each step shows the friends on it, and a reward only where the exchange names one', async () => {
  server.refuses(path, 'Closed for an hour.', { method: 'POST' });
  const { notices, moves } = open();
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(notices).toEqual(['Closed for an hour.']);

  const data = [{ level: 2, friends_count: 3, reward_amount: '150000' }];
  server.answers(path, { message: 'ok', data }, { method: 'POST' });
  fireEvent.press(retry);
  // The label is fixed text with dots, while the reward "150000" is formatted to 150,000 and
  // followed by the currency.
  expect(await screen.findByTestId('race-step-2')).toHaveTextContent(
    /4\.999\.000đFriends: 3Your reward, in your wallet: 150,000đ$/,
  );
  // Level 1 is not in the answer, so it falls back to 0 friends and no reward line.
  expect(screen.getByTestId('race-step-1')).toHaveTextContent(/Friends: 0$/);
  expect(notices).toHaveLength(1);

  fireEvent.press(screen.getByText('How the race works'), { nativeEvent: {} });
  expect(moves).toMatchObject([{ type: 'root.postDetails', payload: { id: 119901 } }]);
});

test('whoever is not in the race yet reads why', async () => {
  // Without data the progress is undefined rather than null, so the page shows the message instead
  // of an error.
  server.answers(path, { message: 'Swap once yourself.' }, { method: 'POST' });
  const { moves } = open();
  expect(await screen.findByText('Swap once yourself.')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Swap now' }));
  expect(moves).toEqual([{ type: 'root.landing', payload: { mode: 'swap' } }]);
});
