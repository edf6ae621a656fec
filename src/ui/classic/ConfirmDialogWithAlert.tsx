/*
 * Builds a body for `ConfirmDialog` out of a question, an alert and further content, and passes
 * the other props on. The alert's type also decides whether there is a cancel button.
 */
import type { ReactNode } from 'react';
import type { AlertVariant } from '../base/props';
import { Alert } from './Alert';
import { ConfirmDialog, type ConfirmDialogProps } from './ConfirmDialog';
import { Message } from './Message';
import { PlainText } from './PlainText';
import { VerticalLayout } from './VerticalLayout';

/**
 * The two omitted props are worked out here. They and `buttonsAlignedRight` come after the spread,
 * so a caller can't change them.
 */
export interface ConfirmDialogWithAlertProps extends Omit<ConfirmDialogProps, 'body' | 'hideCancelButton'> {
  alertMessage: ReactNode;
  /** Only "warning" leaves the choice to cancel. */
  alertType?: AlertVariant;
  alertAtTop?: boolean;
  /**
   * Left out of the layout when empty, so that the alert stands without a gap for it.
   */
  confirmationMessage?: ReactNode;
  children?: ReactNode;
}

/** A question with something about it that must not be missed. */
export const ConfirmDialogWithAlert = ({
  alertMessage,
  alertType = 'warning',
  alertAtTop = false,
  confirmationMessage,
  children,
  ...dialog
}: ConfirmDialogWithAlertProps) => (
  <ConfirmDialog
    {...dialog}
    hideCancelButton={alertType !== 'warning'}
    buttonsAlignedRight
    body={
      <VerticalLayout reverse={!alertAtTop}>
        {confirmationMessage ? <PlainText size={16}>{confirmationMessage}</PlainText> : null}
        <Alert variant={alertType}>
          <Message message={alertMessage} type={alertType} />
        </Alert>
        {children}
      </VerticalLayout>
    }
  />
);
