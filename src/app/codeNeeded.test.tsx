/*
 * Sends commands through `post` to a test server and follows what `CodeNeeded` does with those
 * refused for want of a code. `release` brings a test to the open question; from there it enters a
 * code, cancels or changes the user. `outcome` tells how the waiting command ended,
 * `server.requests` how often something was sent.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { post } from '@/core/http';
import { setCurrentUser } from '@/core/session/actions';
import { currentUserSlice } from '@/core/session/slice';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { CodeNeeded } from './CodeNeeded';

const PATH = '/api/v1/trades/T1/release';
/**
 * A later call for the same path takes the place of the answer set before it.
 */
const needsCode = (message: string) =>
  server.refuses(PATH, message, { method: 'POST', status: 403, error_code: 'code_needed' });

// Its code comes when it is first needed, which takes a busy machine longer than a test waits.
beforeAll(() => import('@/features/account/action-confirmation/question'), 60_000);

/** Somebody without an authenticator app presses "Release". */
async function release() {
  const { store } = renderApp(<CodeNeeded />, { slices: [currentUserSlice] });
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  const outcome = jest.fn();
  void post(PATH, {}).then(outcome, error => outcome(error.message));
  await screen.findByText("We've emailed you a 6-digit code.");
  // The store is hung on the mock itself, so a test can change the user and still check the calls.
  return Object.assign(outcome, { store });
}
const enter = (code: string) => {
  fireEvent.changeText(screen.getByTestId('otp'), code);
  fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
};

test('a command that needs a code is carried out once the right one is there', async () => {
  needsCode('Nothing has left your account.');
  const outcome = await release();
  needsCode('This code is not right.');
  enter('111111');
  expect(await screen.findByText('This code is not right.')).toBeOnTheScreen();
  // A wrong code keeps the command waiting: `onCode` returns the message before it settles or
  // removes anything.
  expect(outcome).not.toHaveBeenCalled();

  server.answers(PATH, { status: 'released' }, { method: 'POST' });
  enter('222222');
  await waitFor(() => expect(outcome).toHaveBeenCalledWith({ status: 'released' }));
  expect(screen.queryByTestId('code-question')).not.toBeOnTheScreen();
});

test('whoever enters none reads that nothing has left the account', async () => {
  needsCode('Nothing has left your account.');
  const outcome = await release();
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  await waitFor(() => expect(outcome).toHaveBeenCalledWith('Nothing has left your account.'));
  // Just the refused request: cancelling rejects with the first refusal and sends nothing.
  expect(server.requests).toHaveLength(1);
});

test('what one user wanted is not sent in the name of the next', async () => {
  needsCode('Nothing has left your account.');
  const outcome = await release();
  act(() => void outcome.store.dispatch(setCurrentUser({ id: 4, username: 'chidi' })));
  await waitFor(() => expect(outcome).toHaveBeenCalledWith('Nothing has left your account.'));
  expect(screen.queryByTestId('code-question')).not.toBeOnTheScreen();
  expect(server.requests).toHaveLength(1);
});

test('an answer that comes after its user has left does not take the question of the next one away', async () => {
  needsCode('Nothing has left your account.');
  const outcome = await release();
  server.answers(PATH, { status: 'released' }, { method: 'POST', delay: 300 });
  enter('222222');
  // The second request must be on its way before the user changes, or there would be no late
  // answer.
  await waitFor(() => expect(server.requests).toHaveLength(2));
  act(() => void outcome.store.dispatch(setCurrentUser({ id: 4, username: 'chidi' })));

  const other = '/api/v1/trades/T2/release';
  server.refuses(other, 'Nothing has left your account.', { method: 'POST', status: 403, error_code: 'code_needed' });
  act(() => void post(other, {}).catch(() => {}));
  expect(await screen.findByTestId('code-question')).toBeOnTheScreen();
  // 500 outlasts the delay of 300, so the late answer has called `next` by now. That filters by
  // the old key, which the list no longer holds, and the new question stays.
  await act(() => new Promise(resolve => setTimeout(resolve, 500)));
  expect(screen.getByTestId('code-question')).toBeOnTheScreen();
});
