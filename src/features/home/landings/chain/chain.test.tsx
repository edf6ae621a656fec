/*
 * Checks that the page depends on the configured address: without one it says that it doesn't
 * exist, with one the introduction appears.
 */
import { screen } from '@testing-library/react-native';
import { settings } from '@/platform/settings';
import { renderApp } from '@/testing/renderApp';
import ChainPage from '.';

test("the chain's page is there where the address of its site is known", () => {
  // Read during rendering, so it is set before.
  settings.CHAIN_SITE_URL = '';
  renderApp(<ChainPage />);
  expect(screen.getByText("This page doesn't exist")).toBeOnTheScreen();
  screen.unmount();
  settings.CHAIN_SITE_URL = 'https://chain.test';
  renderApp(<ChainPage />);
  expect(screen.getByTestId('chain-introduction')).toBeOnTheScreen();
});
