/*
 * Draws the tasker's page: a head with a button that leads to the mission offers, and the mission
 * tabs below it. The address picks the tab, the taskerDashboard slice supplies the lists, and
 * MissionTabs gets them together with the action that loads them.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { Container } from '@/ui/base/Container';
import { Button } from '@/ui/kit/Button';
import { MissionTabs } from '../MissionTabs';
import { tabOf } from '../missionLists';
import { taskerDashboard, taskerMissions } from './slice';

export function TaskerDashboard({ match }: Pick<PageProps, 'match'>) {
  const stateGo = useStateGo();
  // The slice's whole state is the lists, so it can be handed on as it is. Which tab is open is
  // not in it: tabOf reads that from the address.
  const lists = useSelector(taskerDashboard.select);
  return (
    <Container testID="tasker-dashboard">
      <PageHead title={translate('dashboard_freelancer')}>
        <Button
          type="light"
          size="small"
          title={translate('missions_find')}
          onPress={() => stateGo({ type: 'root.missionOffers' })}
        />
      </PageHead>
      <View style={styles.page}>
        <MissionTabs
          type="root.dashboard.taskerMissions"
          status={tabOf(match.params.status)}
          lists={lists}
          load={taskerMissions.load}
        />
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({ page: { gap: 16 } });
