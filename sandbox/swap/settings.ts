import type { ServerEnv } from '@/core/env/records';
import { coinCurrencyConfig, ownableCoins } from '../environment/coins';
import { bookCoins } from '../market/levels';
import { mirvaloSettings } from './mirvalo';

const allCoins = coinCurrencyConfig.coin_currencies ?? [];
const coins = allCoins.filter(coin => coin !== 'usdt');
/** Pieces of projects. They have a market of their own, and no swap form offers them. */
const nfts = ownableCoins.filter(coin => !allCoins.includes(coin));

const isForUsdt = (pieces: string[]) => (source: string, destination: string) =>
  [source, destination].includes('usdt') && [source, destination].some(coin => pieces.includes(coin));
export const isNftSwap = isForUsdt(nfts);
export const isInBooks = isForUsdt([...coins, ...nfts]);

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
  campaign_liquidity_dual_earning_url_by_country: { default: '/post/24465-vantorix-launches-vantorix-liquidity' },
  campaign_liquidity_dual_earning_bonus_apr_countries: { vn: 0.02, ng: 0.03 },
};
