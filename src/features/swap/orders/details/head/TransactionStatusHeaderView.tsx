import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { useNextFocus } from '@/ui/base/useNextFocus';
import { Icon } from '@/ui/classic/Icon';
import { VText } from '@/ui/kit/VText';
import type { SwapOrder } from '../../records';
import { headerOf } from './headerOf';

/** The first thing to read: how the order stands, and what happens next. On phones it stands on a dark band. */
export function TransactionStatusHeaderView({ order }: { order: SwapOrder }) {
  const { title, note, icon, color, background } = headerOf(order);
  return (
    <View {...useNextFocus(order.status)} aria-live="polite" testID="swap-order-status" style={styles.header}>
      <View style={styles.words}>
        <VText heading={2} type="h4" color={isNativeApp ? 'white' : 'text800'}>
          {translate(title)}
        </VText>
        <VText type="l4" color={isNativeApp ? 'lightPurple700' : 'text600'}>
          {note(order)}
        </VText>
      </View>
      <Icon icon={icon} size={40} bgShape="circle" color={color} bgColor={background} />
    </View>
  );
}

const styles = StyleSheet.create({
  // It is focused to be read on from, not to be pressed.
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, outlineStyle: 'none' as 'solid' },
  words: { flex: 1, gap: 2 },
});
