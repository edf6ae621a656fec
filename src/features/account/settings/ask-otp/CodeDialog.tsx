import { StyleSheet, View } from 'react-native';
import { useIsAuthenticatorEnabled } from '@/core/session';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { OTPInput } from '@/ui/kit/OTPInput';
import { VText } from '@/ui/kit/VText';
import { useCodeEntry } from '../../code-entry';
import { NeedsAuthenticatorDialog } from './NeedsAuthenticatorDialog';

interface Props {
  title: string;
  /** What will be different, in a sentence. */
  explanation: string;
  /** The answer is on its way. */
  loading: boolean;
  /** The code that the server refused last. */
  wrongCode?: string | null;
  /** Why no code helps now. */
  refusal?: string;
  onSend: (code: string) => void;
  onClose: () => void;
}

/** Asks for the code that allows something. It is drawn while it is open: each time it begins anew. */
export function CodeDialog(props: Props) {
  const hasCodes = useIsAuthenticatorEnabled();
  return hasCodes ? <CodeForm {...props} /> : <NeedsAuthenticatorDialog {...props} />;
}

function CodeForm({ title, explanation, loading, wrongCode, refusal, onSend, onClose }: Props) {
  const { code, send, field } = useCodeEntry(onSend);
  const isWrong = code !== '' && code === wrongCode;
  return (
    <ConfirmDialog
      isOpened
      testID="ask-otp"
      title={title}
      body={
        <View style={styles.form}>
          <VText>{explanation}</VText>
          <OTPInput
            testID="authy-code"
            label={translate('enter_authenticator_code')}
            autoFocus
            disabled={loading}
            {...field}
            error={field.error || refusal || (isWrong && translate('authenticator_code_wrong'))}
          />
        </View>
      }
      confirmText={translate('button_confirm')}
      cancelText={translate('button_cancel')}
      loading={loading}
      onConfirm={send}
      onClose={onClose}
    />
  );
}

const styles = StyleSheet.create({ form: { gap: 16 } });
