/*
 * Shows a switch with its explanation and, once it is flipped, the dialog that asks for a code.
 * `useOtpSwitch` holds the position and whether the dialog is open; the dialog sends the change,
 * and closing it calls `cancel`.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { VSwitch } from '@/ui/atoms/VSwitch';
import { VText } from '@/ui/kit/VText';
import { AskOtpSettingChanges } from './AskOtpSettingChanges';
import { useOtpSwitch } from './useOtpSwitch';

interface Props {
  trustedWithdrawalOtpRequired: boolean;
  /**
   * Locks the switch, but not a dialog that is already open.
   */
  submitting: boolean;
}

/** Whether withdrawals need a code on trusted devices too. */
export function TrustedWithdrawalOtpRequiredToggle({ trustedWithdrawalOtpRequired, submitting }: Props) {
  // While the dialog is open, `value` stands for the wanted setting: with `true` the dialog sends
  // `toggleValue` true and shows the sentence for turning it on.
  const { value, isAsking, flip, cancel } = useOtpSwitch(trustedWithdrawalOtpRequired);
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <VText bold>{translate('require_otp_on_trusted_device')}</VText>
        <VText type="l4" color="text600">
          {translate('require_otp_on_trusted_device_reason')}
        </VText>
      </View>
      <VSwitch
        testID={`require-otp-on-trusted-device${value ? ' checked' : ''}`}
        accessibilityLabel={translate('require_otp_on_trusted_device')}
        value={value}
        onValueChange={flip}
        disabled={submitting}
      />
      {isAsking && (
        <AskOtpSettingChanges
          toggleValue={value}
          name="trusted_withdrawal_otp_required"
          explanation={translate(value ? 'require_otp_on_trusted_device_on' : 'require_otp_on_trusted_device_off')}
          onClose={cancel}
        />
      )}
    </View>
  );
}

/**
 * The words take the free width and wrap there, so a long translation does not push the switch out
 * of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  words: { flex: 1, gap: 2 },
});
