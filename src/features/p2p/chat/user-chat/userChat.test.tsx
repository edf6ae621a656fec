/*
 * Runs the chat with its real store and routines against a pretend server, and checks both what is
 * on the screen and what was posted. Most tests begin with chat(), which mounts a conversation and
 * waits for its first message, and then change the server's answers before the step that asks for
 * them. Socket news and logout are played by dispatching their actions.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { messagesMissed, socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { reinitializeReducers } from '@/core/store';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { message } from '../../trade-room/example';
import { liveChatFeature } from './feature';
import { LiveChat } from './LiveChat';
import { selectUserThread } from './slice';

const PATH = '/api/v1/messages';

/** Linh (3) writes with minhanh (21). */
async function chat() {
  // The example message comes from the trade room, so its trade_ref is taken away here.
  server.answers(PATH, { messages: [message({ trade_ref: undefined, content: 'Hello!' })] });
  const { store } = renderApp(<LiveChat receiverUsername="minhanh" />, sessionFeature, socketFeature, liveChatFeature);
  // The store is there only once renderApp has returned, so the user is set after the first
  // render. The tests below rely on id 3, in their own messages and in the channel's name.
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  await screen.findByText('Hello!');
  return store;
}
const write = (text: string) => {
  const field = screen.getByTestId('gc-livechat-input');
  fireEvent.changeText(field, text);
  fireEvent(field, 'submitEditing', { nativeEvent: { text } });
};
const sent = () => server.requests.filter(({ method }) => method === 'POST').map(({ body }) => body);

test('what was not sent stays, and can be sent again', async () => {
  await chat();
  server.refuses(PATH, 'Too fast', { method: 'POST' });
  write('Are you there?');
  const again = await screen.findByText('Send again');
  expect(screen.getByText('Are you there?')).toBeOnTheScreen();

  server.answers(PATH, message({ id: 2, user_id: 3, content: 'Are you there?' }), { method: 'POST' });
  fireEvent.press(again);
  await waitFor(() => expect(screen.queryByText('Sending…')).not.toBeOnTheScreen());
  // One and not two: the servers' record has taken the place of the outgoing message.
  expect(screen.getAllByText('Are you there?')).toHaveLength(1);
  // The refused attempt and the repeated one have posted the same body.
  expect(sent()).toEqual(Array(2).fill({ receiver_username: 'minhanh', content: 'Are you there?' }));
});

test('no message overtakes the one written before it, and none goes on without it', async () => {
  await chat();
  // The delay keeps the first message under way while the second is written. Were both posted at
  // once, the check for exactly one request would fail.
  server.answers(PATH, message({ id: 2, user_id: 3, content: 'First' }), { method: 'POST', delay: 50 });
  write('First');
  write('Second');
  await waitFor(() => expect(sent()).toHaveLength(1));
  await waitFor(() => expect(sent()).toHaveLength(2));

  server.answers(PATH, {}, { method: 'POST', status: 422, delay: 50 });
  write('Third');
  write('Fourth');
  expect(await screen.findAllByText('Send again')).toHaveLength(2);
  // First, Second and Third make three requests. Fourth waited behind Third and is marked as
  // failed without a request of its own.
  expect(sent()).toHaveLength(3);
});

test('nobody writes to somebody who does not exist', async () => {
  server.refuses(PATH, 'There is no user "nobody".', { status: 404 });
  const { store } = renderApp(<LiveChat receiverUsername="nobody" />, sessionFeature, socketFeature, liveChatFeature);
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  await screen.findByText(/There is no user/);
  // The error text alone is not enough: the field to write in has to be gone too.
  expect(screen.queryByTestId('gc-livechat-input')).toBeNull();
});

test('each message is there once, whatever happens to the line', async () => {
  const store = await chat();
  const news = message({ id: 2, content: 'Second' });
  // The reader's id comes first, then the other one's name.
  const channel = '3:live_chat_minhanh';
  const data = { ...news, channel, event: 'created' };
  const hear = () => store.dispatch(socketMessageReceived({ eventFullName: `socket:${channel}:created`, data }));
  act(() => void hear());
  act(() => void hear());

  // Second has now been heard twice and comes a third time in the list, with the same id 2.
  // Waiting for the new message with id 3 makes sure that the list has been taken in before Second
  // is counted.
  server.answers(PATH, { messages: [message(), news, message({ id: 3, content: 'Written meanwhile' })] });
  act(() => void store.dispatch(messagesMissed()));
  await screen.findByText('Written meanwhile');
  expect(screen.getAllByText('Second')).toHaveLength(1);
});

test('a message whose answer got lost is looked for, not sent again', async () => {
  await chat();
  server.answers(PATH, { messages: [message(), message({ id: 2, user_id: 3, content: 'Did it arrive?' })] });
  // A 502 leaves open whether the message arrived, unlike the 422 above. The list already holds
  // the text from user 3, so the chat has to find it there, and the single POST at the end shows
  // that it was not repeated.
  server.answers(PATH, {}, { method: 'POST', status: 502 });
  write('Did it arrive?');
  await waitFor(() => expect(screen.queryByText('Sending…')).not.toBeOnTheScreen());
  expect(screen.getAllByText('Did it arrive?')).toHaveLength(1);
  expect(sent()).toHaveLength(1);
});

test('whoever logs in next reads nothing of it, however late an answer comes', async () => {
  const store = await chat();
  server.answers(PATH, { messages: [message({ content: 'Secret' })] }, { delay: 50 });
  act(() => void store.dispatch(messagesMissed()));
  act(() => void store.dispatch(reinitializeReducers()));
  // Waiting 100 ms outlasts the answer's delay of 50 ms. A check made right after the reset would
  // pass even if the old messages were stored a moment later.
  await act(() => new Promise(resolve => setTimeout(resolve, 100)));
  expect(selectUserThread('minhanh')(store.getState()).messages).toBeUndefined();
});
