/*
 * Lays out one movement of a wallet: title and time on the left, amount and status on the right.
 * The row leads to its page only when that page is built, and further actions are placed beneath
 * it.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { renderHideBalance, useIsBalanceHidden } from '@/core/accounts/hiding';
import { type Amount, displayCurrency } from '@/core/amounts';
import { useStateGo } from '@/core/app-state';
import { formatDateTime } from '@/core/dates';
import { isBuilt, type RouteAction } from '@/navigation';
import { VText } from '@/ui/kit/VText';

interface HistoryRowProps {
  title: string;
  /** Unix seconds. */
  createdAt: number;
  /** How long it took, or takes. */
  time?: ReactNode;
  amount: Amount;
  currency: string;
  status: ReactNode;
  /** Where everything is told about it. */
  page: RouteAction;
  /** What its user can still do. */
  children?: ReactNode;
}

/** A payment into a wallet, or out of it. */
export function HistoryRow({ title, createdAt, time, amount, currency, status, page, children }: HistoryRowProps) {
  const stateGo = useStateGo();
  const isHidden = useIsBalanceHidden();
  // Depends on the hiding setting. Hidden, this text stands alone; visible, the currency is added
  // behind it further down.
  const amountText = renderHideBalance(amount, currency, { keepsFirstDigits: true });
  // Made once because both branches below show it, inside a link or inside a plain view.
  const content = (
    <>
      <View style={styles.words}>
        <VText bold numberOfLines={1}>
          {title}
        </VText>
        <View style={styles.when}>
          <VText type="l5" color="text500">
            {formatDateTime(createdAt)}
          </VText>
          {time}
        </View>
      </View>
      <View style={styles.state}>
        <VText bold>{isHidden ? amountText : `${amountText} ${displayCurrency(currency)}`}</VText>
        {status}
      </View>
    </>
  );
  // The children stay outside the pressable part, so pressing a button among them does not also
  // open the page.
  return (
    <View style={styles.item}>
      {isBuilt(page.type, page.payload) ? (
        <Pressable role="link" onPress={() => stateGo(page)} style={styles.row}>
          {content}
        </Pressable>
      ) : (
        <View style={styles.row}>{content}</View>
      )}
      {children}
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
