/*
 * Judges single wallets for the list: whether they hold something, what they are called and which
 * comes first. The comparators turn balances into one unit, dollars for money and bitcoin for
 * coins, so they suit lists of one type.
 */
import { convertCoinAmountToBtcAmount } from '@/core/accounts';
import {
  type Amount,
  displayCurrency,
  displayCurrencyName,
  divide,
  subtract,
  toLowerCase,
  toUpperCase,
  withPrecision,
} from '@/core/amounts';
import { COIN_CURRENCY_CONFIG, SERVER_ENV } from '@/core/env/globals';
import { translate } from '@/i18n';
import type { WalletListItem } from '../records';

export const isFiat = ({ currencyType }: Pick<WalletListItem, 'currencyType'>) => currencyType === 'fiat';

/** There is something to see at the currency's own precision. What is owed does not count. */
export function hasBalance({ currency, availableBalance, frozenBalance }: WalletListItem) {
  const code = toLowerCase(currency);
  // A precision that is missing or 0 becomes 2, so 0.009 kovra counts as empty and 0.01 does not.
  const digits = code === 'usdt' ? 8 : COIN_CURRENCY_CONFIG.precision_digits?.[code] || 2;
  return withPrecision(availableBalance, digits) > 0 || withPrecision(frozenBalance, digits) > 0;
}

export const getCurrencyName = (code: string) => displayCurrencyName(code) || displayCurrency(code);

export { projectOf } from '@/core/amounts/coins';

/** As people say it: "Vietnamese dong", "Bitcoin". */
export function getSpokenName(code: string) {
  const key = `money_${toLowerCase(code)}`;
  const money = translate(key);
  // A key that comes back unchanged has no translation.
  return money === key ? getCurrencyName(code) : money;
}

export function usdEquivalentOfFiat(amount: Amount, currency: string) {
  const rate = SERVER_ENV.currency_rates?.[toUpperCase(currency)];
  // Rates are units per dollar: 25,000,000 dong at 25,000 give 1,000. A missing, zero or
  // unreadable rate gives 0.
  return Number(rate) ? divide(amount, rate as Amount) : 0;
}

// What has no price counts as nothing: an order needs a number for each.
const btcEquivalent = ({ balance, currency }: WalletListItem) => convertCoinAmountToBtcAmount(balance, currency) || 0;
const usdEquivalent = ({ balance, currency }: WalletListItem) => usdEquivalentOfFiat(balance, currency) || 0;

/**
 * Made for sort: a positive result puts b first.
 */
export const higherUsdEquivalentFirst = (a: WalletListItem, b: WalletListItem) =>
  subtract(usdEquivalent(b), usdEquivalent(a));
export const higherBtcEquivalentFirst = (a: WalletListItem, b: WalletListItem) =>
  subtract(btcEquivalent(b), btcEquivalent(a));
