/*
 * Declares the props of `Alert`, all of them optional, and creates it through `placeholder`.
 */
import type { ReactNode } from 'react';
import type { AlertVariant } from '../base/props';
import { placeholder } from '../pending';

export interface AlertProps {
  variant?: AlertVariant;
  dismissible?: boolean;
  /**
   * Takes no arguments, so the caller must know which alert it belongs to.
   */
  onDismiss?: () => void;
  testID?: string;
  children?: ReactNode;
}

export const Alert = placeholder<AlertProps>('components/Alert');
