/*
 * Types a row that takes content and an optional press handler; the component itself comes from
 * `placeholder`.
 */
import type { ReactNode } from 'react';
import type { PressHandler } from '../base/props';
import { placeholder } from '../pending';

export interface RowWithThickLeftBorderProps {
  onClick?: PressHandler;
  testID?: string;
  children?: ReactNode;
}

export const RowWithThickLeftBorder = placeholder<RowWithThickLeftBorderProps>('components/RowWithThickLeftBorder');
