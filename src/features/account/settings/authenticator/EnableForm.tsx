/*
 * Collects the code from the authenticator app and the one from the mail, and hands them over as
 * one set of values. Each has an entry state of its own, while the button and both inputs share
 * one way to send.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { OTPInput } from '@/ui/kit/OTPInput';
import { VText } from '@/ui/kit/VText';
import { useCodeEntry } from '../../code-entry';
import type { EnableValues } from './actions';

interface Props {
  submitting: boolean;
  onSubmit: (values: EnableValues) => void;
}

/** The app's code shows that it has the key; the one in our mail, that the account's owner is setting it up. */
export function EnableForm({ submitting, onSubmit }: Props) {
  const app = useCodeEntry();
  const mail = useCodeEntry();
  // Both entries are sent first, so that each incomplete field can show its error. With 222222
  // from the app and no mailed code, the mail field complains and onSubmit isn't called.
  const send = () => {
    app.send();
    mail.send();
    if (app.isWhole && mail.isWhole) onSubmit({ authenticator_code: app.code, mailed_code: mail.code });
  };
  return (
    <View style={styles.form}>
      <OTPInput
        testID="authenticator-code"
        label={translate('enter_authenticator_code')}
        autoFocus
        disabled={submitting}
        {...app.field}
        onSubmit={send}
      />
      <VText color="text600">{translate('authenticator_mailed_guide')}</VText>
      <OTPInput
        testID="mailed-code"
        label={translate('confirm_mailed_code')}
        disabled={submitting}
        {...mail.field}
        onSubmit={send}
      />
      <VText type="l4" color="text600">
        {translate('money_stops_then')}
      </VText>
      <Button fullWidth title={translate('settings_enable_authenticator_btn')} loading={submitting} onPress={send} />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 16 } });
