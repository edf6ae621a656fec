/*
 * Shows the amount and the message of a transfer, and has the user type those that need
 * confirming. The button submits the form: `validate` compares what was typed with what is
 * expected, and `onConfirm` runs only when it finds no difference. What needs no confirming stands
 * filled in and disabled.
 */
import { Formik } from 'formik';
import { StyleSheet, View } from 'react-native';
import { formatFiatAmount, parseFloatAmount } from '@/core/amounts';
import type { Amount } from '@/core/market/records';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Button } from '@/ui/kit/Button';
import { Input } from '@/ui/kit/Input';
import { NumberFormatInput } from '../NumberFormatInput';

interface ReadinessFormProps {
  fiatAmount: Amount;
  currency: string;
  /** What stands on the transfer. */
  fiatDepositMemo?: string;
  /**
   * Called after a submit without errors; the typed values are of no further use, as they match
   * the given ones.
   */
  onConfirm(): void;
  /**
   * Without it the amount is shown but neither typed nor checked.
   */
  needConfirmAmount?: boolean;
  /**
   * Has an effect only together with a memo: with an empty one no field is drawn, and the
   * untouched '' passes the check.
   */
  needConfirmMemo?: boolean;
}

/**
 * Before somebody sees where to pay, they write down how much and with which message: a transfer that differs in one of
 * them is not found.
 */
export function ReadinessForm({
  fiatAmount,
  currency,
  fiatDepositMemo = '',
  onConfirm,
  needConfirmAmount,
  needConfirmMemo,
}: ReadinessFormProps) {
  const amount = formatFiatAmount(fiatAmount, currency, { unitFormat: 'unit' });
  // A condition that doesn't hold spreads `false`, which adds no key, and an empty result lets
  // Formik submit. Amounts are compared as numbers, not as text. Spaces around the typed memo
  // don't count, but its case does: " ab12 " passes for "ab12", "AB12" doesn't.
  const validate = (values: { amount: string; memo: string }) => ({
    ...(needConfirmAmount &&
      parseFloatAmount(values.amount) !== Number(fiatAmount) && {
        amount: translate('please_input', { value: amount }),
      }),
    ...(needConfirmMemo &&
      values.memo.trim() !== fiatDepositMemo && { memo: translate('please_input', { value: fiatDepositMemo }) }),
  });
  // The inputs never mark themselves as touched; a submit does it for both. So errors appear after
  // the first press of the button, and from then on follow the typing.
  return (
    <Formik initialValues={{ amount: '', memo: '' }} validate={validate} validateOnBlur={false} onSubmit={onConfirm}>
      {({ values, errors, touched, setFieldValue, submitForm }) => (
        <View testID="remittance-readiness" style={styles.form}>
          <NumberFormatInput
            testID="confirm-amount"
            label={translate('i_will_input_amount')}
            placeholder={amount}
            value={needConfirmAmount ? values.amount : fiatAmount}
            disabled={!needConfirmAmount}
            error={touched.amount && errors.amount}
            onChangeText={text => void setFieldValue('amount', text)}
          />
          {Boolean(fiatDepositMemo) && (
            <>
              <Input
                testID="confirm-memo"
                label={translate('i_will_input_memo')}
                placeholder={fiatDepositMemo}
                value={needConfirmMemo ? values.memo : fiatDepositMemo}
                disabled={!needConfirmMemo}
                error={touched.memo && errors.memo}
                onChangeText={text => void setFieldValue('memo', text)}
              />
              <AlertSection
                type="warning"
                hideCloseBtn
                content={translate('notice_dont_mention_crypto', { memo: fiatDepositMemo })}
              />
            </>
          )}
          <Button
            fullWidth
            testID="ready-to-transfer"
            title={translate('ready_to_transfer')}
            onPress={() => void submitForm()}
          />
        </View>
      )}
    </Formik>
  );
}

const styles = StyleSheet.create({ form: { gap: 16 } });
