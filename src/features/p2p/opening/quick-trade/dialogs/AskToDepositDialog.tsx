import { useSelector } from 'react-redux';
import { selectUserP2PV2Enabled } from '@/core/session';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { useSheet } from '@/ui/base/modal/useSheet';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { InfoAskToDeposit, type InfoAskToDepositProps } from './InfoAskToDeposit';

interface AskToDepositDialogProps extends InfoAskToDepositProps {
  isOpened: boolean;
  onConfirm(): void;
  onCancel(): void;
}

/** Says that the wallet holds too little for a trade, and offers to deposit. */
export const AskToDepositDialog = (props: AskToDepositDialogProps) =>
  useSelector(selectUserP2PV2Enabled) ? <Sheet {...props} /> : <Classic {...props} />;

const Sheet = ({ isOpened, onConfirm, onCancel, ...info }: AskToDepositDialogProps) => (
  <BottomSheet
    ref={useSheet(isOpened)}
    testID="modal-dialog"
    title={translate('insufficient_balance')}
    noFooterBorder
    animation={!isTestEnv}
    onClose={onCancel}
    actionButtons={[
      {
        fullWidth: true,
        testID: 'modal-dialog-action',
        title: translate('deposit_coin_title', { coin: info.totalAmountFormatted }),
        onPress: onConfirm,
      },
    ]}
  >
    <InfoAskToDeposit {...info} />
  </BottomSheet>
);

const Classic = ({ isOpened, onConfirm, onCancel, ...info }: AskToDepositDialogProps) => (
  <ConfirmDialog
    modalSize="md"
    title={translate('DIALOGS_CONFIRMATION')}
    isOpened={isOpened}
    body={<InfoAskToDeposit {...info} />}
    onConfirm={onConfirm}
    onClose={onCancel}
  />
);
