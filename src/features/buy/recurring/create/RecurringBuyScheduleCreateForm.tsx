/*
 * Joins the form for a new recurring purchase with the dialog that confirms it. The form fills the
 * shared confirmation data, the dialog sends it off, and the slice reports progress and the id of
 * the created schedule. Once that is saved, the id is cleared and the form starts afresh.
 */
import { useEffect, useReducer, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { setTranslated, useServerEnv } from '@/core/env';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import type { ConfirmationData } from '../form/confirmationData';
import { FormPage } from '../form/FormPage';
import { RecurringBuyScheduleForm } from '../form/RecurringBuyScheduleForm';
import { useOpenSaved } from '../form/useOpenSaved';
import { clearRecurringBuyScheduleCreatedId } from './actions';
import { RecurringBuyScheduleCreateConfirmDialog } from './RecurringBuyScheduleCreateConfirmDialog';
import { selectRecurringBuyScheduleCreateCreatedId, selectRecurringBuyScheduleCreateCreating } from './slice';

export function RecurringBuyScheduleCreateForm() {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  // Shared by the form and the dialog; an empty object means that there is nothing to confirm.
  const [confirmationData, setConfirmationData] = useState<ConfirmationData['confirmationData']>({});
  // On the phone this page stays below the next one: whoever comes back must not set up the same again.
  const [formNumber, beginAnew] = useReducer((number: number) => number + 1, 0);
  const creating = useSelector(selectRecurringBuyScheduleCreateCreating);
  const createdId = useSelector(selectRecurringBuyScheduleCreateCreatedId);
  // The void keeps the effect from returning a value, which React would take for a cleanup
  // function.
  useEffect(() => void setTranslated(translate('create_recurring_buy')), []);
  useOpenSaved(createdId, () => {
    dispatch(clearRecurringBuyScheduleCreatedId());
    // Raises the number from 0 to 1, for example. It is the form's key, so React discards the old
    // form with all that was typed and mounts a new one.
    beginAnew();
  });
  return (
    <FormPage
      title={translate('create_recurring_buy')}
      sourceCoin={useServerEnv('current_currency', '')}
      goBack={() => stateGo({ type: 'root.recurringBuy' })}
    >
      <RecurringBuyScheduleForm
        key={formNumber}
        {...{ confirmationData, setConfirmationData }}
        submitBtnTitle={translate('create_recurring_buy')}
        creatingOrEditting={creating}
      />
      <RecurringBuyScheduleCreateConfirmDialog
        {...{ confirmationData, setConfirmationData }}
        title={translate('confirm_to_create_recurring_buy_schedule')}
      />
    </FormPage>
  );
}
