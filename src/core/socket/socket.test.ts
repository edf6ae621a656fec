/*
 * Runs the socket feature in a real store against a sandbox exchange and checks what subscribers
 * hear through sign-in, breaks of the line, rest and background. The store, the connection and the
 * signed-in user are shared, so the order of the tests matters: the first one signs in the user
 * whose rooms a later one needs. Followers send nothing themselves; `tell` makes the exchange
 * speak until a follower has heard it, which also proves that its room was joined.
 */
import { waitFor } from '@testing-library/react-native';
import { call, take } from 'typed-redux-saga';
import { setEnvConfig } from '@/core/env/globals';
import { selectExchangeRate } from '@/core/market';
import { setCurrentUser } from '@/core/session/actions';
import type { CurrentUserRecord } from '@/core/session/records';
import { currentUserSlice } from '@/core/session/slice';
import { type AppStore, assignStore, createAppStore } from '@/core/store';
import { openTestExchange } from '../../../sandbox/testing';
import { connectShell, firstConnected, keepFollowing, type SocketMessage, socketClient, subscribe } from '.';
import { socketFeature } from './feature';
import { socketSlice } from './slice';

jest.unmock('./connection');
let mockAppState = 'active';
// Read anew at each call, so a test can send the app to the background by changing the variable.
// Nothing ever reports a change of state here.
jest.mock('@/platform/appState', () => ({ currentAppState: () => mockAppState, listenAppState: () => () => {} }));
let mockNetwork = (_: boolean) => {};
jest.mock('@/platform/network', () => ({
  listenNetworkAccess: (handler: typeof mockNetwork) => {
    // Kept so that a test can play the network's part by calling it.
    mockNetwork = handler;
    return () => {};
  },
}));

let exchange: Awaited<ReturnType<typeof openTestExchange>>;
let store: AppStore;

// The connection looks after itself for ever; that must not keep the test run alive.
const { setTimeout } = globalThis;
globalThis.setTimeout = ((...args: Parameters<typeof setTimeout>) => {
  const timer = setTimeout(...args);
  // Node still fires such a timer while something else keeps the process running, so the
  // connection's checks work during the tests.
  timer.unref();
  return timer;
}) as typeof setTimeout;

// The app against the exchange's real socket service: one connection for the whole run, as in life.
beforeAll(async () => {
  exchange = await openTestExchange();
  // Has to be set before the connection is opened, because openConnection reads the host once,
  // when it calls io.
  setEnvConfig({ websocketHost: `http://127.0.0.1:${exchange.port}` });
  const report = (bug: unknown) => {
    throw bug;
  };
  store = createAppStore({ features: [socketFeature, { slices: [currentUserSlice] }], report }).appStore;
  assignStore(store);
});
afterAll(() => exchange.close());

/** Follows a channel; gives what was heard and the way to stop. */
function follow(channel: string) {
  const heard: unknown[] = [];
  const subscriber = { heard, release: () => {} };
  // The random part keeps the names apart when one test follows the same channel twice.
  store.injectSaga(`follow ${channel} ${Math.random()}`, function* () {
    // Until the routine has got this far, release does nothing.
    subscriber.release = yield* subscribe({
      channel,
      event: 'update',
      callback: (message: SocketMessage<{ text: string }>) => heard.push(message.text),
    });
  });
  return subscriber;
}

/** Sends until somebody hears it: joining a room takes a moment. */
const tell = (channel: string, text: string, { heard }: { heard: unknown[] }) =>
  waitFor(
    () => {
      // Sent again at each try, so one text may be heard several times; the tests therefore ask
      // whether a text is contained, not how often.
      exchange.sandbox.rooms.send(channel, 'update', { text });
      expect(heard).toContain(text);
    },
    { timeout: 12_000 },
  );

test('rooms of their own open for users as soon as they have logged in', async () => {
  const linh = exchange.sandbox.users.byName('linh')?.record as CurrentUserRecord;
  const own = [`${linh.id}:trade_2`, `p2p-banking-client-${linh.id}-status`].map(channel => ({
    channel,
    ...follow(channel),
  }));
  let isConnected = false;
  store.injectSaga('first connection', function* () {
    yield* take(firstConnected);
    isConnected = true;
  });
  // Once this is heard the connection stands, so silence in the user's own rooms cannot come from
  // a missing line.
  await tell('public', 'connected', follow('public'));
  expect(isConnected).toBe(true);
  // Sent before the sign-in, when these rooms must still be closed to the app.
  for (const { channel } of own) exchange.sandbox.rooms.send(channel, 'update', { text: 'secret' });

  const { users } = exchange.sandbox;
  const user = { ...linh, socket_token: users.roomKeyOf(users.signIn(users.named('linh'))) };
  store.dispatch(setCurrentUser(user));
  // The user in the store is not enough: the connection has to be made anew with the user's record
  // before the rooms open.
  socketClient.reconnect(user);

  for (const room of own) {
    await tell(room.channel, 'for linh', room);
    expect(room.heard).not.toContain('secret');
  }
});

test('what is followed is looked at once more when its messages are sure to come', async () => {
  // Without a live connection lookWhenJoined returns at once and no look would be recorded.
  await tell('public', 'there is a connection', follow('public'));
  const looks: boolean[] = [];
  store.injectSaga('follow a record', () =>
    keepFollowing({
      open: { type: 'open' },
      close: { type: 'close' },
      join: () => subscribe({ channel: 'record_1', event: 'update' }),
      *catchUp() {
        // Notes whether the exchange counts anybody in the room at the very moment of the look; a
        // look before the join would note false.
        looks.push(yield* call(exchange.sandbox.rooms.isHeard, 'record_1'));
      },
    }),
  );
  store.dispatch({ type: 'open', payload: '1' });
  // Exactly one entry: a second look, or one that came too early, fails the test.
  await waitFor(() => expect(looks).toEqual([true]));
});

test('live messages return after every break of the line and every restart, and what was missed can be loaded', async () => {
  const trade = follow('trade_1');
  await tell('trade_1', 'before', trade);
  const { timesMissed } = socketSlice.select(store.getState());

  const { rooms } = exchange.sandbox;
  const breaks = [() => rooms.disconnect(0.3), () => rooms.disconnect(0), () => rooms.sendAway()];
  for (const [index, happens] of breaks.entries()) {
    happens();
    await tell('trade_1', `after break ${index}`, trade);
    // Each break counts once: starting from 4, the three rounds must give 5, 6 and 7.
    expect(socketSlice.select(store.getState()).timesMissed).toBe(timesMissed + index + 1);
  }
}, 20_000);

test('screens load anew when the network is there again, also when the connection has not noticed its absence', () => {
  const { timesMissed } = socketSlice.select(store.getState());
  // The first true changes nothing, as the network was not away before; false notes the absence,
  // and the second true reports the return. That makes one catch-up, not two.
  for (const isThere of [true, false, true]) mockNetwork(isThere);
  expect(socketSlice.select(store.getState()).timesMissed).toBe(timesMissed + 1);
});

test('those who stay on a channel go on hearing it when the first one leaves', async () => {
  const first = follow('trade_3');
  const second = follow('trade_3');
  await tell('trade_3', 'both', second);

  first.release();

  // Only the second follower is waited for; had the first still been registered, it would have
  // been called for the same message.
  await tell('trade_3', 'one', second);
  expect(first.heard).not.toContain('one');
});

test('while nobody looks only notifications come, and everything again when somebody does', async () => {
  const { id } = exchange.sandbox.users.byName('linh')?.record ?? {};
  // Both rooms belong to the user, yet only the notifications are to stay open during the rest.
  const [trade, notifications] = [`${id}:trade_6`, `${id}:user_notifications_${id}`];
  const heard = { some_prices: follow('some_prices'), [trade]: follow(trade) };
  const called = follow(notifications);
  for (const [room, one] of Object.entries(heard)) await tell(room, 'seen', one);
  socketClient.rest(true);
  await tell(notifications, 'your buyer has paid', called); // by now the service has heard that the others were left
  for (const room of Object.keys(heard)) exchange.sandbox.rooms.send(room, 'update', { text: 'unseen' });
  await tell(notifications, 'and waits', called);
  socketClient.rest(false);
  for (const [room, one] of Object.entries(heard)) {
    await tell(room, 'seen again', one);
    // Checked after a later message has arrived in the same room, so an earlier one has had its
    // time to come.
    expect(one.heard).not.toContain('unseen');
  }
});

test('messages that come in the background reach the pool and nobody else', async () => {
  const trade = follow('trade_4');
  await tell('trade_4', 'in front', trade);
  follow('exchange_rates');
  mockAppState = 'background';
  exchange.sandbox.rooms.send('trade_4', 'update', { text: 'behind' });
  await waitFor(() => {
    exchange.sandbox.rooms.send('exchange_rates', 'update', { exchange_rates: { binance_ETHUSD: '3000' } });
    // This rate was sent after "behind", so seeing it in the pool shows that messages were being
    // handled in the background.
    expect(selectExchangeRate('binance_ETHUSD')).toBe('3000');
  });
  mockAppState = 'active';
  expect(trade.heard).not.toContain('behind');
});

test('one message that fails does not stop a price', async () => {
  const reported = jest.spyOn(console, 'error').mockImplementation();
  const rate = (usd: string) => ({ exchange_rates: { binance_BTCUSD: usd } });
  connectShell({
    sendExchangeRates: () => {
      // Thrown after the pool has taken the rate but inside the try of the listening loop, which
      // reports it and waits for the next message.
      throw new Error('The shell is gone');
    },
  });
  follow('exchange_rates');
  // The first rate would arrive even if the loop then died; the second shows that it goes on.
  for (const usd of ['64000', '65000']) {
    await waitFor(() => {
      exchange.sandbox.rooms.send('exchange_rates', 'update', rate(usd));
      expect(selectExchangeRate('binance_BTCUSD')).toBe(usd);
    });
  }
  expect(reported).toHaveBeenCalled();
  reported.mockRestore();
});
