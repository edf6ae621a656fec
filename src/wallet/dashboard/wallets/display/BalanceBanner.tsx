/*
 * Shows the worth of all wallets in a chosen coin and in the user's fiat currency, with the day's
 * gain. Mounting requests accounts and exchange rates; the totals are then derived from the store
 * at each render. Balance state, missing prices and a timer together decide whether Balance shows
 * figures, waits, or says what is missing.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { convertBtcAmountToCoinAmount, selectBalancesState } from '@/core/accounts';
import { fetchAllCoinAccounts } from '@/core/accounts/actions';
import { divide, multiply, subtract } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { fetchRecentExchangeRates } from '@/core/market/actions';
import { Box } from '@/ui/components';
import { reloadBalances } from '../actions';
import { Balance } from './Balance';
import { totalInCoin, useTotalInFiat, useTotals, useWorth } from './totals';

/** The total is shown in one of these. */
const COINS = ['btc', 'eth', 'usdt'];
/** So long, in ms, prices may be on their way before the reader is told that they are missing. */
const PATIENCE = 4000;

/** What the user owns all together. */
export function BalanceBanner() {
  const dispatch = useDispatch();
  // Switching steps through COINS and wraps round: from usdt, index 2, (2 + 1) % 3 gives 0, which
  // is btc again.
  const [coinCurrency, setCoinCurrency] = useState('btc');
  useEffect(() => {
    dispatch(fetchAllCoinAccounts());
    dispatch(fetchRecentExchangeRates());
  }, [dispatch]);

  const { balanceInBtc, isPriceMissing, totalLiabilityAmount, oneDayPnlInUsd } = useTotals();
  const fiatCurrency = useServerEnv('current_currency', '');
  const fiatBalance = useTotalInFiat(balanceInBtc, fiatCurrency);
  const state = useSelector(selectBalancesState);
  // Also the base of the percentage below. With 110 now and a gain of 10, the day began at 100, so
  // the result is 10 percent.
  const usdtBalance = convertBtcAmountToCoinAmount(balanceInBtc, 'usdt');
  // Against what the same wallets were worth a day before.
  const oneDayPercentage = multiply(divide(oneDayPnlInUsd, subtract(usdtBalance, oneDayPnlInUsd)), 100);

  const { worth: oneDayPnl } = useWorth(oneDayPnlInUsd, 'usdt');
  // Checked before lateness and waiting: when balances failed or came only in part, no total is
  // shown, whatever the prices do.
  const isUnknown = state === 'failed' || state === 'partial';
  const isWaiting = state === 'loading' || isPriceMissing;
  // The wait for prices is counted only once the balances have stopped loading, so slow accounts
  // do not use up the patience.
  const isLate = useIsLate(state !== 'loading' && isPriceMissing);
  return (
    <Box testID="balance-banner" variant="violet-lighter" size="lg" noBorder>
      <Balance
        state={isUnknown ? 'unknown' : isLate ? 'unpriced' : isWaiting ? 'loading' : 'known'}
        coinCurrency={coinCurrency}
        coinBalance={coinCurrency === 'btc' ? balanceInBtc : totalInCoin(balanceInBtc, coinCurrency)}
        fiatBalance={fiatBalance}
        fiatCurrency={fiatCurrency}
        switchCoinCurrency={() => setCoinCurrency(now => COINS[(COINS.indexOf(now) + 1) % COINS.length] ?? 'btc')}
        {...{ totalLiabilityAmount, oneDayPnl, oneDayPercentage }}
        onReload={() => dispatch(reloadBalances())}
      />
    </Box>
  );
}

/**
 * Turns true when something has been missing for PATIENCE without a break; each change of
 * `isMissing` clears the timer and starts afresh.
 */
function useIsLate(isMissing: boolean) {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    setLate(false);
    if (!isMissing) return;
    const timer = setTimeout(() => setLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isMissing]);
  // The effect resets the flag only after a render, so this check keeps an old true from showing
  // once nothing is missing any more.
  return isMissing && isLate;
}
