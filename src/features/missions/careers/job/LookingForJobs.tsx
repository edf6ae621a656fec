/*
 * Offers up to three jobs besides the one being read. They come from the same slice as the careers
 * list, so a list already loaded is used again and only an absent or empty one is asked for.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { useLgScreen } from '@/ui/kit/config/screens';
import { DashedLine } from '@/ui/kit/DashedLine';
import { VText } from '@/ui/kit/VText';
import { loadJobItems } from '../actions';
import { JobCard } from '../JobCard';
import type { JobItem } from '../records';
import { jobItemsSlice } from '../slice';

const MOST = 3;

const Jobs = withLoading()(({ jobItems }: LoadedList & { jobItems: JobItem[] }) => {
  const isWide = useLgScreen();
  // With no other job the heading goes too, instead of standing over nothing.
  if (jobItems.length === 0) return null;
  return (
    <View style={styles.jobs}>
      <VText heading={2} type="h4">
        {translate('we_are_also_looking_for')}
      </VText>
      {isWide && <DashedLine />}
      {jobItems.map(job => (
        <JobCard key={job.id} job={job} />
      ))}
    </View>
  );
});

/** A few other jobs. Whoever comes from the list has them already. */
export function LookingForJobs({ besides }: { besides: JobItem }) {
  const dispatch = useDispatch();
  const { jobItems, loading, error } = useSelector(jobItemsSlice.select);
  // The job being read is taken out before the cut. With ids 1 to 5 and job 1 open this gives 2, 3
  // and 4; cutting first would leave only 2 and 3.
  const others = (jobItems ?? []).filter(({ id }) => id !== besides.id).slice(0, MOST);
  const onLoad = () => {
    if (!jobItems?.length) dispatch(loadJobItems());
  };
  return <Jobs {...{ loading, error, onLoad }} jobItems={others} />;
}

const styles = StyleSheet.create({ jobs: { gap: 16 } });
