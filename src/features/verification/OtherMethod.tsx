import { useStateGo } from '@/core/location';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VerificationPage } from './VerificationPage';
import { verificationPage } from './verificationPage';

/** For people who verify on another page: an old link, or a check that was changed meanwhile, led them here. */
export function OtherMethod() {
  const stateGo = useStateGo();
  const user = useCurrentUser();
  return (
    <VerificationPage
      testID="verify-elsewhere"
      title={translate('ekyc_identity_verification')}
      description={translate('kyc_time_documents')}
      nextStep={
        <Button
          fullWidth
          title={translate('verify_now_button')}
          onPress={() => stateGo({ type: verificationPage(user), payload: { redirect: true } })}
        />
      }
    />
  );
}
