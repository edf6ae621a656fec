import { put, select, take } from 'typed-redux-saga';
import { cacheFlashMessage } from '@/core/flash';
import { type ApiError, failureOf, postOnce } from '@/core/http';
import { selectLocationType } from '@/core/location';
import { locationChanged, stateGo } from '@/core/location/actions';
import { selectUserDocStatus } from '@/core/session';
import type { ActionOf } from '@/core/store';
import { isKycEligibleStatus } from '@/features/verification/isKycEligibleStatus';
import { loadOffer } from '../../offers/actions';
import { reloadMarket } from '../../offers/offers-list/actions';
import { tradePreparatorSlice } from '../../offers/prepared-trade';
import { cleanupPreparedTrade } from '../../offers/prepared-trade/actions';
import type { OpenTradeRequest } from '../records';
import { type createTrade, createTradeError, createTradeSuccess, setAmlRequireVerifiedDoc } from './actions';

/** Opens the prepared trade and leads to its page; or back to where it was described, with the reason. */
export function* onCreatingTrade({ payload: { paymentDetails } = {} }: ActionOf<typeof createTrade>) {
  const { pendingTrade: trade, pendingTradeOffer: offer, ...prepared } = yield* select(tradePreparatorSlice.select);
  if (!trade || !offer) {
    yield* put(createTradeError());
    return;
  }
  try {
    const request: OpenTradeRequest = {
      offer_id: offer.id,
      coin_amount: trade.coin_amount,
      fiat_amount: trade.fiat_amount,
      payment_details: paymentDetails,
      investment_id: trade.investment_id,
      tradable_type: trade.tradable_type,
      tradable_ref: trade.tradable_ref,
      buyer_sending_bank_name: trade.buyer_sending_bank_name,
      transfer_bank: trade.transfer_bank,
    };
    const { ref } = yield* postOnce<{ ref: string }>('/api/v1/trades', request);
    yield* put(createTradeSuccess({ ref }));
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
    // The phone still shows the offer, or the market, as it was: whoever tries again would be refused again.
    if (error.status) yield* put(type === 'root.offerDetails' ? loadOffer({ id: offer.id }) : reloadMarket());
    prepared.errorCallback?.(prepared.errorCallbackPayload);
    yield* forgetPreparedTrade();
  }
}

const isAboutDocuments = ({ error_code }: ApiError) => error_code === 'verified_documents_required';

/** Whoever goes back later must not open the same trade again. The page needs it until another one is there. */
function* forgetPreparedTrade() {
  while ((yield* select(selectLocationType)) === 'root.tradeCreate') yield* take(locationChanged);
  yield* put(cleanupPreparedTrade());
}
