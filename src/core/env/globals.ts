import type { CoinCurrencyConfig, CurrencyFormat, EnvConfig, ServerEnv } from './records';

/**
 * What the last env-config answer said, for code that reads it directly. `SERVER_ENV` is the same object as in the
 * store and is changed in place when the mode changes, so nothing may freeze it.
 */
export let SERVER_ENV: ServerEnv = {};
export let COIN_CURRENCY_CONFIG: CoinCurrencyConfig = { coin_currencies: [], coin_names: {}, not_coin_modes: [] };
export let CURRENCY_PRECISION: Record<string, number> = {};
export let CURRENCY_FORMATS: Record<string, CurrencyFormat> = {};
export let EUROZONE_COUNTRIES: string[] = [];
export let WEBSOCKET_HOST = '';
export let POST_GROUP_CONFIG: EnvConfig['postGroupConfig'] = {};

/** Takes over an answer; a block that is missing keeps what it had. */
export function setEnvConfig(config: Partial<EnvConfig>) {
  SERVER_ENV = config.serverEnv ?? SERVER_ENV;
  COIN_CURRENCY_CONFIG = config.coinCurrencyConfig ?? COIN_CURRENCY_CONFIG;
  CURRENCY_PRECISION = config.currencyPrecisions ?? CURRENCY_PRECISION;
  CURRENCY_FORMATS = config.currencyFormats ?? CURRENCY_FORMATS;
  EUROZONE_COUNTRIES = config.eurozoneCountries ?? EUROZONE_COUNTRIES;
  WEBSOCKET_HOST = config.websocketHost ?? WEBSOCKET_HOST;
  POST_GROUP_CONFIG = config.postGroupConfig ?? POST_GROUP_CONFIG;
}
