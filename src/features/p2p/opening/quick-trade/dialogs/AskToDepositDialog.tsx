/*
 * Works out once whether the coin can be deposited and hands that to one of two dialogs with the
 * same props, a bottom sheet for P2P v2 users or the classic dialog. Both show the same
 * information and differ only in their frame and buttons.
 */
import { useSelector } from 'react-redux';
import { selectUserP2PV2Enabled } from '@/core/session';
import { isOpenForDeposit } from '@/features/wallet/dashboard/networks';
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

/** Says that the wallet holds too little for a trade, and offers to deposit where that is open. */
export function AskToDepositDialog(props: Omit<AskToDepositDialogProps, 'canDeposit'>) {
  // `canDeposit` is left out of the public props because it is derived from `sourceCoin` here, and
  // it is set after the spread so that it wins.
  const Dialog = useSelector(selectUserP2PV2Enabled) ? Sheet : Classic;
  return <Dialog {...props} canDeposit={isOpenForDeposit(props.sourceCoin)} />;
}

/**
 * Without an open deposit the sheet has no action button, so closing it, which calls `onCancel`,
 * is what remains.
 */
const Sheet = ({ isOpened, onConfirm, onCancel, ...info }: AskToDepositDialogProps) => (
  <BottomSheet
    ref={useSheet(isOpened)}
    testID="modal-dialog"
    title={translate('insufficient_balance')}
    noFooterBorder
    animation={!isTestEnv}
    onClose={onCancel}
    actionButtons={
      info.canDeposit
        ? [
            {
              fullWidth: true,
              testID: 'modal-dialog-action',
              title: translate('deposit_coin_title', { coin: info.totalAmountFormatted }),
              onPress: onConfirm,
            },
          ]
        : undefined
    }
  >
    <InfoAskToDeposit {...info} />
  </BottomSheet>
);

/**
 * With deposits closed both buttons go and the title changes from a question to a plain notice.
 */
const Classic = ({ isOpened, onConfirm, onCancel, ...info }: AskToDepositDialogProps) => (
  <ConfirmDialog
    modalSize="md"
    title={translate(info.canDeposit ? 'DIALOGS_CONFIRMATION' : 'insufficient_balance')}
    hideConfirmButton={!info.canDeposit}
    hideCancelButton={!info.canDeposit}
    isOpened={isOpened}
    body={<InfoAskToDeposit {...info} />}
    onConfirm={onConfirm}
    onClose={onCancel}
  />
);
