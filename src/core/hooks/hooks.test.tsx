/*
 * Runs the hooks in one small component on fake timers, with a mocked sight module that the test
 * switches by hand.
 */
import { render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useIntervalEffect, usePrevious, useUpdate } from '.';

/**
 * Jest lifts the mock above the imports and lets its factory use outer variables only if their
 * names start with "mock".
 */
let mockIsInSight = true;
let mockTell = () => {};
jest.mock('@/platform/sight', () => ({
  isInSight: () => mockIsInSight,
  listenSight(tell: () => void) {
    mockTell = tell;
    return () => {};
  },
}));
const turn = (isInSight: boolean) => {
  mockIsInSight = isInSight;
  mockTell();
};

test('hooks see what changed, and timers rest while nobody looks and end with their component', () => {
  jest.useFakeTimers();
  const updated = jest.fn();
  const ticked = jest.fn();
  function Price({ value }: { value: number }) {
    const previous = usePrevious(value);
    useUpdate(() => updated(value), [value]);
    useIntervalEffect(() => ticked(value), { interval: 1000, leading: true });
    return <Text>{`${previous} → ${value}`}</Text>;
  }
  const screen = render(<Price value={1} />);
  expect(updated).not.toHaveBeenCalled();
  screen.rerender(<Price value={2} />);
  expect(screen.getByText('1 → 2')).toBeOnTheScreen();
  expect(updated).toHaveBeenCalledWith(2);
  jest.advanceTimersByTime(2000);
  // The leading call gives 1; the ticks at 1000 and 2000 ms give 2, as the running timer calls the
  // latest callback.
  expect(ticked.mock.calls).toEqual([[1], [2], [2]]);

  turn(false);
  jest.advanceTimersByTime(5000);
  expect(ticked).toHaveBeenCalledTimes(3);
  turn(true);
  // Five ticks out of sight are made up by one call.
  expect(ticked).toHaveBeenCalledTimes(4);
  screen.unmount();
  jest.advanceTimersByTime(2000);
  expect(ticked).toHaveBeenCalledTimes(4);
  jest.useRealTimers();
});
