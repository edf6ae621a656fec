import { useSelector } from 'react-redux';
import { type Amount, add, subtract, toLowerCase } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import type { RootState } from '@/core/store';
import { useCurrentUserId, useFiatCoinAccount, useSelectAccountInfo } from './hooks';
import { selectEstimatedBalanceInBtc, selectIsPriceMissing } from './selectors';
import { useRatesMoment } from './useRatesMoment';
import { convertBtcAmountToCoinAmount, convertBtcAmountToFiat, convertCoinAmountToBtcAmount } from './valuation';

/** Sums over all accounts, at the rates of this moment. */
export function useTotals() {
  useRatesMoment();
  const userId = useCurrentUserId();
  const balanceInBtc = useSelector((state: RootState) => selectEstimatedBalanceInBtc(state, userId));
  const accounts = Object.values(useSelectAccountInfo() ?? {}).flatMap(entry => (entry ? [entry.account] : []));
  return {
    balanceInBtc,
    isPriceMissing: useSelector((state: RootState) => selectIsPriceMissing(state, userId)),
    totalLiabilityAmount: accounts.reduce((sum, one) => add(sum, one.liability_amount ?? 0), 0),
    oneDayPnlInUsd: accounts.reduce((sum, one) => add(sum, one.one_day_pnl_in_usd ?? 0), 0),
  };
}

/** What was turned into BTC and back ends a hair below what it was; cut there, a cent would be missing. */
const withoutHair = (amount: number) => Number(amount.toPrecision(14));

export const totalInCoin = (balanceInBtc: number, coin: string) =>
  withoutHair(convertBtcAmountToCoinAmount(balanceInBtc, coin));

/** What an amount is worth in the country's money, by the same rates as the total; no number while they are unknown. */
export function useWorth(amount: Amount, currency: string) {
  useRatesMoment();
  const money = useServerEnv('current_currency', '');
  const worth = withoutHair(convertBtcAmountToFiat(convertCoinAmountToBtcAmount(amount, currency), money));
  return { money, worth: Number(amount) !== 0 && worth === 0 ? Number.NaN : worth };
}

/**
 * The country's own money counts as what it is: sent through the rates of a market, a little would be lost or won. No
 * number when the exchange has no rate for it: coins are not worth nothing then.
 */
export function useTotalInFiat(balanceInBtc: number, fiatCurrency: string) {
  const own = useFiatCoinAccount()?.balance ?? 0;
  const ownInBtc = convertCoinAmountToBtcAmount(own, toLowerCase(fiatCurrency)) || 0;
  const others = Math.max(subtract(balanceInBtc, ownInBtc), 0);
  const othersInFiat = convertBtcAmountToFiat(others, fiatCurrency);
  return others > 0 && othersInFiat === 0 ? Number.NaN : add(own, othersInFiat);
}
