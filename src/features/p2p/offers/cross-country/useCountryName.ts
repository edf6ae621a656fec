import { useServerEnv } from '@/core/env';

/** A country in the reader's words. */
export const useCountryName = (code = '') =>
  useServerEnv('country_names', {})[code.toLowerCase()] ?? code.toUpperCase();
