import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import type { Location } from '@/core/location/records';
import { selectUserMlmCertificated } from '@/core/session';
import { stateGo, useRouteLocation } from '@/navigation';
import { isNativeApp } from '@/platform/target';
import { Card } from '@/ui/kit/Card';
import { HeaderBackButton } from '@/ui/kit/HeaderBackButton';
import { Certificate } from '../lesson/done/Certificate';
import { selectLocationForGoingBack } from '../slice';
import { storePreviousLocation } from './actions';
import { CoursesContainer } from './CoursesContainer';
import { DistributorBenefitsIntro } from './DistributorBenefitsIntro';

/** Courses and their lessons lead back to this page: nobody came from there to begin with. */
const isOfTraining = ({ type }: Partial<Location>) => /^root\.mlm/.test(type ?? '');

/** The courses, and what people ask about the network. */
export function LearnAndEarnHome() {
  return (
    <View style={styles.page}>
      {!isNativeApp && <WayBack />}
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

/** Leads to the page from where somebody came to learn, however many lessons they have read since. */
function WayBack() {
  const dispatch = useDispatch();
  const { prev } = useRouteLocation();
  useEffect(() => {
    if (prev?.type && !isOfTraining(prev)) dispatch(storePreviousLocation(prev));
  }, [prev, dispatch]);
  const { type, payload, query } = useSelector(selectLocationForGoingBack);
  return type ? <HeaderBackButton onPress={() => void dispatch(stateGo({ type, payload, query }))} /> : null;
}

const styles = StyleSheet.create({ page: { gap: 12 } });
