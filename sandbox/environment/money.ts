/*
 * Derives the tables about money from the list of countries, the formats below and the rates in
 * `perDollar`. Countries with a token of their own are picked out first; token decimals, wallets
 * and deposit limits all follow from that selection. `moneySettings` gathers the results for the
 * server environment, while precisions and formats are exported separately. Everything is computed
 * once, when the module loads.
 */
import type { CurrencyFormat, ServerEnv } from '@/core/env/records';
import { perDollar } from '../market/money';
import { byCountry, type Country, countries } from './countries';

/**
 * The decimal mark is a point unless a comma is asked for.
 */
const format = (symbol: string, where: 'before' | 'after', decimal_mark: ',' | '.' = '.'): CurrencyFormat => ({
  symbol,
  symbol_first: where === 'before',
  decimal_mark,
});

/** How each country's money is written, and how many decimals it has. */
const currencies: Record<string, { format: CurrencyFormat; decimals: number }> = {
  VND: { format: format('₫', 'after', ','), decimals: 0 },
  NGN: { format: format('₦', 'before'), decimals: 2 },
  ZAR: { format: format('R', 'before'), decimals: 2 },
  INR: { format: format('₹', 'before'), decimals: 2 },
  KES: { format: format('KSh', 'before'), decimals: 2 },
  VES: { format: format('Bs', 'before', ','), decimals: 2 },
  IDR: { format: format('Rp', 'before', ','), decimals: 0 },
  PHP: { format: format('₱', 'before'), decimals: 2 },
  KHR: { format: format('៛', 'after', ','), decimals: 0 },
  LAK: { format: format('₭', 'before', ','), decimals: 0 },
  THB: { format: format('฿', 'before'), decimals: 2 },
  GBP: { format: format('£', 'before'), decimals: 2 },
  USD: { format: format('$', 'before'), decimals: 2 },
};

/**
 * The filter does not narrow the type by itself, so the cast states what it has just ensured.
 * Removing the filter would let countries without a token through as `undefined` keys.
 */
const withToken = Object.entries(countries).filter(([, { fiatToken }]) => fiatToken) as [
  string,
  Country & { fiatToken: string },
][];

/** Tokens are counted and written like the money that they stand for. */
export const tokenDecimals = Object.fromEntries(
  withToken.map(([, { fiatToken, currency }]) => [fiatToken, currencies[currency]?.decimals ?? 2]),
);

/**
 * Keys are in upper case, tokens included: 'vndk' takes 0 decimals from VND and is entered as
 * VNDK. Later spreads win over earlier ones.
 */
export const currencyPrecisions: Record<string, number> = {
  USDT: 2, // prices are in it where they are in no country's money
  ...Object.fromEntries(Object.entries(currencies).map(([code, { decimals }]) => [code, decimals])),
  ...Object.fromEntries(Object.entries(tokenDecimals).map(([token, decimals]) => [token.toUpperCase(), decimals])),
};

/**
 * Keys are in lower case here, unlike in `currencyPrecisions`, and tokens have no entry.
 */
export const currencyFormats: Record<string, CurrencyFormat> = Object.fromEntries(
  Object.entries(currencies).map(([code, one]) => [code.toLowerCase(), one.format]),
);

/**
 * Keyed by currency and not by country: 'vnd' leads to the code 'vn' and its record. Two countries
 * with tokens and the same currency would share one key, and the later one would replace the
 * earlier.
 */
const wallets = Object.fromEntries(
  withToken.map(([code, country]) => [country.currency.toLowerCase(), { code, country }]),
);
/**
 * The counterpart of `byCountry` for wallets: one value for each, under the currency in lower
 * case.
 */
const byWallet = <Value>(value: (wallet: { code: string; country: Country }) => Value) =>
  Object.fromEntries(Object.entries(wallets).map(([currency, wallet]) => [currency, value(wallet)]));

/** US dollars for one unit of the money in a wallet. */
export const walletDollars = byWallet(({ country: { currency } }) => 1 / (perDollar[currency] ?? 1));

/** An amount that is worth so many dollars, in round figures of the currency. */
const worth = (dollars: number, currency: string) => {
  // A currency without a rate counts as one dollar per unit.
  const exact = dollars * (perDollar[currency] ?? 1);
  // Keeps one significant digit. At a rate of 25,400, two dollars are 50,800, which `toPrecision`
  // writes as '5e+4' and `Number` turns into 50000.
  return Number(exact.toPrecision(1));
};

/**
 * The least is worth about two dollars everywhere; only the most depends on the argument. At a
 * rate of 16, `limits(20_000)` gives 32 and 320,000, rounded to 30 and 300,000.
 */
const limits = (dollars: number) =>
  byWallet(({ country: { currency } }) => ({
    min: worth(2, currency),
    max: worth(dollars, currency),
  }));

/** Money of countries: what it is worth, which of it can be held here, and what paying it in costs. */
export const moneySettings: ServerEnv = {
  currencies: Object.keys(currencies),
  country_currencies: byCountry(({ currency }) => currency),
  currency_rates: Object.fromEntries(Object.keys(currencies).map(code => [code, perDollar[code] ?? 1])),

  fiat_tokens: withToken.map(([, { fiatToken }]) => fiatToken),
  currency_to_fiat_token: Object.fromEntries(withToken.map(([, one]) => [one.currency, one.fiatToken])),
  fiat_token_to_country_code: Object.fromEntries(withToken.map(([code, { fiatToken }]) => [fiatToken, code])),
  country_code_to_fiat_token: Object.fromEntries(withToken.map(([code, { fiatToken }]) => [code, fiatToken])),

  fiat_wallet_currencies: Object.keys(wallets),
  fiat_wallet_banks: byWallet(({ country }) => country.banks),
  fiat_wallet_required_doc_countries: byWallet(({ code }) => code),
  fiat_restrictions: {},
  fiat_deposit_limits: limits(20_000),
  fiat_deposit_limits_by_level_enabled: byWallet(() => false),
  fiat_deposit_limits_by_level: {},

  fiat_withdrawal_terms: { inr: { min: 200, fee: 10 } },

  apply_fiat_deposit_fee: true,
  show_deposit_fee_countries: ['ng', 'in'],
  deposit_fee_by_country: {
    ng: [
      { from: 0, to: 5000, fee: 10 },
      { from: 5000.01, to: 50000, fee: 25 },
      { from: 50000.01, fee: 50 },
    ],
    in: [{ from: 0, fee: 10 }],
  },
};
