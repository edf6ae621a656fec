/*
 * Holds no texts; a key added to the English table becomes required here.
 */
import type { trading as english } from '../en/trading';
import type { Translated } from '../table';

export const trading: Translated<typeof english> = {};
