/*
 * Gathers the sandbox's features for fiat money into one list.
 */
import { agency } from '../../agency';
import { deposits } from './deposits';
import { fiatSwitches } from './switches';
import { withdrawals } from './withdrawals';

export const fiat = [deposits, withdrawals, fiatSwitches, agency];
