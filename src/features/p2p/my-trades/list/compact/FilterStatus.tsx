/*
 * Draws the row of status chips and, on the completed tab alone, an icon that asks for the list to
 * be sent. It keeps no state: the current status comes in, and a choice goes out through
 * onStatusChange.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { Icon } from '@/ui/classic/Icon';
import { Chips } from '@/ui/kit/Chips';
import type { TradeTab } from '../records';

/**
 * The title is already translated and may carry a count. The value also goes into the chip's
 * testID, as in "filter-item-active".
 */
interface StatusItem {
  value: TradeTab;
  title: string;
}

export interface FilterStatusProps {
  filterStatus: StatusItem[];
  /**
   * Wider than TradeTab, and cast when it reaches the chips, so the caller has to pass a value
   * that is among the items.
   */
  currentStatus: string;
  onStatusChange(value: TradeTab): void;
  /** Has the whole list sent. */
  onDownloadTrades(): void;
}

/** The trades' states to choose from, in one row. */
export const FilterStatus = withComponentMemo(
  ({ filterStatus, currentStatus, onStatusChange, onDownloadTrades }: FilterStatusProps) => (
    <View testID="filter-by-status" style={styles.row}>
      <Chips<TradeTab>
        items={filterStatus.map(({ value, title }) => ({ value, label: title, testID: `filter-item-${value}` }))}
        value={currentStatus as TradeTab}
        onChange={onStatusChange}
      />
      {currentStatus === 'completed' && (
        <Icon
          icon="download-v2"
          size={22}
          color="primaryA"
          accessibilityLabel={translate('download_csv_button')}
          onClick={onDownloadTrades}
        />
      )}
    </View>
  ),
  'FilterStatus',
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
});
