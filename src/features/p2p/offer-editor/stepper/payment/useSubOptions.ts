import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { selectBankNames } from '@/features/wallet/bank-accounts/local-bank';
import { loadBanks } from '@/features/wallet/bank-accounts/local-bank/actions';
import { type PaymentMethodGroup, useCreateEditOffer } from '../form';
import { paymentMethodGroups } from './paymentMethodGroups';

/** How an offer in this country can be paid: the kinds of payment, and what each of them holds. */
export function useSubOptions(countryCode: string) {
  const dispatch = useDispatch();
  const { offerType } = useCreateEditOffer();
  useEffect(() => void dispatch(loadBanks({ countryCode })), [dispatch, countryCode]);
  const banks = useSelector(selectBankNames(countryCode));
  const cards = useServerEnv('gift_card_type_list', []);
  const methods = useServerEnv('offer_payment_methods', []);
  // Services and the wallet are those of the reader's country: of others we know the banks alone.
  const isHere = useServerEnv('current_country') === countryCode;
  const known = methods.filter(({ group }) => isHere || group === 'local_bank' || group === 'gift_card');

  const options: Record<PaymentMethodGroup, string[]> = {
    gift_card: cards,
    // Who sells is paid to an account, which says at which bank it is.
    local_bank: offerType === 'buy' ? banks : [],
    payment_service: known.filter(({ group }) => group === 'payment_service').map(({ name }) => name),
    vantorix_wallet: [],
  };
  return {
    groups: paymentMethodGroups.filter(({ value }) => known.some(({ group }) => group === value)),
    options,
    /** Whether nothing can be paid before one of its options is chosen. */
    needsOption: (group: PaymentMethodGroup) =>
      Boolean(paymentMethodGroups.find(({ value }) => value === group)?.hasSubOptions) &&
      !(group === 'local_bank' && offerType === 'sell'),
  };
}
