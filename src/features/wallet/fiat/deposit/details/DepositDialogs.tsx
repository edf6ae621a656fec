import { OwnershipProof } from '../../../dashboard/histories/fiat-deposits';
import { FiatDepositAppendixDialog } from '../appendix';
import type { FiatDeposit } from '../records';
import { CancelFiatDepositPopup } from './CancelFiatDepositPopup';
import { StitchPAWebviewDialog } from './StitchPAWebviewDialog';
import type { usePayment } from './usePayment';

interface DepositDialogsProps {
  fiatDeposit: FiatDeposit;
  payment: ReturnType<typeof usePayment>;
}

/** Whatever opens above the page. It stays when the deposit moves on meanwhile: nobody loses what they are typing. */
export const DepositDialogs = ({ fiatDeposit, payment }: DepositDialogsProps) => (
  <>
    <FiatDepositAppendixDialog
      fiatDeposit={fiatDeposit}
      isOpened={payment.question === 'proof'}
      closeModal={payment.close}
    />
    <CancelFiatDepositPopup
      visible={payment.question === 'cancel'}
      onClose={payment.close}
      handleCancelFiatDeposit={payment.cancel}
    />
    <StitchPAWebviewDialog ref={payment.bank} />
    <OwnershipProof />
  </>
);
