/*
 * Checks the app-state selectors against a real store, and the hooks inside a small rendered
 * component. The store tests need no screen; the hook test drives a fake clock through first
 * render, update and unmount.
 */
import { render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { createAppStore } from '@/core/store';
import {
  selectCurrentRoute,
  selectIsScreenLoading,
  selectIsScreenRefreshing,
  useIntervalEffect,
  usePrevious,
  useUpdate,
} from '.';
import { NativeAppActions, ScreenRefreshActions } from './actions';
import { appStateFeature } from './feature';

const start = () => createAppStore({ features: [appStateFeature], report: console.error }).appStore;

test('a screen is loading until its data was asked for, whether or not it arrived', () => {
  const store = start();
  const { reload } = ScreenRefreshActions;
  store.dispatch(reload.request({ name: 'WALLET', type: 'refreshing' }));
  store.dispatch(reload.request({ name: 'OFFERS' }));
  // Success carries just the screen's name, while a request carries an object; it ends the loading
  // of that one screen.
  store.dispatch(reload.success('WALLET'));
  expect(selectIsScreenLoading(store.getState(), 'WALLET')).toBe(false);
  expect(selectIsScreenLoading(store.getState(), 'OFFERS')).toBe(true);
  expect(selectIsScreenRefreshing(store.getState(), 'OFFERS')).toBe(false);
});

test('there is no screen in front until the navigators say so', () => {
  const store = start();
  expect(selectCurrentRoute(store.getState())).toBeUndefined();
  store.dispatch(NativeAppActions.changeNavigationState.success({ name: 'WALLET' }));
  // Parameters left out of the action are read back as null, not undefined.
  expect(selectCurrentRoute(store.getState())).toEqual({ name: 'WALLET', params: null });
});

test('hooks see what changed, and timers end with their component', () => {
  // The clock must be faked before the first render, or the interval would start on the real one.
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
  // The leading tick reports 1 at the first render. The new value causes no tick by itself, but
  // the ticks at 1000 and 2000 ms both report 2, so the timer calls the newest callback. After
  // unmounting, the count stays at 3.
  expect(ticked.mock.calls).toEqual([[1], [2], [2]]);
  screen.unmount();
  jest.advanceTimersByTime(2000);
  expect(ticked).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});
