import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { divide, multiply, subtract } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { fetchRecentExchangeRates } from '@/core/market/actions';
import { fetchAllCoinAccounts } from './actions';
import { selectBalancesState } from './selectors';
import { useTotalInFiat, useTotals, useWorth } from './totals';
import { convertBtcAmountToCoinAmount } from './valuation';

/** So long, in ms, prices may be on their way before the reader is told that they are missing. */
const PATIENCE = 4000;

/** What the user owns all together, and what the last day made of it. Asks for it when the screen opens. */
export function useTotalBalance() {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(fetchAllCoinAccounts());
    dispatch(fetchRecentExchangeRates());
  }, [dispatch]);

  const { balanceInBtc, isPriceMissing, totalLiabilityAmount, oneDayPnlInUsd } = useTotals();
  const fiatCurrency = useServerEnv('current_currency', '');
  const fiatBalance = useTotalInFiat(balanceInBtc, fiatCurrency);
  const loading = useSelector(selectBalancesState);
  const usdtBalance = convertBtcAmountToCoinAmount(balanceInBtc, 'usdt');
  const { worth: oneDayPnl } = useWorth(oneDayPnlInUsd, 'usdt');

  const isUnknown = loading === 'failed' || loading === 'partial';
  const isWaiting = loading === 'loading' || isPriceMissing;
  const isLate = useIsLate(loading !== 'loading' && isPriceMissing);
  const state: 'loading' | 'known' | 'unknown' | 'unpriced' = isUnknown
    ? 'unknown'
    : isLate
      ? 'unpriced'
      : isWaiting
        ? 'loading'
        : 'known';
  return {
    /** No figure is shown that is not known whole; "unpriced" misses only prices. */
    state,
    balanceInBtc,
    fiatBalance,
    fiatCurrency,
    totalLiabilityAmount,
    oneDayPnl,
    // Against what the same wallets were worth a day before.
    oneDayPercentage: multiply(divide(oneDayPnlInUsd, subtract(usdtBalance, oneDayPnlInUsd)), 100),
  };
}

function useIsLate(isMissing: boolean) {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    setLate(false);
    if (!isMissing) return;
    const timer = setTimeout(() => setLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isMissing]);
  return isMissing && isLate;
}
