/*
 * Asks for a last confirmation before a schedule is created. The parent form owns the data, and
 * emptying it is how the dialog closes.
 */
import { useDispatch } from 'react-redux';
import { type ConfirmationData, isFilled } from '../form/confirmationData';
import { RecurringBuyScheduleConfirmDialogView } from '../form/RecurringBuyScheduleConfirmDialogView';
import { createRecurringBuySchedule } from './actions';

export function RecurringBuyScheduleCreateConfirmDialog({
  confirmationData,
  setConfirmationData,
  title,
}: ConfirmationData & { title: string }) {
  const dispatch = useDispatch();
  const close = () => setConfirmationData({});
  return (
    <RecurringBuyScheduleConfirmDialogView
      {...{ confirmationData, title }}
      handleClose={close}
      handleConfirm={() => {
        // Incomplete data sends nothing, yet the dialog closes either way.
        if (isFilled(confirmationData)) dispatch(createRecurringBuySchedule(confirmationData));
        close();
      }}
    />
  );
}
