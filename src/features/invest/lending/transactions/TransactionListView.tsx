import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { Section } from '@/ui/classic/Section';
import { VText } from '@/ui/kit/VText';
import { ItemList } from './ItemList';
import type { lendingTransactions } from './slice';

interface Props {
  transactions: ReturnType<typeof lendingTransactions.select>;
  handleFetchData(wanted: { page?: number }): void;
}

export const TransactionListView = ({ transactions, handleFetchData }: Props) => (
  <Section size="sm" containerType="compact" testID="lending-transactions">
    <View style={styles.list}>
      {/* The phone's header says it already. */}
      {!isNativeApp && (
        <VText heading={1} type="h3">
          {translate('lending_transaction_page_title')}
        </VText>
      )}
      <ItemList {...transactions} onLoad={handleFetchData} />
    </View>
  </Section>
);

const styles = StyleSheet.create({ list: { gap: 16 } });
