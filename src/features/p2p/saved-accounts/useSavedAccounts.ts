import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { detailsOf, maskBankNumber } from '@/core/payment-accounts';
import { isSameName } from '@/core/payment-accounts/isSameName';
import { useIsLoggedIn } from '@/core/session';
import { createMyPaymentMethod, deleteMyPaymentMethod, getMyPaymentMethods } from '../offer-editor/actions';
import type { MyPaymentMethod, OfferFormValues } from '../offer-editor/records';
import { savedAccountsSlice } from './feature';

/** An account by its fields, as the servers name them. */
export type AccountDetails = Record<string, string>;

/** What names the account at which the owner of an offer is paid; nothing where there is none. */
export const accountFieldsIn = ({ offer_type, payment_method = '', country_code = '' }: OfferFormValues) =>
  offer_type === 'sell'
    ? detailsOf(payment_method, country_code, offer_type).filter(field => field !== 'gift_card_type')
    : [];

/** The fields of an account, and nothing else that is kept with it. */
export const detailsIn = (account: MyPaymentMethod | AccountDetails, fields: string[]): AccountDetails =>
  Object.fromEntries(fields.map(field => [field, String(account[field] ?? '')]));

/** A name that the bank knows with its accents is no other account. */
export const isSameAccount = (one: AccountDetails, other: AccountDetails, fields: string[]) =>
  fields.every(field => isSameName(one[field], other[field]));

/** An account as its owner knows it again. Pictures have no words. */
export const accountName = (account: AccountDetails, fields: string[]) =>
  fields
    .filter(field => !field.endsWith('_url') && account[field])
    .map(field => (field === 'bank_account_number' ? maskBankNumber(account[field] ?? '') : account[field]))
    .join(' · ');

/** The user's accounts that can take this kind of payment in this country. */
export function useSavedAccounts(paymentMethod: string, countryCode: string) {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  const load = () => void dispatch(getMyPaymentMethods.request());
  useEffect(() => {
    if (isLoggedIn) load();
  }, [dispatch, isLoggedIn]);
  const { accounts = [], error } = useSelector(savedAccountsSlice.select);
  return {
    error,
    load,
    accounts: accounts.filter(
      ({ payment_method = 'local_bank', country_code = countryCode }) =>
        payment_method === paymentMethod && country_code === countryCode,
    ),
    /** For the next offers. Whoever has not signed in yet takes it along in this one. */
    keep: (account: AccountDetails) => {
      const belongsTo = { payment_method: paymentMethod, country_code: countryCode };
      if (isLoggedIn) dispatch(createMyPaymentMethod.request({ ...belongsTo, ...account }));
    },
    /** Offers that name it stay as they are. */
    forget: (account: MyPaymentMethod) => void dispatch(deleteMyPaymentMethod.request(account)),
  };
}
