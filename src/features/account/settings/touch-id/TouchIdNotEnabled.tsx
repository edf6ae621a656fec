/*
 * Offers the next step to a user without touch id: turning it on, or first setting up the
 * authenticator. It reads nothing from the store; the parent passes the facts in and starts the
 * touch check.
 */
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';

interface Props {
  /**
   * The form doesn't open at once: the parent first asks for a touch, and shows the form when
   * touchIdEnabling turns true.
   */
  showEnableTouchIdForm: () => void;
  /**
   * Blocks the button while the touch check runs.
   */
  touchIdConfirming: boolean;
  isUserAuthenticatorEnabled: boolean;
}

/** The way to touch id. It stands in for the authenticator's codes, so that comes first. */
export function TouchIdNotEnabled({ showEnableTouchIdForm, touchIdConfirming, isUserAuthenticatorEnabled }: Props) {
  const stateGo = useStateGo();
  return (
    <>
      <VText color="text600">{translate('authenticator_touch_id_disabled_text')}</VText>
      {isUserAuthenticatorEnabled ? (
        <>
          <VText color="text600">{translate('money_stops_then')}</VText>
          <Button
            fullWidth
            title={translate('settings_profile_touch_id_enable')}
            disabled={touchIdConfirming}
            loading={touchIdConfirming}
            onPress={showEnableTouchIdForm}
          />
        </>
      ) : (
        <>
          <VText color="text600">{translate('enable_2fa_to_use_touch_id_face_id')}</VText>
          <Button
            fullWidth
            title={translate('enable_2fa')}
            onPress={() => stateGo({ type: 'root.settings.authenticator' })}
          />
        </>
      )}
    </>
  );
}
