import { useState } from 'react';
import { useSelector } from 'react-redux';
import { formatCoinAmount } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import { selectUserLevel } from '@/core/session';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { merchantPaymentDetails } from '../slice';

/** Why the payment that was just sent is refused, when verifying one's identity helps. */
export function RefusalDialogs({ chargeRef }: { chargeRef: string }) {
  const stateGo = useStateGo();
  const { merchantPaymentFailResponse: refusal } = useSelector(merchantPaymentDetails.select);
  const level = useSelector(selectUserLevel) ?? 0;
  // The store keeps it for those who verify now. Who comes back has read it.
  const [read, setRead] = useState(refusal);
  const isNew = refusal !== read && refusal?.ref === chargeRef;
  const close = () => setRead(refusal);
  const verify = () => {
    close();
    stateGo({ type: 'root.kyc' });
  };
  const requiredLevel = refusal?.required_level ?? 0;
  return (
    <>
      <RequireKycModal
        show={isNew && requiredLevel > level}
        requiredLevel={requiredLevel}
        onConfirm={verify}
        onClose={close}
      />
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
