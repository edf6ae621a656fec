/*
 * Holds no texts; a key added to the English table becomes required here.
 */
import type { account as english } from '../en/account';
import type { Translated } from '../table';

export const account: Translated<typeof english> = {};
