import { toUpperCase } from '@/core/amounts';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';

interface InsufficientBalanceDialogProps {
  isOpened: boolean;
  onClose(): void;
  currency: string;
}

/** Says that there is too little of a coin, where it cannot be deposited either, or not now. */
export const InsufficientBalanceDialog = ({ isOpened, onClose, currency }: InsufficientBalanceDialogProps) => (
  <ConfirmDialog
    isOpened={isOpened}
    title={translate('DIALOGS_NOTIFICATION')}
    body={translate('insufficient_balance_to_perform_action', { currency: toUpperCase(currency) })}
    hideConfirmButton
    hideCancelButton
    onClose={onClose}
  />
);
