import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

interface Props {
  /** Stands there instead of the label. */
  text?: ReactNode;
  label?: ReactNode;
  active: boolean;
  onClick(): void;
  testID?: string;
}

export const TabItem = ({ text, label, active, onClick, testID }: Props) => (
  <Pressable
    testID={testID}
    role="tab"
    aria-selected={active}
    onPress={onClick}
    style={[styles.tab, active && styles.current]}
  >
    <VText type="l3" bold={active} color={active ? 'text900' : 'text600'} selectable={false}>
      {text ?? label}
    </VText>
  </Pressable>
);

const styles = StyleSheet.create({
  tab: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 4 },
  current: { backgroundColor: COLORS.gray100 },
});
