import { getPaymentMethodsV2, namesIn } from '../../../offers/offer-price';
import type { OfferRecord } from '../../../offers/records';
import type { OfferFormValues } from '../../records';
import type { ChosenPayment, CreateAdsValues, PaymentMethodGroup } from './records';

/** All other methods are services, which go by their own names. */
const GROUPS: Record<string, PaymentMethodGroup | undefined> = {
  local_bank: 'local_bank',
  p2p_banking: 'local_bank',
  'Gift Cards': 'gift_card',
  fiat_wallet: 'vantorix_wallet',
};

export function chosenPaymentOf(offer: OfferFormValues): ChosenPayment {
  const { payment_method = '' } = offer;
  const group = GROUPS[payment_method] ?? 'payment_service';
  if (payment_method === 'p2p_banking') return { group, options: [], isAutomatic: true };
  if (group === 'vantorix_wallet') return { group, options: [] };
  const options = group === 'payment_service' ? namesIn(payment_method) : getPaymentMethodsV2(offer as OfferRecord);
  return { group, options };
}

type Payment = Pick<OfferFormValues, 'payment_method' | 'payment_details' | 'payment_info'>;

/** The same as the fields of an offer. Who sells names the account; who buys only the banks that they pay from. */
export function paymentOf({ offerType, paymentMethod, paymentAccount }: CreateAdsValues): Payment {
  const { group, options, isAutomatic } = paymentMethod;
  const payment_info = undefined; // what others read is written anew when the offer is saved
  switch (group) {
    case 'vantorix_wallet':
      return { payment_method: 'fiat_wallet', payment_details: {}, payment_info };
    case 'gift_card':
      return { payment_method: 'Gift Cards', payment_details: { gift_card_type: options.join('|||') }, payment_info };
    case 'payment_service':
      return { payment_method: options.join('|||'), payment_details: paymentAccount, payment_info };
    case 'local_bank':
      if (offerType === 'sell')
        return { payment_method: isAutomatic ? 'p2p_banking' : 'local_bank', payment_details: paymentAccount };
      return {
        payment_method: 'local_bank',
        payment_details: { bank_name: options[0] ?? '' },
        payment_info: [{ payment_method: 'local_bank', options: options.map(bank_name => ({ bank_name })) }],
      };
  }
}
