/*
 * Takes the phone number of the registration form and writes it into formik with the country's
 * prefix, as the +2348031234567 in the test shows.
 */
import { useField } from 'formik';
import { useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { selectDocCountry } from '@/core/session';
import { translate } from '@/i18n';
import { PhoneNumber } from '@/ui/classic/PhoneNumber';

export function PhoneNumberField() {
  const [{ value }, { error, touched }, { setValue }] = useField<string>('phone_number');
  const here = useServerEnv('country', 'vn');
  // The country of the user's documents goes before the server's, with 'vn' as the last resort.
  // 'ng' is passed on as NG.
  const country = useSelector(selectDocCountry) || here;
  return (
    <PhoneNumber
      size="lg"
      label={translate('phone_number')}
      placeholder={translate('enterNumber')}
      autoComplete="off"
      defaultCountry={country.toUpperCase()}
      value={value}
      onChange={number => void setValue(number)}
      hasError={Boolean(touched && error)}
      message={error}
    />
  );
}
