/*
 * Lets the user pick the country of the business. Those in which payments aren't open are offered
 * as well; faultsOf turns them down and the field says why.
 */
import { useField } from 'formik';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { CountryLabel } from '@/ui/classic/CountryLabel';
import { SelectDropdownButton } from '@/ui/classic/SelectDropdownButton';

export function BusinessLocationField() {
  // A closed country shows its error as soon as it is chosen, touched or not. An empty choice
  // waits until the field is touched, as a submit does.
  const [{ value }, { error, touched }, { setValue }] = useField<string>('country_code');
  const countries = useServerEnv('countries', []);
  // Nobody fills in the rest for a country in which it can't work.
  const isShown = Boolean(error && (touched || value));
  return (
    <SelectDropdownButton
      block
      name="country_code"
      testID="country_code"
      size="lg"
      label={translate('business_location')}
      placeholder={translate('merchant_choose_country')}
      items={countries.map(code => ({ value: code, label: <CountryLabel country={code} /> }))}
      value={value}
      onSelect={code => void setValue(code)}
      hasError={isShown}
      message={isShown && error}
    />
  );
}
