/*
 * Puts the text of an exchange on the left and the icons of its two coins on the right.
 * TransactionInfo draws no icons unless told to, and showIcon is not part of Transaction, so the
 * coins are pictured once.
 */
import { StyleSheet, View } from 'react-native';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { TwoOverlappedIcons } from '@/ui/classic/TwoOverlappedIcons';
import { type Transaction, TransactionInfo } from './TransactionInfo';

export const OrderTransaction = withComponentMemo(
  (transaction: Transaction) => (
    <View testID="vantorix-express-order-transaction-view" style={styles.line}>
      <TransactionInfo {...transaction} />
      <TwoOverlappedIcons leftIcon={transaction.srcCoin ?? ''} rightIcon={transaction.desCoin ?? ''} iconSize={20} />
    </View>
  ),
  'OrderTransaction',
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
});
