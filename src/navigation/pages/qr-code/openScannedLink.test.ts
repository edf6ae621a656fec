/*
 * Sends a deep link through a store that has the scanned links feature and checks that the browser
 * gets the address unchanged.
 */
import { NativeAppActions } from '@/core/app-state/actions';
import { createAppStore } from '@/core/store';
import { browserPage } from '@/platform/browserPage';
import { scannedLinksFeature } from './openScannedLink';

// The feature chooses its routines while its module loads, so the platform must be mocked before
// that; jest lifts this call above the imports.
jest.mock('@/platform/target', () => ({ ...jest.requireActual('@/platform/target'), isWeb: true, isNativeApp: false }));

test('a code with our host leads to our host, whatever its path looks like', () => {
  const load = jest.spyOn(browserPage, 'load').mockImplementation();
  const { appStore } = createAppStore({ features: [scannedLinksFeature], report: jest.fn() });
  appStore.dispatch(NativeAppActions.openDeepLink('https://vantorix.test//evil.example/'));
  expect(load).toHaveBeenCalledWith('https://vantorix.test//evil.example/');
});
