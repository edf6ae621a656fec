/*
 * Drives the submit page in a rendered app against a test server. The tests follow a draft across
 * two visits, a refused and then a successful send, a draft stored by another tab, and a draft
 * that belongs to another user. Each begins with no stored draft and with 'vn' as the current
 * country.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { SERVER_ENV, setEnvConfig } from '@/core/env/globals';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { logoutFeature } from '@/features/account/logout/feature';
import * as storage from '@/platform/storage';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { getPostDraft, setPostDraft } from './draft';
import { submitPostFeature } from './feature';
import { POST_DRAFT } from './records';
import { SubmitPost } from './SubmitPost';

const SENT = '/api/v1/posts/submit';
const title = () => screen.findByLabelText(/^Title/);

function openAs(id: number) {
  const { store, unmount } = renderApp(<SubmitPost />, sessionFeature, logoutFeature, submitPostFeature);
  // SubmitPost shows its form only once the store holds a user id.
  act(() => void store.dispatch(setCurrentUser({ id, username: `user ${id}` })));
  return { store, unmount };
}

beforeEach(async () => {
  await storage.appAsyncStorage.removeItem(POST_DRAFT);
  setEnvConfig({ serverEnv: { ...SERVER_ENV, current_country: 'vn' } });
});

test('an article is written over two visits, kept when sending fails, and sent once', async () => {
  const { unmount } = openAs(3);
  fireEvent.changeText(await title(), 'My first trade');
  // The draft has to be in storage before the page is unmounted, or the second visit would find
  // nothing to restore.
  await waitFor(async () => expect((await getPostDraft()).title).toBe('My first trade'));
  unmount();

  openAs(3);
  await waitFor(async () => expect((await title()).props.value).toBe('My first trade'));
  fireEvent.press(screen.getByRole('button', { name: 'Send article' }));
  // 'My first trade' has 14 characters and passes the minimum of 10, so the message comes from the
  // empty content alone.
  expect(await screen.findByText("This can't be empty.")).toBeOnTheScreen();
  expect(server.requests).toEqual([]);

  fireEvent.changeText(screen.getByLabelText(/^Your article/), 'It took **five** minutes.');
  server.refuses(SENT, 'Closed for an hour.', { method: 'POST' });
  fireEvent.press(screen.getByRole('button', { name: 'Send article' }));
  await waitFor(() => expect(server.requests).toHaveLength(1));
  expect((await title()).props.value).toBe('My first trade');

  server.answers(SENT, true, { method: 'POST', delay: 30 });
  // A press while the refused send is still running would be dropped by the saga.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Send article' })).toBeEnabled());
  fireEvent.press(screen.getByRole('button', { name: 'Send article' }));
  fireEvent.press(await screen.findByRole('button', { name: 'Write another article' }));
  expect((await title()).props.value).toBe('');
  // slice(1) leaves out the refused request. toMatchObject also compares the length of arrays, so
  // a second successful send would fail here.
  expect(server.requests.slice(1).map(({ body }) => body)).toMatchObject([
    { country_code: 'vn', title: 'My first trade', description: '', content: 'It took **five** minutes.' },
  ]);
  await waitFor(async () => expect(await getPostDraft()).toEqual({}));
});

test('what another tab stored is taken over, and never written over by what stood here before', async () => {
  // Keeps the listener that the form registers, so that the test can announce a change as another
  // tab would.
  let hear = () => {};
  jest.spyOn(storage, 'whenStoredElsewhere').mockImplementation((_, tell) => {
    hear = tell;
    return () => {};
  });
  openAs(3);
  fireEvent.changeText(await title(), 'A first title');
  const elsewhere = { title: 'A better title', content: 'Written in the other tab', author: 3 };
  // Goes straight to storage. The form learns of it only when hear is called.
  await setPostDraft(elsewhere);
  act(() => hear());
  await waitFor(async () => expect((await title()).props.value).toBe('A better title'));
  // resetForm makes the taken-over values the initial ones too, so the form sees no change to
  // store. Had it stored them, the draft would also hold keys such as description, and toEqual
  // would fail.
  expect(await getPostDraft()).toEqual(elsewhere);
  fireEvent.changeText(await title(), 'The best title');
  await waitFor(async () =>
    expect(await getPostDraft()).toMatchObject({ title: 'The best title', content: 'Written in the other tab' }),
  );
});

test('a draft is its author’s alone', async () => {
  // Owner 3 and reader 4 differ, so ownDraft returns the empty form.
  await storage.appAsyncStorage.setItem(POST_DRAFT, JSON.stringify({ title: 'Nobody may read this', author: 3 }));
  openAs(4);
  expect((await title()).props.value).toBe('');
});
