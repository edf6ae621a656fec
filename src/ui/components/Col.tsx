/*
 * Declares the props of `Col` and creates it through `placeholder`. Width and offset are each
 * given per breakpoint, from `xs` to `xl`, and all are optional.
 */
import type { ReactNode } from 'react';
import type { ColumnSpan } from '../base/props';
import { placeholder } from '../pending';

export interface ColProps {
  xs?: ColumnSpan;
  sm?: ColumnSpan;
  md?: ColumnSpan;
  lg?: ColumnSpan;
  xl?: ColumnSpan;
  /** Columns left empty before it. */
  offsetXs?: number;
  offsetSm?: number;
  offsetMd?: number;
  offsetLg?: number;
  offsetXl?: number;
  testID?: string;
  className?: string;
  children?: ReactNode;
}

export const Col = placeholder<ColProps>('components/Col');
