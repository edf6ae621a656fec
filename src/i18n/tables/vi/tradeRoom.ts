/*
 * Holds no texts; a key added to the English table becomes required here.
 */
import type { tradeRoom as english } from '../en/tradeRoom';
import type { Translated } from '../table';

export const tradeRoom: Translated<typeof english> = {};
