/*
 * Lists the configured coins with 168 hourly prices each, read from the market at moments counted
 * back from the sandbox clock. Without configured coins the list is empty.
 */
import Big from 'big.js';
import type { AltcoinRecord } from '@/features/invest/investments/coins/records';
import type { SandboxFeature } from '../core/sandbox';
import { coinCurrencyConfig } from '../environment/coins';
import { marketPrices } from '../market';

const HOUR = 3600_000;
const HOURS_A_WEEK = 7 * 24;

/** The coins that can be invested in, as they stood in the last week. */
export const altcoins: SandboxFeature = sandbox => {
  const { api, clock } = sandbox;
  const market = marketPrices(sandbox);
  // The oldest price comes first: at 0 lies 167 hours back, at 167 is now. The volume follows from
  // the rank alone: 900000, 450000, 300000.
  api.get('/api/v1/altcoins', async () =>
    (coinCurrencyConfig.altcoin_currencies ?? []).map(
      (currency, rank): AltcoinRecord => ({
        currency,
        name: coinCurrencyConfig.coin_names[currency] ?? currency,
        close_prices_7_days: Array.from({ length: HOURS_A_WEEK }, (_, at) =>
          market.usdAt(currency, clock.now() - (HOURS_A_WEEK - 1 - at) * HOUR),
        ),
        one_day_volume: new Big(900_000).div(rank + 1).toFixed(0),
      }),
    ),
  );
};
