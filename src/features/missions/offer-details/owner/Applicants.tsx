/*
 * Loads the applications to one offer and shows them in groups, or else a failure or a
 * placeholder. The list lives in the store, where the routine's answer and later updates arrive,
 * so this component only asks for it and reads it.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useMissedMessages } from '@/core/socket';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { loadApplications } from '../actions';
import { missionOfferApplications } from '../applicationsSlice';
import { ApplicantGroups } from './ApplicantGroups';

/** Who wants to do the mission. */
export function Applicants({ offerId, mayChoose }: { offerId: number; mayChoose: boolean }) {
  const dispatch = useDispatch();
  const { offerId: loaded, applications, error } = useSelector(missionOfferApplications.select);
  const load = () => void dispatch(loadApplications({ id: offerId }));
  // Only a change of offer loads again; load itself is a new function at each render.
  useEffect(load, [offerId]);
  // Single updates can't make good what was missed, so the whole list is asked for again.
  useMissedMessages(load);
  // The store may still hold another offer's list: with '7' there and 12 here, nothing of it is
  // shown. Once the right list is there, a failed reload doesn't replace it.
  const isThere = loaded === String(offerId) && applications;
  return (
    <Card style={styles.card}>
      <VText heading={2} type="h5">
        {translate('mission_offer_applicants')}
      </VText>
      {isThere && <ApplicantGroups applications={Object.values(applications)} mayChoose={mayChoose} />}
      {!isThere && (error ? <LoadFailed message={error} onReload={load} /> : <Skeleton rows={2} />)}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 12 } });
