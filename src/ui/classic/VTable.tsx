/*
 * Builds a table out of flex boxes with table roles instead of HTML table elements. Each row is a
 * horizontal box, and its cells share the width by `flex`, so a column lines up when its head and
 * data cells are given the same `flex` and `minWidth`. Rows and cells become pressable when they
 * get an `onClick`, and are plain views otherwise. Sorting is only displayed here: the caller
 * orders the rows and passes `sorted` to the head.
 */
import type { ReactNode } from 'react';
import { type FlexStyle, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type Alignment, colorValue, type PaletteColor } from '../base/palette';
import { isTouched, type PressState } from '../base/pressState';
import type { PressHandler } from '../base/props';
import { SIDES } from '../base/sides';
import { COLORS } from '../kit/config/colors';
import { IconWithText } from './IconWithText';
import { PlainText } from './PlainText';
import { VButton } from './VButton';
import { VTextWrapper } from './VTextWrapper';

/**
 * The type of a data cell's `alignItems` is derived from this list, so an entry added here is
 * accepted there too.
 */
export const TABLE_DATA_ALIGNMENTS = ['flex-start', 'center', 'flex-end'] as const;

export interface VTableProps {
  fullWidth?: boolean;
  testID?: string;
  children?: ReactNode;
}

/** Rows of cells in columns. The order of the rows is the caller's. */
const Table = ({ fullWidth, testID, children }: VTableProps) => (
  <View testID={testID} role="table" style={fullWidth && styles.fullWidth}>
    {children}
  </View>
);

/**
 * Focus counts like touch, so whoever moves by keyboard sees the same tint. The comparison with
 * `true` turns a missing `focused` into a plain false.
 */
const isInUse = (state: PressState) => isTouched(state) || state.focused === true;

export interface VTableRowProps {
  onClick?: PressHandler;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/**
 * The caller's `style` comes last and therefore wins, even over the tint of a touched row: a
 * background passed in hides that feedback.
 */
export const TableRow = ({ onClick, style, testID, children }: VTableRowProps) =>
  onClick ? (
    <Pressable
      testID={testID}
      role="row"
      onPress={onClick}
      style={state => [styles.row, isInUse(state) && styles.clickable, style]}
    >
      {children}
    </Pressable>
  ) : (
    <View testID={testID} role="row" style={[styles.row, style]}>
      {children}
    </View>
  );

type SortOrder = 'ascending' | 'descending';

interface TableHeadTextProps {
  sortable?: boolean;
  sorted?: SortOrder;
  align?: Alignment;
  children?: ReactNode;
}

const HEAD_SIZE = 12;

/** Quiet: the figures below are what one reads. */
export function TableHeadText({ sortable, sorted, align, children }: TableHeadTextProps) {
  const text = (
    <PlainText color="text600" size={HEAD_SIZE} clampLines={1} align={align}>
      {children}
    </PlainText>
  );
  // `sorted` has an effect only together with `sortable`. A sortable column shows the neutral
  // `sort` icon until it has an order, then a coloured chevron: `ascending` points up,
  // `descending` down.
  return sortable ? (
    <IconWithText
      icon={sorted ? ARROWS[sorted] : 'sort'}
      iconProps={{ size: HEAD_SIZE, color: sorted && 'primaryA' }}
      spacing="xs"
      reverse
    >
      {text}
    </IconWithText>
  ) : (
    text
  );
}

const ARROWS = { ascending: 'chevron-up', descending: 'chevron-down' };

export interface VTableHeadProps {
  /** Share of the row. */
  flex?: number;
  /** For words that are wider than their share in a narrow table. */
  minWidth?: number;
  first?: boolean;
  last?: boolean;
  onClick?: PressHandler;
  /** Shows that a press sorts by this column. */
  sortable?: boolean;
  /** The rows stand in the order of this column. */
  sorted?: SortOrder;
  align?: Alignment;
  isButton?: boolean;
  alignItems?: FlexStyle['alignItems'];
  isNotClickBinding?: boolean;
  /** The caller lays out the content itself. */
  isComplextLayout?: boolean;
  testID?: string;
  children?: ReactNode;
}

/**
 * Rounds the outer top corners of the head row. A column that is both `first` and `last` gets
 * both, one in the middle gets none.
 */
const corners = ({ first, last }: Pick<VTableHeadProps, 'first' | 'last'>): ViewStyle => ({
  borderTopLeftRadius: first ? 4 : 0,
  borderTopRightRadius: last ? 4 : 0,
});

/**
 * The press belongs to the button inside, so the cell around it stays a plain view and has no tint
 * of its own.
 */
export const TableHeadButton = ({
  flex = 1,
  first,
  last,
  align,
  onClick,
  testID,
  children,
}: Pick<VTableHeadProps, 'flex' | 'first' | 'last' | 'align' | 'onClick' | 'testID' | 'children'>) => (
  <View testID={testID} role="columnheader" style={[styles.buttonCell, { flex }, corners({ first, last })]}>
    <VButton outline variant="tertiary" size="xs" align={align} onClick={onClick}>
      {children}
    </VButton>
  </View>
);

/**
 * Picks one of three forms: a cell with a button in it, a plain cell, or a cell that is pressable
 * as a whole. The order of the checks decides when several props are set.
 */
export function TableHead(props: VTableHeadProps) {
  const { flex = 1, minWidth, align, onClick, sortable, sorted, alignItems, testID, children } = props;
  // Such a cell stays plain even with an `onClick`. It also loses the sort icon and the rounded
  // corners, and gets the tighter padding of a button cell.
  const isPlain = props.isNotClickBinding;
  // A layout of the caller's own takes precedence over `isButton`: with both set, the children are
  // drawn as they are.
  if (props.isButton && !props.isComplextLayout)
    return (
      <TableHeadButton {...props}>
        <TableHeadText align={align}>{children}</TableHeadText>
      </TableHeadButton>
    );
  const content = props.isComplextLayout ? (
    children
  ) : (
    <TableHeadText sortable={sortable && !isPlain} sorted={sorted} align={align}>
      {children}
    </TableHeadText>
  );
  // Later entries win, and React Native flattens nested lists and skips false ones. `align` is a
  // name that `SIDES` translates, while `alignItems` is a flex value used as it is, and only with
  // the caller's own layout.
  const look = [
    isPlain ? styles.buttonCell : styles.headCell,
    { flex, minWidth },
    props.isComplextLayout ? { alignItems } : [align && { alignItems: SIDES[align] }, !isPlain && corners(props)],
  ];
  if (isPlain || !onClick)
    return (
      <View testID={testID} role="columnheader" style={look}>
        {content}
      </View>
    );
  return (
    <Pressable
      testID={testID}
      role="columnheader"
      {...(sorted && { 'aria-sort': sorted })}
      onPress={onClick}
      style={state => [look, isInUse(state) && styles.clickable]}
    >
      {content}
    </Pressable>
  );
}

export interface VTableDataProps {
  flex?: number;
  minWidth?: number;
  first?: boolean;
  last?: boolean;
  top?: boolean;
  bordered?: boolean;
  onClick?: PressHandler;
  alignItems?: (typeof TABLE_DATA_ALIGNMENTS)[number];
  bgVariant?: PaletteColor;
  testID?: string;
  children?: ReactNode;
}

export function TableData({
  flex = 1,
  minWidth,
  first,
  last,
  top,
  bordered,
  onClick,
  alignItems,
  bgVariant,
  testID,
  children,
}: VTableDataProps) {
  // `dataCell` sets a border colour but no width, so a cell shows just the edges switched on here.
  // The line below comes from the row. `first` draws the left edge, `last` and `bordered` both the
  // right one: with `bordered` on every cell, neighbours are parted by a single line.
  const look: StyleProp<ViewStyle> = [
    styles.dataCell,
    bgVariant && { backgroundColor: colorValue(bgVariant) },
    { flex, minWidth },
    alignItems && { alignItems },
    first && { borderLeftWidth: 1 },
    (last || bordered) && { borderRightWidth: 1 },
    top && { borderTopWidth: 1 },
  ];
  const content = <VTextWrapper>{children}</VTextWrapper>;
  // Without a press of its own the cell leaves it to its row.
  return onClick ? (
    <Pressable testID={testID} role="cell" onPress={onClick} style={look}>
      {content}
    </Pressable>
  ) : (
    <View testID={testID} role="cell" style={look}>
      {content}
    </View>
  );
}

/**
 * Hangs the parts on the table function itself, so that one import gives `VTable`, `VTable.Row`,
 * `VTable.Head` and `VTable.Data`.
 */
export const VTable = Object.assign(Table, { Row: TableRow, Head: TableHead, Data: TableData });
export default VTable;

const LINE = COLORS.gray100;

const styles = StyleSheet.create({
  fullWidth: { width: '100%' },
  row: {
    flexDirection: 'row',
    backgroundColor: COLORS.white,
    borderBottomWidth: 1,
    borderBottomColor: LINE,
  },
  clickable: { backgroundColor: COLORS.violet40 },
  headCell: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 12, paddingVertical: 8 },
  buttonCell: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 12, paddingVertical: 4 },
  dataCell: { justifyContent: 'center', minHeight: 56, paddingHorizontal: 12, paddingVertical: 12, borderColor: LINE },
});
