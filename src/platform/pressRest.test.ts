/*
 * Plays presses and page changes by hand on a faked clock; the steps share state, so their order
 * counts.
 */
import { restArea, restPresses, tabArea } from './pressRest';

const isTaken = () => restArea.onStartShouldSetResponderCapture?.({} as never);

test('after a change of page no press gets through for a moment, unless a tab that is still there led to it', () => {
  jest.useFakeTimers();
  expect(isTaken()).toBe(false);
  restPresses();
  jest.advanceTimersByTime(599);
  expect(isTaken()).toBe(true);
  jest.advanceTimersByTime(1);
  expect(isTaken()).toBe(false);

  tabArea.onStartShouldSetResponderCapture?.({} as never);
  restPresses();
  // Asking also ends the tab's exception, so the next rest holds.
  expect(isTaken()).toBe(false);
  restPresses();
  expect(isTaken()).toBe(true);
  jest.useRealTimers();
});
