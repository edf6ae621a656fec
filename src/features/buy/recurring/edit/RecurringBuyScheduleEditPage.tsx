/*
 * Loads the schedule named by the route, lets it be changed in a form and saves it after a
 * confirmation. Submitting the form only puts the plan into local state, which opens the dialog;
 * confirming dispatches the edit. The slice's edittedId then tells the page that the change was
 * saved.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { setTranslated } from '@/core/env';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { type ConfirmationData, isFilled } from '../form/confirmationData';
import { useOpenSaved } from '../form/useOpenSaved';
import { SchedulePlace } from '../SchedulePlace';
import { useRouteSchedule } from '../useRouteSchedule';
import { clearRecurringBuyScheduleEdittedId, editRecurringBuySchedule } from './actions';
import { RecurringBuyScheduleEditView } from './RecurringBuyScheduleEditView';
import { recurringBuyScheduleEdit } from './slice';

export function RecurringBuyScheduleEditPage({ match }: PageProps) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const { editing, edittedId, ...fetched } = useSelector(recurringBuyScheduleEdit.select);
  const { schedule, ...place } = useRouteSchedule(match.params.id, fetched);
  // An empty object means that no plan awaits confirmation.
  const [confirmationData, setConfirmationData] = useState<ConfirmationData['confirmationData']>({});
  const goBack = () => stateGo({ type: 'root.recurringBuyScheduleDetails', payload: { id: match.params.id } });
  // Runs once, on mount. The void matters: React would take a returned value for a cleanup
  // function.
  useEffect(() => void setTranslated(translate('edit_recurring_buy')), []);
  useOpenSaved(edittedId, () => void dispatch(clearRecurringBuyScheduleEdittedId()));

  // The form begins with the schedule as it stands now, not as it was when somebody last looked.
  if (!schedule || place.loading) return <SchedulePlace {...place} />;
  return (
    <RecurringBuyScheduleEditView
      {...{ initialData: schedule, confirmationData, setConfirmationData, editing, goBack }}
      handleClose={() => setConfirmationData({})}
      handleConfirm={() => {
        // The id comes after the spread, so the schedule being edited is the one saved. Clearing
        // the plan next closes the dialog without waiting for the server.
        if (isFilled(confirmationData)) dispatch(editRecurringBuySchedule({ ...confirmationData, id: schedule.id }));
        setConfirmationData({});
      }}
    />
  );
}
