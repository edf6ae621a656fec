/*
 * Defines the request for the box, which carries no payload, and its two outcomes, which the
 * routine puts and the slice stores.
 */
import { action } from '@/core/store/action';
import type { GiftBox } from './records';

const type = (name: string) => `vantorix/giftBox/${name}`;

export const fetchGiftBox = action(type('FETCH_GIFT_BOX'));
export const fetchGiftBoxSuccess = action<{ data: GiftBox }>(type('FETCH_GIFT_BOX_SUCCESS'));
export const fetchGiftBoxError = action<{ error: { message: string } }>(type('FETCH_GIFT_BOX_ERROR'));
