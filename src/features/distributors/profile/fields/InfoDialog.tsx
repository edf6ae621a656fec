/*
 * Fits ConfirmDialog out for reading: the button and the dialog's own closing both call onClose.
 * No state is kept here, so the owner must set isOpened to false.
 */
import type { ReactNode } from 'react';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';

interface Props {
  isOpened: boolean;
  title?: ReactNode;
  body: ReactNode;
  onClose(): void;
}

/** Something to read, with one button. */
export const InfoDialog = ({ onClose, ...texts }: Props) => (
  <ConfirmDialog
    {...texts}
    alignTop
    hideCancelButton
    buttonsAlignedRight
    confirmText={translate('close')}
    onConfirm={onClose}
    onClose={onClose}
  />
);
