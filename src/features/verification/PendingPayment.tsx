import { useSelector } from 'react-redux';
import { selectUserLevel } from '@/core/session';
import { getStore } from '@/core/store';
import { loadWords } from '@/i18n';
import { later } from '@/ui/shared/later';

const PendingChargeResumingDialog = later(async () => {
  const [{ PendingChargeResumingDialog, merchantPaymentFeature }] = await Promise.all([
    import('@/features/merchant/payment/resuming'),
    loadWords('merchant'),
  ]);
  // After a reload the payment page has not been open yet.
  await getStore()?.addFeature(merchantPaymentFeature);
  return PendingChargeResumingDialog;
}, null);

/** Leads back to the payment for which somebody had to prove who they are. */
export const PendingPayment = () => <PendingChargeResumingDialog currentLevel={useSelector(selectUserLevel) ?? 0} />;
