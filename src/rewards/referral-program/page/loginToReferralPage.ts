import { promptForLogin, setAfterLoginState } from '@/core/session';

/** Whoever logs in to invite friends comes back here. */
export function loginToReferralPage() {
  setAfterLoginState({ type: 'root.referral_program' });
  promptForLogin();
}
