/*
 * Declares the props of `FieldLabel`, all optional, and creates it through `placeholder`.
 */
import type { ReactNode } from 'react';
import type { AnyColor } from '../base/palette';
import { placeholder } from '../pending';

export interface FieldLabelProps {
  /**
   * Takes any node, so a label may hold more than text.
   */
  label?: ReactNode;
  /** Adds ":". */
  colon?: boolean;
  size?: 'xs' | 'md' | 'lg';
  bold?: boolean;
  color?: AnyColor;
  required?: boolean;
  /** Stands beside the label. */
  help?: ReactNode;
  testID?: string;
}

export const FieldLabel = placeholder<FieldLabelProps>('components/FieldLabel');
