/*
 * Checks who is offered registration and who is warned that payments aren't available. Each test
 * sets the server environment first, then renders the page with the flash message slice in the
 * store. Where a user matters, the page waits behind useIsLoggedIn until setCurrentUser has been
 * dispatched.
 */
import { act, screen } from '@testing-library/react-native';
import { useSelector } from 'react-redux';
import { setEnvConfig } from '@/core/env/globals';
import { flashMessagesSlice, selectFlashMessages } from '@/core/flash/slice';
import { useIsLoggedIn } from '@/core/session';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import MerchantLandingPage from '.';

// One number serves both expectations: 0 warnings means 1 - 0 = 1 button, and 1 warning means
// none. With no country list at all, payments count as not offered.
test.each([
  [{ ng: true }, 0],
  [{ vn: true }, 1],
  [undefined, 1],
])('where payments are offered (%j) a business can register; elsewhere the page says so', (countries, warnings) => {
  setEnvConfig({ serverEnv: { country: 'ng', allow_payment_gateway_countries: countries } });
  const { store } = renderApp(<MerchantLandingPage />, { slices: [flashMessagesSlice] });
  expect(screen.queryAllByRole('button', { name: 'Become a merchant' })).toHaveLength(1 - warnings);
  expect(selectFlashMessages(store.getState())).toHaveLength(warnings);
});

// The user's own country wins over the market's: in the second row the market is vn, where
// payments are offered, yet the user from za is warned.
test.each([
  ['vn', 'za', 0],
  ['za', 'vn', 1],
])(
  'who lives in "%s" and has the market of "%s" open reads about their own country',
  (country_code, country, warnings) => {
    const country_names = { vn: 'Vietnam', za: 'South Africa' };
    setEnvConfig({ serverEnv: { country, country_names, allow_payment_gateway_countries: { vn: true } } });
    // Puts the stored messages on the screen as text, so that the country's name in them can be
    // searched for.
    const Warnings = () => useSelector(selectFlashMessages).map(({ message }) => message);
    const Page = () =>
      useIsLoggedIn() && (
        <>
          <MerchantLandingPage />
          <Warnings />
        </>
      );
    const { store } = renderApp(<Page />, sessionFeature, { slices: [flashMessagesSlice] });
    // Inside act, the render and the effects that follow the dispatch are done before the
    // expectations run.
    act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh', country_code })));
    expect(screen.queryAllByRole('button', { name: 'Become a merchant' })).toHaveLength(1 - warnings);
    expect(screen.queryAllByText(/isn't available in South Africa yet/)).toHaveLength(warnings);
  },
);

// Only ng is on the list while the market is za, so it is the 'charge' feature that keeps the
// messages empty.
test('whoever takes payments already is not told that they cannot', () => {
  setEnvConfig({ serverEnv: { country: 'za', allow_payment_gateway_countries: { ng: true } } });
  const Page = () => useIsLoggedIn() && <MerchantLandingPage />;
  const { store } = renderApp(<Page />, sessionFeature, { slices: [flashMessagesSlice] });
  const chidi = { id: 4, username: 'chidi', allowed_payment_gateway_features: ['charge'] };
  act(() => void store.dispatch(setCurrentUser(chidi)));
  expect(screen.getByRole('button', { name: 'Open your shop' })).toBeOnTheScreen();
  expect(selectFlashMessages(store.getState())).toHaveLength(0);
});
