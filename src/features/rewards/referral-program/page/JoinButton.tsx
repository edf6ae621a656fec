import { useDispatch } from 'react-redux';
import { promptForLogin, setAfterLoginState, useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { stateGo } from '@/navigation';
import { Button } from '@/ui/kit/Button';

/** For whoever has no link to share yet: users choose one, strangers log in first and come back here. */
export function JoinButton() {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  const chooseLink = () => void dispatch(stateGo({ type: 'root.referral_program.referral_links_list' }));
  return <Button title={translate('referral_join_now')} onPress={isLoggedIn ? chooseLink : loginToReferralPage} />;
}

function loginToReferralPage() {
  setAfterLoginState({ type: 'root.referral_program' });
  promptForLogin();
}
