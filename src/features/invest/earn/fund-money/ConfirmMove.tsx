/*
 * Asks for a yes or no before a move of money, with fixed title and buttons; the caller gives the
 * body and both answers.
 */
import type { ReactNode } from 'react';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import type { ConfirmDialogProps } from './useMoney';

/**
 * Fund and amount stay with the caller, who words them into the body.
 */
interface Props extends Pick<ConfirmDialogProps, 'onConfirm' | 'onClose'> {
  body: ReactNode;
}

/** The last look before money moves. */
export const ConfirmMove = (props: Props) => (
  <ConfirmDialog
    {...props}
    isOpened
    testID="confirm-fund-money"
    title={translate('DIALOGS_CONFIRMATION')}
    confirmText={translate('button_confirm')}
    cancelText={translate('button_cancel')}
  />
);
