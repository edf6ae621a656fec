import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useCoinAccount } from '@/core/accounts';
import { fetchCoinAccount } from '@/core/accounts/actions';
import { coinToSend, holdsEnough } from '../model/quantities';
import { isDepositClosed, isTradeFiatTokenCurrency, isTradeSeller } from '../model/viewer';
import type { TradeWithRole } from '../records';

/** What a seller still has to send before the trade can start, and whether their wallet holds enough without it. */
export function useCoinToSend(one: TradeWithRole) {
  const { status, coin_currency: coinCurrency, is_payment_stopped: isStopped } = one.trade;
  const dispatch = useDispatch();
  const isWaiting = isTradeSeller(one) && status === 'awaiting' && !isStopped && !isTradeFiatTokenCurrency(one);
  // What is on its way isn't in it: the amount stays until the network has confirmed a deposit.
  const held = useCoinAccount(coinCurrency)?.available_balance;
  useEffect(() => {
    if (isWaiting) dispatch(fetchCoinAccount({ coinCurrency }));
  }, [isWaiting, dispatch, coinCurrency]);
  const isCovered = isWaiting && held !== undefined && holdsEnough(one.trade, held);
  return { isCovered, toSend: isWaiting && !isCovered && !isDepositClosed(one) ? coinToSend(one, held) : undefined };
}
