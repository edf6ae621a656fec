/*
 * Holds the settings that switch on swaps, pools and limit orders, and the tests that tell which
 * market a pair of coins belongs to. Pairs and filters are built from the coin lists.
 * `mirvaloSettings` is spread in the middle, so it can replace entries above it but not those
 * below.
 */
import type { ServerEnv } from '@/core/env/records';
import { coinCurrencyConfig, nfts } from '../environment/coins';
import { bookCoins } from '../market/levels';
import { mirvaloSettings } from './mirvalo';

/**
 * USDT is the other side of each pair here, so it must not count as a coin of its own.
 */
const coins = (coinCurrencyConfig.coin_currencies ?? []).filter(coin => coin !== 'usdt');

/**
 * True in either direction: with btc in the list, btc to usdt and usdt to btc pass, but btc to eth
 * doesn't, as one side must be usdt.
 */
const isForUsdt = (pieces: string[]) => (source: string, destination: string) =>
  [source, destination].includes('usdt') && [source, destination].some(coin => pieces.includes(coin));
/** Pieces of projects have a market of their own. */
export const isNftSwap = isForUsdt(nfts);
export const isInBooks = isForUsdt(coins);

/** Swaps and pools are on, everywhere. */
export const swapSettings: ServerEnv = {
  published_features: { amm: true, amm_pool: true },
  absorb_swap_published: true,
  amm_swap_published: true,
  amm_limit_order_published: true,
  limit_order_published: true,
  swap_landing_published: true,
  investment_valuator_enabled: true,
  liquidable_pairs: bookCoins.map(coin => [coin.toUpperCase(), 'USDT']),
  liquidity_filters: Object.fromEntries(coins.map(coin => [`${coin}usdt`, { enabled: true }])),
  swap_min_usdt_value: 0.1,
  tds_deduction_enabled: true,
  ...mirvaloSettings,
  rate_web_app_feature_allowed_country_codes: ['za'],
  mobile_in_app_review_feature_allowed_country_codes: ['all'],
  amm_position_with_one_asset_published: true,
};
