import { action } from '@/core/store/action';

interface PaymentByName {
  /** In USDT. */
  amount: string;
  message: string;
  merchantUsername: string;
}

export const createMerchantPayment = action<PaymentByName & { onAnswered?: () => void }>(
  'vantorix/MerchantPayment/CREATE_MERCHANT_PAYMENT',
);
