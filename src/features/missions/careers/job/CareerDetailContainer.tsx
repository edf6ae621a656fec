/*
 * Shows the job whose slug is in the address, provided the newer design is on. JobPage gets the
 * job and the state of its load from useJob and passes them to the wrapped view, which has a
 * skeleton for the wait.
 */
import { useSelector } from 'react-redux';
import { selectAboutUsV2Enabled } from '@/core/env';
import type { PageProps } from '@/navigation';
import NotFoundPage from '@/navigation/pages/NotFoundPage';
import { Container } from '@/ui/base/Container';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { withSimpleLoading } from '@/ui/shared/withSimpleLoading';
import { CareerDetailView } from './CareerDetailView';
import { useJob } from './useJob';

/** Where the careers page shows every job in full, none has a page of its own. */
export const CareerDetailContainer = ({ match }: Pick<PageProps, 'match'>) =>
  useSelector(selectAboutUsV2Enabled) ? <JobPage slug={String(match.params.slug)} /> : <NotFoundPage />;

/**
 * Wrapped once, outside of any render: a new component at each render would be mounted afresh
 * every time.
 */
const Job = withSimpleLoading(CareerDetailView, { skeleton: <Skeleton rows={6} rowHeight={44} />, isPage: true });

function JobPage({ slug }: { slug: string }) {
  const { notFound, ...job } = useJob(slug);
  // Any other failure goes on to Job, with its error and the means to reload.
  if (notFound) return <NotFoundPage />;
  return (
    <Container testID="career-detail">
      <Job {...job} />
    </Container>
  );
}
