import { translate } from '@/i18n';
import { isWeb } from '@/platform/target';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';
import type { ScheduleChange } from '../records';

/** Says what was done. On the website it can be read far from the schedule, so it leads there. */
export const StatusUpdated = ({ id, action }: { id: number; action: ScheduleChange }) => (
  <VText type="l1">
    {translate(`confirm_to_${action}_recurring_buy_schedule_success`)}
    {isWeb && action !== 'cancel' && (
      <>
        {' · '}
        <RootLink to={{ type: 'root.recurringBuyScheduleDetails', payload: { id } }} size={18}>
          {translate('view_detail')}
        </RootLink>
      </>
    )}
  </VText>
);
