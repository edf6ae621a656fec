import { translate } from '@/i18n';
import type { PaymentMethod } from '../payment/records';

/** The ways to pay, as merchants and their customers know them. */
export const paymentMethodTranslations = (): Record<PaymentMethod, string> => ({
  buy_coin: translate('buy_specific_coin', { coin_currency: 'USDT' }),
  vantorix_coin_wallet: translate('vantorix_coin_wallet'),
  deposit_coin: translate('deposit_coin'),
});
