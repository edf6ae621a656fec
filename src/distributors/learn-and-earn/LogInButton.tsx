import { useRedirectAfterLogin } from '@/account/login';
import { useRouteLocation } from '@/navigation';
import { Button, type ButtonProps } from '@/ui/kit/Button';

/** For strangers: through the login, and back to this page. */
export function LogInButton(props: Pick<ButtonProps, 'title' | 'type' | 'align'>) {
  const logIn = useRedirectAfterLogin();
  const { type, payload } = useRouteLocation();
  return <Button {...props} onPress={() => logIn({ type, payload })} />;
}
