import { exactly } from '@/core/amounts/decimals';
import { decodeE18 } from './fixedPoint';

const rounded = (rounding: 0 | 3) => (amount: bigint, decimals: number) =>
  exactly(decodeE18(amount))?.toFixed(decimals, rounding) ?? '0';

/** Nobody is promised more than there is, … */
export const roundedDown = rounded(0);
/** … nor asked for too little. */
export const roundedUp = rounded(3);
