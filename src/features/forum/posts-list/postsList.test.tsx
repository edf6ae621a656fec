/*
 * Renders the posts list with its slices and routines against the test server, then checks the
 * titles on screen and the requests that were sent. Each test sets the server's answer before it
 * renders or dispatches, because rendering the list already asks for posts. Later loads are
 * dispatched straight to the store, which lets a test choose the page, the group and the moment.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { postInteractionsFeature } from '../likes';
import { loadPosts, postsListFeature } from '../posts';
import { examplePost } from '../posts/example';
import { Layouts, LearningAnnouncementsPostsList } from '.';

/**
 * posts(3, 2, 1) gives "Post 3", "Post 2" and "Post 1", since examplePost makes the title from the
 * id; titles() finds them again by that pattern.
 */
const posts = (...ids: number[]) => ids.map(id => examplePost({ id }));
const meta = { current_page: 1, total_pages: 2, per_page: 10, total_items: 12 };
const titles = () => screen.queryAllByText(/^Post \d/).map(title => title.props.children);
/**
 * Compares only the beginning of the path, so requests count whatever their query is.
 */
const asked = (path: string) => server.requests.filter(request => request.path.startsWith(path)).length;

const open = (list: React.ReactElement) => renderApp(list, sessionFeature, postsListFeature, postInteractionsFeature);

test('a list asks for its group, keeps each post once and shows only its newest beginning', async () => {
  server.answers('/api/v1/posts', { posts: posts(3, 2, 1), meta });
  const { store } = open(<LearningAnnouncementsPostsList postGroup="news" />);
  await waitFor(() => expect(titles()).toEqual(['Post 3', 'Post 2', 'Post 1']));
  // The list was given no perPage, and the query shows no trace of it: isTabAll follows page
  // directly.
  expect(server.requests[0]?.path).toMatch(/group=news&page=1&isTabAll=false&isMobileHomePageSection=false$/);

  // Page 2 brings post 1 again. addPage drops the repeat by its id and appends only post 0.
  server.answers('/api/v1/posts', { posts: posts(1, 0), meta });
  act(() => void store.dispatch(loadPosts({ page: 2 })));
  await waitFor(() => expect(titles()).toEqual(['Post 3', 'Post 2', 'Post 1', 'Post 0']));

  // This answer is held back for 60 ms, so the list begins anew while page 3 is still awaited. The
  // race in requestPage then ends without a page, and post 9 must not appear.
  server.answers('/api/v1/posts', { posts: posts(9), meta }, { delay: 60 });
  act(() => void store.dispatch(loadPosts({ page: 3 })));
  server.answers('/api/v1/posts', { posts: posts(4, 3), meta });
  // Page 3 was asked for without a group and this load names news; both mean the same list,
  // because news is the default.
  act(() => void store.dispatch(loadPosts({ group: 'news', initial: true })));
  await waitFor(() => expect(titles()).toEqual(['Post 4', 'Post 3']));
  // Waits longer than the 60 ms delay, so a late answer would have had time to change the titles.
  await act(() => new Promise(resolve => setTimeout(resolve, 100)));
  expect(titles()).toEqual(['Post 4', 'Post 3']);
});

test('a list that failed says so and can be tried again; an empty one is no failure', async () => {
  server.refuses('/api/v1/posts', 'Closed for an hour.');
  open(<LearningAnnouncementsPostsList postGroup="news" />);
  expect(await screen.findByText('Closed for an hour.')).toBeOnTheScreen();
  // The second answer is a success without posts: the error is cleared and the list says that it
  // is empty.
  server.answers('/api/v1/posts', { posts: [], meta: { ...meta, total_pages: 0 } });
  fireEvent.press(screen.getByText('Try again'));
  expect(await screen.findByText('Nothing here yet.')).toBeOnTheScreen();
});

test('a short section has no pages, and no more posts than it asked for', async () => {
  // Four posts come although perPage is 3, so the list itself has to leave out post 2.
  server.answers('/api/v1/posts', { posts: posts(5, 4, 3, 2), meta });
  open(
    <LearningAnnouncementsPostsList
      postGroup="game"
      perPage={3}
      itemLayout={Layouts.THUMBNAIL}
      hidePagination
      isTabAll
    />,
  );
  await waitFor(() => expect(titles()).toEqual(['Post 5', 'Post 4', 'Post 3']));
  // The answer speaks of two pages, so it is hidePagination that keeps the page links away.
  expect(screen.queryByLabelText('Pages')).toBeNull();
});

test('users see which discussions they like, and nobody is asked about news', async () => {
  const discussions = [5, 6, 7].map(id => examplePost({ id, group: 'discussion' }));
  server.answers('/api/v1/posts', { posts: discussions, meta });
  server.answers('/api/v1/post_likes', { post_likes: [{ post_id: 6 }] });
  const { store } = open(<LearningAnnouncementsPostsList postGroup="discussion" />);
  await waitFor(() => expect(titles()).toHaveLength(3));
  // Nobody is logged in yet, so the routine stops after the posts and asks for no likes.
  expect(asked('/api/v1/post_likes')).toBe(0);

  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  // The routine looks at the login when a page has arrived, so the discussions are loaded again
  // now that a user is set.
  act(() => void store.dispatch(loadPosts({ group: 'discussion', initial: true })));
  // Each example post has 3 likes, so the labels differ only by what this user did: post 6 is
  // liked, 5 and 7 are not.
  expect(await screen.findAllByLabelText('Take back your like: 3')).toHaveLength(1);
  expect(screen.getAllByLabelText('Like this post: 3')).toHaveLength(2);
  // One request covers all three posts. The path is decoded so that it can be compared with plain
  // brackets.
  const path = decodeURIComponent(server.requests.at(-1)?.path ?? '');
  expect(path).toBe('/api/v1/post_likes?post_ids[]=5&post_ids[]=6&post_ids[]=7');

  // Without a group this loads the news, which ask for no likes even with a user logged in, so the
  // count stays at 1 after the pause.
  act(() => void store.dispatch(loadPosts({ initial: true })));
  await act(() => new Promise(resolve => setTimeout(resolve, 30)));
  expect(asked('/api/v1/post_likes')).toBe(1);
});
