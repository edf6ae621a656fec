/*
 * Lays out the entries of an open dropdown in columns that scroll on their own, either as a menu
 * of actions or as a list to choose from. MenuList finds the part of the selection that belongs to
 * each column, and Entries marks the entries that match it. A press goes to the caller with its
 * entry and column; nothing is remembered here. The Tab key is passed on through onLeave.
 */
import { Fragment, useContext } from 'react';
import { type GestureResponderEvent, ScrollView, StyleSheet, View, type ViewProps } from 'react-native';
import { translate } from '@/i18n/translate';
import { Item } from '../../classic/Item';
import { VTextWrapper } from '../../classic/VTextWrapper';
import { COLORS } from '../../kit/config/colors';
import { DEFAULT_DROPDOWN_CONFIGS } from '../../kit/config/defaults';
import { FieldContext } from '../field/FieldContext';
import type { MenuColumn, MenuEntry, SelectProps } from '../props';
import { LISTBOX } from './listbox';
import { chosenIn, isChosen } from './selection';

interface MenuListProps<Value>
  extends Pick<SelectProps<Value>, 'size' | 'hasMultiCols' | 'unlimitedMenuHeight' | 'noSelectedStyle' | 'testID'> {
  /**
   * The place of a column in this array is its identity: it is the key, it picks the column's part
   * of the selection, and onPress reports it.
   */
  columns: MenuColumn<Value>[];
  selected: unknown;
  /** Its entries do something, instead of being chosen. */
  isActions: boolean;
  /**
   * The column counts from 0, so an entry of the second one reports 1.
   */
  onPress(event: GestureResponderEvent, entry: MenuEntry<Value>, column: number): void;
  /** The keyboard goes on to what comes after the menu. */
  onLeave(): void;
}

/** What a dropdown offers, in one column or several. */
export const MenuList = <Value,>({
  columns,
  hasMultiCols,
  unlimitedMenuHeight,
  testID,
  onLeave,
  ...list
}: MenuListProps<Value>) => (
  <View
    {...onTab(onLeave)}
    testID={testID && `${testID} menu-scrollable`}
    role={list.isActions ? 'menu' : LISTBOX}
    aria-label={useContext(FieldContext).label ?? translate('ui_choices')}
    style={styles.columns}
  >
    {columns.map((column, at) => (
      <View
        key={at}
        testID={hasMultiCols ? 'select-column' : undefined}
        style={[styles.column, at > 0 && styles.split]}
      >
        {column.title && (
          <View style={styles.title}>
            <VTextWrapper size={12} color="text500">
              {column.title}
            </VTextWrapper>
          </View>
        )}
        <ScrollView style={[styles.entries, !unlimitedMenuHeight && styles.bounded]}>
          <Entries {...list} items={column.items} column={at} chosen={chosenIn(at, list.selected, hasMultiCols)} />
        </ScrollView>
      </View>
    ))}
  </View>
);

/** Browsers only. What opened the menu has the focus back before the browser looks for the stop that comes next. */
const onTab = (leave: () => void) =>
  ({ onKeyDown: ({ key }: KeyboardEvent) => key === 'Tab' && leave() }) as unknown as ViewProps;

interface EntriesProps<Value> extends Pick<MenuListProps<Value>, 'size' | 'noSelectedStyle' | 'isActions' | 'onPress'> {
  items: MenuEntry<Value>[];
  column: number;
  /**
   * What is chosen in this column alone, already taken out of the whole selection.
   */
  chosen: unknown;
}

/**
 * The spread in MenuList also brings the whole selection along as "selected", which ends up in
 * look. The props of Item that follow the spread replace it, so look has to stay first. Roles go
 * with that of the container: a menu holds menu items, a listbox holds options. A divider counts
 * in the index but takes no press.
 */
const Entries = <Value,>({ items, column, chosen, isActions, onPress, ...look }: EntriesProps<Value>) =>
  items.map((entry, index) => (
    <Fragment key={index}>
      {entry.type === 'divider' ? (
        <View role="separator" style={styles.divider} />
      ) : (
        <Item
          {...look}
          label={entry.label}
          testID={entry.testID}
          disabled={entry.disabled}
          role={isActions ? 'menuitem' : 'option'}
          selected={isChosen(entry, chosen)}
          onClick={event => onPress(event, entry, column)}
        />
      )}
    </Fragment>
  ));

/**
 * The height limit is on the scrolling part of each column, so titles stay in sight above their
 * entries.
 */
const styles = StyleSheet.create({
  columns: { flexDirection: 'row', flexShrink: 1, minWidth: 160, paddingVertical: 4 },
  column: { flexGrow: 1, flexShrink: 1 },
  split: { borderLeftWidth: 1, borderLeftColor: COLORS.gray200 },
  title: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 4 },
  entries: { flexGrow: 0, flexShrink: 1 },
  bounded: { maxHeight: DEFAULT_DROPDOWN_CONFIGS.maxHeight },
  divider: { height: 1, marginVertical: 4, backgroundColor: COLORS.gray200 },
});
