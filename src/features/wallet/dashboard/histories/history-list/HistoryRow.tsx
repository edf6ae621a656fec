/*
 * Lays out one payment as a row: title and amount first, then an optional note, then the date, the
 * time taken and the status. This content is built once and placed either in a link that goes to
 * the payment's page or in a plain view, depending on what isBuilt says of that page.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { renderHideBalance, useIsBalanceHidden } from '@/core/accounts/hiding';
import { type Amount, displayCurrency } from '@/core/amounts';
import { formatDateTime } from '@/core/dates';
import { useStateGo } from '@/core/location';
import { isBuilt, type RouteAction } from '@/navigation';
import { VTextContext } from '@/ui/base/VTextContext';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

interface HistoryRowProps {
  title: string;
  /** To whom or where from, in one line. */
  note?: string;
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
export function HistoryRow({
  title,
  note,
  createdAt,
  time,
  amount,
  currency,
  status,
  page,
  children,
}: HistoryRowProps) {
  const stateGo = useStateGo();
  const isHidden = useIsBalanceHidden();
  // While balances are hidden this text stands alone; otherwise the currency follows it after a
  // space.
  const amountText = renderHideBalance(amount, currency, { keepsFirstDigits: true });
  // Decides both the link and the chevron, so the arrow shows only on a row that can be pressed.
  const isOpenable = isBuilt(page.type, page.payload);
  const content = (
    <>
      <View style={styles.facts}>
        <View style={styles.line}>
          <VText bold style={styles.title}>
            {title}
          </VText>
          <VText bold>{isHidden ? amountText : `${amountText} ${displayCurrency(currency)}`}</VText>
        </View>
        {note && (
          <VText type="l4" color="text600" numberOfLines={1}>
            {note}
          </VText>
        )}
        <View style={[styles.line, styles.wrapping]}>
          <VTextContext value={SMALL}>
            <VText>{formatDateTime(createdAt)}</VText>
            {time}
          </VTextContext>
          <View style={styles.status}>{status}</View>
        </View>
      </View>
      {isOpenable && <Icon name="chevron-right" size={16} color="text500" />}
    </>
  );
  // The children stand beside the pressable part, not in it, so what a user can still do is kept
  // apart from opening the page.
  return (
    <View style={styles.item}>
      {isOpenable ? (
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

/**
 * Stays outside the component so that each render passes the same object: React compares context
 * values by identity, and a new one would render the consumers again.
 */
const SMALL = { size: 12, color: 'text500' } as const;

const styles = StyleSheet.create({
  item: { paddingHorizontal: 16, paddingVertical: 8, gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  facts: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  // A long status goes below the time.
  wrapping: { flexWrap: 'wrap' },
  title: { flex: 1 },
  status: { marginLeft: 'auto' },
});
