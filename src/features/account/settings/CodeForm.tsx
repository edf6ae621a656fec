/*
 * A form with one field for the authenticator's code and one button. The code-entry hook holds the
 * input: its field props drive the input, and its send, called by the button, hands the code to
 * the owner's onSubmit.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { OTPInput } from '@/ui/kit/OTPInput';
import { useCodeEntry } from '../code-entry';
import type { CodeValues } from './authenticator/actions';

interface Props {
  button: string;
  submitting: boolean;
  onSubmit: (values: CodeValues) => void;
}

/** The code that the authenticator app shows now. */
export function CodeForm({ button, submitting, onSubmit }: Props) {
  // Wraps the bare code in the object that the owner's action takes, under the key
  // authenticator_code.
  const { send, field } = useCodeEntry(authenticator_code => onSubmit({ authenticator_code }));
  return (
    <View style={styles.form}>
      <OTPInput
        testID="authenticator-code"
        label={translate('enter_authenticator_code')}
        autoFocus
        disabled={submitting}
        {...field}
      />
      <Button fullWidth title={button} loading={submitting} onPress={send} />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 16 } });
