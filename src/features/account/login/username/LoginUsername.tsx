/*
 * Joins the name form to the store: the last error, the progress and the referral data go down as
 * props, and the submitted values come back as one `loginUserName` action, completed with the
 * token from the address and the device's identifier.
 */
import { useDispatch, useSelector } from 'react-redux';
import type { PageProps } from '@/navigation';
import { loginUserName } from '../actions';
import { selectReferralJoinData } from '../slice';
import { getDeviceIdentifier } from '../visitor';
import { LoginUsernameView } from './LoginUsernameView';
import { selectLoginUsername } from './slice';
import { useRefereeReceive } from './useRefereeReceive';

/** Somebody new chooses a name. */
export function LoginUsername({ match }: PageProps) {
  const dispatch = useDispatch();
  const { login_token } = match.params;
  const { error, submitting } = useSelector(selectLoginUsername);
  // The referral code stands in only where the referrer's name is null or undefined; with neither,
  // the field begins empty.
  const referral = useSelector(selectReferralJoinData);
  return (
    <LoginUsernameView
      error={error}
      submitting={submitting}
      referrer={referral?.referrer_username ?? referral?.referral_code}
      refereeReceive={useRefereeReceive()}
      onLogin={values => dispatch(loginUserName({ ...values, login_token, device_identifier: getDeviceIdentifier() }))}
    />
  );
}
