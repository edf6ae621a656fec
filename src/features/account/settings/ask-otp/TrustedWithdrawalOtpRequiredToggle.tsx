/*
 * Fills in the switch that needs a code for one setting: its name at the server, its texts and its
 * test ID. The caller gives the current value and says when the switch is locked.
 */
import { translate } from '@/i18n';
import { OtpSwitchSetting } from './OtpSwitchSetting';

interface Props {
  /**
   * The stored value. While a code is asked for, the switch shows the wanted one.
   */
  trustedWithdrawalOtpRequired: boolean;
  submitting: boolean;
}

/** Whether withdrawals need a code on trusted devices too. */
export const TrustedWithdrawalOtpRequiredToggle = ({ trustedWithdrawalOtpRequired, submitting }: Props) => (
  <OtpSwitchSetting
    testID="require-otp-on-trusted-device"
    name="trusted_withdrawal_otp_required"
    isOn={trustedWithdrawalOtpRequired}
    label={translate('require_otp_on_trusted_device')}
    reason={translate('require_otp_on_trusted_device_reason')}
    explanations={{
      on: translate('require_otp_on_trusted_device_on'),
      off: translate('require_otp_on_trusted_device_off'),
    }}
    disabled={submitting}
  />
);
