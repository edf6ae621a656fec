/*
 * Puts the list's title beside a two-way switch whose state is kept in the store. SegmentTab
 * speaks in indexes and the store in names, so this component converts both ways.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { SegmentTab } from '@/ui/kit/SegmentTab';
import { VText } from '@/ui/kit/VText';
import { useLendingActiveTab } from '..';
import { setLendingActiveTab } from '../actions';

/**
 * The order is tied to currentTab below, where 0 is supply and 1 is borrow. A press on the second
 * tab stores options[1], 'borrow', which comes back as index 1. An index outside the list falls
 * back to supply.
 */
const options = ['supply', 'borrow'] as const;

/** Whether the list shows what a coin brings, or what it costs. */
export function LendingTypeSelectionHeader() {
  const dispatch = useDispatch();
  const type = useLendingActiveTab();
  return (
    <View style={styles.row}>
      <VText heading={2} type="h4">
        {translate('lending_asset_list')}
      </VText>
      <View style={styles.choice}>
        <SegmentTab
          size="small"
          testID="lending-type"
          tabs={options.map(value => ({ name: translate(value), testID: `lending-type-${value}` }))}
          currentTab={type === 'borrow' ? 1 : 0}
          onChangeTab={index => void dispatch(setLendingActiveTab(options[index] ?? 'supply'))}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { width: 240 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
});
