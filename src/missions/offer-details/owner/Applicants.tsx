/*
 * Shows an offer's applicants in tabs by status, with the number in each. Applications are loaded
 * for the offer on opening and again after missed messages. They are grouped anew at each render,
 * so the counts and the open list come from the same data.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useMissedMessages } from '@/core/socket';
import { translate } from '@/i18n';
import { Tabs } from '@/ui/components/Tabs';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import type { ApplicationStatus, MissionOfferApplication } from '../../records';
import { loadApplications } from '../actions';
import { missionOfferApplications } from '../applicationsSlice';
import { ApplicationList } from './ApplicationList';

/**
 * The order of the tabs; the first is also the one open at the start.
 */
const statuses: ApplicationStatus[] = ['reviewing', 'approved', 'rejected'];
/**
 * An application without a status counts as reviewing, so it still falls under a tab.
 */
const statusOf = ({ status = 'reviewing' }: MissionOfferApplication) => status;

/** Who wants to do it, in the order of what their owner has to do: choose first, then see who starts. */
export function Applicants({ offerId }: { offerId: number }) {
  const dispatch = useDispatch();
  const { offerId: loaded, applications, error } = useSelector(missionOfferApplications.select);
  const [shown, setShown] = useState<ApplicationStatus>('reviewing');
  const load = () => void dispatch(loadApplications({ id: offerId }));
  useEffect(load, [offerId]);
  useMissedMessages(load);

  // The slice may still hold another offer's applicants. It keeps the id as text, so offer 12 has
  // to be compared as '12'.
  const all = loaded === String(offerId) ? applications : undefined;
  const groupOf = (status: ApplicationStatus) => Object.values(all ?? {}).filter(one => statusOf(one) === status);
  // With two applications that have no status and one approved, the tabs count 2, 1 and 0.
  const items = statuses.map(value => ({
    value,
    testID: `applicants-${value}`,
    text: `${translate(`status_${value}`)} (${groupOf(value).length})`,
  }));
  // Known applicants come before the error: if a later load fails, the list stays, and the failure
  // shows only when there is nothing else.
  return (
    <Card style={styles.card}>
      <VText heading={2} type="h5">
        {translate('mission_offer_applicants')}
      </VText>
      {all ? (
        <>
          <Tabs items={items} value={shown} onChange={setShown} />
          <ApplicationList applications={groupOf(shown)} />
        </>
      ) : error ? (
        <LoadFailed message={error} onReload={load} />
      ) : (
        <Skeleton rows={2} />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 12 } });
