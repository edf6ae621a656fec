/*
 * Urges to turn on the authenticator, with a button that leads to its settings. It checks nothing
 * itself: alertsFor decides who sees it.
 */
import { translate } from '@/i18n';
import { AccountAlert } from './AccountAlert';
import { AlertButton } from './AlertButton';

export const TurnOnAuthyAlertMessage = () => (
  <AccountAlert
    variant="danger"
    testID="authenticator-suggestion"
    button={
      <AlertButton variant="danger" to={{ type: 'root.settings.authenticator' }}>
        {translate('turn_on_now')}
      </AlertButton>
    }
  >
    {translate('turn_on_authenticator_warning')}
  </AccountAlert>
);
