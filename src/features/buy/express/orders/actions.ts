/*
 * Declares the messages that the express order pages, their slices and their routines exchange. A
 * request for one order, for a page of past orders or for the recent ones is answered by its own
 * success action with the data, or by its own failed action with a string. Updates of a single
 * order travel apart from these requests.
 */
import type { PagingMeta } from '@/core/location/records';
import { action } from '@/core/store/action';
import type { AmmOrder } from '../records';

/**
 * The prefix is the same for the actions of the lists as for those of the detail, so the names
 * alone must keep them apart: LEAVE_ORDERS becomes vantorix/vantorixExpress/detail/LEAVE_ORDERS.
 */
const type = (name: string) => `vantorix/vantorixExpress/detail/${name}`;

/** The payload is the order's ref. */
export const getVantorixExpressOrderDetail = action<string>(type('GET_VANTORIX_EXPRESS_ORDER_DETAIL'));
export const getVantorixExpressOrderDetailSuccess = action<AmmOrder>(type('GET_VANTORIX_EXPRESS_ORDER_DETAIL_SUCCESS'));
/**
 * Carries the text to be shown, not the error that was caught.
 */
export const getVantorixExpressOrderDetailFailed = action<string>(type('GET_VANTORIX_EXPRESS_ORDER_DETAIL_FAILED'));

export const getVantorixExpressHistoricalOrders = action<{ page?: number; refreshingScreen?: string } | undefined>(
  type('GET_VANTORIX_EXPRESS_HISTORICAL_ORDERS'),
);
export const getVantorixExpressHistoricalOrdersSuccess = action<{ orders: AmmOrder[]; meta: PagingMeta }>(
  type('GET_VANTORIX_EXPRESS_HISTORICAL_ORDERS_SUCCESS'),
);
export const getVantorixExpressHistoricalOrdersFailed = action<string>(
  type('GET_VANTORIX_EXPRESS_HISTORICAL_ORDERS_FAILED'),
);

/** In the background nobody sees it working. */
export const getVantorixExpressRecentOrders = action<{ runInBackground?: boolean } | undefined>(
  type('GET_VANTORIX_EXPRESS_RECENT_ORDERS'),
);
export const getVantorixExpressRecentOrdersSuccess = action<AmmOrder[]>(
  type('GET_VANTORIX_EXPRESS_RECENT_ORDERS_SUCCESS'),
);
export const getVantorixExpressRecentOrdersFailed = action<string>(type('GET_VANTORIX_EXPRESS_RECENT_ORDERS_FAILED'));

export const followExpressOrders = action(type('FOLLOW_ORDERS'));
export const leaveExpressOrders = action(type('LEAVE_ORDERS'));
/** Something happened to one of the user's orders, of whatever source. */
export const updateExpressOrder = action<AmmOrder>(type('UPDATE_ORDER'));
