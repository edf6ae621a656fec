import * as known from '@/core/env/globals';
import type { EnvConfig } from '@/core/env/records';

/**
 * Draws with the money, names and formats of a country. The app's formatters know one country at a time, as an app is in
 * one: what is drawn here is drawn in one go, and nothing else happens meanwhile.
 */
export function inCountry<Drawn>(env: EnvConfig, draw: () => Drawn): Drawn {
  const before = {
    serverEnv: known.SERVER_ENV,
    coinCurrencyConfig: known.COIN_CURRENCY_CONFIG,
    currencyPrecisions: known.CURRENCY_PRECISION,
    currencyFormats: known.CURRENCY_FORMATS,
    eurozoneCountries: known.EUROZONE_COUNTRIES,
    websocketHost: known.WEBSOCKET_HOST,
    postGroupConfig: known.POST_GROUP_CONFIG,
  };
  known.setEnvConfig(env);
  try {
    return draw();
  } finally {
    known.setEnvConfig(before);
  }
}
