/*
 * Draws one schedule as a card that links to its details: coin and status on top, then the amount
 * with the plan in words, and its worth at the bottom. The exchange's explanation and the next run
 * appear only when the schedule has them. Everything comes from the `schedule` prop, so a changed
 * schedule in the list's state is enough to update the card.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrencyName, formatUniAmount } from '@/core/amounts';
import { usePageLink } from '@/core/location/pageLink';
import { beforeValue, translate } from '@/i18n';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { COLORS } from '@/ui/kit/config/colors';
import { PressableComponent } from '@/ui/kit/PressableComponent';
import { VText } from '@/ui/kit/VText';
import { planText } from '../planText';
import type { RecurringBuySchedule } from '../records';
import { ScheduleStatus } from '../ScheduleStatus';
import { timeIn } from '../timeZone';
import { ScheduleWorth } from '../worth/ScheduleWorth';

/** A schedule of the list; a press opens all about it. */
export function ScheduleItem({ schedule }: { schedule: RecurringBuySchedule }) {
  // `next` is null while the schedule does not run, and its line is then left out. Otherwise it is
  // shown in the schedule's own time zone, the same clock that `planText` uses for the hour.
  const { id, destination_coin, source_coin, repeat_source_amount, next_run_at_timestamp: next } = schedule;
  // The link covers the whole card, and the id is all that the details page is given.
  const link = usePageLink({ type: 'root.recurringBuyScheduleDetails', payload: { id } });
  return (
    <PressableComponent {...link} hoverEffect style={styles.item} testID={`recurring-buy-${id}`}>
      <View style={styles.line}>
        <CoinIconWithText icon={destination_coin}>
          <VText type="h6">{displayCurrencyName(destination_coin)}</VText>
        </CoinIconWithText>
        <ScheduleStatus scope={schedule.scope} />
      </View>
      <View>
        <VText bold>{formatUniAmount(repeat_source_amount, source_coin, { unitFormat: 'unit' })}</VText>
        <VText color="text600">{planText(schedule)}</VText>
      </View>
      {schedule.status_explanation && <VText color="red500">{schedule.status_explanation}</VText>}
      {next && (
        <VText type="l4" color="text500">
          {beforeValue(translate('recurring_buy_next'))}
          {timeIn(schedule.time_zone, next)}
        </VText>
      )}
      <ScheduleWorth schedule={schedule} />
    </PressableComponent>
  );
}

/**
 * `space-between` keeps the coin at the left and the status at the right of the first line.
 */
const styles = StyleSheet.create({
  item: { gap: 8, padding: 16, borderRadius: 4, backgroundColor: COLORS.white },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
});
