import { call, delay, fork, put, race, select, take } from 'typed-redux-saga';
import { gtmTracker, reportError, sendEventLog } from '@/core/analytics';
import { selectServerEnv } from '@/core/env';
import { askUntilAnswered, failureOf, get, mayHaveBeenDone, segment } from '@/core/http';
import { selectStateParams } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { selectUserId } from '@/core/session';
import { reloadUser } from '@/core/session/actions';
import { type SocketMessage, socketClient, subscribe } from '@/core/socket';
import type { Action, ActionOf, RootState } from '@/core/store';
import { noticeError } from '@/core/toast';
import { storeFiatDeposit } from '@/features/wallet/fiat/deposit/actions';
import { type loadTrade, loadTradeError, loadTradeSuccess, tradeMayBeOld } from '../actions';
import { isTradeClosed } from '../model/status';
import type { TradeWithRole } from '../records';
import { selectTradeByRef, selectTradeByRefValue } from '../state/trade';
import { recallTerms } from './agreedTerms';
import { showBankWarning } from './bankWarning';

/** When something was asked or heard. A device's clock can be set back: which came later is counted. */
let moments = 0;
export const now = () => {
  moments += 1;
  return { known_at: Date.now(), moment: moments };
};

/** The trade as it stands. Its seconds count from the question: a slow answer must not give the buyer more time. */
export function* askForTrade(ref: string): Generator<unknown, TradeWithRole> {
  const asked = now();
  const trade = yield* call(get<TradeWithRole>, `/api/v1/trades/${segment(ref)}`);
  return { ...trade, ...asked, ref };
}

/**
 * An answer that was on its way while newer news came is out of date. The terms that its reader agreed to are known before
 * the trade is: else its page would begin with them, and jump.
 */
export function* keepTrade(trade: TradeWithRole) {
  if (trade.ref && !(yield* select(selectTradeByRefValue(trade.ref)))) yield* recallTerms(trade.ref);
  const known = yield* select(selectTradeByRefValue(trade.ref));
  const latest = known && (known.moment ?? 0) > (trade.moment ?? 0) ? known : trade;
  yield* put(storeFiatDeposit({ fiatDeposit: latest.fiat_deposit }));
  yield* put(loadTradeSuccess(latest));
}

export function* getTrade({ payload }: ActionOf<typeof loadTrade>) {
  const { ref, silent, from_list } = payload;
  yield* put(reloadUser({ hideLoading: true }));
  if (!ref) return;
  try {
    const trade = yield* askForTrade(ref);
    if (!silent) {
      yield* enterCoinOf(trade, from_list);
      gtmTracker.addEvent('inTrade', { ref });
    }
    yield* keepTrade(trade);
    yield* showBankWarning(trade);
  } catch (thrown) {
    const error = failureOf(thrown);
    // Somebody may be paying right now, by what is on the screen.
    if (mayHaveBeenDone(thrown) && (yield* select(selectTradeByRefValue(ref)))) {
      yield* put(tradeMayBeOld(ref));
      return;
    }
    if (error.status !== 404) noticeError(error.message); // that there is no such trade, the page says itself
    yield* put(loadTradeError({ ref, error }));
  }
}

/** The page around a trade speaks of the trade's coin. Once only: not every coin has an area of its own to go to. */
function* enterCoinOf({ ref, trade: { coin_currency: mode } }: TradeWithRole, from_list: unknown) {
  const isThere = yield* select(
    (state: RootState) => selectServerEnv(state, 'coin_currency') === mode || selectStateParams(state).mode === mode,
  );
  if (isThere) return;
  yield* put(stateGo({ type: 'root.trade', payload: { ref, mode, redirect: true }, query: { from_list } }));
}

/** News may have been missed while the app was away. What is shown stays until there is something newer. */
export function* refreshTrade(ref: string) {
  try {
    yield* keepTrade(yield* askForTrade(ref));
  } catch (error) {
    if (!(yield* select(selectTradeByRefValue(ref)))) return; // why it isn't there, its page says itself
    reportError(error, { ref });
    yield* put(tradeMayBeOld(ref));
  }
}

const askedAgain = new Set<string>();

/** Asks for a trade until the servers say how it stands now. */
export function* askAgain({ payload: ref }: ActionOf<typeof tradeMayBeOld>) {
  if (askedAgain.has(ref)) return;
  askedAgain.add(ref);
  try {
    yield* keepTrade(yield* askUntilAnswered(() => askForTrade(ref)));
  } catch (error) {
    reportError(error, { ref }); // refused: what is shown goes on saying that it may be old
  } finally {
    askedAgain.delete(ref);
  }
}

/** Hears of every change of a trade until the returned function is called. */
export function* joinTrade(ref: string) {
  const channel = `${yield* select(selectUserId)}:trade_${ref}`;
  const leave = yield* subscribe({ channel, event: 'updated', callback: handleTradeUpdated });
  const watch = yield* fork(mistrustSilence, ref);
  return () => {
    watch.cancel();
    leave();
  };
}

/** In ms, between two questions while no messages come. */
const SILENCE = 12_000;

/** Nobody must go on paying a trade that was cancelled unheard: while it runs and the line is away, its state is asked for. */
function* mistrustSilence(ref: string) {
  const isNews = (action: { type: string }) =>
    action.type === loadTradeSuccess.type && (action as Action<TradeWithRole>).payload.ref === ref;
  for (;;) {
    const { news } = yield* race({ news: take(isNews), silence: delay(SILENCE) });
    const { trade: known, mayBeOld } = (yield* select(selectTradeByRef(ref))) ?? {};
    // One that may be old is being asked for already.
    const isUnheard = !news && !mayBeOld && !socketClient.isLive();
    if (isUnheard && known && !isTradeClosed(known.trade.status)) yield* refreshTrade(ref);
  }
}

export function* handleTradeUpdated({ trade_with_role: news }: SocketMessage<{ trade_with_role: TradeWithRole }>) {
  const { trade, fiat_token_withdrawal: withdrawal } = news;
  const known = yield* select(selectTradeByRefValue(trade.ref));
  const isOwnWithdrawal = withdrawal?.user_id === (yield* select(selectUserId));

  // This trade is over, but the withdrawal that it was to pay out goes on: that is what the user waits for.
  if (withdrawal?.status === 'awaiting' && trade.status === 'cancelled_automatically' && isOwnWithdrawal) {
    yield* put(stateGo({ type: 'root.fiatWithdrawalDetails', payload: { id: withdrawal.id } }));
    return;
  }

  if (trade.status !== known?.trade?.status && isTradeClosed(trade.status)) {
    sendEventLog('p2p_taker_complete_p2p_transaction', {
      payment_method: trade.offer_data?.payment_method,
      coin_name: trade.coin_currency.toUpperCase(),
      unit: trade.currency.toUpperCase(),
      status: trade.status,
      source: trade.source,
    });
  }
  yield* keepTrade({ ...news, ...now(), ref: trade.ref });
}
