/*
 * Draws a dialog with a field for the authenticator code and dispatches the setting change
 * together with that code. The outcome comes back through the slice: `confirming` locks the field
 * and shows loading, and a refusal appears as the field's error. Closing is left to the parent
 * through `onClose`.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/components/ConfirmDialog';
import { OTPInput } from '@/ui/kit/OTPInput';
import { VText } from '@/ui/kit/VText';
import { useCodeEntry } from '../../code-entry';
import { confirmChangeSetting, type SettingChange } from './actions';
import { askOtpSettingChanges } from './slice';

/**
 * The code is left out of the props because the dialog adds it itself.
 */
interface Props extends Omit<SettingChange, 'authyCode'> {
  /** What will be different, in a sentence. */
  explanation: string;
  onClose: () => void;
}

/** Asks for a code before a setting changes. It is drawn while it is open: each time it begins anew. */
export function AskOtpSettingChanges({ toggleValue, name, explanation, onClose }: Props) {
  const dispatch = useDispatch();
  const { confirming, wrongAuthyCode, isSettingChangeForbidden } = useSelector(askOtpSettingChanges.select);
  // `send` is what the confirm button calls; the callback receives the entered code and joins it
  // to the setting's name and new value.
  const { code, send, field } = useCodeEntry(authyCode =>
    dispatch(confirmChangeSetting({ toggleValue, name, authyCode })),
  );
  // A forbidden change is named before a wrong code. The wrong-code message lasts while the field
  // still holds the refused code: after 123456 is refused, changing one digit removes it. An error
  // from `field` itself goes before both.
  const refusal =
    (isSettingChangeForbidden && translate('change_setting_delayed')) ||
    (code !== '' && code === wrongAuthyCode && translate('authenticator_code_wrong'));
  return (
    <ConfirmDialog
      isOpened
      testID="ask-otp"
      title={translate('change_setting')}
      body={
        <View style={styles.form}>
          <VText>{explanation}</VText>
          <OTPInput
            testID="authy-code"
            label={translate('enter_authenticator_code')}
            autoFocus
            disabled={confirming}
            {...field}
            error={field.error || refusal}
          />
        </View>
      }
      confirmText={translate('button_confirm')}
      cancelText={translate('button_cancel')}
      loading={confirming}
      onConfirm={send}
      onClose={onClose}
    />
  );
}

const styles = StyleSheet.create({ form: { gap: 16 } });
