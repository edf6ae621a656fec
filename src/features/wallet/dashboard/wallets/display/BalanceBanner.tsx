import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { totalInCoin, useTotalBalance } from '@/core/accounts';
import { reloadBalances } from '../actions';
import { Balance } from './Balance';

/** The total is shown in one of these. */
const COINS = ['btc', 'eth', 'usdt'];

/** What the user owns all together, in light words on a dark ground. */
export function BalanceBanner() {
  const dispatch = useDispatch();
  const [coinCurrency, setCoinCurrency] = useState('btc');
  const { balanceInBtc, ...total } = useTotalBalance();
  return (
    <View testID="balance-banner">
      <Balance
        {...total}
        coinCurrency={coinCurrency}
        coinBalance={coinCurrency === 'btc' ? balanceInBtc : totalInCoin(balanceInBtc, coinCurrency)}
        switchCoinCurrency={() => setCoinCurrency(now => COINS[(COINS.indexOf(now) + 1) % COINS.length] ?? 'btc')}
        onReload={() => dispatch(reloadBalances())}
      />
    </View>
  );
}
