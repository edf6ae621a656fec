import { useSelector } from 'react-redux';
import { selectUserLevel } from '@/core/session';
import { loadWords } from '@/i18n';
import { later } from '@/ui/shared/later';

const PendingChargeResumingDialog = later(async () => {
  const [{ PendingChargeResumingDialog }] = await Promise.all([
    import('@/merchant/payment/resuming'),
    loadWords('merchant'),
  ]);
  return PendingChargeResumingDialog;
}, null);

/** Leads back to the payment for which somebody had to prove who they are. */
export const PendingPayment = () => <PendingChargeResumingDialog currentLevel={useSelector(selectUserLevel) ?? 0} />;
