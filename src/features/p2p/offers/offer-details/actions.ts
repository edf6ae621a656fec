import { action } from '@/core/store/action';
import type { OfferRecord } from '../records';

const type = (name: string) => `vantorix/OfferDetails/${name}`;

export const loadOffer = action<{ id: number | string; refreshingScreen?: string }>(type('LOAD_OFFER'));
export const loadOfferSuccess = action<OfferRecord>(type('LOAD_OFFER_SUCCESS'));
export const loadOfferError = action<{ status?: number }>(type('LOAD_OFFER_ERROR'));
export const updateOffer = action<OfferRecord>(type('UPDATE_OFFER'));

/** Blocks the offer's owner, or takes the block back. */
export const updateBlocking = action<{ username: string; value: boolean }>(type('UPDATE_BLOCKING'));
// Both say in `meta` whose block it was: by now another trader's offer may be open.
const ofOwner = (_: unknown, username: string) => ({ username });
export const updateBlockingSuccess = action(type('UPDATE_SUCCESS'), (value: boolean, _: string) => value, ofOwner);
export const updateBlockingError = action(type('UPDATE_ERROR'), (error: unknown, _: string) => error, ofOwner);
