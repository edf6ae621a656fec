import type Big from 'big.js';
import { said } from '../../core/languages';
import { refuse } from '../../core/refuse';
import { Exact } from '../coins';

/** How much worse than the estimate a price may have become, where the user names nothing. */
const USUAL_TOLERANCE = 0.005;

/** The least that somebody accepts who was promised an amount. The tolerance is a fraction. */
export function leastOf(promised: Big.BigSource, tolerance: unknown = USUAL_TOLERANCE) {
  const part = Number(tolerance);
  if (!(part >= 0 && part <= 0.5)) refuse('Enter a valid slippage.', 'Vui lòng nhập độ trượt giá hợp lệ.');
  return new Exact(promised).times(new Exact(1).minus(part));
}

export const priceHasChanged = said(
  'The price has changed. Check the new amount and try again.',
  'Giá đã thay đổi. Hãy kiểm tra số tiền mới rồi thử lại.',
);
