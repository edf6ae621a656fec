/*
 * Drives `later` with a loader that fails twice and then delivers, on fake timers, so the waits
 * between tries take no real time.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { later } from './later';

test('a piece whose code does not arrive is asked for again, and the rest of the page stays', async () => {
  jest.useFakeTimers();
  const load = jest
    .fn<Promise<() => React.ReactNode>, []>()
    .mockRejectedValueOnce(new Error('No connection'))
    .mockRejectedValueOnce(new Error('No connection'))
    .mockResolvedValue(() => <Text>Chat</Text>);
  const Piece = later(load, <Text>On its way</Text>);
  render(
    <>
      <Text>Pay here</Text>
      <Piece />
    </>,
  );
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(screen.getByText('Pay here')).toBeOnTheScreen();
  expect(screen.getByText('On its way')).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(screen.getByText('Chat')).toBeOnTheScreen();
  expect(load).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});
