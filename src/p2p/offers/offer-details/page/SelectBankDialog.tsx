import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/components/ConfirmDialog';
import DepositSelectMethod, { type DepositOption } from '../../deposit-method';

interface SelectBankDialogProps {
  isOpened: boolean;
  closeModal(): void;
  fiatAmount: number;
  countryCode: string;
  handleMethodSelected(method: DepositOption): void;
}

/** Asks how to put an amount into the wallet, so that the offer can be paid from there. */
export const SelectBankDialog = ({ isOpened, closeModal, ...deposit }: SelectBankDialogProps) => (
  <ConfirmDialog
    modalSize="md"
    hideConfirmButton
    hideCancelButton
    title={translate('fiat_deposit_select_method')}
    isOpened={isOpened}
    onClose={closeModal}
    body={<DepositSelectMethod {...deposit} fromSource="OfferDetail" />}
  />
);
