/*
 * Shows the VPN switch, and the address options below it once access is on. Until the user is
 * loaded there is a loading sign instead.
 */
import { translate } from '@/i18n';
import { Loading } from '@/ui/classic/Loading';
import { VText } from '@/ui/kit/VText';
import { SettingsLayout } from '../SettingsLayout';
import { useLoadedUser } from '../useLoadedUser';
import { VpnOptions } from './VpnOptions';
import { VpnSwitch } from './VpnSwitch';

/** While it is off, no address matters. */
export function VpnAccessPage() {
  const user = useLoadedUser();
  const isOn = user?.vpn_access === true;
  // While the user is unknown isOn is undefined, which is not the same as off.
  return (
    <SettingsLayout testID="vpn-access-page" title={translate('vpn_access')} isOn={user && isOn}>
      <VText color="text600">{translate('vpn_access_text')}</VText>
      {user ? <VpnSwitch isOn={isOn} /> : <Loading />}
      {user && isOn && <VpnOptions currentUser={user} />}
    </SettingsLayout>
  );
}
