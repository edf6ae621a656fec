import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { InlineSelect } from '@/ui/kit/InlineSelect';
import { VText } from '@/ui/kit/VText';
import { useLendingActiveTab } from '..';
import { setLendingActiveTab } from '../actions';

const options = ['supply', 'borrow'] as const;

/** Whether the list shows what a coin brings, or what it costs. */
export function LendingTypeSelectionHeader() {
  const dispatch = useDispatch();
  const type = useLendingActiveTab();
  return (
    <View style={styles.row}>
      <VText heading={2} type="h3">
        {translate('lending_asset_list')}
      </VText>
      <InlineSelect<'supply' | 'borrow'>
        testID="lending-type"
        items={options.map(value => ({ value, label: translate(value), testID: `lending-type-${value}` }))}
        value={type === 'borrow' ? 'borrow' : 'supply'}
        onChange={value => void dispatch(setLendingActiveTab(value))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
});
