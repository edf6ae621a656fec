/*
 * Runs the trade room's actions against a real store and a pretend server, and reads the results
 * through the selectors. The start function signs Linh in, loads trade T1 and listens to its
 * channel; the tests then change what the server answers, dispatch commands or let socket news
 * arrive. The store, the server's answers and the toaster are shared through modules, so answers
 * must be set before the dispatch that asks for them, and the store is reset after each test.
 */
import { waitFor } from '@testing-library/react-native';
import { selectUserId } from '@/core/session';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { messagesMissed, socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { assignStore, createAppStore, dispatchAction, reinitializeReducers } from '@/core/store';
import { setToaster } from '@/core/toast';
import { server } from '@/testing/server';
import { paymentDeadline, selectTradeByRefValue, selectTradeProcessing, selectTradeThread, tradeFeature } from '.';
import {
  cancelTrade,
  loadMessage,
  loadTrade,
  markTradeAsPaid,
  setIsTermsOfTradeConfirmed,
  submitMessage,
  subscribeMessageChange,
  subscribeTradeChannel,
  unsubscribeTradeChannel,
} from './actions';
import { message, trade } from './example';
import type { TradeWithRole } from './records';
import { selectIsTermsOfTradeConfirmed } from './state';

const linh = { id: 3, username: 'linh' };

// Ends what the test follows, as a logout does: the next one has a store of its own.
afterEach(() => void dispatchAction(reinitializeReducers()));

/** Linh is in the trade T1 and has to pay. */
async function start(first = trade()) {
  const { appStore: store } = createAppStore({
    features: [sessionFeature, socketFeature, tradeFeature],
    report: console.error,
  });
  // Code that dispatches without holding a store, such as the reset after each test, reaches this
  // one from here on.
  assignStore(store);
  server.answers('/api/v1/users/me', linh);
  server.answers('/api/v1/loyalties/profile', {});
  store.dispatch(setCurrentUser(linh));

  const shown = (ref = 'T1') => selectTradeByRefValue(ref)(store.getState());
  const status = (ref?: string) => shown(ref)?.trade.status;
  const isBusy = () => selectTradeProcessing('T1')(store.getState());
  const arrives = (news: TradeWithRole) => {
    // The channel begins with the id of the reader, so news of T1 for Linh come in as
    // "socket:3:trade_T1:updated".
    const channel = `3:trade_${news.trade.ref}`;
    const data = { channel, event: 'updated', trade_with_role: news };
    store.dispatch(socketMessageReceived({ eventFullName: `socket:${channel}:updated`, data }));
  };
  // Counts requests that left, whether or not they were answered, which is what shows a command
  // sent twice.
  const sent = (path: string) => server.requests.filter(one => one.method === 'POST' && one.path === path).length;

  server.answers('/api/v1/trades/T1', first);
  store.dispatch(loadTrade({ ref: 'T1', silent: true }));
  store.dispatch(subscribeTradeChannel('T1'));
  // Without this wait a test could give its command before there is a trade to give it on.
  await waitFor(() => expect(status()).toBe(first.trade.status));
  return { store, shown, status, isBusy, arrives, sent };
}

const markAsPaid = '/api/v1/trades/T1/mark_as_paid';

test('a payment is marked once, however often the button is pressed, and counts when the trade says so', async () => {
  const { store, status, isBusy, sent } = await start();
  server.answers(markAsPaid, true, { method: 'POST', delay: 20 });
  // The command itself answers only true, so "paid" can reach the store only through this second
  // look at the trade.
  server.answers('/api/v1/trades/T1', trade({ status: 'paid' }));
  store.dispatch(markTradeAsPaid({ ref: 'T1' }));
  store.dispatch(markTradeAsPaid({ ref: 'T1' }));
  // Read at once, while the answer is still 20 ms away: the trade is busy, but its status has not
  // been changed in advance.
  expect([status(), isBusy()]).toEqual(['unpaid', true]);

  await waitFor(() => expect([status(), isBusy()]).toEqual(['paid', false]));
  expect(sent(markAsPaid)).toBe(1);
});

test.each([
  ['was carried out', 'paid'],
  ['never arrived', 'unpaid'],
] as const)('when the line breaks, a command that %s leaves the trade as it truly is', async (_, truth) => {
  const { store, status, isBusy, sent } = await start();
  server.isAway();
  store.dispatch(markTradeAsPaid({ ref: 'T1' }));
  // The last request being for the trade shows that the failed command was followed by a question
  // about what became of it. That fails too, so the trade stays busy: nobody knows yet whether the
  // payment was marked.
  await waitFor(() => expect(server.requests.at(-1)?.path).toBe('/api/v1/trades/T1'));
  expect(isBusy()).toBe(true);

  server.answers('/api/v1/trades/T1', trade({ status: truth }));
  // Word of missed messages makes the trade be asked for again, and this answer settles the
  // matter. The command is not repeated, as the count of one below shows.
  store.dispatch(messagesMissed());
  await waitFor(() => expect(isBusy()).toBe(false));
  expect(status()).toBe(truth);
  expect(sent(markAsPaid)).toBe(1);
});

test('a refused command changes nothing and can be given again', async () => {
  const { store, status, isBusy, sent } = await start();
  const path = '/api/v1/trades/T1/cancel';
  server.refuses(path, 'The trade has moved on.', { method: 'POST' });
  // The second round can reach a count of 2 only if the first refusal left the trade free for
  // another command.
  for (const times of [1, 2]) {
    store.dispatch(cancelTrade({ ref: 'T1' }));
    await waitFor(() => expect([isBusy(), sent(path)]).toEqual([false, times]));
  }
  expect(status()).toBe('unpaid');
});

test('closing one trade silences no other, and a chat on top of its trade neither', async () => {
  const { store, status, arrives } = await start();
  jest.useFakeTimers();
  // Leaving a channel takes effect with a delay, so the clock is moved a little past ten seconds.
  const untilLeft = () => jest.advanceTimersByTimeAsync(10_100);
  store.dispatch(subscribeTradeChannel('T2'));
  // T1 now has two listeners, one from start and this one. One leaves below, so news still get
  // through; T2 loses its only one.
  store.dispatch(subscribeTradeChannel('T1'));
  store.dispatch(unsubscribeTradeChannel('T2'));
  store.dispatch(unsubscribeTradeChannel('T1'));
  await untilLeft();
  arrives(trade({ status: 'paid' }));
  arrives(trade({ ref: 'T2', status: 'paid' }));
  expect([status('T1'), status('T2')]).toEqual(['paid', undefined]);

  // This was the last listener of T1, so "released" no longer arrives and the status stays "paid".
  store.dispatch(unsubscribeTradeChannel('T1'));
  await untilLeft();
  arrives(trade({ status: 'released' }));
  expect(status()).toBe('paid');
  jest.useRealTimers();
});

test('a slow answer neither brings an old status back nor gives the buyer more time', async () => {
  const { store, shown, status, arrives } = await start();
  const asked = Date.now();
  server.answers('/api/v1/trades/T1', trade({ payment_seconds_to_deadline: '600' }), { delay: 50 });
  store.dispatch(loadTrade({ ref: 'T1', silent: true }));
  await waitFor(() => expect(shown()?.trade.payment_seconds_to_deadline).toBe('600'));
  // The answer takes 50 ms. Counting the 600 seconds from its arrival would put the deadline near
  // asked + 600,050, beyond this limit of asked + 600,040; it has to count from an earlier moment.
  expect(paymentDeadline(shown() as TradeWithRole)).toBeLessThan(asked + 600_000 + 40);

  store.dispatch(loadTrade({ ref: 'T1', silent: true }));
  // The news come about 10 ms into a request that takes 50. The wait of 80 ms after them lets the
  // old "unpaid" answer arrive, and it must not replace "released".
  await new Promise(resolve => setTimeout(resolve, 10));
  arrives(trade({ status: 'released' }));
  await new Promise(resolve => setTimeout(resolve, 80));
  expect(status()).toBe('released');
});

test('news count as news, also when the device sets its clock back', async () => {
  const { status, arrives } = await start();
  const anHourAgo = Date.now() - 3600_000;
  // Ordered by this clock, the news would look an hour older than the trade loaded before them,
  // and would be dropped.
  jest.spyOn(Date, 'now').mockReturnValue(anHourAgo);
  arrives(trade({ status: 'paid' }));
  expect(status()).toBe('paid');
  jest.restoreAllMocks();
});

test('a trade that was cancelled on a dead line is found out while it runs, and then left in peace', async () => {
  // The fake clock comes before start, so that timers set while the trade is loaded and followed
  // obey it as well.
  jest.useFakeTimers();
  try {
    const { status } = await start();
    server.answers('/api/v1/trades/T1', trade({ status: 'cancelled' }));
    await jest.advanceTimersByTimeAsync(13_000);
    expect(status()).toBe('cancelled');
    // No news arrived, so the change was found by asking. Once the trade is cancelled, a whole
    // minute adds no request.
    const asked = server.requests.length;
    await jest.advanceTimersByTimeAsync(60_000);
    expect(server.requests).toHaveLength(asked);
  } finally {
    // The reset comes while the fake clock still runs, so timers made with it are also ended with
    // it.
    dispatchAction(reinitializeReducers());
    jest.useRealTimers();
  }
});

test('a command on which the session turns out to be over has nothing more to say', async () => {
  const { store } = await start();
  const notice = jest.fn();
  setToaster({ show: notice, hide: () => {} });
  server.refuses(markAsPaid, 'Log in first.', { method: 'POST', status: 401 });
  store.dispatch(markTradeAsPaid({ ref: 'T1' }));
  await waitFor(() => expect(selectUserId(store.getState())).toBeUndefined());
  // The user is gone already; the pause gives a late notice time to show up and fail the test.
  await new Promise(resolve => setTimeout(resolve, 50));
  expect(notice).not.toHaveBeenCalled();
  setToaster(undefined);
});

test('terms stay agreed to after an ended session, for whoever agreed alone', async () => {
  const { store, status } = await start();
  store.dispatch(setIsTermsOfTradeConfirmed(true));
  await new Promise(resolve => setTimeout(resolve, 20));
  // Resetting empties the store, so waiting for "unpaid" proves that the trade was loaded anew for
  // this user before the agreement is read.
  const isAgreedFor = async (user: typeof linh) => {
    store.dispatch(reinitializeReducers());
    server.answers('/api/v1/users/me', user);
    store.dispatch(setCurrentUser(user));
    store.dispatch(loadTrade({ ref: 'T1', silent: true }));
    await waitFor(() => expect(status()).toBe('unpaid'));
    return selectIsTermsOfTradeConfirmed('T1')(store.getState());
  };
  // Another user comes between on purpose: chidi must not inherit Linh's agreement, and his visit
  // must not wipe it out.
  expect(await isAgreedFor({ id: 4, username: 'chidi' })).toBe(false);
  expect(await isAgreedFor(linh)).toBe(true);
});

test('what was asked for before a logout reaches nobody after it', async () => {
  const { store, shown } = await start();
  server.answers('/api/v1/trades/T1', trade(), { delay: 20 });
  server.answers('/api/v1/messages', { messages: [message()] }, { delay: 20 });
  store.dispatch(loadTrade({ ref: 'T1' }));
  store.dispatch(loadMessage('T1'));
  store.dispatch(reinitializeReducers());
  // Both answers were due after 20 ms, so they have come by now and found no place in the emptied
  // store.
  await new Promise(resolve => setTimeout(resolve, 60));
  expect([shown(), selectTradeThread('T1')(store.getState())]).toEqual([undefined, {}]);
});

test('a message shows once, also when two screens listen, and an unsent text comes back', async () => {
  const { store } = await start();
  const thread = () => selectTradeThread('T1')(store.getState());
  server.answers('/api/v1/messages', { messages: [message()] });
  store.dispatch(loadMessage('T1'));
  store.dispatch(subscribeMessageChange('T1'));
  store.dispatch(subscribeMessageChange('T1'));
  await waitFor(() => expect(thread().messages).toHaveLength(1));

  // The same message comes back twice, as the answer to the POST and as socket news. Both carry id
  // 2, by which it must end up in the thread once.
  const own = message({ id: 2, user_id: 3, content: 'Sent!' });
  server.answers('/api/v1/messages', own, { method: 'POST' });
  store.dispatch(submitMessage({ trade_ref: 'T1', content: 'Sent!' }));
  const channel = '3:trade_messages_T1';
  const data = { ...own, channel, event: 'created' };
  store.dispatch(socketMessageReceived({ eventFullName: `socket:${channel}:created`, data }));
  await waitFor(() => expect(server.requests.at(-1)?.method).toBe('POST'));
  // Arrays in toMatchObject must agree in length, so a doubled message would fail here.
  await waitFor(() => expect(thread()).toMatchObject({ sending: false, messages: [{ id: 1 }, { id: 2 }] }));

  server.refuses('/api/v1/messages', 'Too long', { method: 'POST' });
  store.dispatch(submitMessage({ trade_ref: 'T1', content: 'Hello again' }));
  // The refused text stays among the outgoing ones, marked as failed, so that it is not lost to
  // its writer.
  const unsent = { message: { content: 'Hello again' }, hasFailed: true };
  await waitFor(() => expect(thread()).toMatchObject({ sending: false, outgoing: [unsent] }));
});
