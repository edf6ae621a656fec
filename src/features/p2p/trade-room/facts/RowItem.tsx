/*
 * Supplies the rows in which facts about a trade are shown. RowItem only places two nodes side by
 * side; the other components make the usual contents for them, a label, a plain value, an amount
 * with its currency, or a currency with its icon. Callers combine them freely, since label and
 * value take any node.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DEFAULT_CURRENCY_ICON, getDisplayCurrency, isFiatCurrencyType } from '@/core/amounts';
import { withColon } from '@/i18n';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { Icon } from '@/ui/classic/Icon';
import { CoinIcon } from '@/ui/kit/CoinIcon';
import { Space } from '@/ui/kit/Space';
import { VText } from '@/ui/kit/VText';

/**
 * flexGrow goes to the label alone. At the default 1 the label takes the free width and pushes the
 * value to the far edge; at 0 the value follows right after the gap.
 */
interface RowItemProps {
  label: ReactNode;
  value: ReactNode;
  /** How much of the free width stands between the two. */
  flexGrow?: number;
  testID?: string;
}

/** One fact: what it is about, and the fact itself. */
export const RowItem = ({ label, value, flexGrow = 1, testID }: RowItemProps) => (
  <View testID={testID} style={styles.line}>
    <View style={[styles.label, { flexGrow }]}>{label}</View>
    <Space size="4x" horizontal />
    <View style={styles.value}>{value}</View>
  </View>
);

export const RowItemLabel = withComponentMemo(
  ({ text }: { text: string }) => (
    <VText type="l3" color="text500">
      {withColon(text)}
    </VText>
  ),
  'RowItemLabel',
);

export const RowItemValue = withComponentMemo(
  ({ text, testID }: { text: string; testID?: string }) => (
    <VText type="l3" color="text900" testID={testID}>
      {text}
    </VText>
  ),
  'RowItemValue',
);

interface RowItemValueCurrencyProps {
  amount: ReactNode;
  currency: string;
  testID?: string;
}

/**
 * The explicit space between the two texts is needed, because JSX drops whitespace that contains a
 * line break.
 */
export const RowItemValueCurrency = withComponentMemo(
  ({ amount, currency, testID }: RowItemValueCurrencyProps) => (
    <VText type="l3" align="right" testID={testID}>
      <VText bold color="text800">
        {amount}
      </VText>{' '}
      <VText color="text700">{currency}</VText>
    </VText>
  ),
  'RowItemValueCurrency',
);

/**
 * Fiat currencies share one default icon, while a coin's icon is found by its code. The icon gets
 * the raw code; only the text goes through getDisplayCurrency.
 */
export const IconWithCurrency = withComponentMemo(
  ({ currency, testID }: { currency: string; testID?: string }) => (
    <View testID={testID} style={styles.line}>
      {isFiatCurrencyType(currency) ? (
        <Icon icon={DEFAULT_CURRENCY_ICON} size={20} />
      ) : (
        <CoinIcon coin={currency} size={20} />
      )}
      <Space size="2x" horizontal />
      <VText bold>{getDisplayCurrency(currency)}</VText>
    </View>
  ),
  'IconWithCurrency',
);

/**
 * Both sides may shrink, so long texts wrap instead of leaving the row. The value gets at most 65%
 * of it, which is 195 of a width of 300.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  label: { flexShrink: 1 },
  value: { flexShrink: 1, maxWidth: '65%' },
});
