/*
 * Declares the props of `Lozenge`, all optional, and creates it through `placeholder`; variant and
 * text transform come from shared types.
 */
import type { ReactNode } from 'react';
import type { LozengeVariant, TextTransform } from '../base/props';
import { placeholder } from '../pending';

export interface LozengeProps {
  variant?: LozengeVariant;
  size?: 'xs' | 'md' | 'md2' | 'lg';
  special?: boolean;
  transform?: TextTransform;
  testID?: string;
  children?: ReactNode;
}

export const Lozenge = placeholder<LozengeProps>('components/Lozenge');
