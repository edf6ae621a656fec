import { type Amount, getCoinRatePrecision, getCounterCoinAndBaseCoin } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { maxSourcePrecision } from '../../engines';
import { isQuoteFor } from './isQuoteFor';
import type {
  SwapFormState,
  SwapInputErrors,
  SwapInputName,
  SwapInputValues,
  SwapPageState,
  SwapQuoteFigures,
} from './records';

/** "" empties a field; what is absent leaves it as it is. */
export function withValues(known: SwapInputValues, values: SwapInputValues = {}): SwapInputValues {
  const { sourceAmount, destinationAmount, limitPrice } = values;
  const given = Object.entries({ sourceAmount, destinationAmount, limitPrice }).filter(
    (entry): entry is [SwapInputName, Amount] => (entry[1] ?? null) !== null,
  );
  return { ...known, ...Object.fromEntries(given) };
}

/** An amount in the digits of its coin: what a field cannot show is not swapped either. */
export function inDigitsOf(coin: string | null, amount: Amount | undefined) {
  const digits = maxSourcePrecision({ sourceCoin: coin ?? '', destinationCoin: '' });
  const cut = exactly(amount)?.round(digits, 0);
  return !coin || !cut || cut.eq(amount ?? 0) ? amount : cut.toFixed();
}

/**
 * Other coins: the amount that was worked out for the last ones goes, and so does a price that names others. What the
 * user typed stays.
 */
function withPair(state: SwapFormState, sourceCoin: string | null, destinationCoin: string | null): SwapFormState {
  if (state.sourceCoin === sourceCoin && state.destinationCoin === destinationCoin) return state;
  const { lastAmountInputName: typed, inputValues, inputTouched } = state;
  const amount = inDigitsOf(typed === 'sourceAmount' ? sourceCoin : destinationCoin, inputValues[typed]);
  const next: SwapFormState = {
    ...state,
    sourceCoin,
    destinationCoin,
    quotedFor: undefined,
    inputValues: { [typed]: amount, limitPrice: inputValues.limitPrice },
  };
  if (!sourceCoin || !destinationCoin) return next;
  const { baseCoin, counterCoin } = getCounterCoinAndBaseCoin({ sourceCoin, destinationCoin });
  if (state.baseCoin === baseCoin && state.counterCoin === counterCoin) return next;
  return {
    ...next,
    baseCoin,
    counterCoin,
    coinPricePrecision: getCoinRatePrecision({ sourceCoin: baseCoin, destinationCoin: counterCoin }),
    inputValues: { [typed]: amount },
    inputTouched: { ...inputTouched, limitPrice: false },
  };
}

/** Nothing that is empty takes the place of something. A given source amount counts as typed: the other one follows. */
export function withStatus(state: SwapFormState, status: SwapPageState = {}): SwapFormState {
  const next = withPair(state, status.sourceCoin || state.sourceCoin, status.destinationCoin || state.destinationCoin);
  const { limitPrice } = next.inputValues;
  const isSourceGiven = (status.inputValues?.sourceAmount ?? null) !== null;
  return {
    ...next,
    orderType: status.orderType || state.orderType,
    tabStatus: status.tabStatus || state.tabStatus,
    backPage: status.backPage || state.backPage,
    lastAmountInputName: isSourceGiven ? 'sourceAmount' : state.lastAmountInputName,
    inputValues: withValues(isSourceGiven ? { limitPrice } : next.inputValues, status.inputValues),
  };
}

/** A quote for something else than what stands in the fields by now is too late. */
export function withQuote(state: SwapFormState, { inputValues, ...figures }: SwapQuoteFigures): SwapFormState {
  if (!isQuoteFor(state, figures.quotedFor)) return state;
  const { orderType, inputTouched, inputValues: known } = state;
  const isPriceOpen = orderType === 'limit' && !inputTouched.limitPrice && (known.limitPrice ?? null) === null;
  const marketPrice = isPriceOpen && figures.marketSwapRate ? exactly(figures.marketSwapRate)?.toFixed() : undefined;
  const limitPrice = inputValues.limitPrice ?? marketPrice;
  return { ...state, ...figures, inputValues: withValues(known, { ...inputValues, limitPrice }) };
}

/** The check of the amounts and that of the slippage tolerance each replace their own messages alone. */
export function withErrors({ inputErrors }: SwapFormState, errors: SwapInputErrors): SwapInputErrors {
  if ('slippageToleranceMessage' in errors) return { ...inputErrors, ...errors };
  const { slippageToleranceMessage, slippageToleranceType } = inputErrors;
  return { ...errors, slippageToleranceMessage, slippageToleranceType };
}
