/*
 * Draws the whole trades list on a store with its real features, while the server's answers are
 * laid down by each test. The function open sets the flags, draws the list and signs Linh in; what
 * it returns lets a test send news over the socket. The helpers items and asked read back which
 * trades stand on the screen and what was requested. An answer has to be laid down before the step
 * that asks for it, since the list loads by itself once it is drawn.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setEnvConfig } from '@/core/env/globals';
import { locationSlice } from '@/core/location';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { messagesMissed, socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { setToaster } from '@/core/toast';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { trade } from '../../trade-room/example';
import { tradeFeature } from '../../trade-room/feature';
import type { TradeWithRole } from '../../trade-room/records';
import { followedTradesFeature } from '../followed';
import { TradesList, tradesListFeature } from '.';

const LIST = '/api/v2/trades';
const UNREACHED = /We can't reach our servers/;
const linh = { id: 3, username: 'linh' };

/** Linh looks at her trades: in the compact view, unless a test wants the wide one. */
function open(tradeStatus = 'active', { isCompact = true } = {}) {
  // The flag p2p_my_ads_v2 decides between the compact and the wide view, so it has to be set
  // before anything is drawn.
  setEnvConfig({ serverEnv: { follow_trade_published: true, published_features: { p2p_my_ads_v2: isCompact } } });
  server.answers('/api/v1/messages', { messages: [] });
  const features = [
    sessionFeature,
    socketFeature,
    tradeFeature,
    tradesListFeature,
    followedTradesFeature,
    { slices: [locationSlice] },
  ];
  const { store } = renderApp(<TradesList tradeStatus={tradeStatus} />, ...features);
  act(() => void store.dispatch(setCurrentUser(linh)));
  // News enters as a socket message on the channel that the list subscribes to: Linh's id 3, then
  // the ref of the trade. A ref that is not among the followed ones reaches no callback of the
  // list.
  const hears = (news: TradeWithRole) => {
    const channel = `3:trade_${news.trade.ref}`;
    const data = { channel, event: 'updated', trade_with_role: news };
    act(() => void store.dispatch(socketMessageReceived({ eventFullName: `socket:${channel}:updated`, data })));
  };
  return { store, hears };
}

/**
 * Refs from top to bottom. It fits the compact rows, whose testID is trade-item- and the ref; the
 * wide cards are named otherwise.
 */
const items = () => screen.getAllByTestId(/^trade-item/).map(({ props }) => props.testID.replace('trade-item-', ''));
/**
 * Paths with their queries in the order of asking, so the last one is the newest question.
 */
const asked = () => server.requests.filter(({ path }) => path.startsWith(LIST)).map(({ path }) => path);

test('what waits for the reader stands first, with the time that is really left', async () => {
  const trades = [
    trade({ id: 1, ref: 'OTHERS', status: 'paid' }),
    trade({ id: 2, ref: 'RELEASE', status: 'paid' }, { role: 'seller' }),
    trade({ id: 3, ref: 'LATER', payment_seconds_to_deadline: '5400' }),
    trade({ id: 4, ref: 'SOON', payment_seconds_to_deadline: 600 }),
    trade({ id: 5, ref: 'PICK', enable_picking_checkpoint: true, picking_seconds_to_deadline: 60 }),
  ];
  // The delay is longer than two seconds so that a countdown which began only at the answer would
  // show a time outside the ranges below.
  server.answers(LIST, { trades }, { delay: 2100 });
  open();
  await screen.findByText('Accept the trade'); // once, though the trade stands there too
  // The first four wait for Linh, and their time left rises: 60 seconds, 600, just under 15
  // minutes, 5400. OTHERS comes last though the server sent it first: she has paid there, and the
  // seller has to act.
  expect(items()).toEqual(['PICK', 'SOON', 'RELEASE', 'LATER', 'OTHERS']);

  // Looks inside one row alone, since the same words can stand in several.
  const item = (ref: string) => within(screen.getByTestId(`trade-item-${ref}`));
  // The answer took two seconds: they are gone for the buyer too.
  expect(item('SOON').getByText(/^09:5[0-8]$/)).toBeOnTheScreen();
  // These seconds came as a string and count like a number: 5400 is 01:30:00, less the two seconds
  // of waiting.
  expect(item('LATER').getByText(/^01:29:5\d$/)).toBeOnTheScreen();
  expect(item('RELEASE').getByText('Check for the money, then release')).toBeOnTheScreen();
  expect(item('RELEASE').getByText(/^14:5\d$/)).toBeOnTheScreen();
  expect(item('OTHERS').queryByText('Pay now')).toBeNull();
});

test('in a dispute a buyer who paid is asked for the receipt until it is there', async () => {
  // Both trades share these facts, so the receipt is the one thing about the payment that tells
  // them apart.
  const facts = { status: 'disputed', paid_at: '2026/03/01 09:05:00 +0000' } as const;
  const payment_receipt_details = { proof_url: 'https://exchange.test/receipt.png' };
  server.answers(LIST, {
    trades: [
      trade({ id: 1, ref: 'PROVEN', ...facts, payment_receipt_details }),
      trade({ id: 2, ref: 'OPEN', ...facts }),
    ],
  });
  open('disputed');
  // One match for two trades: the row that has its receipt does not ask.
  expect(await screen.findAllByText('Add your payment receipt')).toHaveLength(1);
  // The server sent PROVEN first; the trade that still needs something from the reader moves ahead
  // of it.
  expect(items()).toEqual(['OPEN', 'PROVEN']);
});

test('news changes a trade at once, and one that is over leaves the list', async () => {
  server.answers(LIST, { trades: [trade()] });
  const { hears } = open();
  await screen.findByText('Pay now');
  // The new status replaces the old one in the store straight from the message, which is why the
  // next check does not wait for an answer.
  hears(trade({ status: 'paid' }));
  expect(screen.queryByText('Pay now')).toBeNull();

  // Has to be in place before the news: a changed status makes the list ask again at once, and
  // this answer is what takes the trade away.
  server.answers(LIST, { trades: [] });
  hears(trade({ status: 'released' }));
  expect(await screen.findByText('No trades here yet')).toBeOnTheScreen();
});

test('a cut line takes nothing away; when it is back, the list is asked for again', async () => {
  server.answers(LIST, { trades: [trade()] });
  const { store } = open();
  await screen.findByText('Pay now');
  server.isAway();
  // Missed messages set off a quiet refresh, one with hideLoading. When such a request fails, the
  // slice keeps the trades it had and adds the error, so both have to be visible here.
  act(() => void store.dispatch(messagesMissed()));
  expect(await screen.findByText(UNREACHED)).toBeOnTheScreen();
  expect(screen.getByText('Pay now')).toBeOnTheScreen();

  // The next quiet refresh succeeds: it clears the error and brings the status that changed in the
  // meantime.
  server.answers(LIST, { trades: [trade({ status: 'paid' })] });
  act(() => void store.dispatch(messagesMissed()));
  await waitFor(() => expect(screen.queryByText('Pay now')).not.toBeOnTheScreen());
  expect(screen.queryByText(UNREACHED)).toBeNull();
});

test('the answer to half of a number never replaces that to the whole one', async () => {
  server.answers(LIST, { trades: [trade()] });
  open();
  await screen.findByText('Pay now');
  fireEvent.press(screen.getByRole('button', { name: 'Search' }));
  const type = (text: string) => fireEvent.changeText(screen.getByTestId('search-trade-input'), text);
  // The whole query is spelled out so that T and T9 can be answered differently. hideLoading is
  // false because a ref other than the last one is a new question, not a look at the same list.
  const path = (ref: string) => `${LIST}?tradeStatus=all&ref=${ref}&page=1&hideLoading=false&with_item_count=true`;
  server.answers(path('T'), { trades: [trade({ id: 7, ref: 'OLD' })] }, { delay: 1200 });
  server.answers(path('T9'), { trades: [trade({ id: 9, ref: 'T9' })] });
  type('T');
  // The first question must be on its way before the text changes, or there would be no late
  // answer to drop.
  await waitFor(() => expect(asked()).toContain(path('T')));
  type('T9');
  await waitFor(() => expect(items()).toEqual(['T9']));
  // Outlasts the 1200 ms of the slow answer. OLD has arrived by then, but the filters in the store
  // belong to the request for T9, so load throws it away.
  await act(() => new Promise(resolve => setTimeout(resolve, 1300)));
  expect(items()).toEqual(['T9']);
});

test('whoever comes back from a trade that was found finds the search as it was', async () => {
  server.answers(LIST, { trades: [trade({ ref: 'T9' })] });
  const { store } = open();
  await screen.findByText('Pay now');
  fireEvent.press(screen.getByRole('button', { name: 'Search' }));
  fireEvent.changeText(screen.getByTestId('search-trade-input'), 'T9');
  await waitFor(() => expect(asked().at(-1)).toContain('tradeStatus=all&ref=T9'));

  // A new key mounts the list afresh on the same store: whatever the old one held in its own state
  // is gone, and the search has to come from elsewhere.
  screen.rerender(
    <Provider store={store}>
      <TradesList key="drawn anew" tradeStatus="active" />
    </Provider>,
  );
  expect(screen.getByDisplayValue('T9')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  // Cancelling has to ask again without a ref; otherwise the hits of the search would stay as if
  // they were the tab.
  await waitFor(() => expect(asked().at(-1)).not.toContain('ref='));
});

test('a number that nobody finds says nothing about the trades that there are', async () => {
  server.answers(LIST, { trades: [trade()] });
  open('active', { isCompact: false });
  const search = await screen.findByLabelText('Trade number');
  // Swapped only after the first list has loaded, so that the empty answer belongs to the search.
  server.answers(LIST, { trades: [] });
  fireEvent.changeText(search, 'T999');
  // The words for a search without a hit, not the "No trades here yet" of an empty tab.
  expect(await screen.findByText('No results')).toBeOnTheScreen();
});

test('the wide cards know what the bank has reported, too: nobody pays twice or checks for nothing', async () => {
  // One incoming transfer that resembles the payment. It is enough to stop asking for money, but
  // not to confirm the trade.
  const similar_vtxes = [{ amount: '1', currency: 'VND', description: '', arrived_at_timestamp: 1 }];
  server.answers(LIST, {
    trades: [
      trade({ id: 1, ref: 'SENT' }, { similar_vtxes }),
      trade({ id: 2, ref: 'BANK', status: 'paid' }, { role: 'seller', releases_itself: true }),
    ],
  });
  open('active', { isCompact: false });
  const card = async (id: string) => within(await screen.findByTestId(id));
  // The testID of a wide card carries the ref and the reader's role, so finding it also proves the
  // side she is on.
  const sent = await card('trade-item trade-SENT as-buyer');
  expect(sent.queryByText(/^(Pay now|Waiting for payment)$/)).toBeNull();
  expect(sent.getAllByText('Payment')).not.toHaveLength(0);
  expect(sent.queryByText(/^Confirm/)).toBeNull(); // it may be somebody else's
  // The trade is paid and releases itself, so the seller has nothing to check.
  expect((await card('trade-item trade-BANK as-seller')).queryByText(/^Check for the money/)).toBeNull();
});

test('trades stand under their months, and none is lost when a month comes back', async () => {
  // February, January, then February again. The third trade joins the group that the first one
  // opened, which gives T0, T2, T1 and two headings rather than three.
  const days = ['2026-02-01T12:00:00Z', '2026-01-31T12:00:00Z', '2026-02-20T12:00:00Z'];
  const trades = days.map((created_at, id) => trade({ id, ref: `T${id}`, created_at, status: 'cancelled' }));
  server.answers(LIST, { trades });
  open('closed');
  await screen.findByText('February, 2026');
  expect(screen.getAllByRole('heading').map(({ children }) => children.join())).toEqual([
    'February, 2026',
    'January, 2026',
  ]);
  expect(items()).toEqual(['T0', 'T2', 'T1']);
});

// Only a plain true counts as accepted. An empty object arrives without an HTTP error and must
// still end in the notice of failure.
test.each([
  [true, /preparing your list/],
  [{}, /couldn't prepare/],
])('a list that is asked for by mail: the servers say %j', async (answer, words) => {
  const notices: unknown[] = [];
  // Catches the notices in place of the real toaster. It is shared by the whole module, so the
  // last line of the test takes it out again.
  setToaster({ show: text => void notices.push(text), hide: () => {} });
  server.answers(LIST, { trades: [trade({ status: 'released', released_at: '2026-03-01T10:00:00Z' })] });
  server.answers('/api/v1/trades/download', answer);
  open('completed', { isCompact: false });
  fireEvent.press(await screen.findByRole('button', { name: 'Email me this list' }));
  await waitFor(() => expect(notices).toEqual([expect.stringMatching(words)]));
  setToaster(undefined);
});
