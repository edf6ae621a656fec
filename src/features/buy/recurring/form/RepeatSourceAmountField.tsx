/*
 * Takes the amount to spend each time, in the source coin. It uses Formik's context directly
 * because it needs the touched mark and the fault beside the value. The minimum is only a hint in
 * the placeholder here; the form passes the same one to its validation.
 */
import { useFormikContext } from 'formik';
import { type Amount, currencyToFiatToken, displayCurrency, formatUniAmount } from '@/core/amounts';
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import { translate, withColon, withSpace } from '@/i18n';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { VText } from '@/ui/kit/VText';
import { NumberFormatInput } from '@/ui/shared/NumberFormatInput';
import type { ScheduleValues } from './values';

/** Money has as many decimals as its token. */
const decimalsOf = (currency: string) => {
  // The currency's own entry comes first, then that of its token: if usd has none and its token
  // has 2, the answer is 2. An own entry of 0 stays 0, since ?? passes over only null and
  // undefined. With neither entry the result is undefined.
  const digits = COIN_CURRENCY_CONFIG.precision_digits;
  return digits?.[currency] ?? digits?.[currencyToFiatToken(currency) ?? ''];
};

/** How much is spent each time. */
export function RepeatSourceAmountField({ sourceCoin, minValue }: { sourceCoin: string; minValue: Amount }) {
  // A fault is shown once the field has been left or a submit was tried, not during the first
  // typing.
  const { values, errors, touched, setFieldValue, setFieldTouched } = useFormikContext<ScheduleValues>();
  return (
    <NumberFormatInput
      name="repeat_source_amount"
      testID="repeat_source_amount"
      size="lg"
      label={withColon(translate('amount_per_period'))}
      placeholder={`${withSpace(translate('minimum'))}${formatUniAmount(minValue, sourceCoin)}`}
      maxPrecision={decimalsOf(sourceCoin)}
      value={values.repeat_source_amount}
      onChangeText={text => void setFieldValue('repeat_source_amount', text)}
      onBlur={() => void setFieldTouched('repeat_source_amount')}
      error={touched.repeat_source_amount && errors.repeat_source_amount}
      right={
        <CoinIconWithText icon={sourceCoin} size={20}>
          <VText bold>{displayCurrency(sourceCoin)}</VText>
        </CoinIconWithText>
      }
    />
  );
}
