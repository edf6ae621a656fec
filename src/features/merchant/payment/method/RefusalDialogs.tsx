import { useState } from 'react';
import { useSelector } from 'react-redux';
import { formatCoinAmount } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import { useCurrentUser } from '@/core/session';
import { whyNothingToSend } from '@/features/verification/hasDocumentsToSend';
import { isInReview } from '@/features/verification/isInReview';
import { isRefusedForGood } from '@/features/verification/isRefusedForGood';
import { loadWords, translate } from '@/i18n';
import { popupOnDemand } from '@/ui/base/popupOnDemand';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { merchantPaymentDetails } from '../slice';

/** What accepted documents lead to, with a phone number. */
const LEVEL_OF_DOCUMENTS = 2;

/** Why the payment that was just sent is refused, when verifying one's identity helps. */
export function RefusalDialogs({ chargeRef }: { chargeRef: string }) {
  const stateGo = useStateGo();
  const { merchantPaymentFailResponse: refusal } = useSelector(merchantPaymentDetails.select);
  const user = useCurrentUser();
  const { level = 0, doc_status: docStatus } = user ?? {};
  // The store keeps it for those who verify now. Who comes back has read it.
  const [read, setRead] = useState(refusal);
  const isNew = refusal !== read && refusal?.ref === chargeRef;
  const close = () => setRead(refusal);
  const verify = () => {
    close();
    stateGo({ type: 'root.kyc' });
  };
  const requiredLevel = refusal?.required_level ?? 0;
  const lacksLevel = isNew && requiredLevel > level;
  // Who has sent everything that it takes isn't asked for it again, nor who can send nothing more.
  const isWaiting = level >= 1 && requiredLevel <= LEVEL_OF_DOCUMENTS && isInReview(docStatus);
  const hasNothingToSend = isWaiting || isRefusedForGood(user);
  return (
    <>
      <RequireKycModal
        show={lacksLevel && !hasNothingToSend}
        requiredLevel={requiredLevel}
        onConfirm={verify}
        onClose={close}
      />
      <NothingToSend isOpened={lacksLevel && hasNothingToSend} closeModal={close} />
      <NotEnoughPaymentQuotaModal
        show={isNew && !!refusal?.payment_quota_usdt}
        amount={refusal?.payment_quota_usdt ?? 0}
        onConfirm={close}
        onClose={close}
      />
    </>
  );
}

interface DialogProps {
  show: boolean;
  onConfirm(): void;
  onClose(): void;
}

const RequireKycModal = ({ show, requiredLevel, ...answers }: DialogProps & { requiredLevel: number }) => (
  <ConfirmDialog
    isOpened={show}
    title={translate('account_verification_need')}
    body={translate('account_verification_need_message', { level: requiredLevel })}
    hideCancelButton
    confirmText={translate('continue')}
    {...answers}
  />
);

const NothingToSend = popupOnDemand(async () => {
  await loadWords('verification');
  return NothingToSendDialog;
});

function NothingToSendDialog({ isOpened, closeModal }: { isOpened: boolean; closeModal(): void }) {
  const [title, text] = whyNothingToSend(useCurrentUser());
  return (
    <ConfirmDialog
      isOpened={isOpened}
      title={translate(title)}
      body={translate(text)}
      hideCancelButton
      confirmText={translate('ok')}
      onConfirm={closeModal}
      onClose={closeModal}
    />
  );
}

/** No level raises it. The way to our support team stands on the page. `amount` is in USDT. */
const NotEnoughPaymentQuotaModal = ({ show, amount, ...answers }: DialogProps & { amount: number | string }) => (
  <ConfirmDialog
    isOpened={show}
    title={translate('DIALOGS_ERROR')}
    body={translate('payment_quota_error_and_guide', {
      amount: formatCoinAmount(amount, 'usdt', { unitFormat: 'unit' }),
    })}
    hideCancelButton
    confirmText={translate('ok')}
    {...answers}
  />
);
