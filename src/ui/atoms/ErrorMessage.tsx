/*
 * Types the props of `ErrorMessage`, which `placeholder` makes by name.
 */
import type { ReactNode } from 'react';
import { placeholder } from '../pending';

export interface ErrorMessageProps {
  size?: 'xs' | 'md' | 'lg';
  message?: ReactNode;
}

export const ErrorMessage = placeholder<ErrorMessageProps>('atoms/ErrorMessage');
