/*
 * Follows somebody through the end of maintenance: the page asks the server for its settings again
 * as time passes, and goes home once they say that the exchange is open. Faked timers make each
 * wait of 30 seconds instant.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { rootSlice, saveActiveDomain } from '@/core/env';
import { SERVER_ENV, setEnvConfig } from '@/core/env/globals';
import { stateGo } from '@/core/location/actions';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import MaintenancePage from './MaintenancePage';

test('whoever waits at the closed door is let in when it opens', async () => {
  await saveActiveDomain('https://exchange.test');
  jest.useFakeTimers();
  setEnvConfig({ serverEnv: { current_country: 'vn', locale: 'en', maintenance_mode: true } });
  const path = '/frontend-api/betakiro/env-config';
  // The first answer still has maintenance on, so the first wait must end without a move to
  // another page.
  server.answers(path, { serverEnv: SERVER_ENV });
  const { store } = renderApp(<MaintenancePage />, { slices: [rootSlice] });
  const put = jest.spyOn(store, 'dispatch');
  // The async form lets promises settle between timers, which a request started by a timer needs.
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  expect(screen.getByRole('heading')).toBeOnTheScreen();
  expect(put).not.toHaveBeenCalledWith(expect.objectContaining({ type: stateGo.type }));

  server.answers(path, { serverEnv: { ...SERVER_ENV, maintenance_mode: false } });
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  const home = stateGo({ type: 'root.landing', payload: { mode: 'home' } });
  // The move follows an answer of the server, so it is waited for, not expected at once.
  await waitFor(() => expect(put).toHaveBeenCalledWith(home));
  jest.useRealTimers();
});
