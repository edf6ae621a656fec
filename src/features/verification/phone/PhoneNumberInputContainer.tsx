import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { PhoneNumber, type PhoneNumberProps } from '@/ui/classic/PhoneNumber';

interface Props extends PhoneNumberProps {
  /** The market's when absent. */
  country?: string;
  /** What is wrong with the number. */
  error?: string;
}

/** The field for the user's own number. The exchange says whether numbers of other countries are welcome. */
export function PhoneNumberInputContainer({ country, error, ...field }: Props) {
  const here = useServerEnv('country', 'vn');
  const currentCountry = (country || here).toUpperCase();
  const takesAll = useServerEnv('all_countries_for_phone_verification_enabled', false);
  return (
    <PhoneNumber
      size="lg"
      label={translate('phone_field')}
      defaultCountry={currentCountry}
      countries={takesAll ? undefined : [currentCountry]}
      hasError={Boolean(error)}
      message={error}
      testID="profile-phone-number-input"
      {...field}
    />
  );
}
