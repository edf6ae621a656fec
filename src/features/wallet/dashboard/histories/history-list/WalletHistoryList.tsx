import { Fragment, type Key, type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import type { TextKey } from '@/i18n/words';
import { useLocationQuery } from '@/navigation';
import { VerticalLayout } from '@/ui/classic';
import { EmptyBox } from '@/ui/kit';
import { COLORS } from '@/ui/kit/config/colors';
import { Skeleton } from '@/ui/shared';
import type { DownloadMenuProps } from './DownloadMenu';
import { HistoryTypeTabs } from './HistoryTypeTabs';
import { HISTORY_TYPES, openedHistory } from './historyTypes';

export interface WalletHistoryListProps<Item> extends DownloadMenuProps {
  items: Item[];
  renderItem(item: Item): ReactNode;
  keyOf?(item: Item): Key;
  /** Between the tabs and the rows. */
  above?: ReactNode;
  loading?: boolean;
  /** What stands in place of the list when it could not be loaded. */
  failure?: ReactNode;
  emptyMessageKey?: TextKey;
  /** That of the address when absent. */
  currency?: string;
}

/** The usual height of a row with the line above it. */
const ROW = 65;

/** One history of a wallet, with the way to its others. */
export function WalletHistoryList<Item>({
  items,
  renderItem,
  keyOf = item => String(item),
  above,
  loading,
  failure,
  emptyMessageKey = 'generic_empty',
  currency,
  ...download
}: WalletHistoryListProps<Item>) {
  const stateGo = useStateGo();
  // The next page will be as long as this one: what stands below keeps its place.
  const length = useRef(4);
  if (items.length > 0) length.current = items.length;
  const params = useLocationQuery() as { currency?: string; historyType?: string };
  const navigateToWalletHistoryType = (choice: { currency: string; historyType: string }) =>
    stateGo({ type: 'root.dashboard.wallets', payload: { ...choice, action: 'history' } });
  return (
    <VerticalLayout itemSpacing="md">
      <HistoryTypeTabs
        {...download}
        types={HISTORY_TYPES}
        selectedType={HISTORY_TYPES[openedHistory(params.historyType)]}
        currency={currency ?? params.currency ?? ''}
        onMenuItemClick={navigateToWalletHistoryType}
      />
      {above}
      {items.length > 0 ? (
        <View style={styles.list}>
          {items.map((item, index) => (
            <Fragment key={keyOf(item)}>
              {index > 0 && <View style={styles.line} />}
              {renderItem(item)}
            </Fragment>
          ))}
        </View>
      ) : (
        (loading && <Skeleton rows={length.current} rowHeight={ROW} />) ||
        failure || <EmptyBox title={translate(emptyMessageKey)} />
      )}
    </VerticalLayout>
  );
}

const styles = StyleSheet.create({
  list: { borderRadius: 4, backgroundColor: COLORS.white },
  line: { height: 1, marginHorizontal: 16, backgroundColor: COLORS.gray100 },
});
