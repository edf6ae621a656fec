import { action } from '@/core/store/action';
import type { AmmLimitOrderRequest, AmmOrderRequest, InstantOrderRequest, SwapOrder } from '../../orders/records';
import type { PriceTimeWindow, SwapPriceData } from './records';

const type = (name: string) => `vantorix/Swap/Create/${name}`;

/** Told how it went, for those who wait for it themselves. */
interface Outcome {
  afterSuccess?: (created: { swapRef: string }) => void;
  afterFailure?: (failure: { error: string }) => void;
}

/** Places a swap in the order books. The payloads are what the server is asked for. */
export const createSwap = action<InstantOrderRequest & Outcome>(type('CREATE_SWAP'));
/** Places a swap through the pools at their price. */
export const createSwapAmm = action<AmmOrderRequest & Outcome>(type('CREATE_SWAP_AMM'));
/** Places a swap that waits in the pools for the user's price. */
export const createSwapAmmLimit = action<AmmLimitOrderRequest & Outcome>(type('CREATE_SWAP_AMM_LIMIT'));
export const createSwapSuccess = action<{ swap: SwapOrder }>(type('CREATE_SWAP_SUCCESS'));
export const createSwapError = action<{ error: string }>(type('CREATE_SWAP_ERROR'));
/** Nothing more comes of this order: it is filled, or never will be. */
export const placedSwapEnded = action<{ swap: SwapOrder }>(type('PLACED_SWAP_ENDED'));
export const resetCreateSwapResult = action(type('RESET_CREATE_SWAP_RESULT'));

export const fetchPriceData = action<{ token0: string; token1: string; timeWindow: PriceTimeWindow }>(
  type('FETCH_PRICE_DATA'),
);
export const fetchPriceDataSuccess = action<{ priceData: SwapPriceData }>(type('FETCH_PRICE_DATA_SUCCESS'));
export const fetchPriceDataError = action(type('FETCH_PRICE_DATA_ERROR'));
