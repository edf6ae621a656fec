/*
 * Draws one job as a card with its title, its short description and, where known, its terms. The
 * whole surface is the link, so nothing inside needs a press handler of its own.
 */
import { StyleSheet, View } from 'react-native';
import { usePageLink } from '@/core/location/pageLink';
import { Surface } from '@/ui/base/Surface';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import type { JobItem } from './records';
import { termOf } from './termOf';

/** A job in short. It leads to the page with the rest. */
export function JobCard({ job }: { job: JobItem }) {
  // The type and the salary may each be missing. One alone still gets the line of terms; without
  // both the line is left out, and with it the card's gap of 8.
  const { slug, job_title, description, job_type, salary_range } = job;
  const link = usePageLink({ type: 'root.careerDetails', payload: { mode: 'home', slug } });
  return (
    <Surface {...link} testID={`job-${slug}`} hoverColor={COLORS.violet40} style={styles.card}>
      <VText type="h6">{job_title}</VText>
      <VText color="text600">{description}</VText>
      {(job_type || salary_range) && (
        <View style={styles.terms}>
          {job_type && (
            <View style={styles.term}>
              <Icon name="clock" size={16} color="text500" />
              <VText type="l4">{termOf(job_type)}</VText>
            </View>
          )}
          {salary_range && <VText type="l4">{salary_range}</VText>}
        </View>
      )}
    </Surface>
  );
}

/**
 * The icon and its word share one term and stay together, while a narrow card may put the salary
 * on a line below.
 */
const styles = StyleSheet.create({
  card: { gap: 8, padding: 16, borderRadius: 4, backgroundColor: COLORS.white },
  terms: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 4 },
  term: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
