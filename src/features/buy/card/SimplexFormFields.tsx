/*
 * Draws the two amount fields and the submit button of the card purchase. Typing in either field
 * goes to that field's own handler, and the amount for the other one comes back through
 * form.values. The slice adds the error, the loading state and the quoted amounts, which serve
 * here just to tell when an amount could not be worked out.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { displayCurrency, toUpperCase } from '@/core/amounts';
import { COIN_CURRENCY_CONFIG, CURRENCY_PRECISION } from '@/core/env/globals';
import { translate } from '@/i18n';
import { Message } from '@/ui/classic/Message';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { NumberFormatInput } from '@/ui/shared/NumberFormatInput';
import type { SimplexValues } from './limits';
import { simplexCreate } from './slice';
import type { SimplexForm } from './useSimplexForm';

/**
 * Asking for a new quote is the container's business, so quoteAgain is left out.
 */
interface Props extends Omit<SimplexForm, 'quoteAgain'> {
  coinCurrency: string;
  fiatCurrency: string;
}

/** What is paid, what comes for it, and the button that goes on once both are known. */
export function SimplexFormFields({ form, lastAmountInputName, coinCurrency, fiatCurrency, ...typed }: Props) {
  // After error and loading are taken out, quoted still holds fiatAmount and coinAmount, which
  // field() looks up by name.
  const { error, loading, ...quoted } = useSelector(simplexCreate.select);
  // Gives both inputs the same props. The fiat field passes the currency's own precision or 2, the
  // coin field passes what the config has, which may be undefined.
  const field = (name: keyof SimplexValues, currency: string, maxPrecision?: number) => ({
    name,
    testID: name,
    size: 'lg' as const,
    value: form.values[name],
    // The field whose amount could not be worked out says so.
    placeholder: name !== lastAmountInputName && quoted[name] === '--' ? '--' : undefined,
    maxPrecision,
    right: <VText bold>{displayCurrency(currency)}</VText>,
    // Leaving a field marks it as touched, and its fault is shown from then on. While a quote is
    // loading faults are held back, since the other amount may not have arrived yet.
    onBlur: () => void form.setFieldTouched(name),
    error: !loading && form.touched[name] && form.errors[name],
  });
  return (
    <View style={{ gap: 16 }}>
      <NumberFormatInput
        {...field('fiatAmount', fiatCurrency, CURRENCY_PRECISION[toUpperCase(fiatCurrency)] ?? 2)}
        label={translate('simplex_you_pay')}
        onChangeText={typed.handleFiatAmountChange}
      />
      <NumberFormatInput
        {...field('coinAmount', coinCurrency, COIN_CURRENCY_CONFIG.precision_digits?.[coinCurrency])}
        label={translate('simplex_you_get')}
        onChangeText={typed.handleCoinAmountChange}
      />
      {error && (
        <View role="alert">
          <Message type="danger" message={error} />
        </View>
      )}
      <Button
        fullWidth
        testID="simplex-submit"
        takesEnter
        title={translate('buy_specific_coin', { coin_currency: displayCurrency(coinCurrency) })}
        loading={loading}
        onPress={() => void form.submitForm()}
      />
    </View>
  );
}
