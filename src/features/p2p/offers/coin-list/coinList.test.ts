/*
 * Checks the daily change that buildCoinsData works out from hourly prices.
 */
import { setEnvConfig } from '@/core/env/globals';
import { buildCoinsData } from './buildCoinsData';

test('the change of a day is measured against the same hour of yesterday', () => {
  setEnvConfig({
    coinCurrencyConfig: {
      coin_currencies: ['btc', 'eth'],
      p2p_coins: ['btc', 'eth'],
      coin_names: {},
      not_coin_modes: [],
    },
  });
  // Of 168 prices, index 143 is 24 hours before the last, 167: from 100 to 105 makes 5 percent. A
  // single price has no yesterday, hence undefined.
  const week = Array.from({ length: 168 }, (_, hour) => (hour === 143 ? '100' : '999'));
  const prices = { btc: [...week.slice(0, -1), '105'], eth: ['100'] };
  const [btc, eth] = buildCoinsData({ close_prices_7_days: prices, one_day_volumes: {} });
  expect([btc?.oneDayChange, eth?.oneDayChange]).toEqual([5, undefined]);
});
