/*
 * Checks that choosing a language reaches both screen and state, with the real watcher, an app of
 * one text and a pretend server. Each test dispatches setLocale, which makes the watcher load the
 * server's settings; the answer, its delay or its absence decides how the change ends. The loaded
 * translation lives outside the store, so English is put back after each test.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { Fragment } from 'react';
import { Text } from 'react-native';
import { NativeAppActions } from '@/core/app-state/actions';
import { rootSlice, saveActiveDomain } from '@/core/env';
import { locationSlice } from '@/core/location';
import { setLocale } from '@/core/location/actions';
import type { Feature } from '@/core/store';
import { setToaster } from '@/core/toast';
import { loadTranslation, translate, useLanguage } from '@/i18n';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { watchNativeApp } from './routine';

const feature: Feature = { slices: [locationSlice, rootSlice], routines: { watchNativeApp } };
const CloseButton = () => <Text>{translate('close')}</Text>;
/**
 * CloseButton does not follow the language by itself. App does, and a new key makes React mount
 * everything below it anew, so translate runs again.
 */
function App() {
  const language = useLanguage();
  return (
    <Fragment key={language}>
      <CloseButton />
    </Fragment>
  );
}

beforeEach(() => saveActiveDomain('https://exchange.test'));
afterEach(() => loadTranslation('en'));

test('every text changes as soon as another language is chosen', async () => {
  server.answers('/frontend-api/betakiro/env-config', { serverEnv: { current_country: 'vn' } });
  const { store } = renderApp(<App />, feature);
  await screen.findByText('Close');

  act(() => void store.dispatch(setLocale('vi')));

  // Every text of the language is read for the first time here.
  await screen.findByText('Đóng', {}, { timeout: 15_000 });
  await waitFor(() => expect(locationSlice.select(store.getState()).payload.appLanguage).toBe('vi'));
}, 20_000);

test('a slow answer changes the language, and nobody is told that it could not be changed', async () => {
  const notice = jest.fn();
  setToaster({ show: notice, hide: () => {} });
  // 2.5 seconds lie well within the 30 that a chosen change is given, so the branch that tells of
  // a failure is not entered.
  server.answers('/frontend-api/betakiro/env-config', { serverEnv: { current_country: 'vn' } }, { delay: 2500 });
  const { store } = renderApp(<App />, feature);
  act(() => void store.dispatch(setLocale('vi')));
  await screen.findByText('Đóng', {}, { timeout: 12_000 });
  expect(notice).not.toHaveBeenCalled();
});

test('a change that fails is told and holds no link back', async () => {
  const notice = jest.fn();
  setToaster({ show: notice, hide: () => {} });
  server.isAway();
  const { store } = renderApp(<App />, feature);
  store.dispatch(NativeAppActions.renderCountryAndLocale({ locale: 'en' }));

  act(() => void store.dispatch(setLocale('vi')));
  expect(locationSlice.select(store.getState()).reloadCountryAndLocale).toBe(true);

  await waitFor(() => expect(notice).toHaveBeenCalled(), { timeout: 12_000 });
  // The handler puts renderCountryAndLocale({}) before it shows the notice, so the flag is down by
  // the time the notice is seen. The empty payload leaves 'en' in place.
  expect(locationSlice.select(store.getState())).toMatchObject({
    reloadCountryAndLocale: false,
    payload: { appLanguage: 'en' },
  });
  expect(screen.getByText('Close')).toBeOnTheScreen();
});
