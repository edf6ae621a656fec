/*
 * Draws the fields for take profit and stop loss, each with a hint worked out from the text as it
 * stands. On each render the typed limits replace the stored ones in a copy of the investment, and
 * `outlookOf` tells where that copy would close. A field with an error shows no hint.
 */
import type { FormikProps } from 'formik';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { NumberFormatInput } from '@/ui/shared/NumberFormatInput';
import { outlookOf } from '../outlook/outlookOf';
import type { InvestmentRecord } from '../records';
import { limitHint } from './limitHint';
import { readLimits, type TypedLimits } from './limits';

interface Props {
  form: FormikProps<TypedLimits>;
  investment: InvestmentRecord;
}

/** The two limits. While they are typed, their price and payout stand below them. */
export function InvestAutoCloseFormFields({ form, investment }: Props) {
  const { takeProfitPercentage, stopLossPercentage } = readLimits(form.values);
  // An empty field reads as null and an unreadable one as NaN; `||` and the truth test turn both,
  // and 0, into no limit. A typed loss of 15 goes in as -15. The low point may have another reason
  // than the stop loss, so its reason is checked before the hint is shown.
  const { low, high } = outlookOf({
    ...investment,
    auto_close_upper_pnl_percentage: takeProfitPercentage || null,
    auto_close_lower_pnl_percentage: stopLossPercentage ? -stopLossPercentage : null,
  });
  const field = (name: keyof TypedLimits) => ({
    id: name,
    value: form.values[name],
    maxPrecision: 2,
    right: <VText color="text500">%</VText>,
    error: form.touched[name] && form.errors[name],
    onChangeText: (text: string) => void form.setFieldValue(name, text),
    onBlur: () => void form.setFieldTouched(name),
  });
  return (
    <>
      <NumberFormatInput
        {...field('takeProfitPercentage')}
        label={translate('investment_take_profit')}
        info={high && !form.errors.takeProfitPercentage && limitHint(investment, high)}
      />
      <NumberFormatInput
        {...field('stopLossPercentage')}
        label={translate('investment_stop_loss')}
        info={low?.reason === 'stop_loss' && !form.errors.stopLossPercentage && limitHint(investment, low)}
      />
    </>
  );
}
