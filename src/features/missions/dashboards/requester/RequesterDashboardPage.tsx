/*
 * Shows a requester either the own offers or the missions that others do for them. The address
 * decides which: its type picks the half, status the tab of the missions, and filters the
 * countries of the offers. Changing halves means going to a new address, so this component has no
 * state of its own for it.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { Container } from '@/ui/base/Container';
import { SegmentTab } from '@/ui/kit/SegmentTab';
import { PageWithNextStep, useHasNextStepBar } from '@/ui/shared/PageWithNextStep';
import { CreateMissonOfferButton } from '../../CreateMissonOfferButton';
import { useCanCreateMissionOffer } from '../../permissions';
import { MissionTabs } from '../MissionTabs';
import { tabOf } from '../missionLists';
import { RequesterMissionOffers } from './RequesterMissionOffers';
import { requesterDashboard, requesterMissions } from './slice';

const PAGE = 'root.dashboard.requesterOffers';
/** As the address names them. */
const parts = ['mission-offers', 'missions'];

/**
 * All three parameters are free text from the address, so status passes through tabOf before it
 * picks a list, and filters are parsed further down.
 */
export function RequesterDashboardPage({ match }: Pick<PageProps, 'match'>) {
  const stateGo = useStateGo();
  const { missions } = useSelector(requesterDashboard.select);
  const { type, status, filters } = match.params;
  const hasBar = useHasNextStepBar();
  // The hook stands first in the condition, so it runs on every render; behind the && it would
  // break the rules of hooks. The button appears once: in the bar if there is one, otherwise in
  // the page head.
  const create = useCanCreateMissionOffer() && <CreateMissonOfferButton />;
  // Whatever isn't "missions", a missing type included, shows the offers. The order of parts must
  // match the tabs: index 0 is "mission-offers", index 1 "missions".
  const isAtWork = type === 'missions';
  return (
    <PageWithNextStep nextStep={hasBar && create}>
      <Container testID="requester-dashboard">
        <PageHead title={translate('dashboard_requester')}>{!hasBar && create}</PageHead>
        <View style={styles.page}>
          <View style={styles.parts}>
            <SegmentTab
              tabs={[{ name: translate('missions_offered') }, { name: translate('missions_at_work') }]}
              currentTab={isAtWork ? 1 : 0}
              onChangeTab={index => stateGo({ type: PAGE, payload: { type: parts[index] } })}
            />
          </View>
          {isAtWork ? (
            <MissionTabs
              isRequester
              type={PAGE}
              status={tabOf(status)}
              lists={missions}
              load={requesterMissions.load}
            />
          ) : (
            <RequesterMissionOffers filters={filters} />
          )}
        </View>
      </Container>
    </PageWithNextStep>
  );
}

const styles = StyleSheet.create({ page: { gap: 16 }, parts: { maxWidth: 480 } });
