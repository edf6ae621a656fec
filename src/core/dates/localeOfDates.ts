import { SERVER_ENV } from '../env/globals';

/** Everybody reads our calendar and our digits. By itself a date in Thai is in 2570, and one in Persian in 1405. */
export const localeOfDates = (language = SERVER_ENV.locale ?? 'en') => `${language}-u-ca-gregory-nu-latn`;
