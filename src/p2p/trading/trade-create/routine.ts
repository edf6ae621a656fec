import { call, put, select, take } from 'typed-redux-saga';
import { cacheFlashMessage } from '@/core/flash';
import { type ApiError, askUntilAnswered, failureOf, get, mayHaveBeenDone, post } from '@/core/http';
import { selectLocationType } from '@/core/location';
import { locationChanged, stateGo } from '@/core/location/actions';
import { selectUserDocStatus } from '@/core/session';
import type { ActionOf } from '@/core/store';
import { isKycEligibleStatus } from '@/verification/isKycEligibleStatus';
import { loadOffer } from '../../offers/actions';
import type { TradeWithRole } from '../../trade-room/records';
import { selectTrade } from '../../trade-room/state';
import type { OpenTradeRequest } from '../records';
import { tradePreparatorSlice } from '../trade-preparator';
import { cleanupPreparedTrade } from '../trade-preparator/actions';
import { type createTrade, createTradeError, createTradeSuccess, setAmlRequireVerifiedDoc } from './actions';

/** Opens the prepared trade and leads to its page; or back to where it was described, with the reason. */
export function* onCreatingTrade({ payload: { paymentDetails } = {} }: ActionOf<typeof createTrade>) {
  const { pendingTrade: trade, pendingTradeOffer: offer, ...prepared } = yield* select(tradePreparatorSlice.select);
  if (!trade || !offer) {
    yield* put(createTradeError());
    return;
  }
  try {
    const ref = yield* openTrade({
      offer_id: offer.id,
      coin_amount: trade.coin_amount,
      fiat_amount: trade.fiat_amount,
      payment_details: paymentDetails,
      buyer_sending_bank_name: trade.buyer_sending_bank_name,
      transfer_bank: trade.transfer_bank,
    });
    yield* put(createTradeSuccess());
    yield* put(stateGo({ type: 'root.trade', payload: { ref, mode: offer.coin_currency, redirect: true } }));
    yield* forgetPreparedTrade();
  } catch (thrown) {
    const error = failureOf(thrown);
    yield* put(createTradeError());
    if (isAboutDocuments(error) && !isKycEligibleStatus(yield* select(selectUserDocStatus))) {
      yield* put(setAmlRequireVerifiedDoc()); // the page asks for them, then for the trade once more
      return;
    }
    cacheFlashMessage({ type: 'danger', text: error.message });
    const { type = 'root.landing', payload, query } = prepared.locationErrorRedirect ?? {};
    yield* put(stateGo({ type, payload: { ...payload, redirect: true }, query }));
    // The phone still shows the offer as it was.
    if (error.status === 404) yield* put(loadOffer({ id: offer.id }));
    prepared.errorCallback?.(prepared.errorCallbackPayload);
    yield* forgetPreparedTrade();
  }
}

/** Gives the new trade's ref. It may be open though the answer got lost: then it is looked for, not opened twice. */
function* openTrade(request: OpenTradeRequest) {
  try {
    return (yield* call(post<{ ref: string }>, '/api/v1/trades', request)).ref;
  } catch (error) {
    if (!mayHaveBeenDone(error)) throw error;
    const trades = yield* askUntilAnswered(askForActiveTrades);
    const known = yield* select(selectTrade);
    const opened = trades.find(
      ({ trade: { ref, offer_data, coin_amount } }) =>
        !known[ref] && // an earlier one of the same kind
        offer_data.id === request.offer_id &&
        Number(coin_amount) === Number(request.coin_amount),
    );
    if (!opened) throw error;
    return opened.trade.ref;
  }
}

function* askForActiveTrades(): Generator<unknown, TradeWithRole[]> {
  return (yield* call(get<{ trades: TradeWithRole[] }>, '/api/v2/trades', { tradeStatus: 'active' })).trades;
}

const isAboutDocuments = ({ error_code }: ApiError) => error_code === 'verified_documents_required';

/** Whoever goes back later must not open the same trade again. The page needs it until another one is there. */
function* forgetPreparedTrade() {
  while ((yield* select(selectLocationType)) === 'root.tradeCreate') yield* take(locationChanged);
  yield* put(cleanupPreparedTrade());
}
