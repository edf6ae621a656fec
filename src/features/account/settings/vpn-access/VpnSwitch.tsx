/*
 * Turns VPN access off at once, but opens a code form before turning it on. The switch keeps
 * showing the server's value meanwhile. Whether the form is open is local state; whether a request
 * is running comes from the slice.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useIsAuthenticatorEnabled } from '@/core/session';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { WayOut } from '@/ui/kit/WayOut';
import { CodeForm } from '../CodeForm';
import { NeedsAuthenticator } from '../NeedsAuthenticator';
import { SwitchSetting } from '../SwitchSetting';
import { updateVpnAccess } from './actions';
import { settingsVpnAccess } from './slice';

/** It shows what the server has. Turning it on first asks for a code. */
export function VpnSwitch({ isOn }: { isOn: boolean }) {
  const dispatch = useDispatch();
  // One flag serves both directions: with the form open the form shows it, otherwise the switch
  // does.
  const { submitted } = useSelector(settingsVpnAccess.select);
  const [isAsking, setAsking] = useState(false);
  // Turning on sends nothing yet; the form below dispatches it with the code.
  const change = (wanted: boolean) => (wanted ? setAsking(true) : dispatch(updateVpnAccess({ enabled: false })));
  return (
    <>
      <SwitchSetting
        testID="vpn-access"
        label={translate('vpn_access_allow')}
        value={isOn}
        loading={submitted && !isAsking}
        disabled={isAsking}
        onValueChange={change}
      />
      {isAsking && <AuthyForm submitting={submitted} onClose={() => setAsking(false)} />}
    </>
  );
}

/**
 * Without an authenticator there can be no code, so the form gives way to a hint. Otherwise
 * onClose travels inside the action and is called after the server has agreed; a wrong code leaves
 * the form open for another try.
 */
function AuthyForm({ submitting, onClose }: { submitting: boolean; onClose: () => void }) {
  const dispatch = useDispatch();
  if (!useIsAuthenticatorEnabled()) return <NeedsAuthenticator />;
  return (
    <>
      <VText>{translate('authenticator_code_placeholder')}</VText>
      <CodeForm
        button={translate('turn_on_now')}
        submitting={submitting}
        onSubmit={({ authenticator_code: authyCode }) =>
          dispatch(updateVpnAccess({ enabled: true, authyCode, handleSubmitAuthySuccess: onClose }))
        }
      />
      <WayOut title={translate('setting_not_now')} disabled={submitting} onPress={onClose} />
    </>
  );
}
