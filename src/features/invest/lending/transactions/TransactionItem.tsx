/*
 * Draws one row of the transaction list: coin, kind and date on the left, amount and status on the
 * right. What it shows is derived from the transaction by the helpers in `display`, and a press
 * hands its `ref` to the detail page through the location.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { formatCoinAmount } from '@/core/amounts';
import { formatDateString } from '@/core/dates';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { Lozenge } from '@/ui/classic/Lozenge';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import type { LendingTransaction } from '../records';
import { kindText, movedBy, statusMapping } from './display';

/** One request; a press opens all that is known of it. */
export function TransactionItem({ transaction }: { transaction: LendingTransaction }) {
  const stateGo = useStateGo();
  const { ref, status, created_at } = transaction;
  // Coin and amount have to come from the same call, since a liquidation shows the collateral and
  // not the currency of the loan. Other requests show what was asked for until they are processed:
  // 50 asked and 49 carried out reads 50 first, then 49.
  const { coin, moved } = movedBy(transaction);
  return (
    <Pressable
      testID={`lending-request-${ref}`}
      role="link"
      onPress={() => stateGo({ type: 'root.lending.transaction-detail', payload: { ref } })}
      style={styles.item}
    >
      <View style={styles.what}>
        <CoinIconWithText icon={coin} size={32}>
          <View>
            <VText bold>{kindText(transaction)}</VText>
            <VText type="l4" color="text600">
              {formatDateString(created_at)}
            </VText>
          </View>
        </CoinIconWithText>
      </View>
      <View style={styles.state}>
        <VText bold align="right">
          {formatCoinAmount(moved, coin, { unitFormat: 'unit' })}
        </VText>
        <View>
          <Lozenge variant={statusMapping(status)}>{translate(`lending_transaction_status_${status}`)}</Lozenge>
        </View>
      </View>
    </Pressable>
  );
}

/**
 * `what` takes all the free width, which keeps amount and status at the right edge.
 */
const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 72,
    paddingHorizontal: 16,
    backgroundColor: COLORS.white,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.gray100,
  },
  what: { flex: 1 },
  state: { alignItems: 'flex-end', gap: 4 },
});
