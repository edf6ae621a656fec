/*
 * Holds no texts; a key added to the English table becomes required here.
 */
import type { offers as english } from '../en/offers';
import type { Translated } from '../table';

export const offers: Translated<typeof english> = {};
