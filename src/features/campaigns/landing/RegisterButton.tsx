import type { RouteAction } from '@/core/location/records';
import { setAfterLoginState, useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { usePageBeside } from './usePageBeside';

interface Props {
  /** The state of the campaign's page. In the app one comes back to it. */
  from: string;
  /** The login page, under the campaign's name. */
  to: RouteAction;
  title?: string;
}

/** The way in, for whoever has no account yet. */
export function RegisterButton({ from, to, title = translate('solvira_register_with_email') }: Props) {
  const open = usePageBeside(to);
  if (useIsLoggedIn()) return null;
  return (
    <Button
      fullWidth
      title={title}
      right={<Icon name="right-open" size={16} color="white" />}
      onPress={() => {
        if (isNativeApp) setAfterLoginState({ type: from });
        open();
      }}
    />
  );
}
