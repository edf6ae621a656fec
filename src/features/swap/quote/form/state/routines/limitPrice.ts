/*
 * Fills in a limit price from the pools as long as the user has not touched that field. It reads
 * the form and the order books, asks the AMM engine for a rate, turns that into a price between
 * base and counter coin, and puts it as an input value, which also starts a validation.
 */
import { put, select } from 'typed-redux-saga';
import { exactly, withPrecision } from '@/core/amounts/decimals';
import { EventPool } from '@/core/market';
import { selectTestingFeatures } from '@/core/session';
import { calculateDestinationDataAmm } from '../../../engines';
import { selectCalculatedLimitSwapRate } from '../../../rates';
import { setSwapFormInputValues } from '../actions';
import { selectSwapFormState } from '../selectors';

/** Names the market's price for whoever named none. A price of their own is never overwritten. */
export function* handleUpdateLimitSwapRate() {
  const form = yield* select(selectSwapFormState);
  const { sourceCoin, destinationCoin, baseCoin, counterCoin, orderType, inputTouched, coinPricePrecision } = form;
  if (inputTouched.limitPrice || orderType !== 'limit') return;
  if (!sourceCoin || !destinationCoin || !baseCoin || !counterCoin) return;

  const { states: orderBooksMap, hasAll } = EventPool.orderBooks.getState();
  if (!hasAll) return; // the price comes with the first quote

  const pair = { sourceCoin, destinationCoin };
  const { swapRate: ammSwapRate } = calculateDestinationDataAmm({
    ...pair,
    sourceAmount: '',
    orderBooksMap,
    testingFeatures: yield* select(selectTestingFeatures),
    feeIncluded: false,
  });
  const rate = yield* select(selectCalculatedLimitSwapRate, { ...pair, ammSwapRate, baseCoin, counterCoin });
  const limitPrice = Number.isFinite(rate) ? withPrecision(rate, coinPricePrecision) : 0;
  // The field is not marked as touched here, so the next request may replace this price. A rate
  // that is not finite became 0 above and puts nothing.
  if (limitPrice) yield* put(setSwapFormInputValues({ limitPrice: exactly(limitPrice)?.toFixed() }));
}
