import type { ReactNode } from 'react';
import { placeholder } from '../pending';

export interface AlertSectionProps {
  type?: 'warning' | 'info' | 'error';
  content?: ReactNode;
  hideIcon?: boolean;
  hideCloseBtn?: boolean;
  testID?: string;
  children?: ReactNode;
}

export const AlertSection = placeholder<AlertSectionProps>('kit/AlertSection');
