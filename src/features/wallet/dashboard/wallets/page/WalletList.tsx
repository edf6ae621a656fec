import { memo } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectBalancesState, useSelectAccountInfo } from '@/core/accounts';
import { hideZeroBalance } from '@/core/amounts';
import { translate } from '@/i18n';
import { Card, useLgScreen, VTable } from '@/ui/classic';
import { EmptyBox } from '@/ui/kit';
import { Skeleton } from '@/ui/shared';
import { COLUMNS } from '../display/WalletItemView';
import type { SideViewPayload, WalletListItem } from '../records';
import { useFilteredData } from '../rules';
import { WalletItem } from './WalletItem';

interface Props {
  searchCoin?: string;
  /** Shows this currency alone. */
  selected?: string;
  /** Whose screen stands beside the list. */
  opened?: string;
  onItemClick(choice: SideViewPayload): void;
}

/** The user's wallets. */
export function WalletList({ searchCoin = '', selected = '', ...props }: Props) {
  const hidesEmpty = useSelector(hideZeroBalance) === true && !selected;
  const wallets = useFilteredData(hidesEmpty, selected, searchCoin.trim());
  const state = useSelector(selectBalancesState);
  const accounts = useSelectAccountInfo() ?? {};
  // Elsewhere a coin without an account is empty; here it may only be unknown.
  const filteredData = state === 'partial' ? wallets.filter(one => accounts[one.currency]) : wallets;
  return <WalletListView {...{ selected, filteredData }} loading={state === 'loading'} {...props} />;
}

interface ViewProps extends Pick<Props, 'opened' | 'onItemClick'> {
  loading: boolean;
  selected: string;
  filteredData: WalletListItem[];
}

const WalletListView = memo(({ loading, selected, opened, filteredData, onItemClick }: ViewProps) => {
  const isWide = useLgScreen();
  if (loading) return <Skeleton rows={selected ? 1 : 6} rowHeight={73} />;
  return (
    <Card testID="wallet-list" noBodyPadding>
      <View testID={selected ? 'only-current-coin' : undefined}>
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
            <WalletItem
              key={item.currency}
              item={item}
              isOpen={item.currency === (selected || opened)}
              onClick={onItemClick}
            />
          ))}
          {filteredData.length === 0 && !selected && <EmptyBox title={translate('wallet_none_found')} />}
        </VTable>
      </View>
    </Card>
  );
});
