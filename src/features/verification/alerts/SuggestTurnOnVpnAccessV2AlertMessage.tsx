/*
 * Advises to allow access by VPN, with a button that leads to its settings. Who sees it is decided
 * by alertsFor, not here.
 */
import { translate } from '@/i18n';
import { AccountAlert } from './AccountAlert';
import { AlertButton } from './AlertButton';

export const SuggestTurnOnVpnAccessV2AlertMessage = () => (
  <AccountAlert
    variant="warning"
    testID="vpn-access-suggestion"
    button={
      <AlertButton variant="warning" to={{ type: 'root.settings.vpn_access' }}>
        {translate('turn_on_now')}
      </AlertButton>
    }
  >
    {translate('turn_on_vpn_access_allowance')}
  </AccountAlert>
);
