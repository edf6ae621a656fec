/*
 * Checks that routerOf builds a new router from fresh settings once the kept one has grown old.
 */
import type { EnvConfig } from '@/core/env/records';
import { NOT_FOUND } from '@/core/location/actions';
import { routerOf } from './router';

test('a coin that the exchange opens later has its pages without a new start of the server', async () => {
  // Both calls name the country vn, the key under which routers are kept, so the second could get
  // the first one's router.
  const typeWith = async (coins: string[]) => {
    const coinCurrencyConfig = { coin_currencies: coins, coin_names: {}, not_coin_modes: ['home'] };
    const router = await routerOf({ serverEnv: { current_country: 'vn' }, coinCurrencyConfig } as unknown as EnvConfig);
    return router('/doge/vn').type;
  };
  expect(await typeWith(['btc'])).toBe(NOT_FOUND);
  // An hour ahead, far beyond the 60,000 ms of SETTLED.
  const later = Date.now() + 3_600_000;
  jest.spyOn(Date, 'now').mockReturnValue(later);
  expect(await typeWith(['btc', 'doge'])).not.toBe(NOT_FOUND);
});
