import type { ReactNode } from 'react';
import { placeholder } from '../pending';

export interface ErrorDialogProps {
  open: boolean;
  onClose: () => void;
  message?: ReactNode;
}

export const ErrorDialog = placeholder<ErrorDialogProps>('atoms/ErrorDialog');
