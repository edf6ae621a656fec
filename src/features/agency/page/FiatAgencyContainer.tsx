/*
 * Gathers what the agency page needs, namely the group from the route, the user and a setting for
 * the country, and asks for the offer statistics of that country.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { useCurrentUser } from '@/core/session';
import type { PageProps } from '@/navigation';
import { fetchPublicOffersStatistics } from './actions';
import { FiatAgencyView } from './FiatAgencyView';
import { groupNamed } from './groups';

/** The page of those who help others to deposit and withdraw the country's money. */
export function FiatAgencyContainer({ match }: Pick<PageProps, 'match'>) {
  const dispatch = useDispatch();
  const countryCode = useServerEnv('current_country', '');
  // A country that is not listed, or an unknown one (''), gives false.
  const hasNewLanding = useServerEnv('fiat_agency_new_landing_page_enabled')?.[countryCode] === true;
  // Asks again when the country changes; void keeps React from taking dispatch's result as a
  // cleanup.
  useEffect(() => void dispatch(fetchPublicOffersStatistics({ countryCode })), [dispatch, countryCode]);
  return (
    <FiatAgencyView
      group={groupNamed(match.params.fiatAgencyGroup)}
      currentUser={useCurrentUser()}
      hasNewLanding={hasNewLanding}
    />
  );
}
