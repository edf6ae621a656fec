/*
 * Asks the user to confirm a change to a schedule, drawing everything from the slice. The slice's
 * schedule and action together open the sheet and choose its texts. Confirming dispatches
 * `updateStatus`, which sets `updating` and starts the request in the saga; leaving dispatches
 * `onUpdateStatusCompleted`, which empties the slice.
 */
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { formatUniAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { useSheet } from '@/ui/base/modal/useSheet';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { VText } from '@/ui/kit/VText';
import { planText } from '../planText';
import { onUpdateStatusCompleted, updateStatus } from './actions';
import { recurringBuyScheduleStatusUpdating } from './slice';

/** Asks before a schedule is paused, resumed or cancelled. */
export function RecurringBuyStatusSheet() {
  const dispatch = useDispatch();
  const { schedule, action, updating } = useSelector(recurringBuyScheduleStatusUpdating.select);
  const onConfirm = () => {
    // After a failure the slice keeps schedule and action, so pressing again repeats the same
    // request.
    if (schedule?.id && action) dispatch(updateStatus({ id: schedule.id, action }));
  };
  // Shares its action with a finished change, which would also clear `updating`; hence leaving is
  // disabled while a request runs.
  const onClose = () => void dispatch(onUpdateStatusCompleted());
  return (
    <BottomSheet
      ref={useSheet(!!schedule && !!action)}
      testID="recurring-buy-status"
      title={action && translate(`recurring_buy_${action}_question`)}
      closable={!updating}
      onClose={onClose}
      actionButtons={[
        { type: 'light', title: translate('recurring_buy_leave'), disabled: updating, onPress: onClose },
        { title: action && translate(`recurring_buy_${action}`), loading: updating, onPress: onConfirm },
      ]}
    >
      {schedule && action && (
        <View style={{ gap: 8 }}>
          <VText bold>
            {formatUniAmount(schedule.repeat_source_amount, schedule.source_coin, { unitFormat: 'unit' })}
            {' · '}
            {planText(schedule)}
          </VText>
          <VText color="text600">{translate(`recurring_buy_${action}_effect`)}</VText>
        </View>
      )}
    </BottomSheet>
  );
}
