/*
 * Chooses what the page shows: the steps of a recovery, the view for an authenticator that is on,
 * or the way to turn one on. The choice rests on the user's record, the slice's disabling flag and
 * whether a recovery was started here. The wizard's step is held at this level and handed down,
 * and the effects clear the key and the form from the store.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useCurrentUser, useIsAuthenticatorEnabled } from '@/core/session';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { RateRecovery, RecoverySteps } from '../recovery';
import { SettingsLayout } from '../SettingsLayout';
import { TrustedDevicesCard } from '../trusted-devices';
import { cancelAuthenticatorAuth, setVisibleDisableForm } from './actions';
import { Disabled } from './Disabled';
import { Enabled } from './Enabled';
import { LostPhone } from './LostPhone';
import { authenticatorAuth } from './slice';
import { useWizardStep } from './useWizardStep';

/**
 * Names the removal both in the user's open verifications and for the recovery steps, so the two
 * have to match.
 */
const REMOVAL = 'disable_authenticator!';

/** Turns the codes of an authenticator app on and off. */
export function AuthenticatorPage() {
  const dispatch = useDispatch();
  const isOn = useIsAuthenticatorEnabled();
  const { disabling } = useSelector(authenticatorAuth.select);
  const wizard = useWizardStep();
  // Lives as long as the page. After that, a recovery shows again if the user's record lists it.
  const [hasStarted, setStarted] = useState(false);
  const isAsked = useCurrentUser()?.action_verifications?.some(({ action }) => action === REMOVAL);
  // The form for turning off wins: with isOn, hasStarted and disabling all true, Enabled is drawn
  // with its form. Leaving the form brings the recovery back.
  const isRecovering = isOn && !disabling && (hasStarted || isAsked);
  useEffect(() => {
    // Another window may have turned it on while the wizard was open: the key shown here is over.
    if (isOn) dispatch(cancelAuthenticatorAuth());
  }, [dispatch, isOn]);
  useEffect(
    () => () => {
      // The key is forgotten with the page that showed it.
      dispatch(cancelAuthenticatorAuth());
      // The flag is in the store, which outlives the page; left set, it would open the form at the
      // next visit.
      dispatch(setVisibleDisableForm(false));
    },
    [dispatch],
  );
  return (
    <SettingsLayout
      testID="authenticator-page"
      title={translate('settings_section_authenticator_auth')}
      isOn={isOn}
      aside={
        isOn &&
        !isRecovering && (
          <>
            <TrustedDevicesCard />
            <LostPhone onStart={() => setStarted(true)} />
          </>
        )
      }
      action={
        isOn &&
        !disabling && (
          <Button
            type="text"
            size="small"
            paddingHorizontal="0x"
            title={translate('authenticator_turn_off')}
            onPress={() => dispatch(setVisibleDisableForm(true))}
          />
        )
      }
    >
      {isRecovering ? <RecoverySteps action={REMOVAL} /> : isOn ? <Enabled /> : <Disabled {...wizard} />}
      <RateRecovery />
    </SettingsLayout>
  );
}
