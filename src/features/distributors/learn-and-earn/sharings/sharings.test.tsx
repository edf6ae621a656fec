/*
 * Runs the whole discussion of lesson 40 against a fake server, with the real slices and sagas
 * behind it. Each test first registers the server's answers, then opens the screen, presses and
 * types as a user would, and compares the texts on screen and the requests sent. Live news is
 * dispatched as a socket message. Delays on the answers decide which of two events comes first, so
 * they are part of what is tested.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { locationSlice } from '@/core/location';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { mlmLesson } from '../example';
import { sharingsFeature } from './feature';
import { LessonDiscussion } from './LessonDiscussion';
import type { LaeSharing } from './records';

const PATH = '/api/v1/lae_sharings';

/**
 * An approved story by minh in lesson 40, unless facts say otherwise.
 */
const sharing = (id: number, content: string, facts: Partial<LaeSharing> = {}): LaeSharing => ({
  id,
  mlm_lesson_id: 40,
  status: 'approved',
  username: 'minh',
  content,
  is_question: false,
  created_at_timestamp: 1,
  like_counts: 0,
  liked: false,
  children: [],
  ...facts,
});
/**
 * Stories take 20 ms and questions none, so an earlier request for stories can be overtaken by a
 * later one for questions. The total stays 7 however few are listed, which makes the routine
 * reread after the last page.
 */
const answerPage = (page: number, is_question: boolean, lae_sharings: LaeSharing[], next_page: number | null = null) =>
  server.answers(
    `${PATH}?page=${page}&mlm_lesson_id=40&is_question=${is_question}`,
    { lae_sharings, meta: { current_page: page, next_page, total_items: 7 } },
    { delay: is_question ? 0 : 20 },
  );

/**
 * Passing undefined still logs linh in, because the default applies; a stranger has to be passed
 * as null.
 */
function open(user: { id: number; username: string } | undefined = { id: 3, username: 'linh' }, completed = true) {
  const features = [sessionFeature, socketFeature, sharingsFeature, { slices: [locationSlice] }];
  const { store } = renderApp(<LessonDiscussion mlmLesson={mlmLesson({ completed })} />, ...features);
  if (user) act(() => void store.dispatch(setCurrentUser(user)));
  // Plays a live message. Its liked is blanked, since news goes to everybody.
  return (news: LaeSharing) => {
    const data = { channel: 'lae_sharings_40', event: 'updated', sharing: { ...news, liked: undefined } };
    act(() => void store.dispatch(socketMessageReceived({ eventFullName: 'socket:lae_sharings_40:updated', data })));
  };
}
/**
 * Finds texts by their first word, in the order on screen. A new example has to begin with one of
 * these words to be seen here.
 */
const read = () => screen.queryAllByText(/^(first|second|older|live|asked|answer|mine)/).map(one => one.props.children);
const write = (field: string, text: string) => fireEvent.changeText(screen.getByLabelText(field), text);
/**
 * Presses the first Send button on the screen, which belongs to the form for a new story or
 * question.
 */
const send = () => fireEvent.press(screen.getAllByRole('button', { name: 'Send' })[0]);
const sent = () => server.requests.filter(({ method }) => method === 'POST');

test('stories and questions stay apart, whatever comes late or live', async () => {
  answerPage(
    1,
    false,
    [sharing(9, 'first'), sharing(8, 'second'), sharing(1, 'of another lesson', { mlm_lesson_id: 41 })],
    2,
  );
  answerPage(1, true, [sharing(7, 'asked', { is_question: true })]);
  const hear = open();
  await waitFor(() => expect(read()).toEqual(['first', 'second']));
  expect(screen.getByText('Stories: 7')).toBeOnTheScreen();
  hear(sharing(20, 'live')); // has its turn when all pages are there
  hear(sharing(8, 'second, corrected'));
  // An answer needs no free place in the list: it is shown as soon as its story is held, even
  // while pages are left.
  hear(sharing(21, 'answer', { parent_id: 8 }));
  expect(read()).toEqual(['first', 'second, corrected', 'answer']);

  answerPage(1, false, [sharing(20, 'live'), sharing(9, 'first')], 2);
  // Page 2 is the last, yet 3 of 7 stories are held, so pages 1 and 2 are read again. That brings
  // 20, which goes to the end because the others already have their places. The new copy of 8 has
  // no children, so its live answer goes.
  answerPage(2, false, [sharing(8, 'second again'), sharing(6, 'older')]);
  fireEvent.press(screen.getByTestId('load-more-sharings'));
  await waitFor(() => expect(read()).toEqual(['first', 'second again', 'older', 'live']));

  fireEvent.press(screen.getByText('Questions'));
  await waitFor(() => expect(read()).toEqual(['asked']));
  // A story is ignored while questions are held; the live question below is taken at once, as no
  // page is left.
  hear(sharing(22, 'live'));
  hear(sharing(23, 'live question', { is_question: true }));
  expect(read()).toEqual(['asked', 'live question']);

  fireEvent.press(screen.getByText('Stories'));
  fireEvent.press(screen.getByText('Questions'));
  // Waits longer than the 20 ms of the stories, whose load was dropped for the questions. The live
  // question is gone too: changing the kind empties the lists, and the server's page doesn't have
  // it.
  await act(() => new Promise(done => setTimeout(done, 60)));
  expect(read()).toEqual(['asked']);
});

test('a story has 350 characters and more, and stays in its field until it has arrived', async () => {
  answerPage(1, false, [sharing(9, 'first')]);
  const hear = open();
  await waitFor(() => expect(read()).toEqual(['first']));
  // Five characters and 345 more make exactly 350; without the first one it is 349, one too few.
  const story = `mine ${'a'.repeat(345)}`;
  write('Your story', story.slice(1));
  send();
  expect(screen.getByText('Write at least 350 characters.')).toBeOnTheScreen();
  expect(sent()).toEqual([]);
  // Long enough, but nothing remains after trimming, so the field is emptied and no request goes
  // out.
  write('Your story', ' '.repeat(350));
  send();
  expect(screen.getByLabelText('Your story').props.value).toBe('');
  expect(sent()).toEqual([]);

  write('Your story', story);
  // A refusal must leave the text in place and free the button for another try.
  server.refuses(PATH, 'Closed for an hour.', { method: 'POST' });
  send();
  await waitFor(() => expect(sent()).toHaveLength(1));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Send' })).toBeEnabled());
  expect(screen.getByLabelText('Your story').props.value).toBe(story);

  const pending = sharing(10, story, { status: 'pending', username: 'linh' });
  server.answers(PATH, pending, { method: 'POST', delay: 20 });
  send();
  // The answer takes 20 ms, so this news is first to add story 10. The answer then carries the
  // same id and mustn't list it twice.
  hear({ ...pending, status: 'approved' }); // the news can be faster than the answer
  await waitFor(() => expect(screen.getByLabelText('Your story').props.value).toBe(''));
  expect(read()).toEqual([story, 'first']);
  expect(sent().at(-1)?.body).toMatchObject({ content: story, mlm_lesson_id: 40, is_question: false });
});

test('a story that is refused while its author reads the questions is still there', async () => {
  answerPage(1, false, []);
  answerPage(1, true, []);
  open();
  const story = `mine ${'a'.repeat(345)}`;
  write('Your story', story);
  server.refuses(PATH, 'Closed for an hour.', { method: 'POST' });
  send();
  // Switches while the request is still under way. Each kind keeps a text of its own, so the
  // question field is empty.
  fireEvent.press(screen.getByText('Questions'));
  expect(screen.getByLabelText('Your question').props.value).toBe('');
  await act(() => new Promise(done => setTimeout(done, 60)));
  fireEvent.press(screen.getByText('Stories'));
  expect(screen.getByLabelText('Your story').props.value).toBe(story);
  expect(screen.getByRole('button', { name: 'Send' })).toBeEnabled();
});

test('a like counts once, with its news before or after it; a reply goes to the front of its question', async () => {
  const reply = sharing(5, 'answer', { parent_id: 7, like_counts: 1 });
  answerPage(1, false, []);
  answerPage(1, true, [sharing(7, 'asked', { is_question: true, like_counts: 4, children: [reply] })]);
  const hear = open(undefined, false);
  expect(await screen.findByText('Finish this lesson to write your own story.')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Questions'));
  await waitFor(() => expect(read()).toEqual(['asked', 'answer']));

  // The delay lets the news below arrive before this like is answered: the larger of 5 and 4 + 1
  // is 5, not 6. The like of the answer gets no news and goes from 1 to 2.
  server.answers(`${PATH}/7/like`, true, { method: 'POST', delay: 20 });
  server.answers(`${PATH}/5/like`, true, { method: 'POST' });
  fireEvent.press(screen.getByRole('button', { name: 'Like: 4' }));
  fireEvent.press(screen.getByRole('button', { name: 'Like: 4' }));
  hear(sharing(7, 'asked', { is_question: true, like_counts: 5 }));
  fireEvent.press(screen.getByRole('button', { name: 'Like: 1' }));
  expect(await screen.findByRole('button', { name: 'You like this: 2' })).toBeOnTheScreen();
  expect(await screen.findByRole('button', { name: 'You like this: 5' })).toBeOnTheScreen();
  // This news doesn't say whether linh likes it, so the slice keeps what it knew.
  hear(sharing(7, 'asked', { is_question: true, like_counts: 6 }));
  expect(screen.getByRole('button', { name: 'You like this: 6' })).toBeOnTheScreen();
  // Three presses make two requests, because the second press on 7 came while its first like was
  // running.
  expect(sent()).toHaveLength(2);

  fireEvent.press(screen.getByRole('button', { name: 'Reply' }));
  write('Reply to minh', ' mine ');
  // Hides the form without unmounting it; the text typed above is what gets sent after it is
  // opened again.
  fireEvent.press(screen.getByRole('button', { name: 'Reply' }));
  expect(screen.queryByLabelText('Reply to minh')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Reply' }));
  server.answers(PATH, sharing(11, 'mine', { parent_id: 7, username: 'linh', status: 'pending' }), { method: 'POST' });
  // The second Send button is the one of the reply form.
  fireEvent.press(screen.getAllByRole('button', { name: 'Send' })[1]);
  await waitFor(() => expect(read()).toEqual(['asked', 'mine', 'answer']));
  expect(sent().at(-1)?.body).toMatchObject({ content: 'mine', mlm_lesson_id: 40, parent_id: 7 });
});

test('what waits to be read is its author’s alone, and strangers ask the servers nothing', async () => {
  // Of these three linh sees just the first: another's pending story is hidden, and so is a
  // rejected one, even from its author.
  answerPage(1, false, [
    sharing(9, 'mine', { status: 'pending', username: 'linh' }),
    sharing(8, 'second', { status: 'pending' }),
    sharing(7, 'older', { status: 'rejected', username: 'linh' }),
  ]);
  open();
  await waitFor(() => expect(read()).toEqual(['mine']));
  screen.unmount();

  // Emptied so that requests of the first screen don't count for the stranger's.
  server.requests = [];
  open(null as never);
  expect(screen.getByText('Log in to read and write about this lesson')).toBeOnTheScreen();
  expect(server.requests).toEqual([]);
});
