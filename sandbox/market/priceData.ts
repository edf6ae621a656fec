import { missing } from '../core/refuse';
import type { SandboxFeature } from '../core/sandbox';
import { marketPrices } from './market';

/** How many days are looked back on. */
const windows: Record<string, number> = { day: 1, week: 7, month: 30, year: 365 };
const DAY = 24 * 3600;
/** As many as a line on a phone can show. */
const STEPS = 90;

const rounded = (price: number) => String(Number(price.toPrecision(7)));

/** How the price of a pair went: `token1` for one `token0`. */
export const priceData: SandboxFeature = sandbox => {
  const { api, clock } = sandbox;
  const market = marketPrices(sandbox);
  api.get<{ Querystring: Partial<Record<'token0' | 'token1' | 'time_window', string>> }>(
    '/api/v1/tickers/price_data',
    async ({ query: { token0 = '', token1 = '', time_window = '' } }) => {
      const days = windows[time_window.toLowerCase()];
      if (!days || !market.has(token0) || !market.has(token1)) missing('There is no such chart.');
      const now = clock.seconds();
      const prices = Array.from({ length: STEPS + 1 }, (_, at) => {
        const timestamp = Math.round(now - (1 - at / STEPS) * days * DAY);
        const price = rounded(market.usdAt(token0, timestamp * 1000) / market.usdAt(token1, timestamp * 1000));
        return { timestamp, price };
      });
      return { open_price: prices[0]?.price, current_price: prices.at(-1)?.price, prices };
    },
  );
};
