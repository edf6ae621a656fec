import { act, screen } from '@testing-library/react-native';
import { setCurrentUser } from '@/core/session/actions';
import { currentUserSlice } from '@/core/session/slice';
import { renderApp } from '@/testing/renderApp';
import SettingsPage from '.';

test('closing the account is offered to who may, and to who has asked for it', () => {
  const { store } = renderApp(<SettingsPage />, { slices: [currentUserSlice] });
  expect(screen.queryByTestId('account-section')).not.toBeOnTheScreen();
  const become = (facts: object) =>
    act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh', ...facts })));

  become({ account_closeable: false, status: 'active' });
  expect(screen.getByRole('link', { name: 'Authenticator app' })).toBeOnTheScreen();
  expect(screen.queryByRole('link', { name: 'Close my account' })).not.toBeOnTheScreen();
  become({ account_closeable: false, status: 'suspended' });
  expect(screen.getByRole('link', { name: 'Close my account' })).toBeOnTheScreen();
  become({ account_closeable: true });
  expect(screen.getByRole('link', { name: 'Close my account' })).toBeOnTheScreen();
});
