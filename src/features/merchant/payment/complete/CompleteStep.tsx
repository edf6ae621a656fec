/*
 * Shows the last step of a payment: the outcome, the details and a gift, in that order. The first
 * two read the charge, while the gift gets no props.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { sendEventLog } from '@/core/analytics';
import type { MerchantCharge } from '../records';
import { LuckyGift } from './LuckyGift';
import { MerchantPaymentInfo } from './MerchantPaymentInfo';
import { RequestStatus } from './RequestStatus';

/** How it ended, the way back to the merchant, and what was paid. */
export function CompleteStep({ merchantPayment: charge }: { merchantPayment: MerchantCharge }) {
  const { status } = charge;
  // Sent on mount and again if the status changes, but not for a reload that leaves it the same.
  useEffect(() => sendEventLog('zorv_pay_view_complete_payment', { status }), [status]);
  return (
    <View>
      <RequestStatus charge={charge} />
      <MerchantPaymentInfo charge={charge} />
      <LuckyGift />
    </View>
  );
}
