import { isFiatToken } from '@/core/amounts';
import { getServerEnvFromStore } from '@/core/env';
import { checkAppendixSubmitted, PROVABLE } from '@/features/wallet/fiat/deposit/records';
import { translate, withColon } from '@/i18n';
import { paymentNameOf } from '@/ui/shared/PaymentName';
import { isUncertain, mustNotPay } from '../now/situation';
import type { TradeRecord, TradeRole, TradeWithRole } from '../records';

/** The reader is sending money right now. */
export const isPaying = (one: TradeWithRole) =>
  one.role === 'buyer' && ['unpaid', 'picked'].includes(one.trade.status) && !mustNotPay(one);

/** Whoever may have sent the money already must not read a demand for it: they would pay twice. */
export const isAskedToPay = (one: TradeWithRole) => isPaying(one) && !isUncertain(one);

/** Cash is paid in at a counter, and only its receipt proves it: nothing about transfers between accounts holds. */
export const isPaidInCash = ({ offer_data }: TradeRecord) => offer_data?.payment_method === 'cash_deposit';

/** What the money of a trade is for its reader. */
export function fiatAmountTitle(role: TradeRole, { coin_currency, taker_side }: Partial<TradeRecord>) {
  const isWithdrawal = taker_side === 'sell';
  if (!isFiatToken(coin_currency)) return withColon(translate(`trade_fiat_amount_as_${role}`));
  if (role === 'seller')
    return withColon(translate(isWithdrawal ? 'trade_fiat_amount_as_taker_seller' : 'trade_fiat_amount_as_seller'));
  return withColon(translate(isWithdrawal ? 'trade_fiat_amount_as_maker_buyer' : 'trade_fiat_amount_as_taker_buyer'));
}

/** Some people have a number in the name of their account that is nobody else's business. */
export function formatBankAccountName(name = '', role?: string) {
  if (role === 'seller') return name;
  return role === 'buyer' ? name.replace(/\d/g, '*') : '';
}

/** The account that the money goes to, as people tell theirs apart: "VietinBank ··3755". Gift cards go to none. */
export function shortAccount({ payment_method, payment_details, trade }: TradeWithRole) {
  const { bank_name, bank_account_number, phone_number } = payment_details ?? {};
  const number = bank_account_number ?? phone_number;
  if (!number) return undefined;
  const where = bank_name ?? paymentNameOf({ paymentMethod: payment_method, currency: trade.fiat_currency });
  return `${where} ··${number.slice(-4)}`;
}

/** What the banks of the offer's country want to know beside the usual. */
export const getAdditionalBankFields = (trade?: Partial<TradeRecord>): string[] =>
  getServerEnvFromStore('additional_bank_fields', {})[trade?.offer_data?.country_code?.toLowerCase() ?? ''] ?? [];

/** The exchange wants to know more about the transfer. */
const hasAppendix = ({ fiat_deposit }: TradeWithRole) => Boolean(fiat_deposit?.required_appendix_fields?.length);

/** The same as long as the user hasn't told it, and somebody still looks for the money. */
export const isAskedForDetails = (one: TradeWithRole) =>
  hasAppendix(one) &&
  !checkAppendixSubmitted(one.fiat_deposit) &&
  PROVABLE.some(status => status === one.fiat_deposit?.status);
