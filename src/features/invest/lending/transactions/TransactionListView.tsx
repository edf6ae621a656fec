/*
 * Frames the transaction list with a page head that leads back to the user's assets. It keeps no
 * state: the slice's state is spread into `ItemList` as props.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { ItemList } from './ItemList';
import type { lendingTransactions } from './slice';

interface Props {
  transactions: ReturnType<typeof lendingTransactions.select>;
  /**
   * Becomes the list's `onLoad`. Without a page number the routine falls back to the first page.
   */
  handleFetchData(wanted: { page?: number }): void;
}

export const TransactionListView = ({ transactions, handleFetchData }: Props) => (
  <ContainerCompact testID="lending-transactions">
    <PageHead title={translate('lending_transaction_page_title')} back={{ type: 'root.lending.my-assets' }} />
    <View style={styles.list}>
      <ItemList {...transactions} onLoad={handleFetchData} />
    </View>
  </ContainerCompact>
);

const styles = StyleSheet.create({ list: { gap: 16, paddingBottom: 16 } });
