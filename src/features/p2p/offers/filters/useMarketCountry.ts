import { useServerEnv } from '@/core/env';
import { useLocationQuery, useLocationStateParams } from '@/navigation';
import { EVERYWHERE, isWorldMarket } from './marketTypes';

/** The country whose offers the page's address asks for; "global" is every one. */
export function useMarketCountry() {
  const { type, country } = useLocationStateParams() as Record<string, string | undefined>;
  const asked = useLocationQuery().country_code as string | undefined;
  const current = useServerEnv('current_country', '');
  return isWorldMarket(type) ? EVERYWHERE : (asked ?? country ?? current);
}
