import { useWorthNow } from '@/features/swap/orders/swap-back';
import type { RecurringBuySchedule } from '../records';
import { RecurringAmountChangedField } from './RecurringAmountChangedField';

/** What has become of the money that a schedule has spent; nothing before it has bought, or while there is no price. */
export function ScheduleWorth({ schedule }: { schedule: RecurringBuySchedule }) {
  const { source_coin, destination_coin, total_source_amount, total_destination_amount } = schedule;
  const now = useWorthNow({
    sourceCoin: source_coin,
    sourceAmount: total_source_amount,
    destinationCoin: destination_coin,
    destinationAmount: total_destination_amount,
  });
  if (!now) return null;
  return (
    <RecurringAmountChangedField
      currentAmount={now.worth}
      sourceAmount={total_source_amount}
      sourceCoin={source_coin}
    />
  );
}
