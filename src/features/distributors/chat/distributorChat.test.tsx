/*
 * Renders the chat page with the session, socket and chat features against a server that the tests
 * fill with answers. A test sets the answers that opening needs, opens the list or a chat, and
 * then plays live news by dispatching what the socket would tell. It checks the screen, the
 * requests that went out, or the store itself. The last tests call getOnlineStatus alone, without
 * a page.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { stateGo } from '@/core/location/actions';
import { useIsLoggedIn } from '@/core/session';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { messagesMissed, socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { reinitializeReducers } from '@/core/store';
import { message } from '@/features/p2p/trade-room/example';
import { buildLocation } from '@/navigation/router/address';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { getOnlineStatus } from './conversations/getOnlineStatus';
import { conversations } from './conversations/slice';
import { DistributorChatPage } from './DistributorChatPage';
import { conversation } from './example';
import { distributorChatFeature } from './feature';
import { chatMessages } from './messages/slice';
import type { Conversation } from './records';

/**
 * The prefix is needed: jest lifts jest.mock above the imports, and lets its factory use outer
 * variables only when their names begin with mock.
 */
let mockIsInSight = true;
const mockSight = new Set<() => void>();
jest.mock('@/platform/sight', () => ({
  // Reads the variable when it is called, not when the module is made, so it follows each turn and
  // does not touch the variable before it has a value.
  isInSight: () => mockIsInSight,
  // Gives back the way to stop listening, as the mocked sight must not keep calling whoever has
  // gone.
  listenSight: (tell: () => void) => {
    mockSight.add(tell);
    return () => mockSight.delete(tell);
  },
}));
/** The reader turns to another tab, or comes back. */
const turn = (isInSight: boolean) =>
  act(() => {
    // The flag changes before anybody is told, so a listener that asks isInSight at once gets the
    // new answer.
    mockIsInSight = isInSight;
    for (const tell of mockSight) tell();
  });

const LIST = '/api/v1/mlm/conversations';
const MESSAGES = '/api/v1/messages';
const READ = '/api/v1/messages/mark_as_read';

/** Linh (3) opens the list, or her chat with somebody. */
function open(mlmUsername?: string, mlm_enabled = true) {
  // Without a name the payload is empty, and the page shows the list instead of a chat.
  const payload = mlmUsername ? { mlmUsername } : {};
  const location = buildLocation({ type: 'root.chatMessages', payload, meta: { query: {} } });
  // The page waits for the login, and the user comes only with the dispatch after the render, so
  // nothing is asked of the server in the name of nobody.
  const Page = () => useIsLoggedIn() && <DistributorChatPage match={{ params: payload }} location={location} />;
  const { store } = renderApp(<Page />, sessionFeature, socketFeature, distributorChatFeature);
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh', mlm_enabled })));
  return store;
}
/**
 * Answers with page 1 of 1, so there is no further page to ask for.
 */
const answerList = (...list: Conversation[]) =>
  server.answers(LIST, { conversations: list, meta: { current_page: 1, total_pages: 1 } });
/**
 * For the channel 3:conversations and the event new-message the full name is
 * socket:3:conversations:new-message. Channel and event come after the facts, so facts of the same
 * name cannot replace them.
 */
const news = (channel: string, event: string, facts: object) =>
  socketMessageReceived({ eventFullName: `socket:${channel}:${event}`, data: { ...facts, channel, event } });
/**
 * The names in the order of the rows, which is how the tests see what stands on top.
 */
const shown = () =>
  screen
    .getAllByTestId('conversation-item')
    .map(item => within(item).getByTestId('conversation-item-username').props.children);

test('the list has the newest on top, also what was written and read while nobody listened', async () => {
  // Only the first one is unread, so the single unread mark on the screen belongs to minhanh.
  const [first, second] = [conversation({ unread: true }), conversation({ id: 2, friend_name: 'distributor' })];
  answerList(first, second);
  const store = open();
  await screen.findByText('Vantorix Admin');
  expect(screen.getByTestId('unread-messages')).toBeOnTheScreen();

  // The same id 2 with a timestamp 100 above that of the example, so it replaces the old entry and
  // moves from the second place to the first.
  const written = { ...second, shortened_last_message: 'Welcome!', new_message_at_timestamp: 1_772_000_100 };
  act(() => void store.dispatch(news('3:conversations', 'new-message', written)));
  expect(await screen.findByText('Welcome!')).toBeOnTheScreen();
  expect(shown()).toEqual(['Vantorix Admin', 'minhanh']);

  // An answer that was on its way already knows less than the live news.
  answerList({ ...first, unread: false }, second);
  // Makes the list load again. The answer has minhanh as read, which has to arrive, and the
  // operator with the old text and time, which must not replace the live one.
  act(() => void store.dispatch(messagesMissed()));
  await waitFor(() => expect(screen.queryByTestId('unread-messages')).not.toBeOnTheScreen());
  expect(screen.getByText('Welcome!')).toBeOnTheScreen();
  expect(shown()).toEqual(['Vantorix Admin', 'minhanh']);
});

test('a list that could not be loaded is not an empty one', async () => {
  server.refuses(LIST, 'The servers rest.');
  open();
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByText('No messages yet.')).toBeNull();
  // From here on the server answers with an empty list, so the same sentence that was absent after
  // the refusal is now true.
  answerList();
  fireEvent.press(retry);
  expect(await screen.findByText('No messages yet.')).toBeOnTheScreen();
});

test('a list that failed without a connection comes with the line, and no longer says that it failed', async () => {
  server.refuses(LIST, 'No connection.');
  const store = open();
  await screen.findByText('No connection.');
  answerList(conversation());
  // Nobody presses a button here: the news that messages were missed is enough to load the list
  // again, and the success clears the error.
  act(() => void store.dispatch(messagesMissed()));
  expect(await screen.findByText('minhanh')).toBeOnTheScreen();
  expect(screen.queryByText('No connection.')).toBeNull();
});

test('somebody to write to is found by name', async () => {
  answerList();
  const store = open();
  // The spy lets every call through to the store, so the search still runs while its navigation is
  // watched.
  const went = jest.spyOn(store, 'dispatch');
  const path = '/api/v1/mlm/my_profile/direct_distributors/search';
  server.answers(path, [{ username: 'minhanh' }]);
  // The search starts 200 ms after the last change of the text, and findByText waits long enough
  // for the name to come.
  fireEvent.changeText(screen.getByLabelText('Find a distributor'), 'minh');
  fireEvent.press(await screen.findByText('minhanh'));
  expect(went).toHaveBeenCalledWith(stateGo({ type: 'root.chatMessages', payload: { mlmUsername: 'minhanh' } }));
});

test('an open chat is read, follows the other one, and leaves nothing for whoever logs in next', async () => {
  server.answers(MESSAGES, { messages: [message({ content: 'Hello!' })] });
  server.answers(READ, {}, { method: 'POST' });
  const store = open('minhanh');
  await screen.findByText('Hello!');
  // Looks through the requests anew at each call, so waitFor sees those that came since.
  const reads = () => server.requests.filter(({ path }) => path === READ).map(({ body }) => body);
  // Opening the chat marks it as read exactly once, with the other one as the receiver.
  await waitFor(() => expect(reads()).toEqual([{ receiver_username: 'minhanh' }]));

  // The channel has the user's own id and the name of the other one. A message that comes while
  // the chat is in sight is read at once, which makes the second request.
  act(() => void store.dispatch(news('3:live_chat_minhanh', 'created', message({ id: 2, content: 'Are you there?' }))));
  await screen.findByText('Are you there?');
  await waitFor(() => expect(reads()).toHaveLength(2));

  // What comes while the reader looks at another tab still waits for them, here and on their phone.
  turn(false);
  act(() => void store.dispatch(news('3:live_chat_minhanh', 'created', message({ id: 3, content: 'Call me!' }))));
  await screen.findByText('Call me!');
  // The message is on the screen already, but with the tab out of sight the number of requests
  // stays at 2. Only the turn back brings the third.
  expect(reads()).toHaveLength(2);
  turn(true);
  await waitFor(() => expect(reads()).toHaveLength(3));

  // Everybody writes to the operator under the same name, so a late answer must not reach the next user.
  server.answers(MESSAGES, { messages: [message({ content: 'Secret' })] }, { delay: 30 });
  // The order matters: the chat must be loading before the store is reset, or there would be no
  // late answer to keep out.
  act(() => void store.dispatch(messagesMissed()));
  act(() => void store.dispatch(reinitializeReducers()));
  // The answer takes 30 ms, so after 80 ms it has had its time to come, and both slices must still
  // be empty.
  await act(() => new Promise(resolve => setTimeout(resolve, 80)));
  expect(chatMessages.select(store.getState())).toEqual({});
  expect(conversations.select(store.getState())).toEqual({});
});

test('the operator has the name that the list shows, and its pictures open as those of anybody', async () => {
  const address = 'https://exchange.test/meeting.png';
  const picture = { attachment: address, attachment_full_url: address, attachment_thumb_url: address };
  // Comes as the server sends it, under the account name and marked as a moderator's. Without
  // content the picture is all there is to show.
  const messages = [message({ ...picture, sender_name: 'distributor', is_moderator: true, content: undefined })];
  server.answers(MESSAGES, { messages });
  server.answers(READ, {}, { method: 'POST' });
  open('distributor');
  fireEvent.press(await screen.findByRole('button', { name: 'See the whole picture' }));
  expect(await screen.findByTestId('attachment-message')).toBeOnTheScreen();
  expect(screen.getAllByText(/Vantorix Admin/).length).toBeGreaterThan(0);
});

test('distributors may tell each other their phone number', async () => {
  server.answers(MESSAGES, { messages: [] });
  // Answers the POST only, so the loading of the chat on the same path still gets its empty list.
  // The user id 3 makes the message Linh's own.
  server.answers(MESSAGES, message({ user_id: 3, content: '0912 345 678' }), { method: 'POST' });
  open('minhanh');
  const field = await screen.findByTestId('gc-livechat-input');
  fireEvent.changeText(field, '0912 345 678');
  fireEvent(field, 'submitEditing');
  await waitFor(() => expect(server.requests.at(-1)).toMatchObject({ path: MESSAGES, method: 'POST' }));
});

test('who is in no network reads how one gets there, instead of a refusal', async () => {
  // The second argument turns the network off for this user, and then not even the list may be
  // asked for.
  open(undefined, false);
  expect(await screen.findByRole('button', { name: 'See the courses' })).toBeOnTheScreen();
  expect(server.requests).toEqual([]);
});

// The rows stand at the borders: on the web 299 seconds are still online and 300 are away, on
// mobile the same change comes at 43 200 seconds, which is twelve hours. A day, 86 400 seconds, is
// offline there.
test.each([
  ['web', 299, 'online'],
  ['web', 300, 'away'],
  ['web', 600, 'offline'],
  ['mobile', 43_199, 'online'],
  ['mobile', 43_200, 'away'],
  ['mobile', 86_400, 'offline'],
])('on %s, %i seconds after one was seen, one is %s', (device, seconds, presence) => {
  // The clock stands still, so the test and getOnlineStatus count from the same moment. With 300
  // seconds the time seen is 11:55:00, and no millisecond in between can push it over a border.
  jest.useFakeTimers({ now: new Date('2026-03-01T12:00:00Z') });
  const seen = new Date(Date.now() - seconds * 1000).toISOString();
  expect(getOnlineStatus(seen, device)).toBe(presence);
  jest.useRealTimers();
});

test('who was never seen is offline', () => {
  // A missing time and a text that is no date end the same way. No device is given here.
  expect([null, 'no time'].map(seen => getOnlineStatus(seen))).toEqual(['offline', 'offline']);
});
