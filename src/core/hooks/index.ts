/** What React leaves out and screens need again and again: earlier values, timers, pauses in typing. */
import { type DependencyList, type EffectCallback, useCallback, useEffect, useRef, useState } from 'react';
import { isInSight, listenSight } from '@/platform/sight';

/** What the value was when the component was last drawn; absent the first time. */
export function usePrevious<Value>(value: Value): Value | undefined {
  const last = useRef<Value>(undefined);
  useEffect(() => {
    last.current = value;
  });
  return last.current;
}

/** Like `useEffect`, but not for the first values: only for changes. */
export function useUpdate(effect: EffectCallback, inputs: DependencyList) {
  const drawn = useRef(false);
  useEffect(() => {
    if (drawn.current) return effect();
    drawn.current = true;
  }, inputs);
}

interface Interval {
  /** In ms. */
  interval: number;
  /** Also calls once at once. */
  leading?: boolean;
  /** Anything that counts as no stops the timer. */
  shouldRunEffect?: unknown;
}

/**
 * Calls back again and again while the component is shown; changed inputs start the timer anew. Nobody needs that of an app
 * that is out of sight: it calls once when somebody looks again.
 */
export function useIntervalEffect(
  callback: () => void,
  { interval, leading = false, shouldRunEffect = true }: Interval,
  inputs: DependencyList = [],
) {
  const latest = useRef(callback);
  latest.current = callback;
  useEffect(() => {
    if (!shouldRunEffect) return;
    let isDue = false;
    const call = () => {
      isDue = !isInSight();
      if (!isDue) latest.current();
    };
    if (leading) latest.current();
    const timer = setInterval(call, interval);
    const stopListening = listenSight(() => isDue && call());
    return () => {
      clearInterval(timer);
      stopListening();
    };
  }, [interval, Boolean(shouldRunEffect), ...inputs]);
}

/** The same function, called once nobody has called it for `wait` ms, with the last arguments. Forgotten when the component goes. */
export function useDebounce<Args extends unknown[]>(callback: (...args: Args) => void, wait: number) {
  const latest = useRef(callback);
  latest.current = callback;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return useCallback(
    (...args: Args) => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => latest.current(...args), wait);
    },
    [wait],
  );
}

/** State that a context hands to the components below: all its values, and a way to change one of them. */
export function useContextState<Values extends object>(initial: Values) {
  const [values, setValues] = useState(initial);
  const updateKey = useCallback(
    <Key extends keyof Values>(key: Key, value: Values[Key]) => setValues(known => ({ ...known, [key]: value })),
    [],
  );
  return { values, updateKey };
}
