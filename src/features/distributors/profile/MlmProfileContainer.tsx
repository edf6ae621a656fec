/*
 * Shows a distributor the figures of one month with their network below, and anybody else what
 * they would get. The address names the month: it goes into the request, is compared with the
 * month in the store, and reaches the picker and the list through `match`. An answer for another
 * month is treated as still loading, so its figures don't appear under the wrong heading.
 */
import { useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import type { RouteMatch } from '@/core/location/records';
import { selectUserId, selectUserMlmEnabled } from '@/core/session';
import { useMissedMessages } from '@/core/socket';
import { translate } from '@/i18n';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { VText } from '@/ui/kit/VText';
import { RootLink, Skeleton, withSimpleLoading } from '@/ui/shared';
import { BenefitsIntroduction } from '../BenefitsIntroduction';
import { DistributorBenefitsIntro } from '../learn-and-earn';
import { WithSide } from '../WithSide';
import { fetchMLMProfile } from './actions';
import { MlmProfileFields } from './fields/MlmProfileFields';
import { DirectDistributorsListContainer } from './lists/DirectDistributorsList';
import { MLMReferralView } from './MLMReferralView';
import { MlmMonthPickerContainer } from './MlmMonthPicker';
import { PendingTraining } from './PendingTraining';
import type { MlmProfile } from './records';
import { selectMlmProfile } from './slice';

const Fields = withSimpleLoading(MlmProfileFields, { skeleton: <Skeleton rows={6} /> });

/** The distributor's own month; for who is none yet, what they would get. */
export function MlmProfileContainer({ match }: { match: RouteMatch }) {
  const isDistributor = useSelector(selectUserMlmEnabled);
  return (
    <View style={styles.column}>
      {isDistributor ? <MlmProfileView match={match} /> : <BenefitsIntroduction />}
      <DistributorBenefitsIntro lang={useServerEnv('locale')} />
    </View>
  );
}

function MlmProfileView({ match }: { match: RouteMatch }) {
  const dispatch = useDispatch();
  const profileId = useSelector(selectUserId);
  const isInFront = useContext(FocusedContext);
  const { month } = match.params;
  const { profile, ...latest } = useSelector(selectMlmProfile);
  // The store holds one month: on the phone that may be the one of a page that lay above this one.
  const state = latest.month === month ? latest : { loading: true, loaded: false, error: null };
  // A covered page must not load: its answer would replace the month in the store that the page
  // above is showing. Without a user id nothing is sent either; the effect below runs again once
  // there is one.
  const load = () => void (isInFront && profileId !== undefined && dispatch(fetchMLMProfile({ profileId, month })));
  // `isInFront` belongs to the dependencies because of the shared store: if January was opened
  // above February, the store holds January when February comes back, and February has to be
  // loaded again.
  useEffect(load, [profileId, month, isInFront]);
  // Only what failed: loading anew would close what somebody has opened to read.
  useMissedMessages(() => void (state.error && load()));
  return (
    <WithSide side={<MLMReferralView />}>
      <PendingTraining />
      <MlmMonthPickerContainer match={match} />
      <Fields
        loading={state.loading}
        loaded={state.loaded}
        error={state.error}
        onReload={load}
        profile={profile as MlmProfile}
        month={month}
      />
      <View style={styles.head}>
        <VText type="h5" heading={2}>
          {translate('distributor_own_network')}
        </VText>
        <RootLink isTarget to={{ type: 'root.chatMessages' }}>
          {translate('chat')}
        </RootLink>
      </View>
      <DirectDistributorsListContainer match={match} />
    </WithSide>
  );
}

const styles = StyleSheet.create({
  column: { gap: 24 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
});
