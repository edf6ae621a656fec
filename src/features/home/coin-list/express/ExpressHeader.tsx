/*
 * Lays out the titles with the same column styles and in the same order as ExpressRow, so that
 * each stands over its values. It keeps no state: a press on a sortable title hands its criterion
 * to the caller, and a press on the price title calls `onPriceClick`.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { columns } from '../columns';
import type { SortingCriterion } from '../records';
import { CoinPriceToggle } from './CoinPriceToggle';

interface Props {
  fiatCurrency: string;
  onPriceClick(): void;
  /**
   * Without it the titles of change and volume are paler, not bold and have no press handler.
   */
  updateSortingCriteria?(criterion: SortingCriterion): void;
}

/** The head of a picker: its columns, by which it is ordered, and the currency of its prices. */
export function ExpressHeader({ fiatCurrency, onPriceClick, updateSortingCriteria }: Props) {
  const sorting = (criterion: SortingCriterion, text: string) => (
    <VText
      type="l5"
      color={updateSortingCriteria ? 'text800' : 'text500'}
      bold={updateSortingCriteria !== undefined}
      onPress={updateSortingCriteria && (() => updateSortingCriteria(criterion))}
      pressRole="button"
    >
      {text}
    </VText>
  );
  // `useLgScreen` stands first in its condition, so the hook runs on each render whether or not
  // the volume column is drawn.
  return (
    <View testID="coin-list-header" style={[columns.row, styles.head]}>
      <View style={columns.coin}>
        <VText type="l5" color="text500">
          {translate('coin_list_label_coin')}
        </VText>
      </View>
      <View style={columns.change}>{sorting('oneDayChange', translate('twenty_four_hour'))}</View>
      <View style={[columns.price, columns.largePrice]}>
        <CoinPriceToggle fiatCurrency={fiatCurrency} onClick={onPriceClick} />
      </View>
      {useLgScreen() && (
        <View style={columns.volume}>{sorting('oneDayVolume', translate('coin_list_one_day_volume'))}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ head: { minHeight: 44 } });
