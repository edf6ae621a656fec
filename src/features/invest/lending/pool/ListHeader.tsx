/*
 * Draws the head row of the coin list: coin, rate and LTV. The rate is the one that can be
 * pressed; it dispatches the sort key, and filterAndSortCoinList reads the stored key and
 * direction when AssetList draws again. Widths come from columnStyle with the same indexes as in
 * ListItem, which keeps the heads above their columns.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { toUpperCase } from '@/core/amounts';
import { translate } from '@/i18n';
import { tallTarget } from '@/ui/base/touchTarget';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { updateFilterAndSort } from '../actions';
import { lendingAssetList } from '../slice';
import { columnStyle, rowStyle } from './columns';

/**
 * filterAndSortCoinList sorts by the rate whatever non-empty key it gets, and uses the key just to
 * look up the direction. The dispatch, the icon and orderAscMap must therefore share this one
 * value.
 */
const ORDER = 'loanToValue';

/** A press on the rates sorts by them; another one turns them round. */
export function ListHeader() {
  const dispatch = useDispatch();
  const isWide = useLgScreen();
  const { orderBy, orderAscMap } = useSelector(lendingAssetList.select);
  // Neutral until this key is in force, then up for ascending and down for descending: with rates
  // of 0.02 and 0.05, down puts 0.05 first. A direction that is not set counts as descending, here
  // and in the sort.
  const icon = orderBy !== ORDER ? 'sort' : orderAscMap[ORDER] ? 'chevron-up' : 'chevron-down';
  const title = { type: 'l5', bold: true, color: 'text600' } as const;
  return (
    <View style={[rowStyle, styles.header]}>
      <View style={columnStyle(0, isWide)}>
        <VText {...title}>{toUpperCase(translate('asset_name'))}</VText>
      </View>
      <Pressable
        testID="lending-sort-rate"
        role="button"
        aria-label={translate('lending_sort_by_rate')}
        onPress={() => void dispatch(updateFilterAndSort({ orderBy: ORDER }))}
        style={[columnStyle(1, isWide), tallTarget(20), styles.rate]}
      >
        <VText {...title} align="right">
          {translate('lending_apy_header')}
        </VText>
        <Icon name={icon} size={14} color="text600" />
      </Pressable>
      <View style={columnStyle(2, isWide)}>
        <VText {...title} align="right">
          LTV
        </VText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: 44, marginBottom: 8, borderRadius: 4, backgroundColor: COLORS.white },
  rate: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
});
