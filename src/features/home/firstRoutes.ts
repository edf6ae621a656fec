/*
 * Declares the addresses of the landing pages and the redirects that run when one is entered. A
 * redirect reads the parameters from the location state and dispatches another navigation, or does
 * nothing if the visitor may stay. Since its target can be a landing route again, its conditions
 * must no longer hold there, or it would never come to rest.
 */
import { getCurrentCoin, getP2pSupportedCoins } from '@/core/amounts';
import { selectServerEnv, selectVantorixExpressEnabled } from '@/core/env';
import { getLocationParams, getLocationQuery } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import type { RouteDefinition, RoutesMap } from '@/core/location/records';
import { hasPage } from '@/navigation/router/pageList';

type Thunk = NonNullable<RouteDefinition['thunk']>;

/** Sends a visitor to the front door of the area that is open in their country. */
const toOpenArea: Thunk = (dispatch, getState) => {
  const state = getState();
  const { mode, type } = getLocationParams(state) as { mode?: string; type?: string };
  // Both are needed: a country may have the area open while this build has no page for it.
  const expressEnabled = selectVantorixExpressEnabled(state) && hasPage('root.vantorixExpress.home');
  const giftCard = type?.includes('gift-card') ?? false;
  // Trades in dollars stay here even for a coin that the express area supports, and so do gift
  // cards.
  const usd = type === 'buy-via-usd' || type === 'sell-via-usd';
  const goTo = (to: string) => dispatch(stateGo({ type: 'root.landing', payload: { mode: to } }));

  // The first match decides. A "btc" landing with type "sell-via-x" goes to the express page with
  // currency "btc" and type "sell"; without a type, none is added to the query. The last branch is
  // the way back: "quick-buy-sell" where express is closed becomes the landing of the current
  // coin.
  if (mode === 'invest' && selectServerEnv(state, 'disable_altcoin_investment')) goTo('home');
  else if (mode && getP2pSupportedCoins().includes(mode) && expressEnabled && !giftCard && !usd)
    dispatch(
      stateGo({
        type: 'root.vantorixExpress.home',
        payload: { mode: 'quick-buy-sell', currency: mode },
        query: { ...getLocationQuery(state), ...(type && { type: type.startsWith('sell') ? 'sell' : 'buy' }) },
      }),
    );
  else if (mode === 'quick-buy-sell' && !expressEnabled && !giftCard) goTo(getCurrentCoin());
};

/** The converter of a country counts in that country's money. */
const toCountryCurrency: Thunk = (dispatch, getState) => {
  const { country, currency } = getLocationParams(getState()) as { country?: string; currency?: string };
  const currencies = selectServerEnv<Record<string, string>>(getState(), 'country_currencies', {});
  const own = country && currencies[country]?.toLowerCase();
  // The comparison ends the redirect: "VND" in the table gives "vnd", and once the address says so
  // nothing more is dispatched. An unknown country leaves the currency alone.
  if (own && own !== currency) dispatch(stateGo({ type: 'root.landing.calculator', payload: { currency: own } }));
};

const toLanding =
  (type: 'buy' | 'sell'): Thunk =>
  dispatch =>
    dispatch(stateGo({ type: 'root.landing', payload: { type } }));

/** The front doors. */
export const firstRoutes = {
  'root.landing.calculator': { url: '/:currency(\\w+)?', modes: ['calculator'], thunk: toCountryCurrency },
  'root.landing': { url: '/:type(gift-card|buy|sell|buy-via-[^/]+|sell-via-[^/]+)?', thunk: toOpenArea },
  'root.quickBuy': { url: '/quick-buy', component: null, thunk: toLanding('buy') },
  'root.quickSell': { url: '/quick-sell', component: null, thunk: toLanding('sell') },
  'root.quick.buy': { url: '/quick/buy-bitcoin', component: null, thunk: toLanding('buy') },
  'root.quick.sell': { url: '/quick/sell-bitcoin', component: null, thunk: toLanding('sell') },
  'root.tradePromoted': { url: '/promoted/trade' },
  'root.earnPromoted': { url: '/promoted/earn' },
} satisfies RoutesMap;
