import { useDispatch } from 'react-redux';
import { useStateGo } from '@/core/location';
import { useCurrentUser } from '@/core/session';
import { goToAfterLoginState } from '@/core/session/actions';
import { translate } from '@/i18n';
import { loginToken } from '@/navigation/deep-link/actions';
import { Button } from '@/ui/kit/Button';
import { LoginStep } from '../LoginStep';
import type { LoginLink } from '../records';

/**
 * Asks before a link signs anybody in that was not asked for here, or that another account is open to: a stranger may
 * have led the reader to it, and coins that are deposited in the stranger's account are the stranger's.
 */
export function WhoseLink({ login_token, account_name, problem }: LoginLink) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const me = useCurrentUser()?.username;
  const stay = me && (
    <Button
      type={problem ? 'primary' : 'light'}
      fullWidth
      title={translate('login_stay', { name: me })}
      onPress={() => dispatch(goToAfterLoginState())}
    />
  );
  if (problem || !account_name)
    return (
      <LoginStep icon="user" title={translate('login_already', { name: me ?? '' })} intro={problem}>
        {stay}
      </LoginStep>
    );
  return (
    <LoginStep
      icon="user"
      title={translate('login_as', { name: account_name })}
      intro={me ? translate('login_as_instead', { name: me }) : translate('login_as_text')}
    >
      <Button
        fullWidth
        title={translate('login_as_yes', { name: account_name })}
        onPress={() => dispatch(loginToken({ login_token, confirmed: true }))}
      />
      {stay || (
        <Button
          type="light"
          fullWidth
          title={translate('login_as_no')}
          onPress={() => stateGo({ type: 'root.login', payload: {} })}
        />
      )}
    </LoginStep>
  );
}
