/*
 * Runs the session, quick trade and order routines in a real store, without rendering a component.
 * Actions go in; the tests then read the quick trade state, the requests that the stubbed server
 * saw and the pages that were asked for. open() builds a new store for each test, so no search or
 * order carries over.
 */
import { waitFor } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { takeCachedFlashMessages } from '@/core/flash/cache';
import { stateGo } from '@/core/location/actions';
import { selectCurrentUserName } from '@/core/session';
import { sessionFeature } from '@/core/session/feature';
import { createAppStore, type RootState } from '@/core/store';
import { loadWords } from '@/i18n';
import { offerPages } from '@/navigation';
import { server } from '@/testing/server';
import { offer } from '../example';
import { reloadMarket } from '../offers-list/actions';
import { quickTradeFeature, selectQuickTrade } from '.';
import {
  clearOffers,
  createQuickTradeAmmSwap,
  createQuickTradeFiatDeposit,
  findTargetOffers,
  setP2pInstantTradeToggleValue,
} from './actions';
import { quickOrdersFeature } from './orders/feature';

const BEST = '/api/v1/offers/best';
/**
 * No currency is given, so the amount counts in coins.
 */
const looking = (amount: number) => findTargetOffers({ offerType: 'sell', coinCurrency: 'btc', amount });

function open() {
  const moves: unknown[] = [];
  const { appStore } = createAppStore({
    features: [sessionFeature, quickTradeFeature, quickOrdersFeature],
    // Throwing makes a bug in a routine surface instead of being swallowed by the report.
    report: bug => {
      throw bug;
    },
    middlewares: [
      () => next => action => {
        // Notes where a routine wants to go, then passes the action on unchanged.
        if ((action as { type: string }).type === stateGo.type) moves.push((action as { payload: unknown }).payload);
        return next(action);
      },
    ],
  });
  const state = () => selectQuickTrade(appStore.getState() as RootState);
  return { store: appStore, state, moves };
}

test('the best offer belongs to the last amount, however late the answers to earlier ones come', async () => {
  const { store, state } = open();
  server.answers(BEST, { offers: [offer({ id: 1 })] }, { delay: 80 });
  store.dispatch(looking(1));
  server.answers(BEST, { offers: [offer({ id: 7 }), offer({ id: 3 })] });
  store.dispatch(looking(2));
  // The ids keep the order of the answer, best first. Keys of an object would not do: JavaScript
  // lists integer keys in ascending order, 3 before 7.
  await waitFor(() => expect(state()).toMatchObject({ loading: false, offersIds: ['7', '3'] }));

  // Longer than the 80 ms delay of the first answer, so that one has had its time to arrive and do
  // harm.
  await new Promise(resolve => setTimeout(resolve, 120));
  expect(state()).toMatchObject({ offersIds: ['7', '3'], answered: { amount: 2 }, failed: false });

  // Nobody looks any more when this one is answered.
  store.dispatch(looking(3));
  // Clearing has to end the running search too, or its answer would fill the state again.
  store.dispatch(clearOffers());
  await new Promise(resolve => setTimeout(resolve, 30));
  expect(state()).toMatchObject({ offersIds: [], answered: undefined, loading: false });
});

test('a market that is asked again tells the new price for the amount that was typed', async () => {
  const { store, state } = open();
  server.answers(BEST, { offers: [offer({ id: 1, price_per_coin: '25500' })] });
  store.dispatch(looking(1));
  await waitFor(() => expect(state().offers[1]?.price_per_coin).toBe('25500'));
  server.answers(BEST, { offers: [offer({ id: 1, price_per_coin: '26010' })] });
  // The reload carries no amount, so the criteria of the last search have to be used again.
  store.dispatch(reloadMarket());
  await waitFor(() => expect(state().offers[1]?.price_per_coin).toBe('26010'));
});

test('an amount that nobody takes, or that could not be looked for, leaves no offers of another one', async () => {
  const { store, state } = open();
  server.answers(BEST, { offers: [offer({ id: 1 })] });
  store.dispatch(looking(1));
  await waitFor(() => expect(state().offersIds).toEqual(['1']));

  // A refused search and an empty answer both count as failed; the error tells them apart, and has
  // to be gone once the next search is answered.
  server.refuses(BEST, 'Come back later.', { status: 500 });
  store.dispatch(looking(2));
  await waitFor(() => expect(state()).toMatchObject({ offersIds: [], error: 'Come back later.', failed: true }));
  server.answers(BEST, { offers: [] });
  store.dispatch(looking(3));
  await waitFor(() => expect(state()).toMatchObject({ error: undefined, failed: true, loading: false }));
});

test('a second press orders nothing twice; a refused order leads back to the market', async () => {
  await loadWords('p2pTrading');
  offerPages({ 'root.swapAmmDetails': async () => ({ default: () => null }) });
  const { store, state, moves } = open();
  const params = { source_coin: 'vnd', destination_coin: 'btc', source_amount: 1, estimated_destination_amount: 1 };
  const order = createQuickTradeAmmSwap({ params, tradeType: 'buy', coinCurrency: 'btc' });
  // The delay keeps the first order on its way while the second press comes, which takeLeading
  // then drops.
  server.answers('/api/v1/amm_orders/quick_trade', { ref: 'A1' }, { method: 'POST', delay: 20 });
  store.dispatch(order);
  store.dispatch(order);
  expect(state().ordering).toBe(true);
  // The params name no source, so the payload also holds an undefined source, which toEqual
  // disregards.
  await waitFor(() => expect(moves).toEqual([{ type: 'root.swapAmmDetails', payload: { ref: 'A1' } }]));
  expect(state().ordering).toBe(false);
  expect(server.requests).toHaveLength(1);
  expect(takeCachedFlashMessages()).toMatchObject([{ type: 'success', text: 'Your order to buy BTC is placed.' }]);

  server.refuses('/api/v1/fiat_deposits', 'Not now.', { method: 'POST' });
  store.dispatch(
    createQuickTradeFiatDeposit({ currency: 'VND', fiat_amount: 1, source: 'quick_trade', sourceData: {} }),
  );
  // A refused order stays where it was typed on root.landing and root.pool; from elsewhere it
  // leads here.
  await waitFor(() => expect(moves.at(-1)).toEqual({ type: 'root.landing' }));
});

test('the choice to pay at once is kept with the user whom the server returns, and only then', async () => {
  setEnvConfig({ serverEnv: {} });
  const { store } = open();
  const path = '/api/v1/users/remember_instant_trade_toggle';
  const name = () => selectCurrentUserName(store.getState() as RootState);
  // The answer brings a user despite success being false, which shows that the flag decides
  // whether the session takes that user over.
  server.answers(path, { success: false, user: { id: 3, username: 'linh' } }, { method: 'POST' });
  store.dispatch(setP2pInstantTradeToggleValue({ toggleValue: true }));
  await waitFor(() => expect(server.requests).toMatchObject([{ path, body: { state: true } }]));
  expect(name()).toBeUndefined();
  server.answers(path, { success: true, user: { id: 3, username: 'linh' } }, { method: 'POST' });
  store.dispatch(setP2pInstantTradeToggleValue({ toggleValue: false }));
  await waitFor(() => expect(name()).toBe('linh'));
});
