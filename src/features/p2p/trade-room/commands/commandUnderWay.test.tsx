/*
 * Moves a fake clock past the 4-second checks of CommandUnderWay, first with a question for a code
 * open and then without.
 */
import { act, render, screen } from '@testing-library/react-native';
import { proof } from '@/core/http';
import { CommandUnderWay } from './CommandUnderWay';

test('a late answer is told, but nobody who is asked for a code reads of a slow line', () => {
  jest.useFakeTimers();
  const later = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
  proof.isAsking = true;
  render(<CommandUnderWay isRunning />);
  later(30);
  expect(screen.queryByTestId('command-under-way')).toBeNull();
  proof.isAsking = false; // the code is on its way
  // Seven checks have passed by second 28; the next, at second 32, falls within these 5 and finds
  // no question open.
  later(5);
  expect(screen.getByTestId('command-under-way')).toBeOnTheScreen();
});
