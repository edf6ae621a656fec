import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { add, divide, multiply, subtract } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { selectIsEmptyExchangeRates } from '@/core/market';
import { fetchRecentExchangeRates } from '@/core/market/actions';
import type { RootState } from '@/core/store';
import { Box } from '@/ui/components';
import {
  convertBtcAmountToCoinAmount,
  convertBtcAmountToFiat,
  selectBalancesState,
  selectEstimatedBalanceInBtc,
  useCurrentUserId,
  useRatesMoment,
  useSelectAccountInfo,
} from '@/wallet/dashboard/accounts';
import { fetchAllCoinAccounts } from '@/wallet/dashboard/accounts/actions';
import { Balance } from './Balance';

/** The total is shown in one of these. */
const COINS = ['btc', 'eth', 'usdt'];

/** What the user owns all together. */
export function BalanceBanner() {
  const dispatch = useDispatch();
  const [coinCurrency, setCoinCurrency] = useState('btc');
  useEffect(() => {
    dispatch(fetchAllCoinAccounts());
    dispatch(fetchRecentExchangeRates());
  }, [dispatch]);

  const { balanceInBtc, totalLiabilityAmount, oneDayPnlInUsd } = useTotals();
  const fiatCurrency = useServerEnv('current_currency', '');
  const fiatBalance = convertBtcAmountToFiat(balanceInBtc, fiatCurrency);
  const state = useSelector(selectBalancesState);
  const usdtBalance = convertBtcAmountToCoinAmount(balanceInBtc, 'usdt');
  // Against what the same wallets were worth a day before.
  const oneDayPercentage = multiply(divide(oneDayPnlInUsd, subtract(usdtBalance, oneDayPnlInUsd)), 100);

  const isUnknown = state === 'failed' || state === 'partial';
  return (
    <Box testID="balance-banner" variant="violet-lighter" size="lg" noBorder>
      <Balance
        state={isUnknown ? 'unknown' : state === 'loading' || selectIsEmptyExchangeRates() ? 'loading' : 'known'}
        coinCurrency={coinCurrency}
        coinBalance={coinCurrency === 'btc' ? balanceInBtc : convertBtcAmountToCoinAmount(balanceInBtc, coinCurrency)}
        fiatBalance={fiatBalance}
        fiatCurrency={fiatCurrency}
        switchCoinCurrency={() => setCoinCurrency(now => COINS[(COINS.indexOf(now) + 1) % COINS.length] ?? 'btc')}
        {...{ totalLiabilityAmount, oneDayPnlInUsd, oneDayPercentage }}
      />
    </Box>
  );
}

/** Sums over all accounts, at the rates of this moment. */
function useTotals() {
  useRatesMoment();
  const userId = useCurrentUserId();
  const balanceInBtc = useSelector((state: RootState) => selectEstimatedBalanceInBtc(state, userId));
  const accounts = Object.values(useSelectAccountInfo() ?? {}).flatMap(entry => (entry ? [entry.account] : []));
  return {
    balanceInBtc,
    totalLiabilityAmount: accounts.reduce((sum, one) => add(sum, one.liability_amount ?? 0), 0),
    oneDayPnlInUsd: accounts.reduce((sum, one) => add(sum, one.one_day_pnl_in_usd ?? 0), 0),
  };
}
