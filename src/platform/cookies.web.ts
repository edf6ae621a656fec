/*
 * In a browser, setting a cookie does nothing and reading gives an empty text.
 */
import type { Cookies } from './records';

export const cookies: Cookies = { set: async () => {}, get: async () => '' };
