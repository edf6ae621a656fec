import type { Amount } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import type { OrderBooks, SwapPair, TestingFeatures } from '../engines';
import type { SwapAmountName, SwapInputValues, SwapOrderType, SwapQuoteFigures } from '../form/state/records';
import { limitOrderFigures } from './limitOrderFigures';
import { bookFigures, noFigures, poolFigures } from './marketOrderFigures';

/** The form as it stands, and the market that it is quoted in. */
export interface RecalculationInput extends SwapPair, SwapInputValues {
  orderType: SwapOrderType;
  lastAmountInputName?: SwapAmountName;
  baseCoin: string;
  counterCoin: string;
  showPriceBeforeFeeEnabled?: boolean;
  ammLimitOrderEnabled?: boolean;
  /** Whether the order books, and the pools, serve the pair. */
  absorbSwapAvailable?: boolean;
  ammSwapAvailable?: boolean;
  orderBooksMap?: OrderBooks;
  testingFeatures?: TestingFeatures;
  /** These only tell callers when to ask again: the engines read the live market themselves. */
  swapRoutes?: unknown;
  poolStates?: unknown;
}

/** The amount that is known, and the name of the one that is worked out from it. */
export interface Known {
  amount: Amount;
  wanted: SwapAmountName;
}

const plain = (amount: Amount | null | undefined) => {
  const exact = exactly(amount);
  return exact?.gt(0) ? exact.toFixed() : '';
};

function figuresOf(input: RecalculationInput, known: Known) {
  if (input.orderType === 'limit') return limitOrderFigures(input, known);
  if (input.ammSwapAvailable) return poolFigures(input, known);
  return input.absorbSwapAvailable ? bookFigures(input, known) : noFigures;
}

function recalculate(input: RecalculationInput, typed: SwapAmountName): SwapQuoteFigures {
  const { sourceCoin, destinationCoin, orderType } = input;
  const amount = input[typed] ?? '';
  const wanted = typed === 'sourceAmount' ? 'destinationAmount' : 'sourceAmount';
  const { amount: found, ...figures } = figuresOf(input, { amount, wanted });
  return {
    ...figures,
    quotedFor: {
      sourceCoin,
      destinationCoin,
      orderType,
      lastAmountInputName: typed,
      amount,
      limitPrice: orderType === 'limit' ? (input.limitPrice ?? '') : '',
    },
    inputValues: { [wanted]: plain(found) },
  };
}

/** What the typed source amount brings, with all that the form shows of the quote. */
export const recalculateDestinationAmount = (input: RecalculationInput) => recalculate(input, 'sourceAmount');
/** What the typed destination amount costs, with all that the form shows of the quote. */
export const recalculateSourceAmount = (input: RecalculationInput) => recalculate(input, 'destinationAmount');
