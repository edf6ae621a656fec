/*
 * Checks which settings are offered to which user, and where the title of a setting appears. Both
 * tests render real components and give them the slices they read; the first changes the user in
 * the store and looks at the links again after each change.
 */
import { act, screen } from '@testing-library/react-native';
import { pageTitleSlice, selectPageTitle } from '@/core/env';
import { setCurrentUser } from '@/core/session/actions';
import { currentUserSlice } from '@/core/session/slice';
import { renderApp } from '@/testing/renderApp';
import SettingsPage from '.';
import { SettingsLayout } from './SettingsLayout';

test('closing the account is offered to who may, and to who has asked for it', () => {
  const { store } = renderApp(<SettingsPage />, { slices: [currentUserSlice] });
  // Without a user there are no sections at all.
  expect(screen.queryByTestId('account-section')).not.toBeOnTheScreen();
  const become = (facts: object) =>
    act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh', ...facts })));

  become({ account_closeable: false, status: 'active' });
  // Proves that the list is drawn, so the link missing below is really hidden and not just late.
  expect(screen.getByRole('link', { name: 'Authenticator app' })).toBeOnTheScreen();
  expect(screen.queryByRole('link', { name: 'Close my account' })).not.toBeOnTheScreen();
  // The flag still says no, so the link can only come from the status.
  become({ account_closeable: false, status: 'suspended' });
  expect(screen.getByRole('link', { name: 'Close my account' })).toBeOnTheScreen();
  become({ account_closeable: true });
  expect(screen.getByRole('link', { name: 'Close my account' })).toBeOnTheScreen();
});

test("the phone's header says which setting is open, and the page does not repeat it", () => {
  const { store } = renderApp(<SettingsLayout title="Blocked traders" isOn />, {
    slices: [currentUserSlice, pageTitleSlice],
  });
  // The title goes to the store for the header to read; that is why it must be absent from the
  // page's own text below.
  expect(selectPageTitle(store.getState())).toBe('Blocked traders');
  expect(screen.getByText('On')).toBeOnTheScreen();
  expect(screen.queryByText('Blocked traders')).toBeNull();
});
