/*
 * Puts the page together: the certificate for those who have it, the courses, then the questions.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { selectUserMlmCertificated } from '@/core/session';
import { Card } from '@/ui/kit/Card';
import { Certificate } from '../lesson/done/Certificate';
import { CoursesContainer } from './CoursesContainer';
import { DistributorBenefitsIntro } from './DistributorBenefitsIntro';

/** The courses, and what people ask about the network. */
export function LearnAndEarnHome() {
  // Both hooks are called inside the JSX, so they have to run at each render: putting useServerEnv
  // behind the certificate's condition would break React's order of hooks.
  return (
    <View style={styles.page}>
      {useSelector(selectUserMlmCertificated) && <Certificate />}
      <Card>
        <CoursesContainer />
      </Card>
      <Card>
        <DistributorBenefitsIntro lang={useServerEnv('locale')} />
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({ page: { gap: 12 } });
