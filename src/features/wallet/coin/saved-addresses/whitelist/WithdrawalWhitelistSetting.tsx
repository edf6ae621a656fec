/*
 * Shows the whitelist switch with its reason, and a link in that reason to a longer notice.
 * Whether the switch is on comes from the session, while the code and the change are left to the
 * shared switch, which knows the setting by its name.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useIsWithdrawalWhitelistEnabled } from '@/core/session';
import { OtpSwitchSetting } from '@/features/account/settings/ask-otp';
import { translate, withSpace } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { EnableSettingNoticeDialog } from './EnableSettingNoticeDialog';

/** Whether coins may leave for saved addresses alone. */
export function WithdrawalWhitelistSetting() {
  // Concerns the notice alone: opening or closing it leaves the setting as it is.
  const [isExplained, setExplained] = useState(false);
  return (
    <View testID="withdrawal-whitelist-setting">
      <OtpSwitchSetting
        testID="withdrawal-whitelist"
        name="withdrawal_whitelist_enabled"
        isOn={useIsWithdrawalWhitelistEnabled()}
        label={translate('withdrawal_whitelist')}
        reason={
          <>
            {withSpace(translate('withdrawal_whitelist_reason'))}
            <VText color="primaryA" pressRole="button" onPress={() => setExplained(true)}>
              {translate('withdrawal_whitelist_more')}
            </VText>
          </>
        }
        explanations={{ on: translate('withdrawal_whitelist_on'), off: translate('withdrawal_whitelist_off') }}
      />
      <EnableSettingNoticeDialog isOpened={isExplained} onClose={() => setExplained(false)} />
    </View>
  );
}
