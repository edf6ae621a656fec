import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useCoinAccount } from '@/core/accounts';
import { fetchFiatAccountByCurrency } from '@/core/accounts/actions';
import { subtract, toLowerCase } from '@/core/amounts';
import { getTradeDepositAmount } from '../model/quantities';
import { lacksMoney, lacksMoneyToSell } from '../model/viewer';
import type { TradeWithRole } from '../records';

/** How much money somebody who pays from the wallet, or sells it, still lacks there; not known before the balance is. */
export function useMissingMoney(one: TradeWithRole) {
  const { trade } = one;
  const dispatch = useDispatch();
  const currency = toLowerCase(trade.fiat_currency);
  const isWaiting = lacksMoney(one);
  const needed = lacksMoneyToSell(one) ? getTradeDepositAmount(trade).amount : trade.fiat_amount;
  const balance = useCoinAccount(currency)?.available_balance;
  useEffect(() => {
    if (isWaiting) dispatch(fetchFiatAccountByCurrency({ currency }));
  }, [isWaiting, dispatch, currency]);
  return isWaiting && needed !== undefined && balance !== undefined
    ? Math.max(0, subtract(needed, balance))
    : undefined;
}
