import { useDispatch } from 'react-redux';
import { useCurrentUser } from '@/core/session';
import { goToAfterLoginState } from '@/core/session/actions';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { switchUser } from '../actions';
import { LoginStep } from '../LoginStep';

/** A login link says nothing about whose it is: somebody who is signed in chooses between the two. */
export function OtherUser({ token }: { token: string }) {
  const dispatch = useDispatch();
  const name = useCurrentUser()?.username ?? '';
  return (
    <LoginStep icon="user" title={translate('login_already', { name })} intro={translate('login_already_text')}>
      <Button fullWidth title={translate('login_stay', { name })} onPress={() => dispatch(goToAfterLoginState())} />
      <Button
        type="light"
        fullWidth
        title={translate('login_switch')}
        onPress={() => dispatch(switchUser({ login_token: token }))}
      />
    </LoginStep>
  );
}
