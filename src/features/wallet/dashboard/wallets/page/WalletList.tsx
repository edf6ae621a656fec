/*
 * Reads the user's wallets, narrowed by the search text and the setting that hides empty ones, and
 * draws them as a table. The outer component gathers the data and the memoised inner one draws it,
 * so a render of the page need not redraw the rows. A press on a row travels unchanged to
 * onItemClick.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectBalancesState } from '@/core/accounts';
import { translate } from '@/i18n';
import { useLgScreen, VTable } from '@/ui/classic';
import { EmptyBox } from '@/ui/kit';
import { COLORS } from '@/ui/kit/config/colors';
import { Skeleton } from '@/ui/shared';
import { COLUMNS } from '../display/WalletItemView';
import type { SideViewPayload, WalletListItem } from '../records';
import { useHidesEmpty } from '../rules';
import { useKnownWallets } from './useKnownWallets';
import { WalletItem } from './WalletItem';

interface Props {
  searchCoin?: string;
  /** Whose screen stands beside the list. */
  opened?: string;
  /**
   * Should keep its identity between renders, as a new function defeats the memo of the list and
   * of its rows.
   */
  onItemClick(choice: SideViewPayload): void;
}

/** The user's wallets. */
export function WalletList({ searchCoin = '', ...props }: Props) {
  // Spaces alone count as no search. With empty wallets hidden, "  " becomes "" and they stay
  // hidden, while "btc " becomes "btc" and turns the hiding off, so an empty btc wallet can be
  // found.
  const text = searchCoin.trim();
  const hidesEmpty = useHidesEmpty();
  // Whoever looks for a coin may not have it yet.
  const filteredData = useKnownWallets(hidesEmpty && !text, '', text);
  const isLoading = useSelector(selectBalancesState) === 'loading';
  return <WalletListView filteredData={filteredData} loading={isLoading} {...props} />;
}

interface ViewProps extends Pick<Props, 'opened' | 'onItemClick'> {
  loading: boolean;
  filteredData: WalletListItem[];
}

const WalletListView = memo(({ loading, opened, filteredData, onItemClick }: ViewProps) => {
  const isWide = useLgScreen();
  // Comes before the table because an empty list would otherwise read as "none found" while the
  // balances are still on their way. The hook above must stay ahead of this return.
  if (loading) return <Skeleton rows={6} rowHeight={73} />;
  // The heading row exists on wide screens only and takes its widths from COLUMNS. Currency is the
  // row key, so one currency must not appear twice in filteredData.
  return (
    <View testID="wallet-list" style={styles.list}>
      <VTable testID="wallet-balance-item">
        {isWide && (
          <VTable.Row>
            <VTable.Head first {...COLUMNS.info}>
              {translate('coin_name')}
            </VTable.Head>
            <VTable.Head {...COLUMNS.balance} align="right">
              {translate('amount')}
            </VTable.Head>
            <VTable.Head last {...COLUMNS.actions} align="right">
              {translate('action')}
            </VTable.Head>
          </VTable.Row>
        )}
        {filteredData.map(item => (
          <WalletItem key={item.currency} item={item} isOpen={item.currency === opened} onClick={onItemClick} />
        ))}
        {filteredData.length === 0 && <EmptyBox title={translate('wallet_none_found')} />}
      </VTable>
    </View>
  );
});

const styles = StyleSheet.create({ list: { borderRadius: 4, overflow: 'hidden', backgroundColor: COLORS.white } });
