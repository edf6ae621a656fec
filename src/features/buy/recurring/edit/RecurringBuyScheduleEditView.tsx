/*
 * Lays out the edit page from its props alone: the form, filled from the saved schedule, and the
 * dialog that asks before saving. The two meet in confirmationData, which the form sets and the
 * dialog shows.
 */
import { translate } from '@/i18n';
import type { ConfirmationData } from '../form/confirmationData';
import { FormPage } from '../form/FormPage';
import { RecurringBuyScheduleConfirmDialogView } from '../form/RecurringBuyScheduleConfirmDialogView';
import { RecurringBuyScheduleForm } from '../form/RecurringBuyScheduleForm';
import type { RecurringBuySchedule } from '../records';

interface Props extends ConfirmationData {
  initialData: RecurringBuySchedule;
  editing: boolean;
  goBack(): void;
  handleClose(): void;
  handleConfirm(): void;
}

/**
 * The rest holds confirmationData and its setter. The form gets both, the dialog only the data, so
 * a plan can be changed in the form alone.
 */
export const RecurringBuyScheduleEditView = ({
  initialData,
  editing,
  goBack,
  handleClose,
  handleConfirm,
  ...confirmation
}: Props) => (
  <FormPage title={translate('edit_recurring_buy')} sourceCoin={initialData.source_coin} goBack={goBack}>
    <RecurringBuyScheduleForm
      {...confirmation}
      initialData={initialData}
      submitBtnTitle={translate('edit_recurring_buy')}
      creatingOrEditting={editing}
    />
    <RecurringBuyScheduleConfirmDialogView
      confirmationData={confirmation.confirmationData}
      title={translate('confirm_to_edit_recurring_buy_schedule')}
      {...{ handleClose, handleConfirm }}
    />
  </FormPage>
);
