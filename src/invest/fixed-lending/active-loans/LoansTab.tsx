/*
 * Shows the active loans to a user who is logged in, and to others an empty box whose button
 * starts the login and remembers this page.
 */
import { useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { useLoginHere } from '../useLoginHere';
import { ActiveLoanContainer } from './ActiveLoanContainer';

/** A stranger has no loans to ask for. */
export function LoansTab() {
  const logIn = useLoginHere();
  return useIsLoggedIn() ? (
    <ActiveLoanContainer />
  ) : (
    <EmptyBox
      title={translate('lending_login_to_continue')}
      btnTitle={translate('login_or_register')}
      onPress={logIn}
    />
  );
}
