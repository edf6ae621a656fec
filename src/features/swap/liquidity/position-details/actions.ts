/*
 * Names the requests and events of a single position. The routine answers the requests and puts
 * the results, and the slice turns those into state.
 */
import { action } from '@/core/store/action';
import type { AmmPosition } from '../records';

const type = (name: string) => `vantorix/pool/amm-position-details/${name}`;

/** Each payload without a name is a position's ref. */
export const fetchAmmPosition = action<string>(type('FETCH_AMM_POSITION'));
export const fetchAmmPositionSuccess = action<{ ammPosition: AmmPosition }>(type('FETCH_AMM_POSITION_SUCCESS'));
export const fetchAmmPositionError = action<{ error: string }>(type('FETCH_AMM_POSITION_ERROR'));
/**
 * This and the next one start and end the following of live updates, which the routine hands to
 * keepFollowing.
 */
export const subscribeAmmPositionUpdates = action<string>(type('SUBSCRIBE_AMM_POSITION_UPDATES'));
export const unsubscribeAmmPositionUpdates = action<string>(type('UNSUBSCRIBE_AMM_POSITION_UPDATES'));
/**
 * Carries a whole position, not a change to one; the slice takes it only if the ref is that of the
 * position it holds.
 */
export const onUpdateAmmPosition = action<AmmPosition>(type('EVENT_UPDATE_AMM_POSITION'));
/** Takes everything out of the pool. */
export const removeAmmPosition = action<string>(type('REMOVE_AMM_POSITION'));
export const removeAmmPositionError = action<{ error: string }>(type('REMOVE_AMM_POSITION_ERROR'));
/** Pays out what the position has earned. */
export const harvestAmmPosition = action<string>(type('HARVEST_AMM_POSITION'));
/**
 * True before the request goes out, false only when it fails. After a success the mark is cleared
 * by a later update.
 */
export const harvestAmmPositionPending = action<boolean>(type('HARVEST_AMM_POSITION_PENDING'));
export const harvestAmmPositionError = action<{ error: string }>(type('HARVEST_AMM_POSITION_ERROR'));
