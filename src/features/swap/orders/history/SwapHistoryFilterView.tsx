/*
 * Lets the user choose the tab and the coin pair of the order history. Both choices live in the
 * history slice, and only the open state of the pair dialog is kept here. A choice is dispatched
 * only when it differs from the current one, because each such action empties the list and marks
 * it as loading.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getDisplayPairCurrency } from '@/core/amounts';
import { type SwapTabStatus, TAB_STATUSES } from '@/core/market/records';
import { translate } from '@/i18n';
import { popupOnDemand } from '@/ui/base/popupOnDemand';
import { Button } from '@/ui/kit/Button';
import { useMdScreen } from '@/ui/kit/config/screens';
import { Icon } from '@/ui/kit/Icon';
import { SegmentTab } from '@/ui/kit/SegmentTab';
import { setSwapHistoryFilters, setSwapHistoryTabStatus } from './actions';
import { selectSwapHistoryState } from './slice';

/**
 * The dialog's module is imported dynamically, apart from the code of this view.
 */
const PairSelection = popupOnDemand(async () => (await import('./PairSelectionDialog')).PairSelectionDialog);

/**
 * The order of these keys is the order of the tabs, and the index that `SegmentTab` reports is
 * looked up in the same array.
 */
const tabs = Object.keys(TAB_STATUSES) as SwapTabStatus[];

/** Which of the user's orders are listed. */
export function SwapHistoryFilterView() {
  const dispatch = useDispatch();
  const { tabStatus, filters } = useSelector(selectSwapHistoryState);
  const isWide = useMdScreen();
  const [isChoosing, setChoosing] = useState(false);
  // "btc_usdt" gives "btc" and "usdt"; without a pair both are undefined, and the button shows the
  // words for all pairs instead.
  const [base, counter] = filters.pair?.split('_') ?? [];
  // Called without a pair, it removes the filter. The dialog closes even when the same pair is
  // picked again, though nothing is dispatched then.
  const choose = (pair?: string) => {
    if (pair !== filters.pair) dispatch(setSwapHistoryFilters({ pair }));
    setChoosing(false);
  };
  return (
    <View style={styles.filters}>
      <View style={[styles.tabs, !isWide && styles.alone]}>
        <SegmentTab
          size="small"
          tabs={tabs.map(tab => ({ name: translate(`swap_history_${tab}`) }))}
          currentTab={tabs.indexOf(tabStatus)}
          onChangeTab={index => {
            // An index outside the array gives undefined, which the check below ignores.
            const chosen = tabs[index];
            if (chosen && chosen !== tabStatus) dispatch(setSwapHistoryTabStatus(chosen));
          }}
        />
      </View>
      <View style={styles.pair}>
        <Button
          type="light"
          size="small"
          title={filters.pair ? getDisplayPairCurrency(base, counter) : translate('swap_history_all_pairs')}
          right={<Icon name="chevron-down" size={16} />}
          onPress={() => setChoosing(true)}
        />
        {filters.pair && (
          <Button type="text" size="small" title={translate('swap_history_all_pairs')} onPress={() => choose()} />
        )}
      </View>
      <PairSelection isOpened={isChoosing} closeModal={() => setChoosing(false)} onSelectPair={choose} />
    </View>
  );
}

const styles = StyleSheet.create({
  filters: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  tabs: { flexGrow: 1, maxWidth: 480 },
  // Beside them no word would have room.
  alone: { width: '100%' },
  pair: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
