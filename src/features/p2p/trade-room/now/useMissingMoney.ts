import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useCoinAccount } from '@/core/accounts';
import { fetchFiatAccountByCurrency } from '@/core/accounts/actions';
import { add, subtract, toLowerCase } from '@/core/amounts';
import { getTradeDepositAmount } from '../model/quantities';
import { lacksMoney, lacksMoneyToSell } from '../model/viewer';
import { useOpenTrades } from '../open-trades/slice';
import type { TradeWithRole } from '../records';

const neededFor = (one: TradeWithRole) =>
  lacksMoneyToSell(one) ? getTradeDepositAmount(one.trade).amount : one.trade.fiat_amount;

/**
 * How much money somebody who pays from the wallet, or sells it, still lacks there; not known before the balance is. What
 * other trades wait for, too, doesn't count: the money would be theirs.
 */
export function useMissingMoney(one: TradeWithRole) {
  const { trade } = one;
  const dispatch = useDispatch();
  const currency = toLowerCase(trade.fiat_currency);
  const isWaiting = lacksMoney(one);
  const needed = neededFor(one);
  const taken = useOpenTrades()
    .filter(other => other.trade.ref !== trade.ref && lacksMoney(other))
    .filter(other => toLowerCase(other.trade.fiat_currency) === currency)
    .reduce((sum, other) => add(sum, neededFor(other) ?? 0), 0);
  const balance = useCoinAccount(currency)?.available_balance;
  useEffect(() => {
    if (isWaiting) dispatch(fetchFiatAccountByCurrency({ currency }));
  }, [isWaiting, dispatch, currency]);
  return isWaiting && needed !== undefined && balance !== undefined
    ? Math.max(0, subtract(needed, Math.max(0, subtract(balance, taken))))
    : undefined;
}
