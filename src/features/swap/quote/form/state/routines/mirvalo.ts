/*
 * Offers extra coins beside those the form can already swap, once the caller's list has settled.
 */
import { delay, put, select } from 'typed-redux-saga';
import { selectServerEnv } from '@/core/env';
import type { ActionOf, RootState } from '@/core/store';
import { type addUpMirvalo, setMirvaloOptions } from '../actions';

/** In ms: the list of coins may still be changing. */
const A_MOMENT = 1000;

export function* handleAddUpMirvalo({ payload: { coinsToSwap } }: ActionOf<typeof addUpMirvalo>) {
  // A newer request, or a clearing, cancels the saga during this pause. The settings are read only
  // afterwards, so they are the ones in force when the options are set.
  yield* delay(A_MOMENT);
  const state = yield* select((all: RootState) => all);
  const coins = selectServerEnv(state, 'mirvalo_coins', []);
  const names = selectServerEnv(state, 'mirvalo_symbol_and_name_mapping', {});
  if (coins.length === 0) return;
  const others = coins.filter(currency => !coinsToSwap.includes(currency));
  yield* put(setMirvaloOptions(others.map(currency => ({ currency, name: names[currency], isMirvalo: true }))));
}
