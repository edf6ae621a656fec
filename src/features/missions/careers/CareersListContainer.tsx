/*
 * Loads the open positions and draws them by department in the newer design, or as whole jobs in
 * the older one. The container hands the slice's state and a load callback to Jobs, whose wrapper
 * deals with loading and errors around the drawing.
 */
import { useDispatch, useSelector } from 'react-redux';
import { selectAboutUsV2Enabled } from '@/core/env';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { useKeptArticle } from '@/platform/useKeptArticle';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { loadJobItems } from './actions';
import { groupedJobItemsByDepartment } from './lists';
import { JobsByDepartment } from './newer/JobsByDepartment';
import { WholeJobs } from './older/WholeJobs';
import type { JobItem } from './records';
import { jobItemsSlice } from './slice';

interface JobsProps extends LoadedList {
  jobItems: JobItem[] | null;
}

const Jobs = withLoading({ displayWhileLoading: false })(({ error, jobItems }: JobsProps) => {
  const isNewer = useSelector(selectAboutUsV2Enabled);
  // A list not yet loaded (null) and an empty one are treated alike. After an error this gives
  // false, which React draws as nothing, so a failed load does not claim that there are no jobs.
  if (!jobItems?.length) return !error && <EmptyBox title={translate('no_jobs_available')} />;
  return isNewer ? (
    <JobsByDepartment groups={groupedJobItemsByDepartment(jobItems)} />
  ) : (
    <WholeJobs jobItems={jobItems} />
  );
});

/** The jobs of the country that is open, asked for anew at each visit. */
export function CareersListContainer() {
  const dispatch = useDispatch();
  const list = useSelector(jobItemsSlice.select);
  useKeptArticle(list.loading);
  return <Jobs {...list} onLoad={() => void dispatch(loadJobItems())} />;
}
