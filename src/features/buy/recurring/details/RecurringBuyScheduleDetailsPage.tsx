/*
 * Shows the schedule named by the route: its facts, the buttons that change it and the history of
 * its buys. The schedule comes from the details slice by way of useRouteSchedule, and until there
 * is one a placeholder takes the whole page. The status sheet is mounted here too, since the
 * buttons only dispatch a wish to be confirmed.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useLiveMarket } from '@/features/swap/orders/swap-back';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { useLiveList } from '@/navigation/location/useLiveList';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { RecurringBuyHistoryList } from '../history';
import { subscribeScheduleChanges, unsubscribeScheduleChanges } from '../list/actions';
import { SchedulePlace } from '../SchedulePlace';
import { RecurringBuyStatusSheet } from '../status';
import { useRouteSchedule } from '../useRouteSchedule';
import { ScheduleChanges } from './ScheduleChanges';
import { ScheduleFacts } from './ScheduleFacts';
import { recurringBuyScheduleDetails } from './slice';

/** One recurring buy: what it does, what it has brought, and what its user can change. */
export function RecurringBuyScheduleDetailsPage({ match }: PageProps) {
  const { schedule, ...place } = useRouteSchedule(match.params.id, useSelector(recurringBuyScheduleDetails.select));
  useLiveMarket();
  useLiveList({
    subscribe: subscribeScheduleChanges,
    unsubscribe: unsubscribeScheduleChanges,
    reload: place.onReload,
  });
  // Stands below the hooks, which React needs in the same order on each render. A schedule that is
  // being reloaded stays in sight.
  if (!schedule) return <SchedulePlace {...place} />;
  // A cancelled schedule that spent 0 gets no history; one that spent 25 does. Going from 25 to 50
  // changes the key and mounts the list afresh.
  return (
    <ContainerCompact testID="recurring-buy-details">
      <PageHead title={translate('recurring_buy')} back={{ type: 'root.recurringBuy' }} />
      <View style={styles.page}>
        <ScheduleFacts schedule={schedule} />
        <ScheduleChanges schedule={schedule} />
        {/* One that ended before it bought anything never will. Another sum: it has just bought. */}
        {(schedule.scope !== 'cancelled' || Number(schedule.total_source_amount) > 0) && (
          <RecurringBuyHistoryList key={schedule.total_source_amount} timeZone={schedule.time_zone} />
        )}
      </View>
      <RecurringBuyStatusSheet />
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, paddingBottom: 16 } });
