import { useSyncExternalStore } from 'react';
import { createExternalStore, selectExchangeRates, useRecentExchangeRates } from '@/core/market';
import { everyMoment } from '@/core/market/everyMoment';

/** The rates by which amounts were last worked out. */
const shown = createExternalStore('');
const look = () => {
  const now = JSON.stringify(selectExchangeRates());
  if (now !== shown.getState()) shown.setState(() => now);
};

let readers = 0;
let stopLooking: (() => void) | undefined;
const subscribe = (redraw: () => void) => {
  const leave = shown.subscribe(redraw);
  readers += 1;
  stopLooking ??= everyMoment(look);
  return () => {
    leave();
    readers -= 1;
    if (readers > 0) return;
    stopLooking?.();
    stopLooking = undefined;
  };
};

/**
 * Draws a component again when rates have moved. All that use it are drawn at one moment, so that a total is the sum of
 * what stands below it.
 */
export function useRatesMoment() {
  useRecentExchangeRates(); // the first rates are not waited for
  useSyncExternalStore(subscribe, shown.getState);
}
