import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { type Amount, formatFiatAmount } from '@/core/amounts';
import { isNativeApp } from '@/platform/target';
import type { AnyColor } from '@/ui/base/palette';
import { useNextFocus } from '@/ui/base/useNextFocus';
import { VText } from '@/ui/kit/VText';

/** On phones it stands on the dark band below the header. */
const words = isNativeApp ? 'white' : 'text900';
const soft = isNativeApp ? 'lightPurple700' : 'text600';

interface MoneyNowProps {
  status: string;
  title: string;
  amount: Amount;
  currency: string;
  /** Where the money is, what happens next, and when it is there. */
  next: string;
  /** Given the colour that can be seen here. */
  icon?(color: AnyColor): ReactNode;
  testID?: string;
}

/** The first thing to read: how the money stands, how much it is, and what happens next. */
export function MoneyNow({ status, title, amount, currency, next, icon, testID }: MoneyNowProps) {
  const place = useNextFocus(status);
  return (
    <View {...place} aria-live="polite" testID={testID} style={styles.now}>
      <View style={styles.title}>
        <VText type="l2" bold heading={2} color={words} style={styles.words}>
          {title}
        </VText>
        {icon?.(words)}
      </View>
      <VText type="d4" color={words} style={figures}>
        {formatFiatAmount(amount, currency, { unitFormat: 'unit' })}
      </VText>
      <VText type="l4" color={soft}>
        {next}
      </VText>
    </View>
  );
}

const figures: TextStyle = { fontVariant: ['tabular-nums'] };
const styles = StyleSheet.create({
  // It is focused to be read on from, not to be pressed.
  now: { gap: 2, outlineStyle: 'none' as 'solid' },
  title: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 28 },
  words: { flex: 1 },
});
