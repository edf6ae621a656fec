/*
 * Checks what people read at a button when the network fails before or during a request. `Release`
 * sends a real `post` to the test server, while `mockTell` plays the phone's news of the line
 * going down or coming back. The two are separate: `server.isAway()` makes requests fail, and
 * `mockTell(false)` only says that the line is gone. Since that news outlives a test, those that
 * take the line down bring it back up.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { flashMessagesSlice } from '@/core/flash';
import { addFlashMessage } from '@/core/flash/actions';
import { type ApiError, mayHaveBeenDone, post, proof } from '@/core/http';
import { noticeError } from '@/core/toast';
import { loadWords } from '@/i18n';
import { FlashMessageView } from '@/navigation/flash';
import * as target from '@/platform/target';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { Alert } from '../classic/Alert';
import { Message } from '../classic/Message';
import { VButton } from '../classic/VButton';
import { Button } from '../kit/Button';
import { VToast } from '../toast/VToast';

/**
 * Holds the listener that the app registers, and does nothing until then. Jest lifts `jest.mock`
 * above the imports and lets its factory use outer variables only if their names start with
 * `mock`.
 */
let mockTell = (_isUp: boolean) => {};
jest.mock('@/platform/network', () => ({
  listenNetworkAccess(tell: typeof mockTell) {
    mockTell = tell;
    return () => {};
  },
}));
// It listens from the start.
beforeAll(() => import('./answers'));

/**
 * Lives outside the component so that tests can read the error itself. Setting it draws nothing:
 * the `setLoading(false)` that follows makes the alert appear.
 */
let problem: ApiError | undefined;

/** Asks before it releases, as money does, and the question goes with its answer. */
function Release({ path = '/api/v1/trades/T1/release' }) {
  const [isAsking, setAsking] = useState(false);
  const [isLoading, setLoading] = useState(false);
  const release = async () => {
    // The confirming button is gone before the request starts, so whatever is said about the
    // request has to show elsewhere.
    setAsking(false);
    setLoading(true);
    // Turns both outcomes into a value: `undefined` for success, which also clears the last error,
    // and the error itself for failure.
    problem = await post(path).then(
      () => undefined,
      error => error,
    );
    setLoading(false);
    // Tells the same error a second time, as a toast, beside the alert above; the tests expect its
    // words on the screen just once.
    if (problem) noticeError(problem.message);
  };
  return (
    <>
      <FlashMessageView />
      <VToast />
      {problem && (
        <Alert variant="danger">
          <Message type="danger" message={problem.message} />
        </Alert>
      )}
      <Button title="Release" loading={isLoading} onPress={() => setAsking(true)} />
      {isAsking && <Button title="Yes, release" onPress={release} />}
    </>
  );
}

/**
 * Clears the `problem` left by the test before and loads the words before rendering, so that
 * messages can be matched as English text.
 */
const open = async (path?: string) => {
  jest.replaceProperty(target, 'isNativeApp', false);
  problem = undefined;
  await loadWords('coreStatuses');
  return renderApp(<Release path={path} />, { slices: [flashMessagesSlice] }).store;
};
/**
 * Two presses: the first only opens the question, and the second sends the request.
 */
const release = () => {
  fireEvent.press(screen.getByText('Release'));
  fireEvent.press(screen.getByText('Yes, release'));
};
const unsent = /nothing was sent, and no money or coins have moved/;

test('without a line, the button says at once and goes on saying that nothing has moved, until the next try', async () => {
  await open();
  act(() => mockTell(false));
  server.isAway();
  release();
  expect(await screen.findByText(unsent)).toBeOnTheScreen(); // once, whoever else was told
  // The pair matters together: the request never left, so it cannot have been done.
  expect([problem?.isUnsent, mayHaveBeenDone(problem)]).toEqual([true, false]);
  act(() => mockTell(true));
  expect(screen.getByText(unsent)).toBeOnTheScreen();
  // This press only asks the question again and sends nothing, yet it is enough to take the old
  // message away.
  fireEvent.press(screen.getByText('Release'));
  expect(screen.queryByText(unsent)).toBeNull();
});

// Each of these paths gets the general offline message instead of the one about money, which could
// mislead somebody who has just paid or whose coins are already moving.
test.each([
  ['wrote a comment', '/api/v1/post_comments'],
  ['has paid at their bank and says so', '/api/v1/trades/T1/mark_as_paid'],
  ['has paid for a deposit and says so', '/api/v1/fiat_deposits/1/confirm_money_sent?currency=vnd'],
  ['judges a trade that is done', '/api/v1/trades/T1/feedback'],
  ['paid, lost the trade and opens it again', '/api/v1/trades/T1/reopen'],
  ['stops coins on their way out', '/api/v1/coin_withdrawals/1/cancel'],
  ['stops an order that may be filled any moment', '/api/v1/limit_orders/L1/stop'],
  ['pauses what buys by itself', '/api/v1/recurring_buy_schedules/1/pause'],
])('who %s without a line is not told that no money has moved', async (_, path) => {
  await open(path);
  act(() => mockTell(false));
  server.isAway();
  release();
  expect(await screen.findByText(/^You were offline, so this didn't reach us/)).toBeOnTheScreen();
  expect(screen.queryByText(/money/)).toBeNull();
  act(() => mockTell(true));
});

test('what a button says that shares its row keeps to its half', async () => {
  await loadWords('coreStatuses');
  // The rejection is swallowed here, so that the message can only come from the button and not
  // from the caller.
  const save = () => void post('/api/v1/my_offers/1').catch(() => {});
  renderApp(<VButton block testID="save" onClick={save} />);
  act(() => mockTell(false));
  server.isAway();
  fireEvent.press(screen.getByTestId('save'));
  expect(await screen.findByText(/^You were offline/)).toBeOnTheScreen();
  expect(screen.getByTestId('save')).not.toHaveStyle({ minWidth: 200 });
  act(() => mockTell(true));
});

test('a line that breaks while an answer is awaited is told at the button; what was sent may have been done', async () => {
  await open();
  // The delay leaves time to drop the line after the request went out and before its answer
  // arrives.
  server.answers('/api/v1/trades/T1/release', {}, { method: 'POST', delay: 100 });
  release();
  act(() => mockTell(false));
  expect(await screen.findByText(/^Waiting for the network/)).toBeOnTheScreen();
  act(() => mockTell(true));
  await waitFor(() => expect(screen.queryByText(/^Waiting for the network/)).toBeNull());
  // The request had been sent, so the promise that nothing was sent must not appear.
  expect(screen.queryByText(unsent)).toBeNull();
});

test('while somebody is asked for a code, what they pressed blames no network', async () => {
  await open();
  server.answers('/api/v1/trades/T1/release', {}, { method: 'POST', delay: 100 });
  // Set before the press, so that the request already starts while the code is being asked for.
  proof.isAsking = true;
  release();
  act(() => mockTell(false));
  expect(screen.queryByText(/^Waiting for the network/)).toBeNull();
  proof.isAsking = false;
  // The news is told again because changing the flag notifies nobody; the waiting message appears
  // with this second call.
  act(() => mockTell(false));
  expect(screen.getByText(/^Waiting for the network/)).toBeOnTheScreen();
  act(() => mockTell(true));
});

test('a new try takes the answer to the last one away, and what the app sends by itself takes nothing', async () => {
  const store = await open();
  server.answers('/api/v1/trades/T1/release', {}, { method: 'POST' });
  act(() => void store.dispatch(addFlashMessage({ type: 'danger', message: "We can't reach our servers." })));
  // Posted without a press, as the app does by itself: the flash message has to survive this, and
  // goes only with the press that follows.
  await act(async () => void (await post('/api/v1/trades/T1/release')));
  expect(screen.getByText("We can't reach our servers.")).toBeOnTheScreen();
  release();
  await waitFor(() => expect(screen.queryByText("We can't reach our servers.")).toBeNull());
});

test('who tries again as soon as the line is back reads nothing of the try before', async () => {
  await open();
  act(() => mockTell(false));
  server.isAway();
  release();
  await screen.findByText(unsent);
  act(() => mockTell(true));
  server.answers('/api/v1/trades/T1/release', {}, { method: 'POST' });
  release();
  // `problem` still holds the first error until the second request succeeds, so this waits for the
  // new answer before looking for old words.
  await waitFor(() => expect(problem).toBeUndefined());
  expect(screen.queryByText(unsent)).toBeNull();
});
