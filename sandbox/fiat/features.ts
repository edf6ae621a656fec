/*
 * Puts the features for money of countries into one list.
 */
import { deposits } from './deposits';
import { fiatSwitches } from './switches';

export const fiat = [deposits, fiatSwitches];
