/*
 * Runs placed orders through a store with the session, socket and swap features, and checks which
 * notices appear and what the slice keeps. `open` prepares the user, the place and a placed order;
 * news then comes in through `hear` or from the server, and `settled` gives the routines time
 * before anything is checked.
 */
import { locationSlice } from '@/core/location';
import { locationChanged } from '@/core/location/actions';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { messagesMissed, socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { assignStore, createAppStore } from '@/core/store';
import { setToaster } from '@/core/toast';
import { server } from '@/testing/server';
import { openSwapMarket } from '@/testing/swapMarket';
import { exampleOrder } from '../../orders/example';
import { selectSwapIsProcessing, swapCreateFeature, swapCreateSlice } from '.';
import { createSwapSuccess, resetCreateSwapResult } from './actions';

/**
 * The middle sentence is the `status_explanation` of `rejected`; the amount comes from the example
 * order.
 */
const REFUSED =
  "Your swap of 0.5 BTC didn't go through. The price has changed. The BTC that wasn't swapped is back in your wallet.";
const placed = exampleOrder({ status: 'pending' });
const rejected = exampleOrder({ status: 'rejected', status_explanation: 'The price has changed.' });
/**
 * A real wait of 20 ms. Where no notice is expected, the test means something only because the
 * news had time to arrive.
 */
const settled = () => new Promise(resolve => setTimeout(resolve, 20));

/** An order was placed, and its user is at such a place by now. */
function open(place: { type: string; payload?: Record<string, unknown> }) {
  openSwapMarket();
  const notices: unknown[] = [];
  setToaster({ show: text => void notices.push(text), hide: () => {} });
  const features = [sessionFeature, socketFeature, swapCreateFeature, { slices: [locationSlice] }];
  const { appStore: store } = createAppStore({ features, report: () => {} });
  assignStore(store);
  store.dispatch(setCurrentUser({ id: 3, username: 'linh' }));
  store.dispatch(locationChanged({ pathname: '/', search: '', query: {}, payload: {}, ...place }));
  // Starts the following of the order, so it has to come before any news: a ref that was not
  // placed is ignored.
  store.dispatch(createSwapSuccess({ swap: placed }));
  const hear = (order: object) => {
    // The 3 is the id of the user set above. The order's fields lie beside `channel` and `event`,
    // not nested.
    const data = { channel: '3:swap_orders', event: 'update', ...order };
    store.dispatch(socketMessageReceived({ eventFullName: 'socket:3:swap_orders:update', data }));
  };
  return { store, notices, hear, kept: () => swapCreateSlice.select(store.getState()).swap };
}

// After the place come the expected notices and the swap left in the slice. `tell` returns early
// on the form, so only that row keeps the order; elsewhere the slice is reset.
test.each([
  ['somewhere else, once', { type: 'root.dashboard.wallets' }, [REFUSED], null],
  ['on its own page, which says so itself', { type: 'root.swapDetails', payload: { ref: placed.ref } }, [], null],
  [
    'on the page that it has where coins are bought in one step',
    { type: 'root.vantorixExpress.detail', payload: { orderRef: placed.ref } },
    [],
    null,
  ],
  ['on the form, which says so itself', { type: 'root.swapForm' }, [], rejected],
])('an order that is turned down later on is told of %s', async (_, place, told, left) => {
  const { notices, hear, kept } = open(place);
  hear(exampleOrder({ status: 'executing' }));
  hear(rejected);
  // The same news again must add no notice: the first took the ref out of the set of open orders.
  hear(rejected);
  await settled();
  expect(notices).toEqual(told);
  expect(kept()).toEqual(left);
});

test('once an order that was placed on the form is filled, no other page says that it is on its way', async () => {
  const { store, hear } = open({ type: 'root.swapForm' });
  store.dispatch(createSwapSuccess({ swap: exampleOrder({ status: 'executing' }) }));
  // Gives the last check its meaning: there was something to clear before the order was filled.
  expect(selectSwapIsProcessing(store.getState())).toBe(true);
  hear(exampleOrder({ status: 'filled' }));
  await settled();
  expect(selectSwapIsProcessing(store.getState())).toBe(false);
});

test('the form that no longer knows of an order leaves it to a notice that it was turned down', async () => {
  const { store, notices, hear } = open({ type: 'root.swapForm' });
  // Empties the slice but not the watcher's own set of open refs, so the refusal is still heard
  // and no longer counts as known to the form.
  store.dispatch(resetCreateSwapResult());
  hear(rejected);
  await settled();
  expect(notices).toEqual([REFUSED]);
});

test('what happened to an order while the line was cut is asked for', async () => {
  const { store, notices } = open({ type: 'root.dashboard.wallets' });
  // Has to be in place before `messagesMissed`, which makes the watcher fetch the order. No socket
  // message is sent here, so the notice can only come from this answer.
  server.answers(`/api/v1/swap_orders/${placed.ref}`, rejected);
  store.dispatch(messagesMissed());
  await settled();
  expect(notices).toEqual([REFUSED]);
});
