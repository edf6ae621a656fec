/*
 * Runs the API keys page with its own slice and saga against a test server, and checks what is
 * shown, what is sent and what the store still holds. Answers are set before the page opens,
 * because it fetches the list at once for a verified user. The confirmation happens on another
 * page, so its result is dispatched by hand.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { flashMessagesSlice, selectFlashMessages } from '@/core/flash';
import { stateGo } from '@/core/location/actions';
import { setCurrentUser } from '@/core/session/actions';
import { currentUserSlice } from '@/core/session/slice';
import { reinitializeReducers } from '@/core/store';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { submitActionSuccess } from '../../action-confirmation/actions';
import ApiKeysPage, { features } from '.';

const path = '/api/v1/api_keys';
/**
 * The id and the number are equal here, so the row "Key 5" is also the key with id 5.
 */
const key = (id: number) => ({ id, number: id, created_at: '2026-12-01T10:00:00Z' });

/**
 * The facts are user fields such as doc_status, which decide whether the page shows the keys or
 * asks for verification.
 */
function open(facts: object) {
  const moves: unknown[] = [];
  // Collects the payload of each navigation action, so that a test can compare where the app
  // wanted to go.
  function* watchMoves() {
    yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
  }
  const app = renderApp(
    <ApiKeysPage />,
    { slices: [currentUserSlice, flashMessagesSlice], routines: { watchMoves } },
    ...features,
  );
  act(() => void app.store.dispatch(setCurrentUser({ id: 3, username: 'linh', ...facts })));
  // Plays the part of the confirmation page. The secret is included whatever the status, so that
  // only the saga's check of the status can keep a pending key out of the store.
  const confirm = (status: string) =>
    act(() => {
      const actionable = { ...key(8), secret: 'ONLY-NOW' };
      app.store.dispatch(submitActionSuccess({ id: 7, status, actionable_type: 'ApiKey', actionable }));
    });
  // Searches the whole state as text, so the secret would be noticed in any slice, not just in
  // that of the keys.
  return { ...app, moves, confirm, remembers: () => JSON.stringify(app.store.getState()).includes('ONLY-NOW') };
}

test('keys are for people whom we know; one of the two checks is enough', async () => {
  server.answers(path, [key(5)]);
  const { store } = open({ doc_status: 'empty', basic_doc_status: 'rejected' });
  expect(screen.getByRole('button', { name: 'Verify now' })).toBeOnTheScreen();
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh', doc_status: 'awaiting_review' })));
  expect(screen.getByText("We're checking your documents")).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Verify now' })).not.toBeOnTheScreen();
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh', doc_status: 'permanently_rejected' })));
  expect(screen.getByText(/^We can't take new documents from you/)).toBeOnTheScreen();
  // Three states without verification have passed, and the list has not been asked for in any of
  // them.
  expect(server.requests).toEqual([]);

  // The full check failed, but the basic one holds for now, and that alone opens the list.
  const facts = { doc_status: 'rejected', basic_doc_status: 'temporarily_verified' };
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh', ...facts })));
  expect(await screen.findByText('Key 5')).toBeOnTheScreen();
});

test('a double press asks for one key, which has to be confirmed', async () => {
  server.answers(path, []);
  // The delay keeps the first request running while the second press arrives, which is the case
  // under test.
  server.answers(`${path}/`, { id: 7 }, { method: 'POST', delay: 20 });
  const { moves } = open({ doc_status: 'verified' });
  const create = await screen.findByRole('button', { name: 'Create API key' });
  fireEvent.press(create);
  fireEvent.press(create);
  const confirmation = { type: 'root.actionConfirmationConfirm', payload: { id: 7, redirect: true } };
  await waitFor(() => expect(moves).toEqual([confirmation]));
  expect(server.requests.filter(({ method }) => method === 'POST')).toHaveLength(1);
});

// The ends take three different roads: the button dispatches cancelGenerateKey, leaving runs the
// cleanup of the page's effect, and logging out resets the slice.
test.each([
  ['it was saved', () => fireEvent.press(screen.getByRole('button', { name: 'I have saved this key' }))],
  ['the page was left', ({ unmount }: ReturnType<typeof open>) => unmount()],
  ['its user logged out', ({ store }: ReturnType<typeof open>) => store.dispatch(reinitializeReducers())],
])('a new key is shown once it is confirmed, and forgotten as soon as %s', async (_, end) => {
  server.answers(path, []);
  const app = open({ doc_status: 'verified' });
  app.confirm('pending');
  expect(app.remembers()).toBe(false);
  app.confirm('confirmed');
  expect(await screen.findByText('ONLY-NOW')).toBeOnTheScreen();
  act(() => void end(app));
  expect(app.remembers()).toBe(false);
});

test('a key has the name that its user gave it, and says when it was used last', async () => {
  server.answers(path, [{ ...key(5), last_used_at: '2026-12-24T10:00:00Z' }, key(6)]);
  server.answers(`${path}/rename`, { ...key(5), name: 'Tax report' }, { method: 'POST' });
  open({ doc_status: 'verified' });
  expect(await screen.findByText(/Last used: .*24/)).toBeOnTheScreen();
  expect(screen.getByText(/Not used yet$/)).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: 'Rename: Key 5' }));
  // The blanks at both ends must be gone from the request that is checked below.
  fireEvent.changeText(screen.getByTestId('api-key-name'), ' Tax report ');
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  expect(await screen.findByText('Tax report')).toBeOnTheScreen();
  expect(server.requests.at(-1)?.body).toEqual({ keyId: 5, name: 'Tax report' });
});

test('a key that could not be revoked stays in the list', async () => {
  server.answers(path, [key(5), key(6)]);
  const { store } = open({ doc_status: 'verified' });
  const revoke = async (name: string) => {
    fireEvent.press(await screen.findByRole('button', { name: `Revoke: ${name}` }));
    fireEvent.press(screen.getByTestId('dialog-confirm'));
  };
  server.refuses(`${path}/revoke`, 'Not now.', { method: 'POST' });
  await revoke('Key 6');
  await waitFor(() => expect(selectFlashMessages(store.getState())).toMatchObject([{ message: 'Not now.' }]));

  // This second try also shows that the refusal has released the submitting flag; otherwise the
  // revoke button would still be disabled.
  server.answers(`${path}/revoke`, key(5), { method: 'POST' });
  await revoke('Key 5');
  await waitFor(() => expect(screen.queryByText('Key 5')).not.toBeOnTheScreen());
  expect(screen.getByText('Key 6')).toBeOnTheScreen();
  // The last request is still the revoke, so the row went because the slice dropped it and not
  // through another fetch.
  expect(server.requests.at(-1)?.body).toMatchObject({ keyId: 5 });
});
