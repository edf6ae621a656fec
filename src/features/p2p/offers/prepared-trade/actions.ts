import type { RouteAction } from '@/core/location/records';
import { action } from '@/core/store/action';
import type { PreparedTrade } from '../../opening/records';
import type { OfferRecord } from '../records';

const type = (name: string) => `vantorix/TradePreparator/${name}`;

interface ErrorCallback {
  /** Told when the trade could not be opened. */
  errorCallback?: ((payload?: unknown) => void) | null;
  errorCallbackPayload?: unknown;
}

export interface TradePreparatorState extends ErrorCallback {
  pendingTrade: PreparedTrade | null;
  pendingTradeOffer: OfferRecord | null;
  /** Where the trade was described: the way back when it cannot be opened. */
  locationErrorRedirect: RouteAction | null;
}

/** Somebody wants to trade on this offer: keeps what they typed and leads to the steps that open the trade. */
export const prepareTrade = action<{ trade: PreparedTrade; offer: OfferRecord } & ErrorCallback>(type('PREPARE_TRADE'));
export const prepareTradeWithErrorRedirect = action<TradePreparatorState>(type('PREPARE_TRADE_WITH_ERROR_REDIRECT'));
/** Takes the place of the whole prepared trade: hand over the known fields too. */
export const updatePreparedTrade = action<PreparedTrade>(type('UPDATE_PREPARED_TRADE'));
export const cleanupPreparedTrade = action(type('CLEANUP_PREPARED_TRADE'));
