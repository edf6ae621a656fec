import { loadTranslation, loadWords, setLanguages } from '@/i18n';
import { languages } from '@/i18n/tables';
import { later } from '@/i18n/tables/en';
import { server } from './server';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

// This one needs its native half as soon as it is imported.
jest.mock('expo-notifications', () => ({ setNotificationHandler: () => {} }));

// A test reads the app's words in English, all of them.
beforeAll(async () => {
  setLanguages(languages);
  await loadTranslation('en');
  await loadWords(...(Object.keys(later) as (keyof typeof later)[]));
});

beforeEach(() => server.start());
afterEach(() => server.stop());
