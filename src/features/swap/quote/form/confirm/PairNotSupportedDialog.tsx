/*
 * Tells the user that a pair of coins cannot be swapped; confirming and closing both run the
 * parent's handler, which also decides whether it is open.
 */
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';

interface Props {
  isOpened: boolean;
  handleDialogClose(): void;
}

export const PairNotSupportedDialog = ({ isOpened, handleDialogClose }: Props) => (
  <ConfirmDialog
    isOpened={isOpened}
    title={translate('pair_not_supported_title')}
    body={translate('pair_not_supported_introduction')}
    hideCancelButton
    buttonsAlignedRight
    confirmText={translate('button_confirm')}
    onConfirm={handleDialogClose}
    onClose={handleDialogClose}
  />
);
