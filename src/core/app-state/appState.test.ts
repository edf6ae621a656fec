/*
 * Runs actions through a real store holding only the app-state feature, and reads the outcome with
 * its selectors. Each test starts a fresh store, so none depends on another.
 */
import { createAppStore } from '@/core/store';
import { selectCurrentRoute, selectIsScreenLoading, selectIsScreenRefreshing } from '.';
import { NativeAppActions, ScreenRefreshActions } from './actions';
import { appStateFeature } from './feature';

const start = () => createAppStore({ features: [appStateFeature], report: console.error }).appStore;

test('a screen is loading until its data was asked for, whether or not it arrived', () => {
  const store = start();
  const { reload } = ScreenRefreshActions;
  store.dispatch(reload.request({ name: 'WALLET', type: 'refreshing' }));
  // Without a `type` this is a plain load: OFFERS counts as loading but not as refreshing. The
  // success that follows names WALLET alone and must leave OFFERS as it is.
  store.dispatch(reload.request({ name: 'OFFERS' }));
  store.dispatch(reload.success('WALLET'));
  expect(selectIsScreenLoading(store.getState(), 'WALLET')).toBe(false);
  expect(selectIsScreenLoading(store.getState(), 'OFFERS')).toBe(true);
  expect(selectIsScreenRefreshing(store.getState(), 'OFFERS')).toBe(false);
});

test('there is no screen in front until the navigators say so', () => {
  const store = start();
  expect(selectCurrentRoute(store.getState())).toBeUndefined();
  store.dispatch(NativeAppActions.changeNavigationState.success({ name: 'WALLET' }));
  expect(selectCurrentRoute(store.getState())).toEqual({ name: 'WALLET', params: null });
});
