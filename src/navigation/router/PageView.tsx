import type { PageProps } from '@/core/location/records';
import { translate } from '@/i18n';
import { Loading } from '@/ui/components/Loading';
import { PageMessage } from '../pages/PageMessage';
import { PageGuard } from './PageGuard';
import type { PageLoad } from './usePage';

/** Draws a page, or what stands in its place while it is fetched and when it fails. */
export function PageView({ page: { module, failed, retry }, match, location }: PageProps & { page: PageLoad }) {
  if (failed) return <NoPage onRetry={retry} />;
  if (!module) return <Loading />;
  return (
    <PageGuard fallback={again => <NoPage onRetry={again} />}>
      <module.default match={match} location={location} />
    </PageGuard>
  );
}

const NoPage = ({ onRetry }: { onRetry: () => void }) => (
  <PageMessage
    icon="refresh"
    text={translate('page_not_loaded')}
    button={{ title: translate('reload'), onPress: onRetry }}
  />
);
