/*
 * Runs the comments section with its real store and sagas, while the server and the news from the
 * socket are played. What counts is the text on the screen and its order, read by one helper. The
 * cases cover the order and merging of comments, a refused one, and who may see what is pending.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { locationSlice } from '@/core/location';
import { logOut, setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import type { ForumPost } from '../posts/records';
import { CommentsSection } from './CommentsSection';
import { postCommentsFeature } from './feature';
import type { PostComment } from './records';

const post = { id: 5, slug: 'a-post', comments_count: 2, is_game: false } as ForumPost;
const comment = (id: number, content: string, facts: Partial<PostComment> = {}): PostComment => ({
  id,
  post_id: 5,
  status: 'approved',
  author: { username: 'minh' },
  content,
  created_at_timestamp: 1,
  children: [],
  ...facts,
});
/**
 * page(1, true) names 2 as the next page; a null says that this one is the last.
 */
const page = (number: number, more: boolean) => ({ current_page: number, next_page: more ? number + 1 : null });
/**
 * Page and size are part of the address, so each page has its own answer, and a request with
 * another size would not find it.
 */
const answerPage = (number: number, post_comments: PostComment[], more = false) =>
  server.answers(`/api/v1/post_comments?post_id=5&page=${number}&per_page=10`, {
    post_comments,
    meta: page(number, more),
  });

function open() {
  const features = [sessionFeature, socketFeature, postCommentsFeature, { slices: [locationSlice] }];
  const { store } = renderApp(<CommentsSection post={post} />, ...features);
  return {
    signIn: () => act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' }))),
    signOut: () => act(() => void store.dispatch(logOut())),
    // The message goes straight into the store as the socket's own action, so no connection is
    // needed. Channel and event carry the id 5 of the post above.
    hear: (news: PostComment) => {
      const data = { channel: 'post_comments_5', event: 'updated', comment: news };
      act(() => void store.dispatch(socketMessageReceived({ eventFullName: 'socket:post_comments_5:updated', data })));
    },
  };
}
/**
 * Keeps names, dates and buttons out of the reading. A new comment in these cases must begin with
 * one of these words, or read() passes over it.
 */
const WORDS = /^(first|second|third|older|mine|answer|live|secret)/;
/**
 * Gives an empty array when nothing is found, where getAllByText would throw, so it can be asked
 * while the page is still loading.
 */
const read = () => screen.queryAllByText(WORDS).map(one => one.props.children);

test('own comments come on top and those of others last, each once; a comment that changes keeps its answers', async () => {
  answerPage(
    1,
    [comment(9, 'first'), comment(8, 'second', { children: [comment(7, 'answer', { parent_id: 8 })] })],
    true,
  );
  const { signIn, hear } = open();
  signIn();
  await waitFor(() => expect(read()).toEqual(['first', 'second', 'answer']));

  // More pages are to come, so this one is not shown yet; added now, it could appear twice later.
  hear(comment(20, 'live')); // a later page will bring it
  // Has no children of its own, yet the answer 7 must stay below it.
  hear(comment(8, 'second, corrected'));
  hear(comment(21, 'answer two', { parent_id: 8 }));
  // Its parent 99 is not held, so it has no place. Its text would be read if it were shown
  // anywhere.
  hear(comment(22, 'answer to nothing', { parent_id: 99 }));
  expect(read()).toEqual(['first', 'second, corrected', 'answer', 'answer two']);

  // Brings 8 a second time. It keeps its place and takes the new text, and as a loaded page counts
  // for the answers too, its empty children clear the two that were held.
  answerPage(2, [comment(8, 'second again'), comment(6, 'older')]);
  fireEvent.press(screen.getByTestId('load-more-comments'));
  await waitFor(() => expect(read()).toEqual(['first', 'second again', 'older']));
  // The last page is there now, so news from others joins at the end at once.
  hear(comment(23, 'live'));

  const mine = comment(30, 'mine', { status: 'pending', author: { username: 'linh' } });
  // The delay leaves time for the news below to overtake the answer.
  server.answers('/api/v1/post_comments', mine, { method: 'POST', delay: 20 });
  fireEvent.changeText(screen.getByLabelText('Write a comment'), ' mine ');
  fireEvent.press(screen.getByRole('button', { name: 'Send' }));
  hear(mine); // the news can be faster than the answer
  // The comment with id 30 arrives twice, by news and by answer, but stands once, and on top
  // because it is the reader's own.
  await waitFor(() => expect(read()).toEqual(['mine', 'first', 'second again', 'older', 'live']));
  await waitFor(() => expect(screen.getByLabelText('Write a comment').props.value).toBe(''));
});

test('a comment that could not be sent stays in its field', async () => {
  answerPage(1, []);
  server.refuses('/api/v1/post_comments', 'Closed for an hour.', { method: 'POST' });
  open().signIn();
  fireEvent.changeText(await screen.findByLabelText('Write a comment'), 'Long and well considered');
  fireEvent.press(screen.getByRole('button', { name: 'Send' }));
  // Wait for the request first: the button might still be enabled from before the press, and the
  // next check would pass too early.
  await waitFor(() => expect(server.requests.some(({ method }) => method === 'POST')).toBe(true));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Send' })).toBeEnabled());
  expect(screen.getByLabelText('Write a comment').props.value).toBe('Long and well considered');
});

test('what waits to be read is shown to its author alone, answers too, and to nobody after the logout', async () => {
  const pending = { status: 'pending', author: { username: 'linh' } } as const;
  const secret = comment(2, 'secret of another', { status: 'pending' });
  // One answer is the reader's own, the other belongs to minh; both are pending, so that answers
  // go through the same rule as comments.
  const answers = [comment(4, 'answer of mine', { ...pending, parent_id: 1 }), { ...secret, id: 5, parent_id: 1 }];
  answerPage(1, [comment(3, 'mine', pending), secret, comment(1, 'first', { children: answers })]);
  const { signIn, signOut } = open();
  // Three comments and two answers are held, but a stranger sees only the approved one.
  await waitFor(() => expect(read()).toEqual(['first']));
  signIn();
  await waitFor(() => expect(read()).toEqual(['mine', 'first', 'answer of mine']));
  // Answers have no such button, so the second belongs to 'first', the comment by minh.
  fireEvent.press(screen.getAllByRole('button', { name: 'Reply' })[1]);
  expect(screen.getByLabelText('Reply to minh')).toBeOnTheScreen();
  signOut();
  await waitFor(() => expect(read()).toEqual(['first']));
  // The form was open at the logout and has to go with it, though nobody closed it.
  expect(screen.queryByLabelText('Reply to minh')).toBeNull();
  expect(screen.getByTestId('login-link')).toBeOnTheScreen();
});
