/*
 * Gives back a function that saves a typed account under the offer's payment method and country.
 * It does nothing for offers of type sell and for gift cards.
 */
import type { OfferRecord } from '../../offers/records';
import { detailsIn, isSameAccount, useSavedAccounts } from '../../saved-accounts';
import type { PaymentDetails } from '../records';
import { fieldsOf } from './fieldsOf';

/** Keeps the account that a seller has typed for their next sale, once. */
export function useKeepAccount(offer: OfferRecord) {
  const { accounts, keep } = useSavedAccounts(offer.payment_method, offer.country_code);
  const fields = fieldsOf(offer).filter(field => field !== 'payment_method');
  return (typed: PaymentDetails) => {
    if (offer.offer_type === 'sell' || offer.payment_method === 'Gift Cards') return;
    const account = detailsIn(typed as Record<string, string>, fields);
    // Both sides are cut down to the form's fields first, so whatever else a saved account holds
    // can't make it count as a different one.
    if (!accounts.some(one => isSameAccount(detailsIn(one, fields), account, fields))) keep(account);
  };
}
