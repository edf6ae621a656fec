import { translate } from '@/i18n';
import type { PaymentMethodGroup } from '../form';

interface Group {
  value: PaymentMethodGroup;
  label(): string;
  /** Whether it holds cards, banks or services to choose from. */
  hasSubOptions: boolean;
}

/** The kinds of payment, in the order in which they are offered. */
export const paymentMethodGroups: Group[] = [
  { value: 'gift_card', label: () => translate('gift_card'), hasSubOptions: true },
  { value: 'local_bank', label: () => translate('bank_transfer'), hasSubOptions: true },
  { value: 'payment_service', label: () => translate('payment_service'), hasSubOptions: true },
  { value: 'vantorix_wallet', label: () => translate('vantorix_wallet'), hasSubOptions: false },
];
