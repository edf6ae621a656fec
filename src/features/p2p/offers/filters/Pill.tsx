import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

interface PillProps {
  title: string;
  /** What it stands for holds now. */
  isOn?: boolean;
  /** Its words may be cut where there is no room for all of them. */
  shrinks?: boolean;
  left?: ReactNode;
  right?: ReactNode;
  /** A press leads to the choice; without it the pill is one of a group of tabs. */
  role?: 'button' | 'tab';
  onPress(): void;
  testID?: string;
}

/** A choice in a row of others. */
export const Pill = ({ title, isOn = false, shrinks, left, right, role = 'button', onPress, testID }: PillProps) => (
  <Pressable
    testID={testID}
    role={role}
    aria-selected={role === 'tab' ? isOn : undefined}
    onPress={onPress}
    style={[styles.target, shrinks && styles.shrinking]}
  >
    <View style={[styles.pill, isOn && styles.on]}>
      {left}
      <VText
        type="l4"
        bold={isOn}
        color={isOn ? 'primaryA' : 'text800'}
        numberOfLines={1}
        selectable={false}
        style={styles.words}
      >
        {title}
      </VText>
      {right}
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  // Taller than it looks, for fingers.
  target: { height: 44, marginVertical: -4, justifyContent: 'center', flexShrink: 0 },
  shrinking: { flexShrink: 1 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 36,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: COLORS.gray200,
    backgroundColor: COLORS.white,
  },
  words: { flexShrink: 1 },
  on: { borderColor: COLORS.primaryA, backgroundColor: COLORS.violet40 },
});
