/*
 * Shows the user's total twice, in a coin that changes with each press and in fiat money. Mounting
 * the component requests the fiat accounts, and `useTotalBalance` supplies the sums. Both amounts
 * go through `shown`, so hiding and missing values look the same in the two lines.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { totalInCoin, useTotalBalance } from '@/core/accounts';
import { fetchAllFiatAccounts } from '@/core/accounts/actions';
import { useIsBalanceHidden } from '@/core/accounts/hiding';
import { formatCoinAmount, formatFiatAmount, toUpperCase } from '@/core/amounts';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { HideBalancesSwitch } from '@/ui/shared/HideBalancesSwitch';

/** The total is shown in one of these. */
const COINS = ['btc', 'eth', 'usdt'];
const UNKNOWN = '--';
const HIDDEN = '***';

/** What the user owns all together, in a coin and in the country's money. */
export function TotalValue() {
  const dispatch = useDispatch();
  // `void` drops the result of the dispatch, since an effect may return nothing but a cleanup
  // function.
  useEffect(() => void dispatch(fetchAllFiatAccounts()), [dispatch]);
  const { balanceInBtc, state, fiatBalance, fiatCurrency } = useTotalBalance();
  // A press takes the next of COINS; after `usdt`, at index 2, (2 + 1) % 3 = 0 leads back to
  // `btc`.
  const [coin, setCoin] = useState('btc');
  // The total comes in BTC, so only the other coins need a conversion.
  const coinBalance = coin === 'btc' ? balanceInBtc : totalInCoin(balanceInBtc, coin);
  const isHidden = useIsBalanceHidden();
  // Hiding wins over everything else. Otherwise the text needs a known state and a real number:
  // NaN gives `--` even when the state is known.
  const shown = (amount: number, text: string) =>
    isHidden ? HIDDEN : state === 'known' && !Number.isNaN(amount) ? text : UNKNOWN;

  return (
    <View style={styles.panel}>
      <View style={styles.line}>
        <VText>{translate('dashboard_menu_total_value')}</VText>
        <HideBalancesSwitch color="text500" />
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
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  coin: { minHeight: 44, justifyContent: 'center', marginVertical: -8, alignSelf: 'flex-start' },
});
