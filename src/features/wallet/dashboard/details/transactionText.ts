import { translate } from '@/i18n';
import { operationName } from '../histories/transactions';
import type { CoinTransaction } from '../histories/transactions/records';

const TRADE = 'transaction_trade_operation';

export const getMerchantCoinTransactionText = ({ is_payer }: { is_payer: boolean }) =>
  translate(is_payer ? 'payment' : 'received_charge');

/** A trade says which way the money went. */
export function getTransactionText(details_key: string, amount: CoinTransaction['amount']) {
  if (details_key === TRADE && Number(amount) < 0) return translate('transaction_fiat_withdrawal_operation');
  if (details_key === TRADE && Number(amount) > 0) return translate('transaction_trade_brought');
  return operationName(details_key, amount);
}

/** Whoever sold coins to somebody must not believe that they were withdrawn behind their back. */
export const noteOn = ({ details_key, amount }: CoinTransaction) =>
  details_key === TRADE && Number(amount) !== 0 ? operationName(details_key, amount) : undefined;
