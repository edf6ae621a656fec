import type Big from 'big.js';
import { type Amount, exactly } from '@/core/amounts/decimals';

const YEAR = 31_536_000;
/** Far behind the last digit of every coin. Without an end, each second would add more digits. */
const DIGITS = 36;

/** What 1 has become after so many seconds, with interest on interest each second. */
export function growth(yearlyRate: Amount, seconds: number): Big {
  const one = exactly(1) as Big;
  let factor = one.plus((exactly(yearlyRate) ?? one.minus(1)).div(YEAR));
  let grown = one;
  for (let left = Math.max(0, Math.round(seconds)); left > 0; left = Math.floor(left / 2)) {
    if (left % 2 === 1) grown = grown.times(factor).round(DIGITS);
    factor = factor.times(factor).round(DIGITS);
  }
  return grown;
}
