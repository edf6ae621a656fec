/*
 * Passes cookie calls on to the native module, which is looked up at each call, not on import.
 */
import { requireNativeModule } from 'expo';
import type { Cookies } from './records';

/** Our own module, in `modules/cookies`. */
const native = () => requireNativeModule<Cookies>('VantorixCookies');

export const cookies: Cookies = {
  set: (address, cookie) => native().set(address, cookie),
  get: address => native().get(address),
};
