/*
 * Gathers what a schedule needs in one Formik form, for a new schedule and a saved one alike. The
 * fields read and write the form's shared values, and the frequency decides which day field is
 * shown. On submit the values are checked, turned into a plan and handed to setConfirmationData;
 * sending it is left to the page.
 */
import { FormikProvider, useFormik } from 'formik';
import { StyleSheet, View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { Button } from '@/ui/kit/Button';
import { FormFields } from '@/ui/shared/fields/FormFields';
import type { RecurringBuySchedule } from '../records';
import { CoinField } from './CoinField';
import type { ConfirmationData } from './confirmationData';
import { DayOfMonthField, DayOfWeekField } from './DayFields';
import { RepeatFrequencyField } from './RepeatFrequencyField';
import { RepeatSourceAmountField } from './RepeatSourceAmountField';
import { ScheduleTimeField } from './ScheduleTimeField';
import { faultsOf, planOf, valuesOf } from './values';

interface RecurringBuyScheduleFormProps extends ConfirmationData {
  /** The server is asked: nothing can be sent meanwhile. */
  creatingOrEditting: boolean;
  submitBtnTitle: string;
  initialData?: RecurringBuySchedule;
}

/** What to buy, for how much, and when. What was entered stays until the server has taken it. */
export function RecurringBuyScheduleForm({
  setConfirmationData,
  creatingOrEditting,
  submitBtnTitle,
  initialData,
}: RecurringBuyScheduleFormProps) {
  const ownMoney = useServerEnv('current_currency', '').toLowerCase();
  // A saved schedule goes on paying in its own coin, even if the user's current currency is
  // another one.
  const sourceCoin = initialData?.source_coin ?? ownMoney;
  // Becomes 0 if the server names no minimum for this coin.
  const minValue = useServerEnv('recurring_buy_min_amounts')?.[sourceCoin] ?? 0;
  // Formik takes its initial values at the first render and does not start over when they change.
  // A saved schedule must therefore be loaded before this form mounts, which is why the edit page
  // waits.
  const form = useFormik({
    initialValues: valuesOf(initialData),
    validate: values => faultsOf(values, minValue, sourceCoin),
    // Reached only when faultsOf finds nothing. The values stay in the form, so closing the dialog
    // leads back to them.
    onSubmit: values => setConfirmationData(planOf(values, sourceCoin)),
  });
  return (
    <FormikProvider value={form}>
      <FormFields>
        <View style={styles.fields}>
          <CoinField />
          <RepeatSourceAmountField {...{ sourceCoin, minValue }} />
          <RepeatFrequencyField />
          {form.values.repeat_frequency === 'weekly' && <DayOfWeekField />}
          {form.values.repeat_frequency === 'monthly' && <DayOfMonthField />}
          <ScheduleTimeField />
          <Button
            fullWidth
            testID="submit-schedule"
            takesEnter
            title={submitBtnTitle}
            loading={creatingOrEditting}
            onPress={() => void form.submitForm()}
          />
        </View>
      </FormFields>
    </FormikProvider>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16 } });
