import { translate } from '@/i18n/translate';
import type { Amount } from './decimals';
import { invalidAmount } from './typedAmounts';

/** What is wrong with a field that holds no amount: nothing was typed, or 0. */
export const noAmount = (typed: Amount | null | undefined) =>
  translate(invalidAmount(typed) ? 'input_required' : 'amount_above_zero');
