import { useDispatch } from 'react-redux';
import { goToAfterLoginState } from '@/core/session/actions';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { Button } from '@/ui/kit/Button';
import { LoginStep } from '../LoginStep';

/** A new account. Its owner goes on to the page that asked for the login. */
export function LoginRegistrationComplete() {
  const dispatch = useDispatch();
  return (
    <LoginStep
      icon="check"
      done
      title={translate('account_ready')}
      intro={isBuilt('root.kyc') ? translate('register_complete_description') : translate('account_ready_text')}
    >
      <Button fullWidth title={translate('continue')} onPress={() => dispatch(goToAfterLoginState())} />
    </LoginStep>
  );
}
