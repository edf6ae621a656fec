/*
 * Lists the user's schedules under one tab per scope, with a button to create another. The chosen
 * tab is local state, while the schedules and the scope they belong to come from the slice. `load`
 * always sends the chosen scope, and the page compares the two scopes to decide whether the stored
 * schedules may be shown.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { selectRecurringBuyOffered } from '@/core/env';
import { useStateGo } from '@/core/location';
import { useLiveMarket } from '@/features/swap/orders/swap-back';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { useLiveList } from '@/navigation/location/useLiveList';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Button } from '@/ui/kit/Button';
import { SegmentTab } from '@/ui/kit/SegmentTab';
import { VText } from '@/ui/kit/VText';
import { PageWithNextStep, useHasNextStepBar } from '@/ui/shared/PageWithNextStep';
import { SCHEDULE_SCOPES } from '../records';
import { loadSchedules, subscribeScheduleChanges, unsubscribeScheduleChanges } from './actions';
import { ScheduleList } from './ScheduleList';
import { selectRecurringBuySchedulesState } from './slice';

/**
 * The tabs work with positions, so this array translates between an index and a scope: 0 is
 * ongoing, 1 paused, 2 cancelled.
 */
const SCOPES = Object.values(SCHEDULE_SCOPES);

/** Everything that buys by itself, as it stands now, and the way to set up more. */
export function RecurringBuyPage() {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  // `lastFetchedScope` says which tab the stored schedules belong to. After a press on "paused"
  // with ongoing ones stored, the list gets an empty array and counts as loading until the answer
  // comes. An error ends that too, since a failed load leaves `lastFetchedScope` at the old scope.
  const { loading, error, lastFetchedScope, recurring_buy_schedules, meta } = useSelector(
    selectRecurringBuySchedulesState,
  );
  // Begins with the scope loaded last, so the first tab shown matches the schedules still in the
  // store; ongoing if there were none.
  const [scope, setScope] = useState(lastFetchedScope ?? SCHEDULE_SCOPES.ongoing);
  const load = ({ page }: { page?: number }) => void dispatch(loadSchedules({ page, scope }));
  useLiveMarket();
  // Reloads go through `load` as well and therefore ask for the tab that is open.
  useLiveList({ subscribe: subscribeScheduleChanges, unsubscribe: unsubscribeScheduleChanges, reload: load });
  const hasBar = useHasNextStepBar();
  // `false` when recurring buys are not offered, which draws nothing in either place. Otherwise
  // `hasBar` puts the button in the bar or in the page's head, not in both.
  const create = useSelector(selectRecurringBuyOffered) && (
    <Button
      size={hasBar ? 'large' : 'small'}
      title={translate('create_recurring_buy')}
      onPress={() => stateGo({ type: 'root.recurringBuyScheduleCreate' })}
    />
  );
  return (
    <PageWithNextStep nextStep={hasBar && create}>
      <ContainerCompact testID="recurring-buys">
        <PageHead title={translate('recurring_buy')}>{!hasBar && create}</PageHead>
        <View style={styles.page}>
          <VText color="text600">{translate('recurring_buy_intro')}</VText>
          <SegmentTab
            tabs={SCOPES.map(one => ({ name: translate(`recurring_buy_${one}`), testID: `scope-${one}` }))}
            currentTab={SCOPES.indexOf(scope)}
            onChangeTab={index => setScope(SCOPES[index] ?? scope)}
          />
          <ScheduleList
            filters={{ scope }}
            {...{ error, meta, scope }}
            schedules={scope === lastFetchedScope ? recurring_buy_schedules : []}
            isLoading={loading || (!error && scope !== lastFetchedScope)}
            onLoad={load}
          />
        </View>
      </ContainerCompact>
    </PageWithNextStep>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, paddingBottom: 16 } });
