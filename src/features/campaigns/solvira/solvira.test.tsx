/*
 * Opens the whole campaign page and checks where its buttons lead. The first test works the wheel
 * on the website and then on a phone; the second follows the activity cards and the register
 * button.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import * as page from '.';

jest.mock('@/platform/target', () => ({ ...jest.requireActual('@/platform/target'), isNativeApp: true, isWeb: false }));
/**
 * Changes the mocked module in place, so components that read `isNativeApp` while rendering see
 * the new face. Call it before the page is opened.
 */
const runOn = (face: 'phone' | 'website') =>
  Object.assign(jest.requireMock('@/platform/target'), { isNativeApp: face === 'phone', isWeb: face === 'website' });

const banner = () => screen.getByRole('button', { name: 'Show the wheel' });

test('the wheel lies over the website’s page, as often as it is opened; phones have a page for it', async () => {
  runOn('website');
  server.answers('/api/v1/lucky_wheels/solvira', { has_turn: true });
  const { moves } = openPage(page, {}, {});
  // Twice, so that a wheel which could not be opened again after closing would be noticed.
  for (const _ of ['first', 'second']) {
    fireEvent.press(banner());
    expect(await screen.findByText('You have a turn today.')).toBeOnTheScreen();
    fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    expect(screen.queryByTestId('btn-spin-wheel')).toBeNull();
  }
  // The website opened the wheel without leaving the page.
  expect(moves).toEqual([]);
  screen.unmount();

  runOn('phone');
  const phone = openPage(page);
  fireEvent.press(banner());
  expect(phone.moves).toEqual([{ type: 'root.solviraSpinWheel' }]);
});

test('each activity leads to its post; only strangers are asked to register', () => {
  runOn('phone');
  const { moves } = openPage(page);
  for (const button of screen.getAllByRole('button', { name: 'Read how' })) fireEvent.press(button);
  expect(moves.map(({ payload }) => payload?.id)).toEqual([100430, 104522, 99275]);
  fireEvent.press(screen.getByRole('button', { name: /^Create account/ }));
  expect(moves.at(-1)).toMatchObject({ type: 'root.login', query: { utm_campaign: 'solvira' } });
  screen.unmount();

  // The third argument is the user; an empty one is enough to count as signed in.
  openPage(page, {}, {});
  expect(screen.queryByRole('button', { name: /^Create account/ })).toBeNull();
});
