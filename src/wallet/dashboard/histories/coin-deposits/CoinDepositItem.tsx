/*
 * Draws one deposit as a row that links to its details page. It is given only an id and selects
 * the record from the store itself, so a changed status redraws the row even when the list of ids
 * stays the same.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { formatCoinAmount } from '@/core/amounts';
import { useStateGo } from '@/core/app-state';
import { formatDateTime } from '@/core/dates';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { Lozenge } from '@/ui/components/Lozenge';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { selectCoinDeposit } from './slice';
import { statusVariant } from './statusVariant';

/** One deposit; a press opens all that is known of it. */
export function CoinDepositItem({ depositId }: { depositId: number }) {
  const stateGo = useStateGo();
  const deposit = useSelector((state: RootState) => selectCoinDeposit(state, depositId));
  // The selector may find no deposit under the id. The row then draws nothing instead of reading
  // fields of undefined; the check stands below the hooks so that their order holds.
  if (!deposit) return null;
  // The coin travels with the link as the query's currency, next to the id in the payload.
  const { id, coin_amount, coin_currency: currency, created_at_timestamp, status } = deposit;
  return (
    <Pressable
      role="link"
      onPress={() => stateGo({ type: 'root.depositCoinDetails', payload: { id }, query: { currency } })}
      style={styles.row}
    >
      <View style={styles.words}>
        <VText bold>{formatCoinAmount(coin_amount, currency, { keepsFirstDigits: true, unitFormat: 'unit' })}</VText>
        <VText type="l5" color="text500">
          {formatDateTime(created_at_timestamp)}
        </VText>
      </View>
      <Lozenge size="md2" variant={statusVariant(status)}>
        {translate(`status_${status}`)}
      </Lozenge>
      <Icon name="chevron-right" size={16} color="text500" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  words: { flex: 1, gap: 2 },
});
