import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { renderHideBalance, useIsBalanceHidden } from '@/core/accounts/hiding';
import { displayCurrency } from '@/core/amounts';
import { useStateGo } from '@/core/app-state';
import { formatDateTime } from '@/core/dates';
import { VText } from '@/ui/kit';
import { isCancellable, type SentCoin, SentCoinStatus } from '@/wallet/coin/withdrawal/standing';
import { NextSteps } from './NextSteps';

interface Props {
  sent: SentCoin;
  title: string;
  time?: ReactNode;
  onCancel(): void;
  onConfirm(): void;
}

/** A row; a press opens everything that is known of it. */
export function SentCoinItem({ sent, title, time, onCancel, onConfirm }: Props) {
  const stateGo = useStateGo();
  const { id, coin_amount, coin_currency, created_at_timestamp, withdrawal_type: withdrawalType } = sent;
  const amount = renderHideBalance(coin_amount, coin_currency, { keepsFirstDigits: true });
  const open = () =>
    stateGo({ type: 'root.withdrawalCoinDetails', payload: { id, mode: 'home' }, query: { withdrawalType } });
  return (
    <View style={styles.item}>
      <Pressable role="link" onPress={open} style={styles.row}>
        <View style={styles.words}>
          <VText bold numberOfLines={1}>
            {title}
          </VText>
          <View style={styles.when}>
            <VText type="l5" color="text500">
              {formatDateTime(created_at_timestamp)}
            </VText>
            {time}
          </View>
        </View>
        <View style={styles.state}>
          <VText bold>{useIsBalanceHidden() ? amount : `${amount} ${displayCurrency(coin_currency)}`}</VText>
          <SentCoinStatus sent={sent} />
        </View>
      </Pressable>
      {isCancellable(sent) && <NextSteps {...{ sent, onCancel, onConfirm }} />}
    </View>
  );
}

const styles = StyleSheet.create({
  item: { paddingHorizontal: 16, paddingVertical: 8, gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  words: { flex: 1, gap: 2 },
  when: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  state: { alignItems: 'flex-end', gap: 4 },
});
