/*
 * Lays out jobs that were already grouped by department, with a card for each job and a heading
 * where one is needed.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { JobCard } from '../JobCard';
import type { JobItem } from '../records';

/** What belongs to no department needs a name only beside the others. */
export function JobsByDepartment({ groups }: { groups: Record<string, JobItem[]> }) {
  // The record's own key order decides the order of the departments; nothing is sorted here.
  const departments = Object.entries(groups);
  // A single nameless group gets no heading, but beside a group "Design" it is headed by the
  // careers_other_department text.
  return (
    <View style={styles.departments}>
      {departments.map(([department, jobs]) => (
        <View key={department} testID="job-department" style={styles.department}>
          {(department || departments.length > 1) && (
            <VText heading={2} type="h4">
              {department || translate('careers_other_department')}
            </VText>
          )}
          {jobs.map(job => (
            <JobCard key={job.id} job={job} />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ departments: { gap: 32 }, department: { gap: 12 } });
