/*
 * Picks the way to turn touch id off by what is known of the current user: a code if there is an
 * authenticator, otherwise the recovery steps through support. The user is read from the session,
 * so the view moves on by itself once touch id is off there. The rating stands below whichever way
 * is shown.
 */
import { useState } from 'react';
import { useCurrentUser } from '@/core/session';
import type { CurrentUserRecord } from '@/core/session/records';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { RateRecovery, RecoverySteps } from '../recovery';
import { SettingsLayout } from '../SettingsLayout';
import { TouchIdLostWithAuthenticator } from './TouchIdLostWithAuthenticator';

/** Turns touch id off without the phone that has it. */
export function LostTouchId() {
  const currentUser = useCurrentUser();
  return (
    <SettingsLayout
      testID="lost-touch-id"
      title={translate('recovery_title')}
      isOn={currentUser?.touch_id_enabled === true}
    >
      <LostTouchIdView currentUser={currentUser} />
      <RateRecovery />
    </SettingsLayout>
  );
}

function LostTouchIdView({ currentUser }: { currentUser?: CurrentUserRecord }) {
  // Nothing sets it back: who has turned to support gets the code form again only when the view is
  // mounted anew.
  const [asksSupport, setAsksSupport] = useState(false);
  if (!currentUser) return null; // not known yet
  if (!currentUser.touch_id_enabled) return <VText color="text600">{translate('touch_id_is_off')}</VText>;
  // By now the user is known and touch id is on. Without an authenticator there is nothing to
  // choose between, so the steps come at once.
  if (!currentUser.authenticator_enabled || asksSupport) return <RecoverySteps action="disable_touch_id!" />;
  return (
    <>
      <VText color="text600">{translate('use_google_authenticator_to_disable_touch_id')}</VText>
      <TouchIdLostWithAuthenticator />
      <VText align="center" color="text500">
        {translate('or')}
      </VText>
      <VText align="center" color="primaryA" underline pressRole="button" onPress={() => setAsksSupport(true)}>
        {translate('submit_support_request')}
      </VText>
    </>
  );
}
