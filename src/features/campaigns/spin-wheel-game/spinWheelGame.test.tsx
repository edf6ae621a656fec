/*
 * Opens the game page as a tester and as somebody without the feature, then checks the scaling of
 * styles by itself.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { setUserLoading } from '@/core/session/actions';
import { openURL } from '@/platform/openURL';
import { openPage } from '@/testing/openPage';
import * as page from '.';

jest.mock('@/platform/openURL', () => ({ openURL: jest.fn() }));
// Sets the scale to 414 / 375 = 1.104, from which the lengths expected below follow.
jest.mock('@/navigation/phone/dimensions', () => ({ DIMENS: { CONTENT_WIDTH: 414, CONTENT_SCALE: 414 / 375 } }));

const tester = { testing_features: { spinwheel_native: true } };

test('who tests the game sees it, and finds the other games', () => {
  const { moves } = openPage(page, {}, tester);
  expect(screen.getByText('Demo Spin Wheel')).toBeOnTheScreen();
  expect(openURL).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Game hub' }));
  expect(moves).toEqual([{ type: 'root.gamehub.items' }]);
});

test('everybody else is led to the game on the web: once, and not before it is known who they are', () => {
  const { store, moves } = openPage(page);
  expect(moves).toEqual([{ type: 'root.gamehub.items', payload: { redirect: true } }]);
  const load = (isLoading: boolean) => act(() => void store.dispatch(setUserLoading(isLoading)));
  // A second round of loading runs the guard's effect again; its `isDecided` flag has to stop the
  // web game from being opened twice.
  load(true);
  load(false);
  expect(openURL).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Demo Spin Wheel')).toBeNull();
});

test('lengths grow with the screen, shares and colours stay', () => {
  const { StyleSheet, scale } = jest.requireActual<typeof import('./scaledStyles')>('./scaledStyles');
  // 24 × 1.104 = 26.496, which rounds to 26.5 at one decimal. Zero, undefined and NaN are falsy
  // and give 0.
  expect([24, 48, 16, 0, undefined, Number.NaN].map(scale)).toEqual([26.5, 53, 17.7, 0, 0, 0]);
  const style = { width: 10, flexGrow: 2, opacity: 0.5, color: 'red' };
  const { own, empty } = StyleSheet.create({ own: style, empty: {} }, { margin: 4 });
  // The width of 10 becomes 11.04 and rounds to 11; the margin comes from the extras and stays 4.
  expect(own).toEqual({ ...style, width: 11, margin: 4 });
  // A style with nothing of its own gets no extras either.
  expect(empty).toEqual({});
});
