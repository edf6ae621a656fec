/*
 * Turns the form's values into the actions that send a withdrawal. awaitingOf first freezes what
 * the sender is asked to confirm, fee and network included; sendingAction or savingAction then
 * builds the request from that and not from the live form. Gifts to a phone number and lucky money
 * go out as coin gifts, the other ways as withdrawals.
 */
import type { Amount } from '@/core/amounts';
import { emailRegex } from '@/core/session/access';
import { requestCoinGift, submitSavedAddress, submitWithdrawal } from '../actions';
import { goesToAddress, type Sending, type Way } from './sendingOf';
import { valuesOf, type WithdrawalValues } from './values';

/** What waits for the sender's word. */
export interface Awaiting extends ReturnType<typeof valuesOf> {
  coin_amount: string;
  withdrawal_fee: Amount;
  selected_coin_layer?: string;
}

export function awaitingOf(values: WithdrawalValues, sending: Sending): Awaiting {
  const { withdrawalType: type, selectedCoinLayer } = sending;
  // Only ways to an address and vouchers carry a network. Null becomes undefined to fit the
  // optional field.
  return {
    coin_amount: values.coin_amount,
    ...valuesOf(type, values),
    withdrawal_fee: sending.withdrawalFee,
    ...((goesToAddress(type) || type === 'create_voucher') && { selected_coin_layer: selectedCoinLayer ?? undefined }),
  };
}

interface Submit extends Way {
  /** Clears the form once the exchange has the withdrawal. */
  resetForm: () => void;
  derivativePartner: string | null;
}

/** The action that sends it. */
export function sendingAction(data: Awaiting, { coinCurrency, withdrawalType, resetForm, derivativePartner }: Submit) {
  const coin = { coin_currency: coinCurrency };
  if (withdrawalType === 'lucky_money') {
    // The combined field is taken out of the data and goes on under one of two names, depending on
    // whether the text is an email address.
    const { receiver_username_or_email: receiver = '', ...gift } = data;
    const to = emailRegex.test(receiver) ? { receiver_email: receiver } : { receiver_username: receiver };
    return requestCoinGift({ ...gift, ...coin, ...to, resetForm, withdrawal_type: withdrawalType });
  }
  if (withdrawalType === 'donate_to_phone_number')
    return requestCoinGift({ ...data, ...coin, resetForm, withdrawal_type: withdrawalType });
  // The network is passed again as coin_layer, and the partner is named for derivative withdrawals
  // alone.
  return submitWithdrawal({
    ...data,
    ...coin,
    resetForm,
    withdrawal_type: withdrawalType,
    coin_layer: data.selected_coin_layer,
    ...(withdrawalType === 'derivative_withdrawal' && derivativePartner && { external_exchange: derivativePartner }),
  });
}

/** The action that keeps the address too. */
export const savingAction = (data: Awaiting, { coinCurrency, withdrawalType }: Way, code: string, name: string) =>
  submitSavedAddress({
    ...data,
    coin_address: data.coin_address ?? '',
    address_name: name.trim(),
    authy_code: code,
    coin_currency: coinCurrency,
    coin_layer: data.selected_coin_layer,
    withdrawal_type: withdrawalType,
  });
