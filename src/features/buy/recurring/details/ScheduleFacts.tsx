/*
 * Puts one schedule on a card: its coin and status, an explanation if there is one, the plan, the
 * next run and the totals so far. It holds no state of its own and draws what the schedule in its
 * props says, so a changed schedule shows as soon as the page passes it on.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrencyName, formatUniAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { planText } from '../planText';
import type { RecurringBuySchedule } from '../records';
import { ScheduleStatus } from '../ScheduleStatus';
import { timeIn } from '../timeZone';
import { ScheduleWorth } from '../worth/ScheduleWorth';

/**
 * One format for the sums below, so that they read alike.
 */
const full = { unitFormat: 'unit' } as const;

/**
 * What is paid is formatted in the source coin and what is bought in the destination coin;
 * swapped, the sums would carry the wrong unit.
 */
export function ScheduleFacts({ schedule }: { schedule: RecurringBuySchedule }) {
  // A next run of null leaves its row out. One that is set is told in the schedule's own time
  // zone, which need not be the phone's.
  const { source_coin, destination_coin, status_explanation, next_run_at_timestamp: next } = schedule;
  return (
    <Card style={styles.card}>
      <View style={styles.line}>
        <CoinIconWithText icon={destination_coin} size={32}>
          <VText type="h4" heading={2}>
            {displayCurrencyName(destination_coin)}
          </VText>
        </CoinIconWithText>
        <ScheduleStatus scope={schedule.scope} />
      </View>
      {status_explanation && <AlertSection type="warning" hideCloseBtn content={status_explanation} />}
      <Facts>
        <Fact label={translate('amount_per_period')}>
          {formatUniAmount(schedule.repeat_source_amount, source_coin, full)}
        </Fact>
        <Fact label={translate('frequency')}>{planText(schedule)}</Fact>
        {next && <Fact label={translate('recurring_buy_next')}>{timeIn(schedule.time_zone, next)}</Fact>}
        <Fact label={translate('recurring_buy_spent')}>
          {formatUniAmount(schedule.total_source_amount, source_coin, full)}
        </Fact>
        <Fact label={translate('recurring_buy_bought')}>
          {formatUniAmount(schedule.total_destination_amount, destination_coin, full)}
        </Fact>
      </Facts>
      <ScheduleWorth schedule={schedule} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
});
