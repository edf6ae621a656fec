/*
 * Draws one pressable row for a menu or a list of options, with text size and side padding looked
 * up in `sizeMap`. A selected row differs in its look, in its test ID and, as an option, in
 * `aria-selected`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { isTouched } from '../base/pressState';
import type { MenuEntry } from '../base/props';
import { VTextContext } from '../base/VTextContext';
import { COLORS } from '../kit/config/colors';
import { sizeMap } from './selectSizes';
import { VTextWrapper } from './VTextWrapper';

export interface ItemProps extends Pick<MenuEntry, 'label' | 'onClick' | 'disabled' | 'testID'> {
  size?: 'xs' | 'md' | 'lg';
  selected?: boolean;
  /** A selected entry looks like the others. */
  noSelectedStyle?: boolean;
  /** Entries of a menu do something; options are chosen. */
  role?: 'menuitem' | 'option';
}

/** An entry of a menu. */
export function Item({
  label,
  onClick,
  disabled,
  testID,
  size = 'md',
  selected = false,
  noSelectedStyle,
  role = 'menuitem',
}: ItemProps) {
  // The first two places of the tuple are skipped, so the order of the values in `sizeMap` matters
  // here.
  const [, , textSize, side] = sizeMap[size];
  // `noSelectedStyle` takes away only the background and the bold text; the test ID and
  // `aria-selected` still report the selection.
  const isMarked = selected && !noSelectedStyle;
  // With a `testID` of "eur", a selected row gets "dropdown-menu-item eur selected", and absent
  // parts leave no gap. In the style list later entries win, so a touched row turns gray even
  // while it is selected.
  return (
    <Pressable
      testID={['dropdown-menu-item', testID, selected && 'selected'].filter(Boolean).join(' ')}
      role={role}
      aria-selected={role === 'option' ? selected : undefined}
      disabled={disabled}
      onPress={onClick}
      style={state => [
        styles.item,
        { paddingHorizontal: side },
        isMarked && styles.selected,
        isTouched(state) && styles.hovered,
        disabled && styles.disabled,
      ]}
    >
      <View style={styles.label}>
        <VTextContext value={{ size: textSize, color: 'base', bold: isMarked, webSelectable: false }}>
          <VTextWrapper>{label}</VTextWrapper>
        </VTextContext>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  item: { minHeight: 44, justifyContent: 'center', paddingVertical: 8 },
  selected: { backgroundColor: COLORS.violet40 },
  hovered: { backgroundColor: COLORS.gray100 },
  disabled: { opacity: 0.4 },
  label: { flexShrink: 1 },
});
