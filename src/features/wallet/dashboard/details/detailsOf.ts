/*
 * Picks one of four routes from the kind of money and the direction. Fiat pages get the id alone,
 * while coin pages also get the currency in the query.
 */
import type { RouteAction } from '@/navigation';
import type { Wallet } from './actions';
import type { DepositWithdrawalHistoryItem } from './records';

/** The page of one deposit or withdrawal. */
export function detailsOf({ id, type }: DepositWithdrawalHistoryItem, { currency, currencyType }: Wallet): RouteAction {
  // Not enough by itself: a deposit and a withdrawal may share an id, so the route has to carry
  // the difference.
  const payload = { id };
  const isWithdrawal = type === 'withdrawal';
  if (currencyType === 'fiat')
    return { type: isWithdrawal ? 'root.fiatWithdrawalDetails' : 'root.fiatDepositDetails', payload };
  return isWithdrawal
    ? {
        type: 'root.withdrawalCoinDetails',
        payload,
        query: { withdrawalType: 'withdraw_to_wallet', coinCurrency: currency },
      }
    : { type: 'root.depositCoinDetails', payload, query: { currency } };
}
