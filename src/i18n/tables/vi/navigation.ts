/*
 * Holds no texts; a key added to the English table becomes required here.
 */
import type { navigation as english } from '../en/navigation';
import type { Translated } from '../table';

export const navigation: Translated<typeof english> = {};
