import { translate } from '@/i18n';
import { RouteLink } from '@/navigation';
import { VText } from '@/ui/kit/VText';

/** For who has no codes yet, where one is needed. */
export const NeedsAuthenticator = () => (
  <>
    <VText>{translate('setting_needs_authenticator')}</VText>
    <RouteLink to={{ type: 'root.settings.authenticator' }}>{translate('enable_authenticator_now')}</RouteLink>
  </>
);
