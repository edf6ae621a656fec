/*
 * Shows the reader's total balance with a switch to hide it, the change over the last day, and on
 * wide screens the links to act on it. `useTotalBalance` gives a state along with the amount, and
 * that state decides between a figure, a dash and a button to reload. `useLiveBalances` is called
 * for as long as this is mounted.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTotalBalance } from '@/core/accounts';
import { DisplayBalanceView, useIsBalanceHidden } from '@/core/accounts/hiding';
import { formatFiatAmount } from '@/core/amounts';
import { figureType, LastDay, useLiveBalances } from '@/features/wallet/dashboard/wallets';
import { reloadBalances } from '@/features/wallet/dashboard/wallets/actions';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { HideBalancesSwitch } from '@/ui/shared/HideBalancesSwitch';
import { MoneyLinks } from './MoneyLinks';

interface OwnMoneyProps {
  onDark?: boolean;
  /** There is room for what one does with it, too. */
  isWide?: boolean;
}

/** What the reader owns, and what the last day made of it. */
export function OwnMoney({ onDark = false, isWide = false }: OwnMoneyProps) {
  const dispatch = useDispatch();
  useLiveBalances(true);
  const isHidden = useIsBalanceHidden();
  const total = useTotalBalance();
  const { state, fiatBalance, fiatCurrency } = total;
  // A total can be `known` and still not be a number; then it counts as not known and is never
  // formatted.
  const isKnown = state === 'known' && !Number.isNaN(fiatBalance);
  // The dashes are not wrapped in `DisplayBalanceView` below, since they give nothing away. The
  // last day's change is left out altogether while balances are hidden.
  const text = isKnown ? formatFiatAmount(fiatBalance, fiatCurrency, { unitFormat: 'unit' }) : '--';
  const quiet = onDark ? 'violet150' : 'text600';
  return (
    <View testID="own-money" style={styles.money}>
      <View style={styles.line}>
        <VText color={quiet}>{translate('wallet_total')}</VText>
        <HideBalancesSwitch color={quiet} />
      </View>
      <VText type={figureType(text)} color={onDark ? 'white' : 'text900'}>
        {isKnown ? <DisplayBalanceView>{text}</DisplayBalanceView> : text}
      </VText>
      {isKnown && !isHidden && <LastDay {...total} onDark={onDark} />}
      {(state === 'unknown' || state === 'unpriced') && (
        <VText bold color={onDark ? 'white' : 'primaryA'} pressRole="button" onPress={() => dispatch(reloadBalances())}>
          {translate('reload')}
        </VText>
      )}
      {isWide && <MoneyLinks />}
    </View>
  );
}

const styles = StyleSheet.create({
  // With its three lines from the start: nothing below it moves when they come.
  money: { minHeight: 86 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 28 },
});
