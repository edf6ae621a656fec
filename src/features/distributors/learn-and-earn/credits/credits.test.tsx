/*
 * Renders the credit pages with the session, socket and credits features against a fake server,
 * and checks what the user sees and what is sent. Each test sets up the server's answers before it
 * opens a page, and changes them midway to play a retry, a late reload or a balance changed
 * elsewhere.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { messagesMissed } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import CreditProgram, { creditsFeature } from '.';
import CreditProgramDetail from './detail';
import CreditProgramSwap from './swap';

const EXCHANGE = '/api/v1/lae_credits/exchange_reward';
/**
 * The balance is odd on purpose of the 50% button: half of 101 isn't whole.
 */
const linh = { id: 3, username: 'linh', credit_balance: 101, credit_rank: 'silver' };

/**
 * The same user is put in the store and served at `/users/me`, so a reload changes nothing unless
 * a test gives another answer. A test that passes its own user gets no rank.
 */
function open(page: React.ReactElement, user: object = linh) {
  const me = { id: 3, username: 'linh', ...user };
  server.answers('/api/v1/users/me', me);
  server.answers('/api/v1/loyalties/profile', {});
  const { store } = renderApp(page, sessionFeature, socketFeature, creditsFeature);
  act(() => void store.dispatch(setCurrentUser(me)));
  return store;
}
const field = () => screen.getByLabelText('Points to swap');
/**
 * The bodies of all swaps sent so far; the length tells how many there were.
 */
const sent = () => server.requests.filter(({ path }) => path === EXCHANGE).map(({ body }) => body);

test('says what points are given for, and which ones came; a list that failed is asked for again', async () => {
  setEnvConfig({ serverEnv: { lae_credit_weights: { UserMlmLesson: 50, LaeSharing: 150, QuestionLaeSharing: 100 } } });
  server.refuses('/api/v1/lae_credits/earned_credits', 'Closed for an hour.');
  open(<CreditProgram />);
  expect(screen.getByText('Your points: 101')).toBeOnTheScreen();
  expect(screen.getByText('silver')).toBeOnTheScreen();
  expect(screen.getByText('Points: 150')).toBeOnTheScreen();

  fireEvent.press(screen.getByText('Points you got'));
  expect(await screen.findByText('Closed for an hour.')).toBeOnTheScreen();
  const lae_credits = [{ id: 1, reason: 'A lesson finished', created_at: '2026-02-27 14:30', credit: 50 }];
  // The new answer must stand before the retry is pressed, or the list would be refused again.
  server.answers('/api/v1/lae_credits/earned_credits', { lae_credits });
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('Points: +50')).toBeOnTheScreen();
});

test('swaps whole points, once for any number of presses, and offers no point that is gone', async () => {
  setEnvConfig({ serverEnv: { lae_credits_per_kovra: 10 } });
  // The delay keeps the first swap under way while the second press comes.
  server.answers(EXCHANGE, true, { method: 'POST', delay: 20 });
  open(<CreditProgramSwap />);
  fireEvent.press(screen.getByText('50%'));
  // Half of 101 is 50.5, cut to 50 whole points; at 10 points each that makes 5 KOVRA.
  expect(field().props.value).toBe('50');
  expect(screen.getByText('5 KOVRA')).toBeOnTheScreen();

  // Late enough for the balance reckoned on the spot, 101 - 50 = 51, to be seen before the
  // server's 201 takes its place.
  server.answers('/api/v1/users/me', { ...linh, credit_balance: 201 }, { delay: 1500 }); // a story was approved
  const swap = screen.getByRole('button', { name: 'Swap 50 points' });
  fireEvent.press(swap);
  fireEvent.press(swap);
  await waitFor(() => expect(field().props.value).toBe(''));
  // One body for two presses.
  expect(sent()).toEqual([{ credit_amount: 50, request_key: expect.any(String) }]);
  expect(screen.getByText('51')).toBeOnTheScreen();
  expect(await screen.findByText('201')).toBeOnTheScreen();
});

test('says what is wrong with an amount; when the exchange refuses, it stays and the points are counted again', async () => {
  setEnvConfig({ serverEnv: { lae_credits_per_kovra: 10 } });
  server.refuses(EXCHANGE, 'Closed for an hour.', { method: 'POST' });
  open(<CreditProgramSwap />, { credit_balance: 1500 });
  // One more than the 1,500 owned.
  fireEvent.changeText(field(), '1501');
  expect(screen.getByText("That's more than you have. Your points: 1,500")).toBeOnTheScreen();
  // One less than the 10 points that a KOVRA costs.
  fireEvent.changeText(field(), '9');
  expect(screen.getByText('Swap at least 10 points.')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Swap 9 points' })).toBeDisabled();

  fireEvent.press(screen.getByTestId('btn-max'));
  // Set before the press, because the user is reloaded as soon as the swap has been refused.
  server.answers('/api/v1/users/me', { ...linh, credit_balance: 400 }); // the others went on another device
  fireEvent.press(screen.getByRole('button', { name: 'Swap 1,500 points' }));
  await waitFor(() => expect(sent()).toMatchObject([{ credit_amount: 1500 }]));
  // The 1,500 in the field was fine until the reload brought 400, so the message comes without any
  // typing.
  expect(await screen.findByText("That's more than you have. Your points: 400")).toBeOnTheScreen();
  // A refusal doesn't empty the field, unlike a success.
  expect(field().props.value).toBe('1,500');
});

test('without points there is nothing to fill in, and the page says what would stand there', async () => {
  server.refuses('/api/v1/lae_credits/spent_credits', 'No connection.');
  const store = open(
    <>
      <CreditProgramSwap />
      <CreditProgramDetail />
    </>,
    { credit_balance: undefined },
  );
  expect(screen.getByText('Your points: 0')).toBeOnTheScreen();
  // With no points the quick buttons aren't drawn at all.
  expect(screen.queryByTestId('btn-max')).toBeNull();

  // The list that was asked for on a cut line comes with the line.
  expect(await screen.findByText('No connection.')).toBeOnTheScreen();
  server.answers('/api/v1/lae_credits/spent_credits', { lae_credits: [] });
  // Plays the line coming back: the list is fetched anew though nobody pressed the retry button.
  act(() => void store.dispatch(messagesMissed()));
  expect(await screen.findByText("You haven't swapped any points yet.")).toBeOnTheScreen();
});
