import type { ServerEnv } from './serverEnv';

export type {
  AmountLimits,
  DepositFeeTier,
  FiatDepositCountry,
  KnownSettings,
  OperatorNotice,
  ServerEnv,
  WalletOperation,
} from './serverEnv';

/** What the servers answer for a country and a language. */
export interface EnvConfig {
  serverEnv: ServerEnv;
  coinCurrencyConfig: CoinCurrencyConfig;
  /** Upper-case code → number of decimals. */
  currencyPrecisions: Record<string, number>;
  /** Lower-case code → how amounts are written. */
  currencyFormats: Record<string, CurrencyFormat>;
  websocketHost: string;
  eurozoneCountries: string[];
  /** Group of posts → country, or "default" → the name that it has in addresses there. */
  postGroupConfig: Record<string, Record<string, string>>;
}

export interface CoinCurrencyConfig {
  coin_currencies: string[];
  coin_names: Record<string, string>;
  /** The areas of the app that are no coin; any other mode is taken for one. */
  not_coin_modes: string[];
  coin_to_layers?: Record<string, string[]>;
  precision_digits?: Record<string, number>;
  coefficient?: Record<string, number>;
  coin_usd_codes?: Record<string, string>;
  symbols?: Record<string, string>;
  p2p_coins?: string[];
  simplex_coins?: string[];
  altcoin_currencies?: string[];
  /** By coin, or by coin and network ("usdt_tron"): the least that can be deposited or withdrawn. */
  min_deposits?: Record<string, number | string>;
  min_withdrawals?: Record<string, number | string>;
  /** Base address of the pictures, without a closing slash. */
  domain?: string;
}

export interface CurrencyFormat {
  symbol: string;
  symbol_first?: boolean;
  decimal_mark?: ',' | '.';
}
