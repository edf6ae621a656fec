import Big from 'big.js';
import type { Amount } from '@/core/amounts';
import { fiatAmountParts, joinAmount } from '@/core/amounts/amountText';
import { missing, refuse } from '../../core/refuse';
import type { Sandbox } from '../../core/sandbox';
import { countries } from '../../environment/countries';
import { currencyPrecisions } from '../../environment/money';
import { serverSettings } from '../../environment/settings';

/** Money that can lie in a wallet. */
export interface WalletMoney {
  country: string;
  /** Upper case, as its deposits and withdrawals name it. */
  currency: string;
  /** Under which the ledger keeps it. */
  token: string;
}

/** The money that a request names, in either case. */
export function walletMoney(code: unknown): WalletMoney {
  const currency = String(code).toUpperCase();
  const [country, { fiatToken: token = '' } = {}] =
    Object.entries(countries).find(([, one]) => one.fiatToken && one.currency === currency) ?? [];
  if (!country) missing(`There is no ${currency} wallet.`, `Không có ví ${currency}.`);
  return { country, currency, token };
}

/** Refuses what the operator has closed for a while. */
export function checkOpen(sandbox: Sandbox, { country, currency }: WalletMoney, operation: 'deposit' | 'withdrawal') {
  const closed = serverSettings(sandbox).of(country).fiat_restrictions?.[operation];
  if (closed?.includes(currency.toLowerCase()))
    refuse(`${currency} is closed for maintenance. Try again later.`, `${currency} đang bảo trì. Hãy thử lại sau.`);
}

/** What somebody typed, if it is money: more than nothing, and nothing smaller than the smallest coin. */
export function amountOf(text: unknown, currency: string) {
  try {
    const amount = new Big(text as Big.BigSource);
    if (amount.gt(0) && amount.eq(amount.round(currencyPrecisions[currency]))) return amount;
  } catch {} // said below
  refuse('Enter a valid amount.', 'Vui lòng nhập số tiền hợp lệ.');
}

export const inWords = (amount: Amount, currency: string) => joinAmount(fiatAmountParts(amount, currency), 'unit');
