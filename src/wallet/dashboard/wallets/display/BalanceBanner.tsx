import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { convertBtcAmountToCoinAmount, selectBalancesState } from '@/core/accounts';
import { fetchAllCoinAccounts } from '@/core/accounts/actions';
import { divide, multiply, subtract } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { selectIsEmptyExchangeRates } from '@/core/market';
import { fetchRecentExchangeRates } from '@/core/market/actions';
import { Box } from '@/ui/components';
import { Balance } from './Balance';
import { totalInCoin, useTotalInFiat, useTotals } from './totals';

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
  const fiatBalance = useTotalInFiat(balanceInBtc, fiatCurrency);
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
        coinBalance={coinCurrency === 'btc' ? balanceInBtc : totalInCoin(balanceInBtc, coinCurrency)}
        fiatBalance={fiatBalance}
        fiatCurrency={fiatCurrency}
        switchCoinCurrency={() => setCoinCurrency(now => COINS[(COINS.indexOf(now) + 1) % COINS.length] ?? 'btc')}
        {...{ totalLiabilityAmount, oneDayPnlInUsd, oneDayPercentage }}
      />
    </Box>
  );
}
