/*
 * Tells when the account will be closed, and offers a link that dispatches the request to keep it.
 * It doesn't hide itself after the click: it goes once the user record no longer calls for it.
 */
import { useDispatch } from 'react-redux';
import { useCurrentUser } from '@/core/session';
import { closesOn } from '@/core/session/closesOn';
import { translate } from '@/i18n';
import { Link } from '@/ui/classic/Link';
import { AccountAlert } from './AccountAlert';
import { cancelCloseAccountRequest } from './actions';

export function AccountSuspendedAlert() {
  const dispatch = useDispatch();
  const user = useCurrentUser();
  return (
    <AccountAlert variant="info" testID="alert-account-suspended">
      {translate('account_schedule_to_be_closed', { time: closesOn(user) })}
      {'\u00a0'}
      <Link onClick={() => dispatch(cancelCloseAccountRequest())}>{translate('cancel_close_account_request')}</Link>
    </AccountAlert>
  );
}
