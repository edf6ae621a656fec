/*
 * Draws a row of tabs that scrolls sideways, with a download icon beside it while the completed
 * trades are shown. It holds no state: the parent passes the current status in, hears of a press
 * through onStatusChange and has to pass the new status back before another tab looks selected.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { Icon } from '@/ui/components/Icon';
import { Button } from '@/ui/kit/Button';
import type { TradeTab } from '../records';

export interface StatusItem {
  value: TradeTab;
  title: string;
}

export interface FilterStatusProps {
  filterStatus: StatusItem[];
  /**
   * A plain string, not a TradeTab: a value that matches no item simply leaves every tab
   * unselected.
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
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.scroll}>
        <View role="tablist" style={styles.row}>
          {filterStatus.map(({ value, title }) => {
            // Decides looks and testID alike. With 'completed' as the current status, that tab's
            // testID is 'filter-item-completed selected', while those of the others end in a
            // space.
            const isCurrent = value === currentStatus;
            return (
              <Button
                key={value}
                testID={`filter-item-${value}${isCurrent ? ' selected' : ' '}`}
                accessibilityRole="tab"
                selected={isCurrent}
                size="small"
                shape="round"
                type={isCurrent ? 'primary' : 'text'}
                backgroundColor={isCurrent ? undefined : 'white'}
                title={title}
                titleProps={isCurrent ? { color: 'white', bold: true } : { color: 'text800' }}
                onPress={() => onStatusChange(value)}
              />
            );
          })}
        </View>
      </ScrollView>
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

/**
 * The scroller grows and shrinks, so the tabs move within the room left and the icon stays in
 * sight.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  scroll: { flexGrow: 1, flexShrink: 1 },
});
