/*
 * Presses the large heart in a small app made of the session, the likes and a recorder of moves,
 * against a test server. The tests compare what the screen shows with the requests that were sent,
 * since a heart may turn only after an answer.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { stateGo } from '@/core/location/actions';
import { selectUserId } from '@/core/session';
import { logOut, setAfterLoginState, setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { examplePost } from '../posts/example';
import { loadPostInteraction, PostLike, postInteractionsFeature } from '.';

/**
 * The post says 1 like. Other numbers on the screen therefore come from the store and not from the
 * post.
 */
const post = examplePost({ id: 5, likes_count: 1 });
/**
 * Paths of the requests with one method: POST shows what was changed, GET what was merely asked.
 */
const sent = (method = 'POST') => server.requests.filter(request => request.method === method).map(({ path }) => path);

const moves: unknown[] = [];
/**
 * Notes the payload of both actions in the order they come, so the last test can check the order
 * too.
 */
const notesMoves = {
  routines: {
    *watchMoves() {
      yield* takeEvery([stateGo, setAfterLoginState], ({ payload }) => void moves.push(payload));
    },
  },
};

/**
 * Without a user the heart is shown to a stranger.
 */
function openAs(user?: { id: number; username: string }) {
  const features = [sessionFeature, postInteractionsFeature, notesMoves];
  const { store } = renderApp(<PostLike post={post} mode="button" />, ...features);
  if (user) act(() => void store.dispatch(setCurrentUser(user)));
  return store;
}
const linh = { id: 3, username: 'linh' };
const press = () => fireEvent.press(screen.getByTestId('post-like-button'));

test('a heart turns when the server says so, once for any number of presses, and takes its count along', async () => {
  server.answers('/api/v1/posts/5/interaction', { liked_by_current_user: false, likes_count: 1 });
  // The delay keeps the first like under way while the second press arrives.
  server.answers('/api/v1/posts/5/like', true, { method: 'POST', delay: 20 });
  const store = openAs(linh);
  act(() => void store.dispatch(loadPostInteraction({ postId: 5, likesCount: 1 })));
  await waitFor(() => expect(sent('GET')).toHaveLength(1));
  // Lets the answer reach the store, so that the press below starts from a known heart and asks
  // nothing first.
  await act(async () => {});
  expect(screen.getByText('Likes: 1')).toBeOnTheScreen();

  press();
  press();
  // Nothing has been confirmed yet, so the count must not have moved.
  expect(screen.getByText('Likes: 1')).toBeOnTheScreen();
  expect(await screen.findByText('Likes: 2')).toBeOnTheScreen();
  expect(sent()).toEqual(['/api/v1/posts/5/like']);

  // A refused request leaves the heart liked, and its post must be free again for the next press.
  server.refuses('/api/v1/posts/5/unlike', 'Closed for an hour.', { method: 'POST' });
  press();
  await waitFor(() => expect(sent()).toHaveLength(2));
  await act(async () => {});
  expect(screen.getByText('Likes: 2')).toBeOnTheScreen();

  server.answers('/api/v1/posts/5/unlike', true, { method: 'POST' });
  press();
  expect(await screen.findByText('Likes: 1')).toBeOnTheScreen();
});

test('a list does not know what was liked long ago: the first press finds out and takes nothing back', async () => {
  // The server counts 4 where the post says 1, so seeing 4 proves that the press has asked.
  server.answers('/api/v1/posts/5/interaction', { liked_by_current_user: true, likes_count: 4 });
  const store = openAs(linh);
  press();
  expect(await screen.findByText('Likes: 4')).toBeOnTheScreen();
  expect(screen.getByLabelText('Take back your like')).toBeOnTheScreen();
  // The post was liked already, which is what the press wanted, so no POST follows.
  expect(sent()).toEqual([]);

  act(() => void store.dispatch(logOut()));
  // The stored 4 no longer counts after logout, and the post's own 1 is shown again.
  expect(screen.getByText('Likes: 1')).toBeOnTheScreen();
});

test('what a press finds out after its user has left is not told to the next one', async () => {
  // The answer takes 100 ms. The logout falls in between, and the wait of 150 ms below outlasts
  // it, so a late entry would be seen.
  server.answers('/api/v1/posts/5/interaction', { liked_by_current_user: true, likes_count: 4 }, { delay: 100 });
  const store = openAs(linh);
  press();
  await waitFor(() => expect(sent('GET')).toHaveLength(1));
  act(() => void store.dispatch(logOut()));
  await waitFor(() => expect(selectUserId(store.getState())).toBeUndefined());
  act(() => void store.dispatch(setCurrentUser({ id: 4, username: 'hoa' })));
  await act(() => new Promise(done => setTimeout(done, 150)));
  expect(screen.getByText('Likes: 1')).toBeOnTheScreen();
});

test('a stranger logs in first, and comes back to the post', () => {
  openAs();
  press();
  // The way back is stored before the login page opens.
  expect(moves).toMatchObject([
    { type: 'root.postDetails', payload: { id: 5, canonical: 'post-5' } },
    { type: 'root.login' },
  ]);
  expect(sent()).toEqual([]);
});
