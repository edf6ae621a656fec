import { useState } from 'react';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Input } from '@/ui/kit/Input';

interface Props {
  onSubmit(invitation: { email: string }): void;
  sending: boolean;
  /** Has an invitation already: one more press sends no second one. */
  invited?: string;
}

/** The address of a friend. It stays after the mail is sent: the next friend's is often alike. */
export function EmailInput({ onSubmit, sending, invited }: Props) {
  const [email, setEmail] = useState('');
  const isInvited = email !== '' && email === invited;
  const submit = () => {
    if (!isInvited) onSubmit({ email });
  };
  return (
    <Input
      id="referral-email"
      label={translate('referral_share_via_email')}
      labelProps={{ bold: true }}
      placeholder={translate('enter_email')}
      value={email}
      onChangeText={setEmail}
      onSubmitEditing={submit}
      keyboardType="email-address"
      autoCapitalize="none"
      disabled={sending}
      right={<Button size="extra-small" title={translate('send')} disabled={sending || isInvited} onPress={submit} />}
    />
  );
}
