import { useStateGo } from '@/core/location';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VerificationPage } from '../../VerificationPage';
import { verificationPage } from '../../verificationPage';

/** Somebody came too early, by an old link for example: leads to what is asked for now. */
export function OtherDocumentsFirst() {
  const stateGo = useStateGo();
  const type = verificationPage(useCurrentUser());
  return (
    <VerificationPage
      testID="other-documents-first"
      title={translate('verify_document')}
      description={translate('verify_document_description')}
      nextStep={<Button fullWidth title={translate('verify_now_button')} onPress={() => stateGo({ type })} />}
    />
  );
}
