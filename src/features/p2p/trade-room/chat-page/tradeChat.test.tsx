/*
 * Runs the trade chat against a fake server and a real store, and checks what the reader sees and
 * what is posted. The chat helper answers the message request, renders the chat, then puts the
 * user and the trade into the store; tests go on once messages are drawn. New messages arrive by
 * dispatch, written ones go through the text field, and sent() lists the bodies that were posted.
 * An answer for a POST has to be set up before the step that triggers it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { fileUploadFeature } from '@/core/file-upload';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { pickFiles } from '@/platform/filePicker';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { insertNewMessage, loadTradeSuccess } from '../actions';
import { message, trade } from '../example';
import { tradeFeature } from '../feature';
import type { TradeMessage, TradeRecord } from '../records';
import { GCLiveChat } from './GCLiveChat';
import { getStatusKeyAndLozengeVariant } from './GCLiveChatHeaderSubTitle';

// No real picker opens; the picture test decides what pickFiles returns.
jest.mock('@/platform/filePicker');

/** Linh (3) chats with minhanh (21). */
async function chat(messages: Partial<TradeMessage>[] = [{}], facts: Partial<TradeRecord> = {}) {
  // Ids count up from 1 in the order given, unless a message brings its own. Messages that arrive
  // later therefore need a higher, unused id.
  server.answers('/api/v1/messages', { messages: messages.map((one, index) => message({ id: index + 1, ...one })) });
  const { store } = renderApp(<GCLiveChat tradeRef="T1" />, sessionFeature, fileUploadFeature, tradeFeature);
  // Until the trade is in the store GCLiveChat draws nothing. The user is set first, so that the
  // chat knows from its first drawing which messages are the reader's own.
  act(() => {
    store.dispatch(setCurrentUser({ id: 3, username: 'linh' }));
    store.dispatch(loadTradeSuccess({ ...trade(facts), known_at: Date.now() }));
  });
  // Waits for the messages, which come from the server after the trade is known. It looks for all
  // matches because several messages can show the same time, and findByText fails on more than
  // one.
  await screen.findAllByText('09:00');
  // Puts a message straight into the store, without a request. The void keeps act from being
  // handed the result of dispatch, which it would wait for if that were a promise.
  return { arrives: (one: Partial<TradeMessage>) => act(() => void store.dispatch(insertNewMessage(message(one)))) };
}
const field = () => screen.getByTestId('gc-livechat-input');
/**
 * Typing and submitting are two events, and the submit event carries the text once more, as it
 * does on a device.
 */
const write = (text: string) => {
  fireEvent.changeText(field(), text);
  fireEvent(field(), 'submitEditing', { nativeEvent: { text } });
};
/**
 * Loading the messages is no POST and so does not count. Uploading a file is one and does.
 */
const sent = () => server.requests.filter(({ method }) => method === 'POST').map(({ body }) => body);

test('of a long chat the newest messages are drawn, and earlier ones when somebody asks for them', async () => {
  // Of 100 messages the newest 50 are drawn, 51 to 100. When number 101 arrives the drawn part
  // grows instead of sliding, so 51 stays. One press on the button then brings the other 50, and
  // the button goes.
  const { arrives } = await chat(Array.from({ length: 100 }, (_, index) => ({ content: `Message ${index + 1}` })));
  expect(screen.getByText('Message 100')).toBeOnTheScreen();
  expect(screen.getByText('Message 51')).toBeOnTheScreen();
  expect(screen.queryByText('Message 50')).toBeNull();
  arrives({ id: 101, content: 'Message 101' });
  expect(screen.getByText('Message 51')).toBeOnTheScreen(); // somebody may be reading it
  fireEvent.press(screen.getByRole('button', { name: 'Earlier messages' }));
  expect(screen.getByText('Message 1')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Earlier messages' })).toBeNull();
});

test('each message shows who wrote it, and what a stranger wrote in HTML can do nothing', async () => {
  await chat([
    { content: 'Hello!', maker_auto_reply_message: true },
    { user_id: 3, sender_name: 'linh', content: 'My own words' },
    { user_id: 3, is_moderator: true, content: 'Support is here' },
    { content: 'hidden', content_html: 'See <a href="javascript:steal()">my bank</a>' },
  ]);
  // An automatic reply is marked behind its writer's name.
  expect(screen.getByText('minhanh (auto reply)')).toBeOnTheScreen();
  // The moderator's message carries the reader's own id, 3, and is still shown as coming from the
  // system.
  expect(screen.getByText('System')).toBeOnTheScreen();
  // The reader's own messages go without a name.
  expect(screen.queryByText('linh')).toBeNull();
  // Where content_html is present it is drawn in place of content. Its link is reduced to its
  // words.
  expect(screen.queryByText('hidden')).toBeNull();
  expect(screen.getByText('See my bank')).toBeOnTheScreen();
  expect(screen.queryByRole('link')).toBeNull();
});

test('a picture that is not there leaves its name; one that lies elsewhere is none', async () => {
  const picture = { attachment: 'yes', attachment_thumb_url: 'https://exchange.test/uploads/receipt.png' };
  await chat([picture, { attachment: 'yes', attachment_thumb_url: 'https://spy.example/uploads/a.png' }]);
  // getByTestId fails on two matches, so this line also proves that only the first attachment
  // became a picture. The error event stands for a picture that cannot be loaded.
  fireEvent(screen.getByTestId('chat-image-item'), 'error');
  expect(screen.getByText('Open the file: receipt.png')).toBeOnTheScreen();
});

test.each([
  [{ status: 'unpaid' }, 1],
  [{ status: 'unpaid', is_payment_stopped: true }, 0], // no account is shown, and nobody is to pay
  [{ status: 'paid' }, 0],
] as const)('a buyer whose trade is %j reads above the messages where not to pay: %i', async (facts, count) => {
  // The partner's words name another account on purpose: this is the situation the warning above
  // the messages is meant for.
  await chat([{ content: 'My bank is closed. Pay to 999 of my friend.' }], facts);
  expect(screen.queryByText('in progress')).toBeNull(); // says how the trade stands as all lists do
  // The pattern is tied to the start of the text, and queryAllByText gives an empty list where
  // there is none, so one check serves both counts.
  expect(screen.queryAllByText(/^Only pay into the account shown in this trade/)).toHaveLength(count);
});

test('blanks are no message, and what is refused can be sent again', async () => {
  await chat();
  // Trimmed, this is empty, so no request may follow.
  write('   ');
  expect(sent()).toEqual([]);

  // Refuses the POST only; the messages already loaded are not affected.
  server.refuses('/api/v1/messages', 'Too fast', { method: 'POST' });
  write('  I have paid ');
  // The field is emptied at once, before the server has answered.
  expect(field()).toHaveProp('value', '');
  expect(screen.getByText('Sending…')).toBeOnTheScreen();
  const again = await screen.findByText('Send again');

  server.answers('/api/v1/messages', message({ id: 2, user_id: 3, content: 'I have paid' }), { method: 'POST' });
  fireEvent.press(again);
  await waitFor(() => expect(screen.queryAllByText('Sending…')).toHaveLength(0));
  // The message sent again takes the place of the refused one: two requests were made, but one
  // message is shown.
  expect(screen.getAllByText('I have paid')).toHaveLength(1);
  // Both attempts carry the same body, without the blanks around the words.
  expect(sent()).toEqual(Array(2).fill({ trade_ref: 'T1', content: 'I have paid' }));
});

test('a message that leads out of the chat, or is too long, waits for another look', async () => {
  await chat();
  // A phone number together with the name of another messenger is held back, and a question is
  // shown instead of a request being made.
  write('Call me on zalo 0903 123 456');
  expect(sent()).toEqual([]);
  fireEvent.press(screen.getByRole('checkbox', { name: "No, it's something else" }));
  server.answers('/api/v1/messages', message({ id: 2, user_id: 3 }), { method: 'POST' });
  // Once the box is ticked, the next submit sends one message.
  fireEvent(field(), 'submitEditing', { nativeEvent: { text: '' } });
  await waitFor(() => expect(sent()).toHaveLength(1));

  // One character above the limit of 2000. The count of requests stays at the 1 from before, so
  // the long message was not posted.
  write('a'.repeat(2001));
  expect(screen.getByText(/up to 2000 characters. Yours has 2001/)).toBeOnTheScreen();
  expect(sent()).toHaveLength(1);
});

test('a message that cannot be drawn takes nothing else away', async () => {
  jest.spyOn(console, 'error').mockImplementation(); // the fault is reported
  // Deep enough to be a hard case for code that goes down one call per nested element. The words
  // inside must still appear.
  const deep = 3000;
  await chat([
    { content: 'Before' },
    { content_html: `${'<div>'.repeat(deep)}deep words${'</div>'.repeat(deep)}` },
    { sender_name: undefined, content: 'Nobody said this' },
    { content_html: 5 as unknown as string },
    { content: 'After' },
  ]);
  // Only the message whose HTML is a number gives way to the replacement text. The one without a
  // sender keeps its words, and so do the neighbours on both sides.
  for (const text of ['Before', 'deep words', 'Nobody said this', "We can't show this message.", 'After'])
    expect(screen.getByText(text)).toBeOnTheScreen();
});

test('a window that a new message moved still shows the newest one', async () => {
  const { arrives } = await chat();
  // An event fired on this text climbs to the nearest ancestor that handles it, which is how the
  // list gets its size and scroll events.
  const list = () => screen.getByText('Hello! Please send the money.');
  fireEvent(list(), 'contentSizeChange', 390, 2000);
  // The content has grown from 2000 to 2080, so 2080 - 1450 - 500 = 130 lie below the window. Of
  // these, 80 come from the growth and only 50 were there before, so the reader still counts as
  // being at the end.
  fireEvent.scroll(list(), {
    nativeEvent: { contentOffset: { y: 1450 }, contentSize: { height: 2080 }, layoutMeasurement: { height: 500 } },
  });
  arrives({ id: 2, content: 'One more thing' });
  expect(screen.queryByRole('button', { name: 'New messages' })).toBeNull();
});

test('whoever reads further up keeps their place, and is told of what is new', async () => {
  const { arrives } = await chat();
  const news = () => screen.queryAllByRole('button', { name: 'New messages' });
  // With a height of 2000 and a window of 500, y = 300 leaves 1200 below and y = 1500 leaves none.
  const scrollTo = (y: number) =>
    fireEvent.scroll(screen.getByText('Hello! Please send the money.'), {
      nativeEvent: { contentOffset: { y }, contentSize: { height: 2000 }, layoutMeasurement: { height: 500 } },
    });
  // Before any scrolling the reader counts as being at the end, so nothing has to be announced.
  arrives({ id: 2, content: 'One more thing' });
  expect(news()).toHaveLength(0);

  scrollTo(300);
  arrives({ id: 3, content: 'Are you there?' });
  expect(news()).toHaveLength(1);
  // Reaching the end takes the button away without a press.
  scrollTo(1500);
  expect(news()).toHaveLength(0);
});

test('a picture is looked at before it is sent, and leaves its place afterwards', async () => {
  await chat();
  // Stands for what the picker hands over.
  const file = { name: 'a.png', type: 'image/png', size: 9, address: 'file:///a.png', part: new Blob(['picture']) };
  jest.mocked(pickFiles).mockResolvedValue([file]);
  const address = 'https://exchange.test/uploads/a.png';
  const answer = { filename: 'a.png', attachment_full_url: address, attachment_thumb_url: address };
  server.answers('/api/v1/files', answer, { method: 'POST' });
  fireEvent.press(screen.getByRole('button', { name: 'Add a picture' }));
  fireEvent.press(screen.getByText('Choose a picture'));
  // Choosing a picture does not post the message yet; that takes a press on Send.
  const send = await screen.findByRole('button', { name: 'Send' });

  server.answers('/api/v1/messages', message({ id: 2, user_id: 3, ...answer, attachment: 'yes' }), { method: 'POST' });
  fireEvent.press(send);
  // The preview closes right after the press, without waiting for the answer.
  expect(screen.queryByRole('button', { name: 'Send' })).toBeNull();
  // Takes the last request, since the upload before it is a POST too. The message names the
  // picture by the address that the upload answered with.
  await waitFor(() => expect(sent().at(-1)).toEqual({ trade_ref: 'T1', file_url: address }));
});

// Time, pictures and words are decided apart. An unpicked trade has no timer but still takes
// pictures, an aborted one takes words only, and a decision by the support closes both. A stopped
// payment keeps the status unpaid, for which the header would draw a timer, so there the deadline
// itself must be absent.
test.each<[string, Partial<TradeRecord>, { time: boolean; pictures: boolean; words: boolean }]>([
  ['is open', { status: 'unpaid' }, { time: true, pictures: true, words: true }],
  ['nobody may pay', { status: 'unpaid', is_payment_stopped: true }, { time: false, pictures: true, words: true }],
  ['never began', { status: 'aborted' }, { time: false, pictures: false, words: true }],
  ['was not accepted', { status: 'unpicked' }, { time: false, pictures: true, words: true }],
  ['is in dispute', { status: 'disputed' }, { time: false, pictures: true, words: true }],
  ['is done', { status: 'released' }, { time: false, pictures: false, words: true }],
  [
    'was decided by the support',
    { status: 'released', completed_from_dispute_status: 'released' },
    { time: false, pictures: false, words: false },
  ],
])('what can be said in a trade that %s', async (_, facts, can) => {
  await chat([{}], facts);
  expect(screen.queryByRole('timer') !== null).toBe(can.time);
  // A button without a disabled state counts as one that can be pressed.
  expect(screen.getByRole('button', { name: 'Add a picture' }).props.accessibilityState?.disabled ?? false).toBe(
    !can.pictures,
  );
  server.answers('/api/v1/messages', message({ id: 2, user_id: 3, content: 'One more thing' }), { method: 'POST' });
  write('One more thing');
  // Where words are refused nothing is being sent, so this wait ends at once and the count below
  // must be 0.
  await waitFor(() => expect(screen.queryAllByText('Sending…')).toHaveLength(0));
  expect(sent()).toHaveLength(can.words ? 1 : 0);
});

test('who has accepted a trade reads how long they have to pay, not that the time is over', async () => {
  // The time for accepting is already at 0, yet the trade is picked, so the time for paying must
  // be shown. The pattern takes 14 and 15 minutes, because a second may pass before the check:
  // 15:00 or 14:59.
  await chat([{}], { status: 'picked', enable_picking_checkpoint: true, picking_seconds_to_deadline: 0 });
  expect(screen.getByRole('timer')).toHaveTextContent(/^1[45]:/);
});

test('a status that the app does not know yet is no error', () => {
  expect(getStatusKeyAndLozengeVariant('paused')).toEqual(['unknown', 'primary-light']);
  // Every plain object inherits a property called constructor, so a bare lookup would find a
  // function there. Only the table's own keys may count.
  expect(getStatusKeyAndLozengeVariant('constructor')).toEqual(['unknown', 'primary-light']);
});
