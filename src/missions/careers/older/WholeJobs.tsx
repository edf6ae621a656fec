import { View } from 'react-native';
import { Hr } from '@/ui/atoms/Hr';
import { HtmlView } from '@/ui/atoms/HtmlView';
import { H3 } from '@/ui/components/H3';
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
