/*
 * Checks how a source is added to an address, which slots filterBanner keeps on each system, and
 * how the list recovers after a refused request. The slot tests share one record, vary it through
 * shown and pick the system with on. System and server settings stay in force after they are set,
 * so the order of steps within a test matters.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { setAddressReader } from '@/navigation/deep-link';
import * as target from '@/platform/target';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { getUrlWithUtmSource } from './getUrlWithUtmSource';
import { bannersFeature, MobileBanners } from './index';
import { filterBanner } from './phone/filterBanner';
import type { BannerRecord } from './records';

// Swaps the module for a plain copy whose properties can be overwritten, which on needs in order
// to change the system.
jest.mock('@/platform/target', () => ({ __esModule: true, ...jest.requireActual('@/platform/target') }));

/** The app on this system. */
const on = (platformName: 'ios' | 'android') => Object.assign(target, { platformName, isIos: platformName === 'ios' });

/**
 * The first slot is for all systems, the second is empty, the third is for ios and the fourth for
 * android. Expected ids join the record's id and the ordinal, as in '7-first'.
 */
const record: BannerRecord = {
  id: 7,
  first_subtitle: '<b>Bring</b> a friend',
  first_link: 'https://vantorix.test/home/vn/gamehub',
  first_image_url: '/one.png',
  first_os_type: 'all',
  second_subtitle: '',
  second_link: '',
  second_image_url: '',
  second_os_type: 'all',
  third_subtitle: 'Only here',
  third_link: '',
  third_image_url: '/three.png',
  third_os_type: 'ios',
  fourth_subtitle: 'Swap',
  fourth_link: 'https://vantorix.test/swap/vn',
  fourth_image_url: '/four.png',
  fourth_os_type: 'android',
};
const shown = (changes: Partial<BannerRecord> = {}) => filterBanner({ ...record, ...changes }).map(({ id }) => id);

// The parameter begins a query with ? or joins an existing one with &. It must stand before the #,
// as a browser doesn't send the part after that to the server.
test.each([
  ['https://a.test/x', 'https://a.test/x?utm_source=here'],
  ['https://a.test/x?y=1', 'https://a.test/x?y=1&utm_source=here'],
  ['https://a.test/x#part', 'https://a.test/x?utm_source=here#part'],
])('the page behind %s learns where its visitor comes from', (address, told) =>
  expect(getUrlWithUtmSource(address, 'here')).toBe(told),
);

test('each phone shows the pictures that are meant for it, and an iPhone none that its store forbids', () => {
  // An address with 'gamehub' in it counts as the games page, any other as the swap form.
  setAddressReader(address => ({ type: address.includes('gamehub') ? 'root.gamehub.items' : 'root.swapForm' }));
  on('android');
  // The second slot is empty and the third is meant for ios, which leaves two.
  expect(shown()).toEqual(['7-first', '7-fourth']);
  on('ios');
  setEnvConfig({ serverEnv: { ios_banned_banner_keywords: 'casino,' } });
  expect(shown()).toEqual(['7-third']); // games are not published there
  // The link now holds the banned word, and the first picture was out already, so nothing is left.
  expect(shown({ third_link: 'https://a.test/casino' })).toEqual([]);
  // The same word in an address without a scheme doesn't remove the picture.
  expect(shown({ third_link: 'casino.test' })).toEqual(['7-third']);
  setEnvConfig({ serverEnv: { published_features: { gamehub_ios: true } } });
  // With the games published for ios, the first picture, which links to them, is back.
  expect(shown()).toEqual(['7-first', '7-third']);
  expect(shown({ third_link: 'https://a.test/lucky-draw' })).toEqual(['7-first']);
});

test('a picture that leads to a login is shown without using the login up', () => {
  on('ios');
  setEnvConfig({ serverEnv: {} });
  const link = 'https://vantorix.test/btc/vn/login/token';
  expect(shown({ first_link: link })).toContain('7-first');
  // The second call is the point of the test: had the first used the login up, the picture could
  // be missing now.
  expect(shown({ first_link: link })).toContain('7-first');
});

test('pictures that did not come are asked for again', async () => {
  on('android');
  setEnvConfig({ serverEnv: { country: 'vn', locale: 'en' } });
  server.refuses('/api/v1/banners', 'No pictures today.');
  renderApp(<MobileBanners />, bannersFeature);
  expect(await screen.findByText(/No pictures today/)).toBeOnTheScreen();
  // The answer has to be in place before the press, or the reload would be refused as well.
  server.answers('/api/v1/banners?country_code=vn&language=en', record);
  fireEvent.press(screen.getByText('Reload'));
  expect(await screen.findByLabelText('Bring a friend')).toBeOnTheScreen();
  // On android the first and fourth slots remain, which makes the total two.
  expect(screen.getByText('2/2')).toBeOnTheScreen();
});
