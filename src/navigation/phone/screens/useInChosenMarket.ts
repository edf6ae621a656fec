import { useMemo, useState } from 'react';
import { useServerEnv } from '@/core/env';
import type { Location } from '@/core/location/records';

/** Whoever chooses another market sees it on every page that is open, not only on the next one. */
export function useInChosenMarket(location: Location): Location {
  const country = useServerEnv('current_country');
  const [before] = useState(country);
  return useMemo(
    () => (country === before ? location : { ...location, payload: { ...location.payload, country } }),
    [location, country, before],
  );
}
