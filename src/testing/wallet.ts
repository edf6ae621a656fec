/*
 * Sets up the currencies, exchange rates and accounts that wallet tests reckon with.
 * `openWalletMarket` writes the settings and then sends `rates`, whose keys are the exchanges
 * named in `default_exchanges`. The account builders only return records; a test has to hand them
 * to the app itself.
 */
import type { CoinAccount, FiatAccount } from '@/core/accounts/records';
import { setEnvConfig } from '@/core/env/globals';
import { handleExchangeRateUpdate } from '@/core/market';

/** A market with three coins and dong, where 1 BTC is 50,000 dollars and 1 ETH 2,000. */
export function openWalletMarket(settings: object = {}) {
  // `settings` is spread last and replaces whole entries of `serverEnv`: a test that passes
  // `currency_rates` must list every rate it needs. It doesn't reach the coin settings below.
  setEnvConfig({
    serverEnv: {
      coin_currency: 'btc',
      current_country: 'vn',
      current_currency: 'vnd',
      currencies: ['VND', 'USD'],
      currency_rates: { VND: 25000, USD: 1 },
      fiat_tokens: ['vndk'],
      currency_to_fiat_token: { VND: 'vndk' },
      country_names: { vn: 'Vietnam' },
      fiat_wallet_required_doc_countries: { vnd: 'vn' },
      fiat_wallet_currencies: ['vnd'],
      depositable_and_withdrawable_coins: ['btc', 'eth', 'usdt'],
      altcoin_currencies: ['kovra'],
      default_exchanges: {
        btc: 'binance_BTCUSD',
        eth: 'binance_ETHUSD',
        usdt: 'usdt_USDTUSD',
        vnd: 'binance_VNDKUSD',
      },
      ...settings,
    },
    coinCurrencyConfig: {
      coin_currencies: ['btc', 'eth', 'usdt', 'kovra'],
      coin_names: { btc: 'Bitcoin', eth: 'Ethereum', usdt: 'Tether', kovra: 'Kovra' },
      not_coin_modes: ['home'],
      precision_digits: { btc: 8, eth: 6, usdt: 2, kovra: 2 },
      coin_to_layers: { usdt: ['tron', 'ethereum', 'bsc'] },
    },
    currencyPrecisions: { VND: 0, USD: 2 },
    currencyFormats: { vnd: { symbol: '₫' }, usd: { symbol: '$', symbol_first: true } },
  });
  handleExchangeRateUpdate({ exchange_rates: rates });
}

/**
 * Prices in dollars, as strings. The one for dong agrees with `currency_rates`: 1 / 25,000 =
 * 0.00004.
 */
export const rates = {
  binance_BTCUSD: '50000',
  binance_ETHUSD: '2000',
  usdt_USDTUSD: '1',
  binance_VNDKUSD: '0.00004',
};

/**
 * The same id that `openPage` gives its user by default.
 */
const LINH = 3;

/**
 * Nothing is reckoned from `facts`: a test that freezes a part has to pass both `frozen_balance`
 * and a lower `available_balance`, or the whole balance stays available.
 */
export const coinAccount = (currency: string, balance: string, facts: Partial<CoinAccount> = {}): CoinAccount => ({
  user_id: LINH,
  type: 'coin',
  currency,
  coin_currency: currency,
  balance,
  available_balance: balance,
  frozen_balance: '0',
  address_with_type_arr: [],
  ...facts,
});

/**
 * An account in dong, which has no decimals here; `facts` override the defaults as in
 * `coinAccount`.
 */
export const fiatAccount = (balance: string, facts: Partial<FiatAccount> = {}): FiatAccount => ({
  user_id: LINH,
  type: 'fiat',
  currency: 'vnd',
  balance,
  available_balance: balance,
  frozen_balance: '0',
  ...facts,
});
