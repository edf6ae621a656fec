import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useCoinAccount } from '@/core/accounts';
import { fetchCoinAccount } from '@/core/accounts/actions';
import { add, subtract } from '@/core/amounts';
import type { Amount } from '@/core/market/records';
import type { RootState } from '@/core/store';
import { selectArrivingAmount } from '@/features/wallet/dashboard/histories/coin-deposits';
import { coinToSend, holdsAfter, holdsEnough } from '../model/quantities';
import { isDepositClosed, isTradeFiatTokenCurrency, isTradeSeller } from '../model/viewer';
import { useOpenTrades } from '../open-trades/slice';
import type { TradeRecord, TradeWithRole } from '../records';

/**
 * How much of what the wallet holds a trade can count on. Other trades that wait for the same coin take it, too: whoever
 * sent each of them only a part would see one begin with the coins of the other. Nothing, until these trades are known.
 */
function useFreeFor({ ref, coin_currency: coin }: TradeRecord, held: Amount) {
  const waiting = useOpenTrades().filter(
    ({ role, trade }) => role === 'seller' && trade.status === 'awaiting' && trade.coin_currency === coin,
  );
  const others = waiting.filter(({ trade }) => trade.ref !== ref);
  if (others.length === waiting.length) return 0;
  const taken = others.reduce((sum, { trade }) => add(sum, trade.seller_sending_coin_amount), 0);
  return Math.max(0, subtract(held, taken));
}

const isWaitingForCoin = (one: TradeWithRole) =>
  isTradeSeller(one) &&
  one.trade.status === 'awaiting' &&
  !one.trade.is_payment_stopped &&
  !isTradeFiatTokenCurrency(one);

/** Asks what the wallet holds, once for all the places of a page that read `useCoinToSend`. */
export function useFreshBalance(one: TradeWithRole) {
  const { coin_currency: coinCurrency } = one.trade;
  const dispatch = useDispatch();
  const isWaiting = isWaitingForCoin(one);
  useEffect(() => {
    if (isWaiting) dispatch(fetchCoinAccount({ coinCurrency }));
  }, [isWaiting, dispatch, coinCurrency]);
}

/**
 * What a seller still has to send before the trade can start, and whether nothing has to be sent any more. The piece
 * around it asks for the balance, see `useFreshBalance`.
 */
export function useCoinToSend(one: TradeWithRole) {
  const { coin_deposit_address: address, trade } = one;
  const { coin_currency: coinCurrency } = trade;
  const isWaiting = isWaitingForCoin(one);
  const held = useCoinAccount(coinCurrency)?.available_balance;
  // It isn't in the wallet before the network has confirmed it. Whoever were asked for it until then would send it twice.
  const arriving = useSelector((state: RootState) =>
    isWaiting && address ? selectArrivingAmount(state, { coinCurrency, address }) : 0,
  );
  const isHeld = isWaiting && held !== undefined && holdsEnough(trade, held);
  const sum = add(useFreeFor(trade, held ?? 0), arriving);
  const isArriving = isWaiting && !isHeld && arriving > 0 && holdsAfter(trade, sum);
  const isCovered = isHeld || isArriving;
  return {
    isCovered,
    /** All that is missing is on its way. */
    isArriving,
    toSend: isWaiting && !isCovered && !isDepositClosed(one) ? coinToSend(one, sum) : undefined,
  };
}
