import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setLanguageCodeAction, setNetworkReachableAction } from './actions';
import { useWebViewRefresh } from './hooks';
import { NoInternetView } from './NoInternetView';
import { selectIsWebViewRefreshing } from './selectors';
import { makeShellStore } from './store';

test('the bar speaks the language of the market, changes with it, and goes with the trouble', () => {
  const { appStore } = makeShellStore();
  render(<NoInternetView />, { wrapper: ({ children }) => <Provider store={appStore}>{children}</Provider> });
  expect(screen.toJSON()).toBeNull();
  act(() => void appStore.dispatch(setNetworkReachableAction(false)));
  screen.getByText('No internet connection');
  act(() => void appStore.dispatch(setLanguageCodeAction('vi')));
  screen.getByText('Không có kết nối internet');
  act(() => void appStore.dispatch(setLanguageCodeAction('km'))); // nobody has written that table yet
  screen.getByText('No internet connection');
  act(() => void appStore.dispatch(setNetworkReachableAction(true)));
  expect(screen.toJSON()).toBeNull();
});

test('a page that is being refreshed is not refreshed again', () => {
  const { appStore } = makeShellStore();
  const dispatch = jest.spyOn(appStore, 'dispatch');
  let refresh = () => {};
  const Page = () => {
    [, refresh] = useWebViewRefresh();
    return null;
  };
  render(<Page />, { wrapper: ({ children }) => <Provider store={appStore}>{children}</Provider> });
  act(() => refresh());
  act(() => refresh());
  expect(selectIsWebViewRefreshing(appStore.getState())).toBe(true);
  expect(dispatch).toHaveBeenCalledTimes(2);
});
