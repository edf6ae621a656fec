import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useCoinAccount } from '@/core/accounts';
import { fetchFiatAccountByCurrency } from '@/core/accounts/actions';
import { subtract, toLowerCase } from '@/core/amounts';
import type { TradeWithRole } from '../records';

/** How much a buyer who pays from the wallet still lacks there; not known before the balance is. */
export function useMissingMoney({ role, trade }: TradeWithRole) {
  const dispatch = useDispatch();
  const currency = toLowerCase(trade.fiat_currency);
  const isWaiting = role === 'buyer' && trade.status === 'awaiting_fiat';
  const balance = useCoinAccount(currency)?.available_balance;
  useEffect(() => {
    if (isWaiting) dispatch(fetchFiatAccountByCurrency({ currency }));
  }, [isWaiting, dispatch, currency]);
  return isWaiting && balance !== undefined ? Math.max(0, subtract(trade.fiat_amount, balance)) : undefined;
}
