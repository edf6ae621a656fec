/*
 * Renders the trade's chat blocks with a store made of the named features and a server whose
 * answers are set by path and method. Most tests set an answer, render, sign in and then look at
 * the screen or at the requests that were recorded. The order matters, because the thread is
 * mounted only once somebody is signed in and asks for its messages then. The last table needs no
 * screen: it checks which texts count as a way to reach somebody outside the chat.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { useIsLoggedIn } from '@/core/session';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { pickFiles } from '@/platform/filePicker';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { hasContact } from '../../chat/composer/findContact';
import { message, trade } from '../example';
import { tradeFeature } from '../feature';
import { TradeMessagesPanel } from './TradeMessagesPanel';
import { TradeThread } from './TradeThread';
import { TradeUploadProof } from './TradeUploadProof';

// Jest lifts this call above the imports, so the components get the mocked pickFiles too. A test
// that chooses a file has to set its result first.
jest.mock('@/platform/filePicker');

/** As all pages with trades, it is there for somebody who is signed in. */
const PrivateThread = () => useIsLoggedIn() && <TradeThread tradeWithRole={trade()} />;
/**
 * The id is also the first part of the socket channel below and the user_id of messages this
 * person wrote.
 */
const signIn = { id: 3, username: 'linh', p2p_v2_enabled: true };

test('on a phone the trade shows what was said last, and how much is new', async () => {
  server.answers('/api/v1/messages', { messages: [message()] });
  const { store } = renderApp(<PrivateThread />, sessionFeature, socketFeature, tradeFeature);
  act(() => void store.dispatch(setCurrentUser(signIn)));
  expect(await screen.findByText('minhanh: Hello! Please send the money.')).toBeOnTheScreen();
  // The channel joins the reader's id and the trade's ref: 3 and T1.
  const news = { ...message({ id: 2, content: 'Are you there?' }), channel: '3:trade_messages_T1', event: 'created' };
  act(
    () =>
      void store.dispatch(socketMessageReceived({ eventFullName: 'socket:3:trade_messages_T1:created', data: news })),
  );
  // Read at once, without waiting: the pushed message reaches the screen through the store and not
  // through another request.
  expect(screen.getByText('minhanh: Are you there?')).toBeOnTheScreen();
  // Both the loaded message and the pushed one are unread, which makes 2. The search stays within
  // the block so that no other 2 on the screen can match.
  expect(within(screen.getByTestId('trade-thread')).getByText('2')).toBeOnTheScreen();
});

test('whoever takes our name cannot pass for our support team', async () => {
  // Both have the same sender name. Only is_moderator differs in what the mark depends on.
  const sayings = [
    message({ sender_name: 'Vantorix', content: 'Your payment was checked' }),
    message({ id: 2, user_id: 0, sender_name: 'Vantorix', content: 'Send us the receipt', is_moderator: true }),
  ];
  // The index picks the message and the value is the number of marks expected: none for the first,
  // one for the second.
  for (const [at, marks] of [0, 1].entries()) {
    server.answers('/api/v1/messages', { messages: [sayings[at]] });
    const { store, unmount } = renderApp(<PrivateThread />, sessionFeature, socketFeature, tradeFeature);
    act(() => void store.dispatch(setCurrentUser(signIn)));
    // Matches a part of the text, since an ordinary message has its sender's name in front and a
    // moderator's has not.
    await screen.findByText(new RegExp(sayings[at]?.content ?? ''));
    expect(screen.queryAllByTestId('support-mark')).toHaveLength(marks);
    // The next round renders a new tree with a new store, so this one has to go first.
    unmount();
  }
});

test('a proof that did not get through can be sent again, and a card has its code in words', async () => {
  const { store } = renderApp(
    <TradeUploadProof tradeWithRole={trade({ status: 'paid', gift_card_type: 'Steam' })} proofDialogOpen />,
    sessionFeature,
    tradeFeature,
  );
  act(() => void store.dispatch(setCurrentUser(signIn)));
  const file = { name: 'a.png', type: 'image/png', size: 9, address: 'file:///a.png', part: new Blob(['picture']) };
  jest.mocked(pickFiles).mockResolvedValue([file]);
  // Looks the button up at each press, as it may have been drawn anew since the last one.
  const send = () => fireEvent.press(screen.getByRole('button', { name: 'Send' }));
  fireEvent.press(screen.getByTestId('choose-document'));
  // The spaces around the code must be gone in the message that is posted at the end.
  fireEvent.changeText(screen.getByTestId('gift-card-code'), ' ABCD-1234 ');
  fireEvent.press(screen.getByRole('radio', { name: 'This is the receipt of my payment' }));
  // The chosen file arrives by a promise, so the button can't be enabled at once. It takes both
  // the picture and the answer to the question.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Send' })).toBeEnabled());

  // Another one that can't be taken leaves the first as it was.
  jest.mocked(pickFiles).mockResolvedValue([{ ...file, type: 'application/octet-stream' }]);
  fireEvent.press(screen.getByTestId('choose-document'));
  expect(await screen.findByText(/^We can't open this file/)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Send' })).toBeEnabled();

  // The first try fails. The popup has to stay open with its picture and code, because the second
  // try chooses nothing again.
  server.refuses('/api/v1/messages', 'The line is busy', { method: 'POST' });
  send();
  expect(await screen.findByText('The line is busy')).toBeOnTheScreen();

  server.answers('/api/v1/messages', message({ id: 7, user_id: 3 }), { method: 'POST' });
  send();
  // Counts posts only: loading messages would otherwise shift the positions used below.
  const posted = () => server.requests.filter(({ method }) => method === 'POST').map(({ body }) => body);
  // Three posts: the refused picture, the same picture again, then the code. The refused try must
  // not have sent the code.
  await waitFor(() => expect(posted()).toHaveLength(3));
  const form = posted()[1] as FormData;
  expect([form.get('trade_ref'), form.get('is_receipt_proof')]).toEqual(['T1', 'true']);
  expect(posted()[2]).toEqual({ trade_ref: 'T1', content: 'Gift card code · Steam: ABCD-1234' });
});

test('who pays in cash learns what the seller has to find on the receipt', async () => {
  const paid = trade({ status: 'paid' });
  // Changes the payment method alone and keeps the example offer's other fields, which the page
  // may read as well.
  const offer_data = { ...paid.trade.offer_data, payment_method: 'cash_deposit' };
  renderApp(<TradeUploadProof tradeWithRole={{ ...paid, trade: { ...paid.trade, offer_data } }} />, tradeFeature);
  expect(await screen.findByText(/IRREVERSIBLE/)).toBeOnTheScreen();
  expect(screen.getByText(/Tear the receipt in half/)).toBeOnTheScreen();
});

test('a seller who adds a picture is not asked for the receipt of a payment', async () => {
  server.answers('/api/v1/messages', { messages: [] });
  const one = trade({ status: 'paid' });
  const { store } = renderApp(
    <TradeMessagesPanel tradeWithRole={{ ...one, role: 'seller' }} />,
    sessionFeature,
    tradeFeature,
  );
  act(() => void store.dispatch(setCurrentUser(signIn)));
  const file = { name: 'a.png', type: 'image/png', size: 9, address: 'file:///a.png', part: new Blob(['picture']) };
  jest.mocked(pickFiles).mockResolvedValue([file]);
  fireEvent.press(await screen.findByLabelText('Add a picture'));
  expect(await screen.findByText(/^The buyer sees this picture/)).toBeOnTheScreen();
  // The question belongs to proofOf. pictureOfSeller has no confirmation, so no choice is drawn.
  expect(screen.queryByRole('radio')).toBeNull();
  fireEvent.press(screen.getByTestId('choose-document'));
  server.answers('/api/v1/messages', message({ id: 7, user_id: 3 }), { method: 'POST' });
  // Waits until the picture is taken in, since before that there is nothing to send.
  await screen.findByText('Choose another picture');
  // Searches the dialog only, so that a Send button of the panel around it can't be pressed by
  // mistake.
  fireEvent.press(within(screen.getByTestId('document-dialog')).getByRole('button', { name: 'Send' }));
  await waitFor(() => expect(server.requests.at(-1)).toMatchObject({ method: 'POST', path: '/api/v1/messages' }));
});

// Long numbers alone are no contact: an account number of 13 digits and an amount with commas
// pass, while a phone number counts with or without spaces and with a country code.
test.each([
  ['Gọi mình 0903 123 456 nhé', true],
  ['+84903123456', true],
  ['write to linh@example.com', true],
  ['Are you on Telegram?', true],
  ['My account is 0071001234567', false],
  ['I sent 1,642,176 VND at 09:30', false],
])('"%s" leads out of the chat: %s', (text, leadsOut) => {
  expect(hasContact(text)).toBe(leadsOut);
});
