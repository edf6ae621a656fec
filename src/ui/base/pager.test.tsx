/*
 * Drives a three-page `Pager` with fake time, five seconds to a turn. Hovering, focusing, pausing
 * and playing follow one another in a single run, so the expected pages build on the steps before
 * them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Pager } from './Pager';

jest.mock('@/platform/motion', () => ({ isMotionWelcome: () => true }));
afterEach(() => jest.useRealTimers());

test('pages that turn by themselves wait for whoever reads them, and can be stopped', () => {
  jest.useFakeTimers();
  render(
    <Pager testID="pager" interval={5000} hasDots pages={['one', 'two', 'three'].map(word => <Text>{word}</Text>)} />,
  );
  const pager = screen.getByTestId('pager');
  // The test renderer measures nothing, so the width is handed in.
  fireEvent(screen.UNSAFE_getByProps({ horizontal: true }), 'layout', { nativeEvent: { layout: { width: 300 } } });
  /** The page that is shown when so many turns have had their time. */
  const after = (turns: number) => {
    // One `act` for each turn, so that React renders and runs its effects before the next turn's
    // time passes.
    for (let turn = 0; turn < turns; turn += 1) act(() => jest.advanceTimersByTime(5000));
    return screen.getAllByRole('button', { name: /\/3$/ }).findIndex(dot => dot.props['aria-current']) + 1;
  };
  expect(after(1)).toBe(2);

  for (const [begins, ends] of [
    ['pointerEnter', 'pointerLeave'],
    ['focus', 'blur'],
  ] as const) {
    fireEvent(pager, begins);
    expect(after(2)).toBe(2);
    fireEvent(pager, ends);
  }
  fireEvent.press(screen.getByRole('button', { name: 'Pause' }));
  expect(after(2)).toBe(2);
  fireEvent.press(screen.getByRole('button', { name: 'Play' }));
  expect(after(1)).toBe(3);
});
