/*
 * Chooses what stands for the list: the schedules, a skeleton while they load, or a card saying
 * that the scope has none.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { Card } from '@/ui/kit/Card';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import type { RecurringBuySchedule } from '../records';
import { ScheduleItem } from './ScheduleItem';

interface Props extends LoadedList {
  schedules: RecurringBuySchedule[];
  /** The list shows itself that it is on its way. */
  isLoading: boolean;
  scope: RecurringBuySchedule['scope'];
}

export const ScheduleList = withLoading({ displayWhileLoading: true })(
  ({ schedules, isLoading, scope, error }: Props) => {
    // Comes before the loading check, so schedules already there stay in sight during a reload.
    if (schedules.length > 0)
      return (
        <View style={styles.list}>
          {schedules.map(schedule => (
            <ScheduleItem key={schedule.id} schedule={schedule} />
          ))}
        </View>
      );
    if (isLoading) return <Skeleton rows={3} rowHeight={140} />;
    // After an error an empty list does not mean that there are no schedules, so the card is held
    // back.
    return (
      !error && (
        <Card>
          <EmptyBox title={translate(`recurring_buy_none_${scope}`)} />
        </Card>
      )
    );
  },
);

const styles = StyleSheet.create({ list: { gap: 12 } });
