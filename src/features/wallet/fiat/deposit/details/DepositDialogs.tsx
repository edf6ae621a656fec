/*
 * Mounts what can open above the deposit page. `payment.question` holds one value at a time, so
 * proof and cancelling are never asked for together, while the ownership dialog goes by the
 * deposit's status.
 */
import { OwnershipProof } from '../../../dashboard/histories/fiat-deposits';
import { FiatDepositAppendixDialog } from '../appendix';
import { type FiatDeposit, PROVABLE } from '../records';
import { CancelFiatDepositPopup } from './CancelFiatDepositPopup';
import { StitchPAWebviewDialog } from './StitchPAWebviewDialog';
import type { usePayment } from './usePayment';

interface DepositDialogsProps {
  fiatDeposit: FiatDeposit;
  /**
   * Must be the same object that the page's buttons use: they set the question that is read here.
   */
  payment: ReturnType<typeof usePayment>;
}

/** Whatever opens above the page. It stays as long as the deposit takes what somebody is typing there. */
export const DepositDialogs = ({ fiatDeposit, payment }: DepositDialogsProps) => (
  <>
    <FiatDepositAppendixDialog
      fiatDeposit={fiatDeposit}
      isOpened={payment.question === 'proof' && PROVABLE.includes(fiatDeposit.status)}
      closeModal={payment.close}
    />
    <CancelFiatDepositPopup
      visible={payment.question === 'cancel'}
      onClose={payment.close}
      handleCancelFiatDeposit={payment.cancel}
    />
    <StitchPAWebviewDialog ref={payment.bank} />
    {fiatDeposit.status === 'locked_due_to_unverified_ownership' && <OwnershipProof />}
  </>
);
