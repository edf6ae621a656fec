import Big from 'big.js';
import { refuse } from '../core/refuse';
import { coinCurrencyConfig } from '../environment/coins';
import { moneyOf, tokenOf } from '../wallet/accounts';

/** Digits enough for amounts on their way through several pools; they are cut when somebody is paid. */
export const Exact = Big();
Exact.DP = 40;

/** Money is swapped under its own code ("vnd") and kept as its token ("vndk"): it is one balance. */
export const keptAs = (code: string) => tokenOf(code) ?? code;
export const isMoney = (code: string) => moneyOf(keptAs(code)) !== undefined;

export const decimalsOf = (code: string) => coinCurrencyConfig.precision_digits?.[keptAs(code)] ?? 8;
/** Far behind every coin's last digit: what a division has left of 1 there is 0.9999… */
const NOISE = 24;
/** Nobody is promised more than there is. */
export const cut = (amount: Big, code: string) => amount.round(NOISE).round(decimalsOf(code), Big.roundDown);

/** What somebody typed, if it is more than nothing and the currency can be counted in it. A price has any digits. */
export function amountOf(text: unknown, code?: string) {
  try {
    const amount = new Exact(text as Big.BigSource);
    if (amount.gt(0) && (!code || amount.eq(cut(amount, code)))) return amount;
  } catch {} // said below
  refuse('Enter a valid amount.', 'Vui lòng nhập số tiền hợp lệ.');
}
