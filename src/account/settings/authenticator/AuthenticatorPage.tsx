/*
 * Shows one of two bodies, depending on whether the user has an authenticator, and offers to turn
 * it off in the header. The steps of enabling and disabling live in the slice and not in this
 * page, so leaving has to clear them.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useIsAuthenticatorEnabled } from '@/core/session';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { SettingsLayout } from '../SettingsLayout';
import { cancelAuthenticatorAuth, setVisibleDisableForm } from './actions';
import { Disabled } from './Disabled';
import { Enabled } from './Enabled';
import { authenticatorAuth } from './slice';

/** Turns the codes of an authenticator app on and off. */
export function AuthenticatorPage() {
  const dispatch = useDispatch();
  const isOn = useIsAuthenticatorEnabled();
  // Hides the turn-off button while the form that it opens is showing.
  const { disabling } = useSelector(authenticatorAuth.select);
  useEffect(
    () => () => {
      // The key is forgotten with the page that showed it.
      dispatch(cancelAuthenticatorAuth());
      // The form's visibility is in the store and would outlive the page; without this the next
      // visit could begin with the form open.
      dispatch(setVisibleDisableForm(false));
    },
    [dispatch],
  );
  return (
    <SettingsLayout
      testID="authenticator-page"
      title={translate('settings_section_authenticator_auth')}
      isOn={isOn}
      action={
        isOn &&
        !disabling && (
          <Button
            type="text"
            size="small"
            title={translate('authenticator_turn_off')}
            onPress={() => dispatch(setVisibleDisableForm(true))}
          />
        )
      }
    >
      {isOn ? <Enabled /> : <Disabled />}
    </SettingsLayout>
  );
}
