/*
 * Draws a login button for visitors and nothing for signed-in users. The container reads the
 * session and supplies the navigation, while the view decides from its props alone whether to
 * draw, so it can be shown in either state without a session.
 */
import { useStateGo } from '@/core/location';
import { useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { Box, type BoxProps } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';

type Paddings = Pick<BoxProps, 'paddingVertical' | 'paddingTop' | 'paddingBottom'>;

/** The way in, for whoever is not signed in yet. */
export function LoginRegisterButtonContainer(paddings: Paddings) {
  const isLoggedIn = useIsLoggedIn();
  const stateGo = useStateGo();
  const goToLogin = () => {
    // The view has no button for a signed-in user, so this check counts only when the handler is
    // reached some other way.
    if (!isLoggedIn) stateGo({ type: 'root.login' });
  };
  return <LoginRegisterButtonView {...paddings} isLoggedIn={isLoggedIn} onPress={goToLogin} />;
}

interface ViewProps extends Paddings {
  isLoggedIn: boolean;
  onPress: () => void;
}

export const LoginRegisterButtonView = ({ isLoggedIn, onPress, ...paddings }: ViewProps) =>
  isLoggedIn ? null : (
    <Box padding="4x" {...paddings}>
      <Button
        size="large"
        fullWidth
        title={translate('login_or_register')}
        testID="login-register-btn"
        onPress={onPress}
      />
    </Box>
  );
