/*
 * Draws a coin of the pool as one pressable row: code and name, the rate for the active tab, and
 * the loan-to-value ratio. rateOf picks the rate here as it does for sorting, so the number shown
 * is the one the order rests on. A press hands the form the coin as payload and the type as query.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { displayCurrency } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import { beforeValue, translate } from '@/i18n';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { useLendingActiveTab } from '..';
import { percentText } from '../health';
import type { LendingReserve } from '../records';
import { columnStyle, rowStyle } from './columns';
import { rateOf } from './filterAndSortCoinList';

/** One coin of the pool; a press opens the form for it. */
export function ListItem({ reserve }: { reserve: LendingReserve }) {
  const stateGo = useStateGo();
  const isWide = useLgScreen();
  // Anything but borrow counts as supply; this one value decides the rate, its colour, the spoken
  // label and the form that opens.
  const type = useLendingActiveTab() === 'borrow' ? 'borrow' : 'supply';
  const { currency, name, loan_to_value_ratio } = reserve;
  // For showing and reading aloud; the test ID, the icon and the navigation keep the raw currency.
  const code = displayCurrency(currency);
  return (
    <Pressable
      testID={`lending-coin-${currency}`}
      role="link"
      aria-label={`${beforeValue(translate(`lending_${type}_this`, { what: code }))}${percentText(rateOf(reserve, type), { digits: 2 })}`}
      onPress={() => stateGo({ type: 'root.lending.forms', payload: { currency }, query: { type } })}
      style={[rowStyle, styles.item]}
    >
      <View style={columnStyle(0, isWide)}>
        <CoinIconWithText icon={currency} size={32}>
          <View>
            <VText bold>{code}</VText>
            <VText type="l4" color="text600" numberOfLines={1}>
              {name}
            </VText>
          </View>
        </CoinIconWithText>
      </View>
      <View style={columnStyle(1, isWide)}>
        <VText bold align="right" color={type === 'supply' ? 'green500' : 'text900'}>
          {percentText(rateOf(reserve, type), { digits: 2 })}
        </VText>
      </View>
      <View style={columnStyle(2, isWide)}>
        <VText align="right">{percentText(loan_to_value_ratio, { digits: 0 })}</VText>
      </View>
    </Pressable>
  );
}

/**
 * The skeleton in AssetList uses 64 as well, so the rows take about the same room once loaded;
 * minHeight still lets larger text stretch a row.
 */
const styles = StyleSheet.create({
  item: { minHeight: 64, backgroundColor: COLORS.white, borderBottomWidth: 1, borderBottomColor: COLORS.gray100 },
});
