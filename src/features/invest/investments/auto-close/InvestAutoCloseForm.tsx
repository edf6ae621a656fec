/*
 * Lets the user type the two limits of one investment and sends them off. Formik holds the text,
 * `validateLimits` checks it, and `readLimits` turns it into numbers for the submit action. The
 * saga behind that action reports back through two functions: `callback` on success, `onEnd` in
 * any case.
 */
import { useFormik } from 'formik';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { displayCurrencyName, formatCoinAmount, formatFixedNumber } from '@/core/amounts';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { ownCapital, profitPercentage } from '../figures';
import type { InvestAutoCloseProps } from '.';
import { submitInvestmentAutoClose } from './actions';
import { InvestAutoCloseFormFields } from './InvestAutoCloseFormFields';
import { InvestAutoCloseNote } from './InvestAutoCloseNote';
import { readLimits, type TypedLimits, validateLimits } from './limits';

/** Sets when an investment is closed by itself. It begins with the limits that it has. */
export function InvestAutoCloseForm(props: InvestAutoCloseProps) {
  const { investment, isOpen, onCloseModal, callbackWhenUpdateSuccess } = props;
  const { ref, status, base_coin, base_amount, current_profit } = investment;
  // The lower limit is stored as a negative percentage but typed as a positive one, so a stored
  // -20 begins as '20' in its field.
  const { auto_close_upper_pnl_percentage: upper, auto_close_lower_pnl_percentage: lower } = investment;
  const dispatch = useDispatch();
  const form = useFormik<TypedLimits>({
    initialValues: {
      takeProfitPercentage: String(upper ?? ''),
      stopLossPercentage: lower === null ? '' : String(-lower),
    },
    enableReinitialize: !isOpen, // what somebody types stays, whatever the price does meanwhile
    // Checks against the investment of the latest render: with a profit of 12 percent now, a take
    // profit of 10 counts as passed.
    validate: typed => validateLimits(typed, investment),
    // Formik gets here only when validation found no error. It keeps `isSubmitting` true until
    // this promise resolves, which is what keeps the dialog loading, so `onEnd` has to be called
    // after a failure too.
    onSubmit: typed =>
      new Promise<void>(onEnd => {
        // Runs on success only; after a failure the dialog stays open with what was typed.
        const callback = () => {
          onCloseModal();
          callbackWhenUpdateSuccess?.();
        };
        dispatch(submitInvestmentAutoClose({ values: readLimits(typed), ref, callback, onEnd }));
      }),
  });
  // Its sign goes into `isLoss` and its size into the text: -3 is shown as a loss of 3 percent.
  const percentage = profitPercentage(investment);
  return (
    <ConfirmDialog
      isOpened={isOpen}
      modalSize="md"
      testID="invest-auto-close"
      title={translate('investment_set_limits')}
      confirmText={translate('buttonUpdate')}
      cancelText={translate('buttonCancel')}
      loading={form.isSubmitting}
      onClose={() => {
        form.resetForm(); // what was not set must not look as if it were
        onCloseModal();
      }}
      onConfirm={() => void form.submitForm()}
      body={
        <View style={styles.form}>
          {translate('setup_auto_close_title', {
            coinAmount: formatCoinAmount(base_amount, base_coin),
            coinName: displayCurrencyName(base_coin),
            originalUsdtAmount: formatCoinAmount(ownCapital(investment), 'usdt'),
          })}
          <InvestAutoCloseNote
            isLoss={percentage < 0}
            formatedCurrentProfitPercentage={formatFixedNumber(Math.abs(percentage), null, 1)}
            status={status}
            currentProfit={current_profit}
          />
          <InvestAutoCloseFormFields form={form} investment={investment} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ form: { gap: 16 } });
