import type { ReactNode } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { QuickPercentButtons } from '@/ui/classic/QuickPercentButtons';
import { VText } from '@/ui/kit/VText';

interface Props {
  children: ReactNode;
  onPercentageClicked(event: GestureResponderEvent, share: number): void;
}

/** How much of a coin there is, with shortcuts that fill in a part of it. */
export const AvailableBalanceView = ({ children, onPercentageClicked }: Props) => (
  <View style={styles.line}>
    <View style={styles.words}>
      <VText>{children}</VText>
    </View>
    <QuickPercentButtons color="primaryA" itemSpacing="md" onClick={onPercentageClicked} />
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  words: { flexShrink: 1 },
});
