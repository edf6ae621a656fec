/*
 * Names the day on which the account will be closed and offers a link that dispatches the request
 * to keep it. The day is counted from suspended_at of the current user: 1 March gives 31 March.
 */
import dayjs from 'dayjs';
import { useDispatch } from 'react-redux';
import { formatLongDate } from '@/core/dates/longDate';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { Link } from '@/ui/components/Link';
import { AccountAlert } from './AccountAlert';
import { cancelCloseAccountRequest } from './actions';

/** So long somebody can still change their mind. */
const DAYS = 30;

export function AccountSuspendedAlert() {
  const dispatch = useDispatch();
  // Whoever shows this alert checks for a suspension first: dayjs reads undefined as now.
  const since = useCurrentUser()?.suspended_at;
  return (
    <AccountAlert variant="info" testID="alert-account-suspended">
      {translate('account_schedule_to_be_closed', { time: formatLongDate(dayjs(since).add(DAYS, 'day').toDate()) })}
      {'\u00a0'}
      <Link onClick={() => dispatch(cancelCloseAccountRequest())}>{translate('cancel_close_account_request')}</Link>
    </AccountAlert>
  );
}
