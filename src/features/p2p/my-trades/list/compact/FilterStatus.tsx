import { useRef } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { Icon } from '@/ui/classic/Icon';
import { Button } from '@/ui/kit/Button';
import type { TradeTab } from '../records';

interface StatusItem {
  value: TradeTab;
  title: string;
}

export interface FilterStatusProps {
  filterStatus: StatusItem[];
  currentStatus: string;
  onStatusChange(value: TradeTab): void;
  /** Has the whole list sent. */
  onDownloadTrades(): void;
}

/** The trades' states to choose from, in one row. */
export const FilterStatus = withComponentMemo(
  ({ filterStatus, currentStatus, onStatusChange, onDownloadTrades }: FilterStatusProps) => {
    const scroll = useRef<ScrollView>(null);
    // The page may open at a state that would stand beyond the edge.
    const showCurrent = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      scroll.current?.scrollTo({ x: layout.x - 40, animated: false });
    return (
      <View testID="filter-by-status" style={styles.row}>
        <ScrollView ref={scroll} horizontal showsHorizontalScrollIndicator={false} style={styles.scroll}>
          <View role="tablist" style={styles.row}>
            {filterStatus.map(({ value, title }) => {
              const isCurrent = value === currentStatus;
              return (
                <View key={value} onLayout={isCurrent ? showCurrent : undefined}>
                  <Button
                    testID={`filter-item-${value}${isCurrent ? ' selected' : ' '}`}
                    accessibilityRole="tab"
                    selected={isCurrent}
                    size="small"
                    shape="round"
                    type={isCurrent ? 'primary' : 'text'}
                    backgroundColor={isCurrent ? undefined : 'white'}
                    title={title}
                    titleProps={{ type: 'l4', bold: isCurrent, color: isCurrent ? 'white' : 'text800' }}
                    paddingHorizontal="3x"
                    onPress={() => onStatusChange(value)}
                  />
                </View>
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
    );
  },
  'FilterStatus',
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  scroll: { flexGrow: 1, flexShrink: 1 },
});
