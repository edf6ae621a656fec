/*
 * Joins the referral form to the store. The login token and the suggestion come from the route's
 * parameters, and the form's answer is sent on as one loginReferral action. That action also
 * carries the token, the device identifier, read only at submission, and the policy agreement.
 */
import { useDispatch, useSelector } from 'react-redux';
import type { PageProps } from '@/navigation';
import { loginReferral } from '../actions';
import { selectIsReferralSubmitting } from '../slice';
import { getDeviceIdentifier } from '../visitor';
import { LoginReferralView } from './LoginReferralView';

/** The exchange believes to know who sent the newcomer. */
export function LoginReferral({ match }: PageProps) {
  const dispatch = useDispatch();
  const { login_token, suggested_referral_code_or_username } = match.params;
  return (
    <LoginReferralView
      suggested={suggested_referral_code_or_username}
      submitting={Boolean(useSelector(selectIsReferralSubmitting))}
      onLogin={values =>
        dispatch(
          loginReferral({
            ...values,
            login_token,
            device_identifier: getDeviceIdentifier(),
            policy_agreement: true,
          }),
        )
      }
    />
  );
}
