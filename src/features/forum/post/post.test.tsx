/*
 * Runs the page of a post in a rendered app against a fake server. `open` renders it, sets the
 * location and notes each move the routines ask for; nothing here follows such a move, so a test
 * plays the router itself by calling `go` with the next place. From there the container, the
 * routine and the slices work as they do together in the app, and the tests look at the text, the
 * title, the moves and the requests.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useSelector } from 'react-redux';
import { takeEvery } from 'typed-redux-saga';
import { pageTitleSlice, selectPageTitle } from '@/core/env';
import { locationSlice, selectLocation } from '@/core/location';
import { locationChanged, stateGo } from '@/core/location/actions';
import type { Location, RouteAction } from '@/core/location/records';
import type { RootState } from '@/core/store';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { postCommentsFeature } from '../comments';
import { postInteractionsFeature } from '../likes';
import { postPosterFeature } from '../posters';
import { postsListFeature } from '../posts';
import type { ForumPost, WholePost } from '../posts/records';
import { postDetailsFeature } from './feature';
import { PostDetailsContainer } from './PostDetailsContainer';

// Addresses are corrected on the web only: on a native target the first test would see no move.
jest.mock('@/platform/target', () => ({
  ...jest.requireActual('@/platform/target'),
  isNativeApp: false,
  isWeb: true,
}));

const short = (id: number) => ({ id, slug: `post-${id}`, title: `Post ${id}`, group: 'news' }) as ForumPost;
/**
 * `facts` come last and so win over the defaults. The slug "post-1" equals the default canonical
 * of `placeOf(1)`, so an address is corrected only where a test makes the two differ.
 */
const post = (id: number, facts: Partial<WholePost> = {}): WholePost => ({
  ...short(id),
  description: '',
  cover_image_url: '',
  published_at_timestamp: 1_800_000_000,
  likes_count: 0,
  comments_count: 0,
  is_game: false,
  author_name: 'Vantorix',
  content: `The **text** of ${id}`,
  category_name: '',
  json_ld: '',
  redirect_post_url: '',
  related_posts: [],
  ...facts,
});

/**
 * The id is text here, as in an address, while posts hold a number; the routine has to treat "1"
 * and 1 as the same post.
 */
const placeOf = (id: number, canonical = `post-${id}`): Location => ({
  type: 'root.postDetails',
  payload: { mode: 'forum', country: 'vn', id: String(id), canonical },
  query: { ref: 'linh' },
  search: 'ref=linh',
  pathname: `/forum/vn/${id}-${canonical}`,
});

function Page() {
  const { payload } = useSelector((state: RootState) => selectLocation(state));
  return payload.id ? <PostDetailsContainer match={{ params: payload }} /> : null;
}

function open(id: number, canonical?: string) {
  const moves: RouteAction[] = [];
  // Only notes the moves, and leaves the location as it is.
  function* watchMoves() {
    yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
  }
  const page = [postDetailsFeature, postCommentsFeature, postInteractionsFeature, postPosterFeature, postsListFeature];
  const { store } = renderApp(<Page />, ...page, { slices: [locationSlice, pageTitleSlice], routines: { watchMoves } });
  const go = (place: Location) => act(() => void store.dispatch(locationChanged(place)));
  go(placeOf(id, canonical));
  return { moves, go, title: () => selectPageTitle(store.getState()) };
}
const asked = (path: string) => server.requests.filter(one => one.path === path).length;

test('an old name gives way to the post’s own once, and who sent the reader stays in the address and is noted', async () => {
  server.answers('/api/v1/posts/1', post(1));
  server.answers('/api/v1/referral_trackings/ip', {}, { method: 'POST' });
  const { moves, go, title } = open(1, 'old-name');
  expect(await screen.findByText(/The text of 1/)).toBeOnTheScreen();
  // "old-name" is not the slug "post-1", so one move is asked for. The query goes along unchanged,
  // which keeps the referrer in the address.
  expect(moves).toEqual([
    {
      type: 'root.postDetails',
      payload: { mode: 'forum', id: 1, canonical: 'post-1', redirect: true, noScrollTop: true },
      query: { ref: 'linh' },
    },
  ]);
  // The corrected place arrives with the number 1 instead of the text "1". That must neither load
  // the post again nor ask for a second move.
  go({ ...placeOf(1), payload: { ...placeOf(1).payload, id: 1 } });
  await waitFor(() => expect(title()).toBe('Post 1'));
  expect(moves).toHaveLength(1);
  expect(asked('/api/v1/posts/1')).toBe(1);
  const noted = { method: 'POST', path: '/api/v1/referral_trackings/ip', body: { referral_code: 'linh' } };
  await waitFor(() => expect(server.requests).toContainEqual(noted));
});

test('the late answer for a post that was left changes neither page nor title', async () => {
  // This answer takes 80 ms, and by then post 2 is wanted. Its slug differs from the canonical
  // "post-1", so showing it would also reach the correction of the address.
  server.answers('/api/v1/posts/1', post(1, { slug: 'other' }), { delay: 80 });
  server.answers('/api/v1/posts/2', post(2));
  const { moves, go, title } = open(1);
  go(placeOf(2));
  await screen.findByText(/The text of 2/);
  // 120 ms outlast the delay of 80, so the checks below see what the late answer left behind.
  await act(() => new Promise(resolve => setTimeout(resolve, 120)));
  expect(screen.queryByText(/The text of 1/)).toBeNull();
  expect(title()).toBe('Post 2');
  expect(moves).toEqual([]);
});

test('a failed load can be tried again, and a post that is not there leads on to others', async () => {
  // Status 500 leaves `notFound` false, so the page offers another try; the 404 further down sets
  // it, and the page shows other posts instead.
  server.refuses('/api/v1/posts/1', 'Closed', { status: 500 });
  const { go } = open(1);
  expect(await screen.findByText("We couldn't load this post.")).toBeOnTheScreen();
  server.answers('/api/v1/posts/1', post(1));
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByText(/The text of 1/)).toBeOnTheScreen();

  server.refuses('/api/v1/posts/3', 'No such post', { status: 404 });
  server.answers('/api/v1/posts', { posts: [short(9)], meta: {} });
  go(placeOf(3));
  expect(await screen.findByText(/It may be gone/)).toBeOnTheScreen();
  expect(await screen.findByRole('button', { name: 'Search coins and posts' })).toBeOnTheScreen();
  expect(await screen.findByText('Post 9')).toBeOnTheScreen();
});

test('what to read next names four other posts at most', async () => {
  // Six related posts, one of them the open post itself: without it five remain, and four are
  // drawn.
  server.answers('/api/v1/posts/1', post(1, { related_posts: [2, 1, 3, 4, 5, 6].map(short) }));
  open(1);
  await screen.findByText(/The text of 1/);
  expect(screen.getAllByTestId('related-post')).toHaveLength(4);
  expect(screen.queryByText('• Post 1')).toBeNull();
});
