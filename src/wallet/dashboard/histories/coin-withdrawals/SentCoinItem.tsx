/*
 * Draws a sent coin as a pressable row with title, amount, time and status, and adds the next
 * steps below while the withdrawal can still be cancelled. The caller supplies the title, the time
 * and both actions; the row itself only navigates to the details page.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { renderHideBalance, useIsBalanceHidden } from '@/core/accounts/hiding';
import { displayCurrency } from '@/core/amounts';
import { useStateGo } from '@/core/app-state';
import { formatDateTime } from '@/core/dates';
import { VTextContext } from '@/ui/components';
import { Icon, VText } from '@/ui/kit';
import { isCancellable, type SentCoin, SentCoinStatus } from '@/wallet/coin/withdrawal/standing';
import { NextSteps } from './NextSteps';

interface Props {
  sent: SentCoin;
  title: string;
  time?: ReactNode;
  onCancel(): void;
  /**
   * Reached only through NextSteps, so it is out of reach, like onCancel, once isCancellable says
   * no.
   */
  onConfirm(): void;
}

/** A row; a press opens everything that is known of it. */
export function SentCoinItem({ sent, title, time, onCancel, onConfirm }: Props) {
  const stateGo = useStateGo();
  const { id, coin_amount, coin_currency, created_at_timestamp, withdrawal_type: withdrawalType } = sent;
  const amount = renderHideBalance(coin_amount, coin_currency, { keepsFirstDigits: true });
  // While balances are hidden, the amount stands alone, without the coin's code after it.
  const isHidden = useIsBalanceHidden();
  // The id goes into the payload and the type of withdrawal into the query, so the details page
  // receives both.
  const open = () =>
    stateGo({ type: 'root.withdrawalCoinDetails', payload: { id, mode: 'home' }, query: { withdrawalType } });
  // NextSteps stands beside the Pressable and not inside it, so pressing one of its buttons does
  // not also open the details.
  return (
    <View style={styles.item}>
      <Pressable role="link" onPress={open} style={styles.row}>
        <View style={styles.facts}>
          <View style={styles.line}>
            <VText bold numberOfLines={1} style={styles.title}>
              {title}
            </VText>
            <VText bold>{isHidden ? amount : `${amount} ${displayCurrency(coin_currency)}`}</VText>
          </View>
          <View style={styles.line}>
            <VTextContext value={SMALL}>
              <VText>{formatDateTime(created_at_timestamp)}</VText>
              {time}
            </VTextContext>
            <View style={styles.status}>
              <SentCoinStatus sent={sent} />
            </View>
          </View>
        </View>
        <Icon name="chevron-right" size={16} color="text500" />
      </Pressable>
      {isCancellable(sent) && <NextSteps {...{ sent, onCancel, onConfirm }} />}
    </View>
  );
}

/**
 * Kept outside the component so that the context gets the same object on each render; a new one
 * would make its readers render again. It sets the look of the date and of the time passed in.
 */
const SMALL = { size: 12, color: 'text500' } as const;

/**
 * The automatic left margin of status pushes it to the right edge, whether or not a time is given.
 */
const styles = StyleSheet.create({
  item: { paddingHorizontal: 16, paddingVertical: 8, gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  facts: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { flex: 1 },
  status: { marginLeft: 'auto' },
});
