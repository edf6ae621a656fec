/*
 * Maps route names to URLs, page data and entry checks for express buying, card payment and
 * recurring buys. The recurring routes come from one helper, so they share their defaults and
 * their guard. A route's `thunk` reads the state on entry and dispatches a redirect to the landing
 * page when its feature is closed.
 */
import { getCurrentCoin } from '@/core/amounts';
import { selectRecurringBuyEnabled, selectRecurringBuyOffered, selectVantorixExpressEnabled } from '@/core/env';
import { getLocationQuery } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import type { PageData, RouteDefinition, RoutesMap } from '@/core/location/records';

const express = { access: 'user', backgroundColor: 'violettwo50' } as const;

/** Buying and selling with the exchange itself: in one step, by card, and a little every week. */
export const routes = {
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
    { 'root.recurringBuyScheduleCreate': '/recurring-buy/schedule/create' },
    { leadsOn: true },
    selectRecurringBuyOffered,
  ),
  ...recurringBuy({ 'root.recurringBuyScheduleEdit': '/recurring-buy/schedule/edit/:id(\\d+)?' }, { leadsOn: true }),
  'root.vantorixExpress.home': {
    url: '/:currency(\\w+)?',
    modes: ['quick-buy-sell'],
    data: { backgroundColor: 'violettwo50', noFooterMargin: true, dynamicMetaImage: true },
    // Stays when express is enabled, and also for the `gift-card` campaign when it is not.
    // Otherwise it leads to the landing page of the current coin.
    thunk: (dispatch, getState) => {
      if (selectVantorixExpressEnabled(getState())) return;
      if (getLocationQuery(getState()).utm_campaign === 'gift-card') return;
      dispatch(stateGo({ type: 'root.landing', payload: { mode: getCurrentCoin() } }));
    },
  },
} satisfies RoutesMap;

/**
 * Builds one route for each entry of `urls`. The entry check defaults to the general recurring-buy
 * switch; the create page passes its own selector.
 */
function recurringBuy<State extends string>(
  urls: Record<State, string>,
  data: PageData = {},
  isOpen = selectRecurringBuyEnabled,
) {
  // `data` is spread last, so a caller's values win over these defaults: `{ leadsOn: true }` is
  // added, while `{ access: … }` would replace `'user'`.
  const page: RouteDefinition = {
    data: { access: 'user', noSEO: true, backgroundColor: 'violettwo50', ...data },
    thunk: (dispatch, getState) => {
      if (!isOpen(getState())) dispatch(stateGo({ type: 'root.landing', payload: { mode: 'home' } }));
    },
  };
  // `Object.fromEntries` loses the literal route names, so the cast restores them for the
  // `satisfies` check and for users of `routes`.
  return Object.fromEntries(Object.entries(urls).map(([state, url]) => [state, { ...page, url }])) as Record<
    State,
    RouteDefinition
  >;
}
