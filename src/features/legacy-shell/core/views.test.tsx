/*
 * Draws `NoInternetView` once over a real shell store and checks that it follows the network state
 * and the language while it stays mounted.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setLanguageCodeAction, setNetworkReachableAction } from './actions';
import { NoInternetView } from './NoInternetView';
import { makeShellStore } from './store';

test('the bar speaks the language of the market, changes with it, and goes with the trouble', () => {
  const { appStore } = makeShellStore();
  render(<NoInternetView />, { wrapper: ({ children }) => <Provider store={appStore}>{children}</Provider> });
  // A fresh store does not count as offline, so nothing is drawn yet.
  expect(screen.toJSON()).toBeNull();
  act(() => void appStore.dispatch(setNetworkReachableAction(false)));
  // `getByText` throws when nothing matches, so the bare call is the check.
  screen.getByText('No internet connection');
  act(() => void appStore.dispatch(setLanguageCodeAction('vi')));
  screen.getByText('Không có kết nối internet');
  act(() => void appStore.dispatch(setLanguageCodeAction('km'))); // nobody has written that table yet
  screen.getByText('No internet connection');
  act(() => void appStore.dispatch(setNetworkReachableAction(true)));
  expect(screen.toJSON()).toBeNull();
});
