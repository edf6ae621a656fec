/*
 * Checks which channels the community band offers by country and by the addresses in the settings,
 * read from the names on its icons.
 */
import { screen } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { settings } from '@/platform/settings';
import { renderApp } from '@/testing/renderApp';
import { CommunitySocialSection } from '.';

const names = () => screen.getAllByRole('img').map(icon => icon.props['aria-label']);

test('each country is led to its own channels, and to none that has no address', () => {
  const address = (name: string) => [name, `https://social.test/${name}`];
  const all = ['facebook', 'facebookAfrica', 'twitter', 'youtube', 'instagram', 'telegram', 'tiktok'];
  // All seven have an address here, yet Telegram is not expected: in South Africa Instagram takes
  // its place.
  settings.SOCIAL_URLS = JSON.stringify(Object.fromEntries(all.map(address)));
  setEnvConfig({ serverEnv: { current_country: 'za' } });
  const { unmount } = renderApp(<CommunitySocialSection />);
  expect(names()).toEqual(['Facebook', 'Twitter', 'YouTube', 'Instagram', 'TikTok']);
  unmount();

  // Two addresses are left, so Twitter, YouTube and TikTok drop out. Nobody is logged in, hence
  // the button to create an account.
  settings.SOCIAL_URLS = JSON.stringify(Object.fromEntries(['facebook', 'telegram'].map(address)));
  setEnvConfig({ serverEnv: { current_country: 'vn' } });
  renderApp(<CommunitySocialSection />);
  expect(names()).toEqual(['Facebook', 'Telegram']);
  expect(screen.getByRole('button', { name: 'Create account' })).toBeOnTheScreen();
});
