/*
 * Puts a small, fixed swap market into the app's global stores, so that tests can work out quotes
 * by hand. `openSwapMarket` builds on the wallet market and adds a pool, its routes and an order
 * book. `setPoolPrice` can be called again later to move the pool's price.
 */
import { COIN_CURRENCY_CONFIG, SERVER_ENV, setEnvConfig } from '@/core/env/globals';
import { EventPool, handleAccumulatedPriceLaddersUpdate, handleAmmPoolsUpdate } from '@/core/market';
import { setMarketSilent } from '@/core/market/staleness';
import { openWalletMarket } from './wallet';

/** The price of the one pool: so many usdt for one btc. */
export const setPoolPrice = (price: number) =>
  handleAmmPoolsUpdate({
    poolState: { id: 1, token0: 'btc', token1: 'usdt', price, liquidity: 1e7, fee: '0.003' },
  });

/** Wallets as in `openWalletMarket`; btc and usdt are swapped in a pool, eth and usdt in an order book without a fee. */
export function openSwapMarket(settings: object = {}) {
  // Comes first, because the settings below are spread over `SERVER_ENV` and
  // `COIN_CURRENCY_CONFIG` as they stand after it.
  openWalletMarket();
  setEnvConfig({
    serverEnv: {
      ...SERVER_ENV,
      ...{ amm_swapper_version_fe: '3', amm_swap_published: true, absorb_swap_published: true },
      ...{ limit_order_published: true, amm_limit_order_published: true, investment_valuator_enabled: true },
      liquidity_filters: { ethusdt: { enabled: true } },
      liquidable_pairs: [['BTC', 'USDT']],
      swap_min_usdt_value: 0.1,
      ...settings,
    },
    coinCurrencyConfig: {
      ...COIN_CURRENCY_CONFIG,
      altcoin_currencies: ['kovra'],
      coefficient: { btc: 50_000, eth: 2_000, usdt: 1 },
    },
  });
  setMarketSilent(false);
  setPoolPrice(50_000);
  EventPool.orderBooks.setState(() => ({ states: {}, hasAll: true }));
  // In the pool token0 is btc, so paying btc is `zero_for_one: true` and paying usdt is false.
  EventPool.swapRoutes.setState(() => ({
    routes: {
      btc_usdt: [[{ pool_id: 1, zero_for_one: true }]],
      usdt_btc: [[{ pool_id: 1, zero_for_one: false }]],
    },
  }));
  const step = (price: number, amount: number) => ({ price, amount, valuation: price * amount });
  // Each step holds running totals from the best price on. The second bid adds 10 eth at 1800 to
  // the first: amount 1 + 10 = 11, valuation 2,000 + 18,000 = 20,000. The asks come to 2,010 +
  // 22,000 = 24,010 likewise, so `step` fits a first step only.
  handleAccumulatedPriceLaddersUpdate({
    pair: 'ethusdt',
    bids: [step(2000, 1), { price: 1800, amount: 11, valuation: 20_000 }],
    asks: [step(2010, 1), { price: 2200, amount: 11, valuation: 24_010 }],
  });
}
