/*
 * Draws a pressable title row above a `Collapse` with the content. It keeps no state: `isOpen`
 * drives the collapse, the arrow's turn and `aria-expanded` together, and a press only calls
 * `onToggle`. The owner has to change `isOpen` in answer, and so decides how many items are open
 * at once.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Collapse } from '../classic/Collapse';
import { Icon } from '../classic/Icon';
import { COLORS } from '../kit/config/colors';
import type { PressHandler } from './props';

interface AccordionItemProps {
  isOpen: boolean;
  onToggle: PressHandler;
  title: ReactNode;
  children: ReactNode;
  /** Less space around the title. */
  isSmall?: boolean;
  testID?: string;
}

/** A title that unfolds what it is about. */
export const AccordionItem = ({ isOpen, onToggle, title, children, isSmall, testID }: AccordionItemProps) => (
  <View>
    <Pressable
      testID={testID}
      role="button"
      aria-expanded={isOpen}
      onPress={onToggle}
      style={[styles.title, isSmall && styles.small]}
    >
      <View style={styles.words}>{title}</View>
      <Icon icon="down-open-big" size={20} color="text500" rotate={isOpen ? 180 : 0} />
    </Pressable>
    <Collapse open={isOpen}>
      <View style={styles.content}>{children}</View>
    </Collapse>
  </View>
);

/**
 * `small` follows `title` in the style array and so overrides it: a least height of 44 instead of
 * 56, and no line on top. `words` takes the width that is left, which keeps the arrow at the end
 * of the row.
 */
const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderTopColor: COLORS.gray100,
  },
  small: { minHeight: 44, borderTopWidth: 0, paddingVertical: 4 },
  words: { flex: 1 },
  content: { paddingBottom: 16 },
});
