import { translate } from '@/i18n';
import { VTextInput } from '@/ui/classic/VTextInput';
import { useTextField } from './useTextField';

const icon = { icon: { symbol: 'mail' } };

/** The address that the login link goes to. */
export function Email({ onClick }: { onClick: () => void }) {
  const { setFieldValue, ...field } = useTextField('email');
  return (
    <VTextInput
      {...field}
      // Phones add a blank behind a word that they complete.
      setFieldValue={(name, text) => setFieldValue(name, text.trim())}
      label={{ label: translate('account_email') }}
      type="email-address"
      inputTestID="email-input"
      autoComplete="email"
      support={icon}
      size="lg"
      autoFocus
      onSubmitEditing={onClick}
    />
  );
}
