/*
 * Lays out the compact page from top to bottom: tabs or search box, status chips, then the list.
 * It holds no state of its own. The props for the upper parts are taken out by name, and whatever
 * is left goes to TradeListWithLoading, so a new prop for the list passes through without a change
 * here.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';
import { OwnTabs } from '../../own-tabs';
import { FilterStatus, type FilterStatusProps } from './FilterStatus';
import { SearchBox } from './SearchBox';
import { TradeListWithLoading } from './TradeMonths';

/**
 * The props are the sum of what the parts need. "right" is left out because the search icon takes
 * that place.
 */
interface TradeListViewProps
  extends FilterStatusProps,
    ComponentProps<typeof TradeListWithLoading>,
    ComponentProps<typeof SearchBox>,
    Omit<ComponentProps<typeof OwnTabs>, 'right'> {
  /** The search stands in the place of the tabs. */
  toggleSearch: boolean;
}

/** One's trades on a phone: which ones, and where something has to be done. */
export const TradeListView = ({
  toggleSearch,
  onToggleSearch,
  searchText,
  onSearchTextChange,
  tabItems,
  currentTab,
  onTabChange,
  filterStatus,
  currentStatus,
  onStatusChange,
  onDownloadTrades,
  ...list
}: TradeListViewProps) => (
  <View style={styles.page}>
    {toggleSearch ? (
      <SearchBox searchText={searchText} onSearchTextChange={onSearchTextChange} onToggleSearch={onToggleSearch} />
    ) : (
      <OwnTabs
        tabItems={tabItems}
        currentTab={currentTab}
        onTabChange={onTabChange}
        right={
          <Icon
            icon="search"
            size={18}
            color="text800"
            accessibilityLabel={translate('search')}
            onClick={onToggleSearch}
          />
        }
      />
    )}
    {/* What is looked for is found wherever it stands. */}
    {!searchText && (
      <FilterStatus
        filterStatus={filterStatus}
        currentStatus={currentStatus}
        onStatusChange={onStatusChange}
        onDownloadTrades={onDownloadTrades}
      />
    )}
    <TradeListWithLoading {...list} />
  </View>
);

const styles = StyleSheet.create({ page: { gap: 12 } });
