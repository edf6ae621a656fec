/** The server environment: what the exchange offers in this country, its settings, formats and switches. */

export { getServerEnvFromStore, selectServerEnv, useServerEnv } from './read';
export type { CoinCurrencyConfig, CurrencyFormat, EnvConfig, ServerEnv } from './records';
