/*
 * Defines the actions for loading an offer, updating it and blocking its owner. Loading and
 * blocking have their own success and error actions.
 */
import { action } from '@/core/store/action';
import type { OfferRecord } from '../records';

/**
 * 'LOAD_OFFER' becomes 'vantorix/OfferDetails/LOAD_OFFER'; the prefix keeps short names such as
 * UPDATE_ERROR apart from those of other modules.
 */
const type = (name: string) => `vantorix/OfferDetails/${name}`;

export const loadOffer = action<{ id: number | string; refreshingScreen?: string }>(type('LOAD_OFFER'));
export const loadOfferSuccess = action<OfferRecord>(type('LOAD_OFFER_SUCCESS'));
export const loadOfferError = action<{ status?: number }>(type('LOAD_OFFER_ERROR'));
export const updateOffer = action<OfferRecord>(type('UPDATE_OFFER'));

/** Blocks the offer's owner, or takes the block back. */
export const updateBlocking = action<{ username: string; value: boolean }>(type('UPDATE_BLOCKING'));
export const updateBlockingSuccess = action<boolean>(type('UPDATE_SUCCESS'));
export const updateBlockingError = action<unknown>(type('UPDATE_ERROR'));
