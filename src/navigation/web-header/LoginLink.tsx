import { usePageLink } from '@/core/location/pageLink';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';

const login = { type: 'root.login' };

/** The way in, for whoever is not signed in yet. */
export function LoginLink() {
  const { role, ...link } = usePageLink(login);
  return <Button size="small" title={translate('log_in')} {...link} accessibilityRole={role} testID="menu-login" />;
}
