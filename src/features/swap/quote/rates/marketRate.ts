import { type Amount, divide } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import {
  calculateDestinationAmountBasedOnSourceAmount,
  calculateSourceAmountBasedOnDestinationAmount,
  type SwapPair,
} from '../engines';

interface Typed extends SwapPair {
  sourceAmount?: Amount | null;
  destinationAmount?: Amount | null;
  lastAmountInputName?: string;
}

const orOne = (amount: Amount | null | undefined) => (exactly(amount)?.gt(0) ? (amount as Amount) : 1);

/** The amount that was typed, or else one unit, with what the order books exchange it for. */
function probe({ sourceCoin, destinationCoin, lastAmountInputName, ...typed }: Typed) {
  const pair = { sourceCoin, destinationCoin, isNumber: true };
  if (lastAmountInputName === 'sourceAmount') {
    const sourceAmount = orOne(typed.sourceAmount);
    return {
      sourceAmount,
      destinationAmount: calculateDestinationAmountBasedOnSourceAmount({ ...pair, sourceAmount }),
    };
  }
  if (lastAmountInputName === 'destinationAmount') {
    const destinationAmount = orOne(typed.destinationAmount);
    return {
      destinationAmount,
      sourceAmount: calculateSourceAmountBasedOnDestinationAmount({ ...pair, destinationAmount }),
    };
  }
}

/** How much of the destination the order books give for one of the source, at the amount that was typed; else 0. */
export function calculateMarketSwapRate(typed: Typed) {
  const { sourceAmount, destinationAmount } = probe(typed) ?? {};
  return sourceAmount && destinationAmount ? divide(destinationAmount, sourceAmount) : 0;
}
