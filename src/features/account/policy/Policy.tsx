/*
 * Connects the policy page to the store and the server's settings. The address decides which
 * document is shown and whether a login is waiting; agreeing dispatches `loginPolicy` with that
 * login's token.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { useFlashMessage } from '@/core/flash';
import { selectAgreedLatestPolicy } from '@/core/session';
import type { PageProps } from '@/navigation';
import { host } from '@/platform/host';
import { useIsPolicyAgreementSubmitting } from '../login';
import { loginPolicy } from '../login/actions';
import { PolicyView } from './PolicyView';
import { isAgreedTo, policyOf } from './pages';

/** The rules of the exchange, to be read or, on the way in, to be agreed to. */
export function Policy({ match }: PageProps) {
  const dispatch = useDispatch();
  const { clearFlashMessages } = useFlashMessage();
  // A missing or unknown name in the address gives the terms of service, so `page` is a known
  // document from here on.
  const { page } = policyOf(match.params.page);
  // One flag for the account; `isAgreedTo` narrows it to the terms and the privacy policy.
  const hasAgreed = useSelector(selectAgreedLatestPolicy);
  return (
    <PolicyView
      page={page}
      loginToken={match.params.login_token}
      version={useServerEnv('current_policy_version')}
      updatedAt={useServerEnv('policy_updated_at')}
      isAgreed={hasAgreed && isAgreedTo(page)}
      submitting={Boolean(useIsPolicyAgreementSubmitting())}
      onAgree={login_token => {
        // Messages of an earlier try go before the new one starts.
        clearFlashMessages();
        dispatch(loginPolicy({ login_token, policy_agreement: true, device_identifier: host.DEVICE_IDENTIFIER }));
      }}
    />
  );
}
