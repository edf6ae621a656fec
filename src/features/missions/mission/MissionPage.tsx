/*
 * Shows one mission in full, from the next step down to the chat and the history. The id in the
 * address mounts OneMission, which loads the mission, works out on which side the reader stands
 * and passes both to MissionBody. That wrapper deals with loading and errors, and Body hands the
 * same side to its parts, so that they agree on who is reading.
 */
import { StyleSheet, View } from 'react-native';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { isNativeApp } from '@/platform/target';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { withSimpleLoading } from '@/ui/shared/withSimpleLoading';
import { MissionHistoryContainer } from '../history';
import type { Mission } from '../records';
import { MissionChat } from './MissionChat';
import { MissionFacts } from './MissionFacts';
import { MissionRequirements } from './MissionRequirements';
import { NextStep } from './next-step/NextStep';
import { useLoadMission } from './useLoadMission';

/** One earlier mission leads to the next: each begins anew, with its own messages and history. */
export const MissionPage = ({ match }: Pick<PageProps, 'match'>) => (
  <OneMission key={match.params.id} id={String(match.params.id)} />
);

function OneMission({ id }: { id: string }) {
  const { mission, isInFront, loading, error, load } = useLoadMission(id);
  const reader = useCurrentUser()?.username;
  // Whoever is not the requester counts as the tasker. Before the mission has come its requester
  // is undefined, so a signed-in reader is taken for the tasker and the way back leads to the
  // tasker's missions until the answer is there.
  const isTasker = mission?.requester_username !== reader;
  const parent = isTasker
    ? { type: 'root.dashboard.taskerMissions' }
    : { type: 'root.dashboard.requesterOffers', payload: { type: 'missions' } };
  return (
    <ContainerCompact testID="mission">
      {/* The phone's header has no room for what somebody calls their mission. */}
      <PageHead title={(!isNativeApp && mission?.title) || translate('mission_offer')} back={parent} />
      <View style={styles.page}>
        <MissionBody
          mission={mission}
          isTasker={isTasker}
          isInFront={isInFront}
          loading={loading}
          loaded={mission !== undefined}
          error={error?.message}
          notFound={error?.status === 404}
          onReload={load}
        />
      </View>
    </ContainerCompact>
  );
}

interface Props {
  mission?: Mission;
  /** The reader does it; else it is done for them. */
  isTasker: boolean;
  /**
   * The history is mounted just while this holds. Its slice has room for one list, so a page that
   * goes behind unmounts its history, which clears the list for the mission now in front.
   */
  isInFront: boolean;
}

function Body({ mission, isTasker, isInFront }: Props) {
  // There may be no mission yet, or none at all after a failure; past this line the parts can
  // count on one.
  if (!mission) return null;
  const side = { mission, isTasker };
  return (
    <>
      <NextStep {...side} />
      <MissionFacts {...side} />
      <MissionRequirements requirements={mission.requirements} />
      <MissionChat {...side} />
      {isInFront && <MissionHistoryContainer missionId={mission.id} />}
    </>
  );
}

/**
 * Wrapped once, outside OneMission: done while rendering, it would make a new component type each
 * time and mount the chat and all the rest anew.
 */
const MissionBody = withSimpleLoading(Body, { skeleton: <Skeleton rows={6} rowHeight={44} />, isPage: true });

const styles = StyleSheet.create({ page: { gap: 12, paddingBottom: 16 } });
