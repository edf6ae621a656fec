/*
 * Works out which coins the form may offer, from the published switches and the two ways to swap,
 * order books and pools. selectSources builds on selectDestinations: a coin counts as a source if
 * at least one destination is left for it under the present order type.
 */
import { selectServerEnv } from '@/core/env';
import { COIN_CURRENCY_CONFIG, SERVER_ENV } from '@/core/env/globals';
import type { RootState } from '@/core/store';
import { createGetDestinationCoinsToSwapAmm, getDestinationCoinsToSwap, selectSwapRoutes } from '../../engines';
import { selectAmmLimitOrderEnabled, selectAmmOnlySourceCoins } from '../../rules';
import { selectSwapFormOrderType } from './selectors';

const destinationsInPools = createGetDestinationCoinsToSwapAmm();

/** Where a coin leads to, by the order books first. */
export function selectDestinations(state: RootState, sourceCoin: string) {
  const isLimit = selectSwapFormOrderType(state) === 'limit';
  const hasPools = selectServerEnv(state, 'amm_swap_published');
  const hasPoolLimits = selectAmmLimitOrderEnabled(state);
  const swapRoutes = selectSwapRoutes();
  // A market order needs the first switch; a limit order also gets by with pool limits alone.
  // Sources that only the pools serve are left out either way.
  const isInBooks =
    (selectServerEnv(state, 'absorb_swap_published') || (hasPoolLimits && isLimit)) &&
    !selectAmmOnlySourceCoins(state, { swapRoutes }).includes(sourceCoin);
  const isInPools = hasPools && (!isLimit || hasPoolLimits);
  // A Set keeps the first place of a duplicate: books [a, b] and pools [b, c] give [a, b, c].
  return [
    ...new Set([
      ...(isInBooks ? getDestinationCoinsToSwap(sourceCoin, isLimit) : []),
      ...(isInPools ? destinationsInPools({ swapRoutes, sourceCoin }) : []),
    ]),
  ];
}

/** What can be swapped at all: the money of wallets first. */
export function selectSources(state: RootState) {
  const { fiat_wallet_currencies = [], depositable_and_withdrawable_coins = [] } = SERVER_ENV;
  const { altcoin_currencies = [] } = COIN_CURRENCY_CONFIG;
  const known = [...new Set([...fiat_wallet_currencies, ...depositable_and_withdrawable_coins, ...altcoin_currencies])];
  return known.filter(coin => selectDestinations(state, coin).length > 0);
}
