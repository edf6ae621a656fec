/*
 * Shows touch id as on or off, by the user's record. The way from off to on has stages: the offer,
 * a touch to confirm, then a form for the authenticator's code. Flags in the touch id slice choose
 * the stage, and the routine does the work behind each action. When the record says that touch id
 * is on, the page changes sides by itself.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectTouchIdAvailable } from '@/core/biometrics';
import {
  checkTouchIdAvailability,
  enableTouchId,
  requestConfirmWithTouchIdWithoutToken,
  setTouchIdConfirming,
  setTouchIdEnabling,
} from '@/core/biometrics/actions';
import { selectUserTouchIdEnabled, useIsAuthenticatorEnabled } from '@/core/session';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { WayOut } from '@/ui/kit/WayOut';
import { CodeForm } from '../CodeForm';
import { SettingsLayout } from '../SettingsLayout';
import { touchIdSettings } from './slice';
import { TouchIdEnabled } from './TouchIdEnabled';
import { TouchIdNotEnabled } from './TouchIdNotEnabled';

/** A fingerprint or face in place of typed codes. */
export function TouchIdPage() {
  const dispatch = useDispatch();
  const isOn = useSelector(selectUserTouchIdEnabled);
  // Availability is asked for on opening, since the off side offers nothing without it. Leaving
  // resets the enabling flag, so that the next visit starts with the offer and not with the code
  // form.
  useEffect(() => {
    dispatch(checkTouchIdAvailability());
    return () => void dispatch(setTouchIdEnabling({ value: false }));
  }, [dispatch]);
  return (
    <SettingsLayout testID="touch-id-page" title={translate('settings_section_touch_id')} isOn={isOn}>
      {isOn ? <TouchIdEnabled /> : <Off />}
    </SettingsLayout>
  );
}

/**
 * The order of the checks matters: a device without touch id gets neither the offer nor the form,
 * whatever the flags say.
 */
function Off() {
  const dispatch = useDispatch();
  const { touchIdConfirming, touchIdEnabling, submitting } = useSelector(touchIdSettings.select);
  const isAvailable = useSelector(selectTouchIdAvailable);
  const isUserAuthenticatorEnabled = useIsAuthenticatorEnabled();
  if (!isAvailable) return <VText color="text600">{translate('touch_id_not_available')}</VText>;
  if (!touchIdEnabling)
    return (
      <TouchIdNotEnabled
        {...{ touchIdConfirming, isUserAuthenticatorEnabled }}
        showEnableTouchIdForm={() => {
          // Set before the request, so that the button is already blocked when the prompt appears.
          dispatch(setTouchIdConfirming({ value: true }));
          dispatch(requestConfirmWithTouchIdWithoutToken());
        }}
      />
    );
  return (
    <>
      <VText color="text600">{translate('authenticator_code_placeholder')}</VText>
      <CodeForm
        button={translate('settings_enable_authenticator_btn')}
        submitting={submitting}
        onSubmit={values => dispatch(enableTouchId(values))}
      />
      <WayOut
        title={translate('setting_not_now')}
        disabled={submitting}
        onPress={() => dispatch(setTouchIdEnabling({ value: false }))}
      />
    </>
  );
}
