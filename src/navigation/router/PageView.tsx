import { useLayoutEffect, useRef } from 'react';
import type { PageProps } from '@/core/location/records';
import { useCurrentUserDetails } from '@/core/session';
import { translate } from '@/i18n';
import { restPresses } from '@/platform/pressRest';
import { Loading } from '@/ui/classic/Loading';
import { Guard } from '@/ui/shared/states/Guard';
import { PageMessage } from '../pages/PageMessage';
import type { PageLoad } from './usePage';

/** Draws a page, or what stands in its place while it is fetched and when it fails. */
export function PageView({ page: { module, failed, retry }, match, location }: PageProps & { page: PageLoad }) {
  const departures = useDepartures();
  // Its code may come later than the page was asked for.
  useLayoutEffect(restPresses, [module]);
  if (failed) return <NoPage onRetry={retry} />;
  if (!module) return <Loading />;
  return (
    <Guard key={departures} fallback={again => <NoPage onRetry={again} />}>
      <module.default match={match} location={location} />
    </Guard>
  );
}

/**
 * How many users have left while the page was open. It begins anew after each: what they typed, such as the account at
 * which they are paid, would else be sent in the name of whoever signs in next.
 */
function useDepartures() {
  const { currentUserId } = useCurrentUserDetails();
  const seen = useRef({ reader: currentUserId, departures: 0 });
  const { reader, departures } = seen.current;
  if (reader !== currentUserId)
    seen.current = { reader: currentUserId, departures: departures + (reader === undefined ? 0 : 1) };
  return seen.current.departures;
}

const NoPage = ({ onRetry }: { onRetry: () => void }) => (
  <PageMessage
    icon="refresh"
    text={translate('page_not_loaded')}
    button={{ title: translate('reload'), onPress: onRetry }}
  />
);
