/*
 * Finds the wording for an amount that gets no quote. `advice` takes the side that was typed last,
 * first holds it against the least that may be swapped, then calculates smaller and smaller
 * amounts until one yields something. If none does, it says only that there is no price.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { type Amount, exactly } from '@/core/amounts/decimals';
import { formatUniAmount } from '@/core/amounts/formatAmount';
import { selectServerEnv } from '@/core/env';
import { getState, type RootState } from '@/core/store';
import { translate } from '@/i18n';
import { Message } from '@/ui/classic/Message';
import { maxSourcePrecision } from '../../engines';
import { marketNow } from '../../hooks';
import { recalculateDestinationAmount, recalculateSourceAmount } from '../../rates';
import { selectQuoteInput } from '../state/quoteInput';
import { selectUsdtValue } from '../state/routines/sourceAmountError';
import { selectSwapFormState } from '../state/selectors';

/** Half of an amount, and half of that: after so many of them nobody takes anything. */
const HALVES = 12;

const shown = (amount: Amount, coin: string) =>
  formatUniAmount(amount, coin, { unitFormat: 'unit', stripInsignificantZeros: true });

/** Why nobody is promised anything for what was typed, and which amount would do. */
export const AmountThatWorks = () => {
  const { inputValues, lastAmountInputName } = useSelector(selectSwapFormState);
  const typed = inputValues[lastAmountInputName];
  // Up to twelve quotes are calculated in here, so it runs again for another amount or side, but
  // not with every move of the market.
  const message = useMemo(() => advice(getState()), [typed, lastAmountInputName]);
  return <Message type="warning" message={message} />;
};

function advice(state: RootState) {
  const input = selectQuoteInput(state);
  const isPaid = input?.lastAmountInputName !== 'destinationAmount';
  const typed = exactly(input?.[isPaid ? 'sourceAmount' : 'destinationAmount']);
  if (!input || !typed?.gt(0) || input.orderType === 'limit') return translate('swap_no_price');

  const coin = isPaid ? input.sourceCoin : input.destinationCoin;
  const price = selectUsdtValue(state, coin, 1);
  const digits = maxSourcePrecision({ sourceCoin: coin, destinationCoin: '' });
  // A minimum of 5 at a price of 2 gives 2.5 coins. Without a price this is false and the check is
  // skipped, which also avoids dividing by zero.
  const least = price > 0 && exactly(selectServerEnv(state, 'swap_min_usdt_value') || 0.1)?.div(price);
  // Shown rounded up (mode 3): 0.0123 at two digits reads 0.02, since 0.01 would again be too
  // little.
  if (least && typed.lt(least))
    return translate('swap_least', { amount: shown(least.round(digits, 3).toFixed(), coin) });

  // Spread after `input`, the market's present values replace any of the same name in it.
  const quote = (amount: string) =>
    isPaid
      ? recalculateDestinationAmount({ ...input, ...marketNow(), sourceAmount: amount }).inputValues.destinationAmount
      : recalculateSourceAmount({ ...input, ...marketNow(), destinationAmount: amount }).inputValues.sourceAmount;
  // The full amount has already failed, so 100 is tried as 50, 25, 12 and 6.2. The halving goes on
  // from the uncut part, so the cuts do not add up. The first that works is named; the true limit
  // may lie anywhere up to the step before.
  for (let part = typed.div(2), times = 0; times < HALVES; part = part.div(2), times += 1) {
    const amount = exactly(part.toPrecision(2, 0))?.round(digits, 0).toFixed() ?? '0';
    if (Number(quote(amount)) > 0) return translate('swap_most', { amount: shown(amount, coin) });
  }
  return translate('swap_no_price');
}
