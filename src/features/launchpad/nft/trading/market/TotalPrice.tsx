/*
 * Shows a labelled total in USDT below a dividing line, and under it whatever children are given.
 * It does no sums: SellForm passes what `totalOf` returns, which is undefined as long as quantity
 * or price is missing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Amount, formatCoinAmount } from '@/core/amounts';
import { beforeValue } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

interface TotalPriceProps {
  label: string;
  /** In USDT; nothing until it is known. */
  total: Amount | undefined;
  /** Stands below. */
  children?: ReactNode;
}

/** What an order costs or brings. */
export const TotalPrice = ({ label, total, children }: TotalPriceProps) => (
  <View style={styles.total}>
    <VText type="h6" testID="total-price">
      {beforeValue(label)}
      {formatCoinAmount(total, 'usdt', { showDash: true })} USDT
    </VText>
    {children}
  </View>
);

const styles = StyleSheet.create({
  total: { gap: 8, paddingTop: 16, borderTopWidth: 1, borderTopColor: COLORS.gray200 },
});
