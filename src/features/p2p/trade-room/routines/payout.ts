import { put, select } from 'typed-redux-saga';
import { stateGo } from '@/core/location/actions';
import { selectUserId } from '@/core/session';
import { hearUntil, type SocketMessage } from '@/core/socket';
import type { ActionOf } from '@/core/store';
import { type buyCoinBasedOnBest, unsubscribeFiatWithdrawal, updateFiatWithdrawal } from '../actions';
import type { TradeFiatWithdrawal } from '../records';
import { selectShownTrade, selectTradeByRefValue } from '../state/trade';

/** Follows how somebody who took money out of the wallet is paid, for the trade that is shown. */
export function* onSubscribeFiatWithdrawalChannel() {
  const shown = yield* select(selectShownTrade);
  const ref = shown?.trade.ref;
  const id = shown?.fiat_withdrawal_details?.id ?? shown?.fiat_token_withdrawal?.id;
  if (!ref) return;

  function* changed({ fiat_withdrawal }: SocketMessage<{ fiat_withdrawal: TradeFiatWithdrawal }>) {
    if (fiat_withdrawal.id === id) yield* put(updateFiatWithdrawal({ ...fiat_withdrawal, ref: ref as string }));
  }
  const channel = `${yield* select(selectUserId)}:fiat_withdrawal`;
  yield* hearUntil(unsubscribeFiatWithdrawal, { channel, event: 'updated', callback: changed });
}

/** The money that was to buy a coin is in the wallet: leads to the best offers for it. */
export function* handleBuyCoinBasedOnBest({ payload: { ref } }: ActionOf<typeof buyCoinBasedOnBest>) {
  const { trade } = (yield* select(selectTradeByRefValue(ref))) ?? {};
  const coin = trade?.source_data?.coin_currency ?? trade?.source_data?.destination_coin;
  if (!trade || !coin) return;
  const query = { amount: trade.fiat_amount, amountCurrency: trade.fiat_currency.toLowerCase() };
  yield* put(stateGo({ type: 'root.landing', payload: { mode: coin, type: 'buy' }, query }));
}
