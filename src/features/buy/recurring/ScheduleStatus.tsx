/*
 * Shows the state of a schedule as a coloured label. Its scope picks both the look and the
 * translated text.
 */
import { translate } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';
import { type RecurringBuySchedule, SCHEDULE_SCOPES } from './records';

/**
 * A new scope needs an entry here and a text key of its own.
 */
const LOOKS = {
  [SCHEDULE_SCOPES.ongoing]: 'primary-light',
  [SCHEDULE_SCOPES.paused]: 'warning-light',
  [SCHEDULE_SCOPES.cancelled]: 'cancel-light',
} as const;

export const ScheduleStatus = ({ scope }: Pick<RecurringBuySchedule, 'scope'>) => (
  <Lozenge testID="recurring-buy-scope" variant={LOOKS[scope]}>
    {translate(`recurring_buy_${scope}`)}
  </Lozenge>
);
