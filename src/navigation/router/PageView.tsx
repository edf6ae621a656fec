import { useLayoutEffect } from 'react';
import type { PageProps } from '@/core/location/records';
import { translate } from '@/i18n';
import { restPresses } from '@/platform/pressRest';
import { Loading } from '@/ui/classic/Loading';
import { Guard } from '@/ui/shared/states/Guard';
import { PageMessage } from '../pages/PageMessage';
import type { PageLoad } from './usePage';

/** Draws a page, or what stands in its place while it is fetched and when it fails. */
export function PageView({ page: { module, failed, retry }, match, location }: PageProps & { page: PageLoad }) {
  // Its code may come later than the page was asked for.
  useLayoutEffect(restPresses, [module]);
  if (failed) return <NoPage onRetry={retry} />;
  if (!module) return <Loading />;
  return (
    <Guard fallback={again => <NoPage onRetry={again} />}>
      <module.default match={match} location={location} />
    </Guard>
  );
}

const NoPage = ({ onRetry }: { onRetry: () => void }) => (
  <PageMessage
    icon="refresh"
    text={translate('page_not_loaded')}
    button={{ title: translate('reload'), onPress: onRetry }}
  />
);
