import { View } from 'react-native';
import { H3 } from '@/ui/classic/H3';
import { Hr } from '@/ui/classic/Hr';
import { HtmlView } from '@/ui/classic/HtmlView';
import type { JobItem } from '../records';

/** Every job with all that there is to say about it: none has a page of its own. */
export const WholeJobs = ({ jobItems }: { jobItems: JobItem[] }) =>
  jobItems.map(({ id, job_title, job_detail }) => (
    <View key={id} testID="whole-job">
      <H3>{job_title}</H3>
      <HtmlView htmlString={job_detail} />
      <Hr />
    </View>
  ));
