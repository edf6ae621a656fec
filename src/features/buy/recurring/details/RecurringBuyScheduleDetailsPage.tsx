import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { setTranslated } from '@/core/env';
import { useStateGo } from '@/core/location';
import { useLiveMarket } from '@/features/swap/orders/swap-back';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { useLiveList } from '@/navigation/location/useLiveList';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { HeaderBackButton } from '@/ui/kit/HeaderBackButton';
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
  const stateGo = useStateGo();
  const { schedule, ...place } = useRouteSchedule(match.params.id, useSelector(recurringBuyScheduleDetails.select));
  useLiveMarket();
  useLiveList({
    subscribe: subscribeScheduleChanges,
    unsubscribe: unsubscribeScheduleChanges,
    reload: place.onReload,
  });
  useEffect(() => void setTranslated(translate('recurring_buy')), []);
  if (!schedule) return <SchedulePlace {...place} />;
  return (
    <ContainerCompact testID="recurring-buy-details">
      <View style={styles.page}>
        <HeaderBackButton onPress={() => stateGo({ type: 'root.recurringBuy' })} />
        <ScheduleFacts schedule={schedule} />
        <ScheduleChanges schedule={schedule} />
        {/* Another sum: it has just bought. */}
        <RecurringBuyHistoryList key={schedule.total_source_amount} />
      </View>
      <RecurringBuyStatusSheet />
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, paddingVertical: 16 } });
