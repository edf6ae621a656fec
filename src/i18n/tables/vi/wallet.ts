/*
 * An empty table: no wallet key has a Vietnamese text here.
 */
import type { wallet as english } from '../en/wallet';
import type { Translated } from '../table';

export const wallet: Translated<typeof english> = {};
