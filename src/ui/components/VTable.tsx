/*
 * Types a table and its parts and joins them in one export: rows, head cells and data cells are
 * reached as properties of `VTable`, so a caller imports one name.
 */
import type { ReactNode } from 'react';
import type { FlexStyle } from 'react-native';
import type { Alignment, PaletteColor } from '../base/palette';
import type { PressHandler } from '../base/props';
import { placeholder } from '../pending';

export interface VTableProps {
  fullWidth?: boolean;
  testID?: string;
  children?: ReactNode;
}

export interface VTableRowProps {
  onClick?: PressHandler;
  testID?: string;
  children?: ReactNode;
}

export interface VTableHeadProps {
  /** Share of the row. */
  flex?: number;
  first?: boolean;
  last?: boolean;
  onClick?: PressHandler;
  sortable?: boolean;
  align?: Alignment;
  isButton?: boolean;
  alignItems?: FlexStyle['alignItems'];
  isNotClickBinding?: boolean;
  /** The caller lays out the content itself. */
  isComplextLayout?: boolean;
  testID?: string;
  children?: ReactNode;
}

export interface VTableDataProps {
  /**
   * Nothing in the types links this to the `flex` of the head; a caller passes the share to both.
   */
  flex?: number;
  first?: boolean;
  last?: boolean;
  top?: boolean;
  bordered?: boolean;
  onClick?: PressHandler;
  /**
   * Narrower than in the head: `stretch` and `baseline` are not accepted here.
   */
  alignItems?: 'flex-start' | 'center' | 'flex-end';
  bgVariant?: PaletteColor;
  testID?: string;
  children?: ReactNode;
}

/**
 * All four parts are given the same path.
 */
export const VTable = Object.assign(placeholder<VTableProps>('components/VTable'), {
  Row: placeholder<VTableRowProps>('components/VTable'),
  Head: placeholder<VTableHeadProps>('components/VTable'),
  Data: placeholder<VTableDataProps>('components/VTable'),
});
