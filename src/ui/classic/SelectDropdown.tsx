/*
 * Joins a toggle and a menu into one select inside a form control. The choice goes through
 * useChoice, which is given both the value and the form's props; the toggle shows its label and
 * the menu marks it. A pressed entry is stored first, then reported, and the menu closes last.
 */
import { useState } from 'react';
import { type GestureResponderEvent, StyleSheet } from 'react-native';
import { FormControl } from '../base/field/FormControl';
import { MenuList } from '../base/menu/MenuList';
import { chosenLabel, columnsOf } from '../base/menu/selection';
import { Toggle, type ToggleLook } from '../base/menu/Toggle';
import type { MenuEntry, SelectProps } from '../base/props';
import { useChoice } from '../base/useChoice';
import { sizeMap } from './selectSizes';
import { ToggleDropdown } from './ToggleDropdown';
import { useDropdown } from './useDropdown';

export interface SelectDropdownProps<Value> extends SelectProps<Value> {
  /**
   * The type 'icon' also makes the menu treat its entries as actions.
   */
  toggleProps: ToggleLook;
}

/** The body of the three dropdown selects. */
export function SelectDropdown<Value>({
  items,
  value,
  onSelect,
  toggleProps,
  size = 'md',
  alignRight,
  onOpen,
  onClose,
  hasMultiCols,
  unlimitedMenuHeight,
  noSelectedStyle,
  block,
  placeholder,
  isFormControl,
  form,
  field,
  name,
  label,
  hasError,
  message,
  testID,
}: SelectDropdownProps<Value>) {
  const { refDropdown, openDropdown, closeDropdown } = useDropdown();
  // Follows the dropdown's own open and close callbacks, so the toggle is right however the menu
  // was closed.
  const [isOpen, setOpen] = useState(false);
  const [selected, choose] = useChoice<unknown>({ value, isFormControl, form, field, name });
  const columns = columnsOf(items, hasMultiCols);

  const press = (event: GestureResponderEvent, entry: MenuEntry<Value>, column: number) => {
    // With several columns the choice is an array with one place for each column.
    if (hasMultiCols) {
      // Copied, so the array held as the current choice isn't changed in place. From ['a', 'b'],
      // picking 'c' in column 1 gives ['a', 'c']; without an array yet, the other places stay
      // empty.
      const choices = Array.isArray(selected) ? [...selected] : [];
      choices[column] = entry.value;
      choose(choices);
      // The column's own onSelect is told here; the one of the whole select is called only for a
      // single column.
      columns[column]?.onSelect?.(entry.value as Value);
    } else {
      choose(entry.value);
      onSelect?.(entry.value as Value);
    }
    // Runs after the choice is stored and reported, in both cases.
    entry.onClick?.(event);
    closeDropdown();
  };

  return (
    <FormControl
      label={label}
      size={sizeMap[size][4]}
      hasError={hasError}
      message={message}
      style={block ? styles.block : styles.fit}
    >
      <ToggleDropdown
        ref={refDropdown}
        testID={testID}
        block
        align={alignRight ? 'right' : 'left'}
        onOpen={() => {
          setOpen(true);
          onOpen?.();
        }}
        onClose={() => {
          setOpen(false);
          onClose?.();
        }}
        toggle={
          <Toggle
            look={toggleProps}
            chosen={chosenLabel(columns, selected, hasMultiCols)}
            {...{ placeholder, size, isOpen, openDropdown }}
          />
        }
        menu={
          <MenuList
            {...{ columns, selected, size, hasMultiCols, unlimitedMenuHeight, noSelectedStyle, testID }}
            isActions={toggleProps.type === 'icon'}
            onPress={press}
            onLeave={closeDropdown}
          />
        }
      />
    </FormControl>
  );
}

/**
 * Without block the field is as wide as its content needs, but no wider than its parent.
 */
const styles = StyleSheet.create({ block: { width: '100%' }, fit: { alignSelf: 'flex-start', maxWidth: '100%' } });
