/*
 * Shows the current anti-phishing code, if there is one, and below it what the user can do next.
 * Users with an authenticator get the form, others the way to enable one, and a spinner stands
 * there until the user is loaded.
 */
import { useSelector } from 'react-redux';
import { selectUserAntiPhishingCode, useIsAuthenticatorEnabled } from '@/core/session';
import { translate } from '@/i18n';
import { Loading } from '@/ui/classic/Loading';
import { VText } from '@/ui/kit/VText';
import { NeedsAuthenticator } from '../NeedsAuthenticator';
import { SettingsLayout } from '../SettingsLayout';
import { useLoadedUser } from '../useLoadedUser';
import { AntiPhishingCodeForm } from './AntiPhishingCodeForm';

export function AntiPhishingCodePage() {
  const current = useSelector(selectUserAntiPhishingCode);
  const hasAuthenticator = useIsAuthenticatorEnabled();
  const user = useLoadedUser();
  // Without a loaded user isOn stays undefined, so the layout shows no status instead of a
  // premature "off".
  return (
    <SettingsLayout testID="anti-phishing-page" title={translate('anti_phishing_code')} isOn={user && !!current}>
      <VText color="text600">{translate('anti_phishing_text')}</VText>
      {current && <VText>{translate('anti_phishing_current', { code: current })}</VText>}
      {user ? hasAuthenticator ? <AntiPhishingCodeForm /> : <NeedsAuthenticator /> : <Loading />}
    </SettingsLayout>
  );
}
