import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useCoinAccount } from '@/core/accounts';
import { fetchCoinAccount } from '@/core/accounts/actions';
import { add } from '@/core/amounts';
import type { RootState } from '@/core/store';
import { selectArrivingAmount } from '@/features/wallet/dashboard/histories/coin-deposits';
import { coinToSend, holdsAfter, holdsEnough } from '../model/quantities';
import { isDepositClosed, isTradeFiatTokenCurrency, isTradeSeller } from '../model/viewer';
import type { TradeWithRole } from '../records';

/** What a seller still has to send before the trade can start, and whether nothing has to be sent any more. */
export function useCoinToSend(one: TradeWithRole) {
  const { coin_deposit_address: address, trade } = one;
  const { status, coin_currency: coinCurrency, is_payment_stopped: isStopped } = trade;
  const dispatch = useDispatch();
  const isWaiting = isTradeSeller(one) && status === 'awaiting' && !isStopped && !isTradeFiatTokenCurrency(one);
  const held = useCoinAccount(coinCurrency)?.available_balance;
  // It isn't in the wallet before the network has confirmed it. Whoever were asked for it until then would send it twice.
  const arriving = useSelector((state: RootState) =>
    isWaiting && address ? selectArrivingAmount(state, { coinCurrency, address }) : 0,
  );
  useEffect(() => {
    if (isWaiting) dispatch(fetchCoinAccount({ coinCurrency }));
  }, [isWaiting, dispatch, coinCurrency]);
  const isHeld = isWaiting && held !== undefined && holdsEnough(trade, held);
  const sum = add(held ?? 0, arriving);
  const isArriving = isWaiting && !isHeld && arriving > 0 && holdsAfter(trade, sum);
  const isCovered = isHeld || isArriving;
  return {
    isCovered,
    /** All that is missing is on its way. */
    isArriving,
    toSend: isWaiting && !isCovered && !isDepositClosed(one) ? coinToSend(one, sum) : undefined,
  };
}
