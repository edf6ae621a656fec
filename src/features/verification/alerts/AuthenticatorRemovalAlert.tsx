import { useSelector } from 'react-redux';
import { selectCurrentUserActionVerifications } from '@/core/session';
import { translate } from '@/i18n';
import { AccountAlert } from './AccountAlert';
import { AlertButton } from './AlertButton';
import { isAuthenticatorRemoval } from './isAuthenticatorRemoval';

/** Somebody asked to turn the authenticator off. Whoever didn't ask learns it here. */
export const AuthenticatorRemovalAlert = () =>
  useSelector(selectCurrentUserActionVerifications)?.some(isAuthenticatorRemoval) ? (
    <AccountAlert
      variant="danger"
      testID="authenticator-removal-alert"
      button={
        <AlertButton variant="danger" to={{ type: 'root.settings.authenticator' }}>
          {translate('view_detail')}
        </AlertButton>
      }
    >
      {translate('settings_profile_authenticator_action_verification_submitted')}
    </AccountAlert>
  ) : null;
