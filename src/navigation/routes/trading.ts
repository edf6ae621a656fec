/*
 * Gives the addresses of swaps, pools, express and recurring buys in two tables. laterRoutes
 * spreads tradingRoutes near its front and tradingAreaRoutes close to its end, because a pattern
 * such as one optional word would also match addresses of other pages. The express home page and
 * the recurring buys carry a thunk that reads the store and leads away to root.landing while their
 * feature is off.
 */
import { getCurrentCoin } from '@/core/amounts';
import { selectRecurringBuyEnabled, selectVantorixExpressEnabled } from '@/core/env';
import { getLocationQuery } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import type { PageData, RouteDefinition, RoutesMap } from '@/core/location/records';

const orders = { access: 'user', noSEO: true } as const;
const order = { ...orders, backgroundColor: 'violet50' } as const;
const express = { access: 'user', backgroundColor: 'violettwo50' } as const;

/** Buying and selling with the exchange itself: swap, pool, express, cards and recurring buys. */
export const tradingRoutes = {
  'root.swapDetails': { url: '/swap-details/:ref(\\w+\\d+)?', data: order },
  'root.swapHistory': { url: '/history', data: orders },
  'root.swapAmmDetails': { url: '/swap-amm-details/:ref(\\w+\\d+)?', data: order },
  'root.swapAmmLimitDetails': { url: '/swap-amm-limit-details/:ref(\\w+\\d+)?', data: order },
  'root.ammPositionDetails': { url: '/amm-position-details/:ref(\\w+\\d+)?', data: orders },
  'root.chart': { url: '/chart' },
  'root.simplexCreate': {
    url: '/simplex/create/:popupType(payment_status|payment_confirm)?',
    data: { noSEO: true, title: 'create_simplex_payment_title' },
  },
  'root.vantorixExpress.detail': { url: '/express-detail/:orderRef(\\w+\\d+)?', data: express },
  'root.vantorixExpress.history': { url: '/express-history', data: express },
  'root.vantorixExpress.surePhoneNumberVerification': {
    url: '/express-phone-verification',
    data: { access: 'user' },
  },
  ...recurringBuy({
    'root.recurringBuy': '/recurring-buy',
    'root.recurringBuyScheduleDetails': '/recurring-buy/schedule/:id(\\d+)?',
  }),
  ...recurringBuy(
    {
      'root.recurringBuyScheduleCreate': '/recurring-buy/schedule/create',
      'root.recurringBuyScheduleEdit': '/recurring-buy/schedule/edit/:id(\\d+)?',
    },
    { leadsOn: true },
  ),
  'root.priceAlert': { url: '/price-alert', data: { access: 'user' } },
} satisfies RoutesMap;

/** Pages whose address says little: they count only in their own area. */
export const tradingAreaRoutes = {
  'root.swapForm': {
    url: '/:currency(\\w+)_:destinationCurrency(\\w+)?',
    modes: ['swap'],
    data: { dynamicMetaImage: true },
  },
  'root.pool': { url: '/:poolGroup(pool-list|amm-position-create|amm-position-history)?', modes: ['pool'] },
  'root.vantorixExpress.home': {
    url: '/:currency(\\w+)?',
    modes: ['quick-buy-sell'],
    data: { backgroundColor: 'violettwo50', noFooterMargin: true, dynamicMetaImage: true },
    thunk: (dispatch, getState) => {
      if (selectVantorixExpressEnabled(getState())) return;
      // A visitor whose address has utm_campaign=gift-card stays on this page even while express
      // is off.
      if (getLocationQuery(getState()).utm_campaign === 'gift-card') return;
      dispatch(stateGo({ type: 'root.landing', payload: { mode: getCurrentCoin() } }));
    },
  },
} satisfies RoutesMap;

/**
 * Builds one route for each state, alike in access, background and the check of the switch. The
 * given data is spread last, so it adds to the defaults or overrides them. As a function
 * declaration it is hoisted, which lets tradingRoutes call it further up while the module loads; a
 * const in this place would throw there.
 */
function recurringBuy<State extends string>(urls: Record<State, string>, data: PageData = {}) {
  const page: RouteDefinition = {
    data: { access: 'user', noSEO: true, backgroundColor: 'violettwo50', ...data },
    thunk: (dispatch, getState) => {
      // The switch is read when the thunk runs, not when the table is built.
      if (!selectRecurringBuyEnabled(getState()))
        dispatch(stateGo({ type: 'root.landing', payload: { mode: 'home' } }));
    },
  };
  // The entry 'root.recurringBuy': '/recurring-buy' becomes a route with that url and the shared
  // data and thunk. Object.fromEntries forgets the exact keys; the cast restores them, and
  // RouteState depends on them.
  return Object.fromEntries(Object.entries(urls).map(([state, url]) => [state, { ...page, url }])) as Record<
    State,
    RouteDefinition
  >;
}
