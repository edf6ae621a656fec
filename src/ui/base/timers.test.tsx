/*
 * Checks the countdown and countup components against a faked clock that stands still until a test
 * moves it. `wait` moves clock and timers together, inside act so that the drawing has settled
 * before it is looked at. Setting the system time moves the clock alone, as a sleep does.
 */
import { act, render, screen } from '@testing-library/react-native';
import { CountupTimer } from '../classic/CountupTimer';
import { CountdownTimer as KitTimer } from '../kit/CountdownTimer';
import { CountdownTimer } from '../shared/CountdownTimer';

beforeEach(() => jest.useFakeTimers({ now: 1_800_000_000_000 }));
afterEach(() => jest.useRealTimers());
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const seconds = () => Date.now() / 1000;

// 899.5 s are expected rounded up, as 15:00, and 899 s as 14:59. A sleep of 600 s and one more
// second leave 298 s, which is 04:58.
test('a countdown ends at its deadline, once, also after a sleep in the background', () => {
  const onComplete = jest.fn();
  const ticks: number[] = [];
  render(<CountdownTimer initialTimeRemaining={899_500} onComplete={onComplete} onTick={left => ticks.push(left)} />);
  expect(screen.getByText('15:00')).toBeOnTheScreen();
  wait(500);
  expect(screen.getByText('14:59')).toBeOnTheScreen();

  jest.setSystemTime(Date.now() + 600_000); // the timers slept, the clock did not
  wait(1000);
  expect(screen.getByText('04:58')).toBeOnTheScreen();

  wait(298_000);
  expect(screen.getByText('00:00')).toBeOnTheScreen();
  wait(10_000);
  expect(onComplete).toHaveBeenCalledTimes(1);
  // Sorted from high to low the list must equal itself: what is left never grows between ticks.
  expect(ticks).toEqual([...ticks].sort((a, b) => b - a));
});

test('a countdown that left the screen calls nobody', () => {
  const onComplete = jest.fn();
  render(<CountdownTimer initialTimeRemaining={2000} onComplete={onComplete} />).unmount();
  wait(5000);
  expect(onComplete).not.toHaveBeenCalled();
});

// The second row goes past a day: of 25 hours, the expected text holds the one beyond 24.
test.each([
  [90, '00:01:30', '00:01:31'],
  [25 * 3600, '01:00:00', '01:00:01'],
])('%i seconds ago is %s, and a second later %s', (ago, now, later) => {
  render(<CountupTimer startTime={seconds() - ago} />);
  expect(screen.getByText(now)).toBeOnTheScreen();
  wait(1000);
  expect(screen.getByText(later)).toBeOnTheScreen();
});

test('the kit counts seconds down and up, or stands still', () => {
  render(
    <>
      <KitTimer testID="down" time={60} autoStart />
      <KitTimer testID="up" time={60} isCountUp autoStart />
      <KitTimer testID="still" time={60} autoStart={false} />
    </>,
  );
  wait(3000);
  expect(['down', 'up', 'still'].map(id => screen.getByTestId(id).props.children)).toEqual(['00:57', '01:03', '01:00']);
});
