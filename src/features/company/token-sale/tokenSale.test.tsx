/*
 * Checks two things about the sale: when the router puts its page in place of the market, and
 * which step the page offers to which reader. Both tests render the page with a real store and
 * then change that store, so they also cover the switch while the page is open.
 */
import { act, screen } from '@testing-library/react-native';
import { rootSlice, updateServerEnvAction } from '@/core/env';
import { setEnvConfig } from '@/core/env/globals';
import { locationSlice } from '@/core/location';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { landingPage } from '@/navigation/router/landingPage';
import { renderApp } from '@/testing/renderApp';
import TokenSalePage from '.';

// The copy is a plain object, so the test can overwrite `isNativeApp` on it.
jest.mock('@/platform/target', () => ({ ...jest.requireActual('@/platform/target') }));
const target = jest.requireMock('@/platform/target');

test('while a token is sold, the market makes room for it on the website alone', () => {
  setEnvConfig({
    serverEnv: { current_country: 'vn' },
    coinCurrencyConfig: { coin_currencies: ['btc'], p2p_coins: ['btc'], coin_names: {}, not_coin_modes: ['home'] },
  });
  const { store } = renderApp(<TokenSalePage />, { slices: [rootSlice, locationSlice] }, sessionFeature);
  // The platform is set anew before each question, since the mocked object keeps its last value.
  const pageOn = (face: 'phone' | 'website', mode: string) => {
    target.isNativeApp = face === 'phone';
    return landingPage(mode, store.getState());
  };
  // Nothing is enabled yet, so this is the page that the sale replaces below.
  expect(pageOn('website', 'btc')).toBe('landing.market');
  act(() => void store.dispatch(updateServerEnvAction({ token_sale_enabled: true })));
  expect(pageOn('website', 'btc')).toBe('landing.tokenSale');
  // `home` is no coin, so the sale leaves it alone.
  expect(pageOn('website', 'home')).toBe('landing.home');
  expect(pageOn('phone', 'btc')).not.toBe('landing.tokenSale');
});

// In `stepOf` no user gives step 0, level 0 gives step 1 and level 2 gives step 2.
test.each([
  ['a stranger logs in', undefined, 'Đăng nhập'],
  ['a newcomer proves who they are', 0, 'Xác minh'],
  ['everybody else buys at the project', 2, 'Mở trang của dự án'],
])('%s first', (_, level, button) => {
  const { store } = renderApp(<TokenSalePage />, { slices: [rootSlice, locationSlice] }, sessionFeature);
  if (level !== undefined) act(() => void store.dispatch(setCurrentUser({ id: 1, username: 'linh', level })));
  // Only the card of the next step draws a button.
  expect(screen.getAllByRole('button')).toHaveLength(1);
  expect(screen.getByRole('button', { name: button })).toBeOnTheScreen();
});
