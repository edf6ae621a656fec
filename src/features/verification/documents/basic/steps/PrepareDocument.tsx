import { sendEventLog } from '@/core/analytics';
import { translate } from '@/i18n';
import type { TextKey } from '@/i18n/words';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import type { DocumentStatuses, UserDocument } from '../../../records';
import { VerificationPage } from '../../../VerificationPage';
import { RejectedReasonsAlert } from '../../wizard';

interface PrepareDocumentProps {
  onSubmitted(): void;
  /** What to have at hand for all that is left. */
  needs: TextKey;
  documentReasons?: UserDocument['document_reasons'] | null;
  docStatus?: string;
  documentStatuses?: DocumentStatuses | null;
}

/** What one needs at hand before it begins; later what was refused and why. */
export function PrepareDocument({ onSubmitted, needs, ...reasons }: PrepareDocumentProps) {
  const begin = () => {
    onSubmitted();
    sendEventLog('newKycFlowDesign - prepare document - submit');
  };
  return (
    <VerificationPage
      testID="prepare-document"
      title={translate('verify_document')}
      nextStep={<Button fullWidth title={translate('verify_now_button')} onPress={begin} />}
    >
      <RejectedReasonsAlert {...reasons} />
      <VText color="text600">{translate(needs)}</VText>
    </VerificationPage>
  );
}
