/*
 * Types the props of `ConfirmDialogWithAlert`, which `placeholder` makes by name.
 */
import type { ReactNode } from 'react';
import type { AlertVariant } from '../base/props';
import type { ConfirmDialogProps } from '../components/ConfirmDialog';
import { placeholder } from '../pending';

/**
 * Callers can't pass `body` or `hideCancelButton`; the message and alert props below are offered
 * instead.
 */
export interface ConfirmDialogWithAlertProps extends Omit<ConfirmDialogProps, 'body' | 'hideCancelButton'> {
  alertMessage: ReactNode;
  /** Only "warning" leaves the choice to cancel. */
  alertType?: AlertVariant;
  alertAtTop?: boolean;
  confirmationMessage?: ReactNode;
  children?: ReactNode;
}

export const ConfirmDialogWithAlert = placeholder<ConfirmDialogWithAlertProps>('atoms/ConfirmDialogWithAlert');
