import { configure } from '@testing-library/react-native';
import { server } from './server';

// How long `findBy…` waits on a busy machine.
configure({ asyncUtilTimeout: 12_000 });

// React asks for the time thousands of times, and the preset's clock remembers each call.
performance.now = Date.now;

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

// Phones read no dates but those that the language itself writes; `parseMoment` reads the servers'.
const parseDate = Date.parse;
Date.parse = text => (/^\d{4}\//.test(text) ? Number.NaN : parseDate(text));

// These need their native half as soon as they are imported.
jest.mock('expo-notifications', () => {
  const listen = () => ({ remove: () => {} });
  return {
    setNotificationHandler: () => {},
    getPermissionsAsync: async () => ({ granted: true }),
    getDevicePushTokenAsync: async () => ({ data: 'push-token' }),
    getLastNotificationResponse: () => null,
    addPushTokenListener: listen,
    addNotificationReceivedListener: listen,
    addNotificationResponseReceivedListener: listen,
  };
});
jest.mock('@react-native-community/netinfo', () => ({ addEventListener: () => () => {} }));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: 'DateTimePicker',
  DateTimePickerAndroid: { open: () => {} },
}));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);

// Messages come when a test puts them, with `socketMessageReceived`.
jest.mock('@/core/socket/connection', () => ({
  afterFirstScreen: () => 0,
  openConnection: () => new Promise(() => {}),
}));

// The phone's fast list measures its rows, which have no size here.
jest.mock('@/platform/FastList', () => ({ FastList: require('react-native').FlatList }));

// Whatever a test chooses is a good picture.
jest.mock('@/platform/pictures', () => ({
  __esModule: true,
  lookAtPicture: async () => ({ width: 1200, height: 900, isDark: false }),
}));

// Nothing moves in a test.
jest.mock('@/platform/motion', () => ({ isMotionWelcome: () => false }));

// A test knows all addresses, and reads the app's words in English. They are loaded after the test file, which may replace
// modules.
beforeAll(async () => {
  const { joinRoutes, offerRoutes } = await import('@/navigation/routes');
  offerRoutes((await import('@/app/firstRoutes')).firstRoutes);
  joinRoutes((await import('@/app/laterRoutes')).laterRoutes);

  const { loadTranslation, loadWords, setLanguages } = await import('@/i18n');
  const { languages } = await import('@/words');
  const { later } = await import('@/words/en');
  setLanguages(languages);
  await loadTranslation('en');
  await loadWords(...(Object.keys(later) as (keyof typeof later)[]));
});

beforeEach(() => server.start());
afterEach(() => server.stop());
