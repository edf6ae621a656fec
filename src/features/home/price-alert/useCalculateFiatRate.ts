import { useDispatch, useSelector } from 'react-redux';
import { useDebounce, useIntervalEffect } from '@/core/hooks';
import { useExchangeRate } from '@/core/market';
import { isNativeApp, isTestEnv } from '@/platform/target';
import { calculateFiatRate } from './actions';
import { selectSelectedCoin, selectSelectedFiat } from './slice';

const IN_TESTS = isNativeApp ? 500 : 10;
/** In ms. */
export const TIME_INTERVAL_RECALCULATE = isTestEnv ? IN_TESTS : 5000;
const DEBOUNCE = isTestEnv ? 0 : 200;

/** Keeps the price fresh on which the form or, with `isForUSDTRate`, the list counts. */
export function useCalculateFiatRate({ isForUSDTRate }: { isForUSDTRate: boolean }) {
  const dispatch = useDispatch();
  const fiat = useSelector(selectSelectedFiat);
  const coin = useSelector(selectSelectedCoin);
  // The first rates may come after the page: nobody waits for the next round then.
  const isKnown = useExchangeRate(isForUSDTRate ? 'usdt' : coin) !== undefined;
  const calculate = useDebounce(
    (wanted: Parameters<typeof calculateFiatRate>[0]) => void dispatch(calculateFiatRate(wanted)),
    DEBOUNCE,
  );
  useIntervalEffect(
    () => calculate({ coin, isForUSDTRate }),
    { interval: TIME_INTERVAL_RECALCULATE, leading: true, shouldRunEffect: fiat || coin },
    [coin, fiat, isForUSDTRate, isKnown],
  );
}
