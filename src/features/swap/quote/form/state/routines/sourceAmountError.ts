/*
 * Finds the first reason why a source amount cannot be swapped: it is not above 0, the wallet
 * lacks it, or it is worth too little. The order matters, since only one message is shown. Without
 * a coin the last two questions cannot be asked and are skipped.
 */
import { selectAvailableCoinBalance } from '@/core/accounts';
import { type Amount, formatCurrency, formatUniAmount, multiply, toLowerCase, toUpperCase } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { selectServerEnv } from '@/core/env';
import { selectCoinAmmExchangeRates } from '@/core/market';
import { selectUserId } from '@/core/session';
import type { RootState } from '@/core/store';
import { isOpenForDeposit } from '@/features/wallet/dashboard/networks';
import { translate } from '@/i18n';
import { equivalentUsdtValue, maxSourcePrecision } from '../../../engines';
import { selectSwapFormState } from '../selectors';

/** What cannot be paid in when it is missing has to be there. Unknown balances are no reason to complain. */
function selectMissingBalance(state: RootState, coin: string, amount: Amount) {
  // The coin is either on the list of the settings or the user's own currency, which the settings
  // may write in capitals.
  const canBePaidIn =
    selectServerEnv(state, 'depositable_and_withdrawable_coins')?.includes(coin) ||
    toLowerCase(selectServerEnv(state, 'current_currency')) === coin;
  if (canBePaidIn && isOpenForDeposit(coin)) return undefined;
  const balance = exactly(selectAvailableCoinBalance(state, selectUserId(state), coin));
  return balance?.lt(amount) ? balance : undefined;
}

/**
 * The order books are asked first when the form swaps through them. If they give no value, or
 * another engine is used, the exchange rate of the pools counts.
 */
export function selectUsdtValue(state: RootState, coin: string, amount: Amount) {
  const inBooks = selectSwapFormState(state).swapEngine === 'normal' && equivalentUsdtValue(coin, amount);
  return Number(inBooks || multiply(amount, selectCoinAmmExchangeRates(state, coin) ?? ''));
}

/** Why an amount cannot be swapped; nothing when it can. */
export function selectSourceAmountError(state: RootState, amount: Amount) {
  const { sourceCoin: coin } = selectSwapFormState(state);
  if (!exactly(amount)?.gt(0)) return translate('amount_greater_than_minimum_amount', { minimum: 0 });
  if (!coin) return undefined;

  const missing = selectMissingBalance(state, coin, amount);
  if (missing) {
    // Rounded down to the digits that can be swapped, so that the named balance can really be
    // entered: 1.239 with two digits reads 1.23. What rounds to 0 gets the message of an empty
    // wallet instead.
    const balance = missing.round(maxSourcePrecision({ sourceCoin: coin, destinationCoin: '' }), 0);
    const currency = toUpperCase(coin);
    return balance.gt(0)
      ? translate('amount_exceeds_balance', {
          balance: formatUniAmount(balance.toFixed(), coin, { stripInsignificantZeros: true }),
          currency,
        })
      : translate('amount_none_in_wallet', { currency });
  }
  // A setting that is absent, 0 or no number falls back to 0.1 USDT.
  const minimum = Number(selectServerEnv(state, 'swap_min_usdt_value')) || 0.1;
  const value = selectUsdtValue(state, coin, amount);
  // Written as a negation for the sake of NaN: a value that cannot be calculated is not below the
  // minimum and brings no complaint.
  if (!(value < minimum)) return undefined;
  return translate('amount_value_greater_than_min_currency_amount', {
    minimum,
    // What is too little must not read as enough: 0.0999 is no 0.10.
    currentValue: formatCurrency(value, 2),
    currency: 'USDT',
  });
}
