import { useServerEnv } from '@/core/env';
import { useCurrentUser } from '@/core/session';

/** Where the reader's shop would be: in their own country, whichever market is open; for a stranger in that one. */
export function useMerchantCountry() {
  const market = useServerEnv('country', '');
  return useCurrentUser()?.country_code?.toLowerCase() || market;
}
