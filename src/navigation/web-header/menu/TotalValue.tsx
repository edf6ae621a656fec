import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { totalInCoin, useTotalBalance } from '@/core/accounts';
import { fetchAllFiatAccounts } from '@/core/accounts/actions';
import { formatCoinAmount, formatFiatAmount, hideBalance, toUpperCase } from '@/core/amounts';
import { translate } from '@/i18n';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { setHideBalance } from '@/wallet/dashboard/wallets/actions';

/** The total is shown in one of these. */
const COINS = ['btc', 'eth', 'usdt'];
const UNKNOWN = '--';
const HIDDEN = '***';

/** What the user owns all together, in a coin and in the country's money. */
export function TotalValue() {
  const dispatch = useDispatch();
  useEffect(() => void dispatch(fetchAllFiatAccounts()), [dispatch]);
  const { balanceInBtc, state, fiatBalance, fiatCurrency } = useTotalBalance();
  const [coin, setCoin] = useState('btc');
  const coinBalance = coin === 'btc' ? balanceInBtc : totalInCoin(balanceInBtc, coin);
  const isHidden = useSelector(hideBalance);
  const shown = (amount: number, text: string) =>
    isHidden ? HIDDEN : state === 'known' && !Number.isNaN(amount) ? text : UNKNOWN;

  return (
    <View style={styles.panel}>
      <View style={styles.line}>
        <VText>{translate('dashboard_menu_total_value')}</VText>
        <Pressable
          role="button"
          aria-label={translate(isHidden ? 'wallet_show_balances' : 'wallet_hide_balances')}
          onPress={() => dispatch(setHideBalance({ hideBalance: !isHidden }))}
          style={styles.eye}
        >
          <Icon name={isHidden ? 'eye-slash' : 'eye'} size={18} color="text500" />
        </Pressable>
      </View>
      <Pressable
        role="button"
        onPress={() => setCoin(COINS[(COINS.indexOf(coin) + 1) % COINS.length] ?? 'btc')}
        style={styles.coin}
      >
        <VText type="h5" underline>
          {shown(coinBalance, formatCoinAmount(coinBalance, coin, { recalculatePrecicionIfZero: coin === 'usdt' }))}
          {'\u00a0'}
          {toUpperCase(coin)}
        </VText>
      </Pressable>
      <VText type="l5" color="text500">
        {shown(fiatBalance, formatFiatAmount(fiatBalance, fiatCurrency))} {toUpperCase(fiatCurrency)}
      </VText>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { paddingHorizontal: 16, paddingBottom: 8 },
  line: { flexDirection: 'row', alignItems: 'center' },
  eye: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  coin: { minHeight: 44, justifyContent: 'center', marginVertical: -8, alignSelf: 'flex-start' },
});
