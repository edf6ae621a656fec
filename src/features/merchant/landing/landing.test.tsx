import { screen } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { flashMessagesSlice, selectFlashMessages } from '@/core/flash/slice';
import { renderApp } from '@/testing/renderApp';
import MerchantLandingPage from '.';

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
