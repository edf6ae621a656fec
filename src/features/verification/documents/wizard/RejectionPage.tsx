/*
 * The page for a user whose documents were refused for good: the reasons, a closing text, and a
 * button to contact support as the only way on. The statuses and explanations come from the
 * wizard's slice, while the press goes to the onClick that the wrapped component takes as a prop.
 */
import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { withChatSelectorModal } from '../../contact-support';
import { VerificationPage } from '../../VerificationPage';
import { RejectedReasonsAlert } from './RejectedReasonsAlert';
import { verifyDocumentWizard } from './slice';

/** Nothing more is taken from this user: what was wrong, and who can still help. */
export const RejectionPage = withChatSelectorModal(({ onClick }: { onClick(): void }) => {
  // Without statuses the part with the reasons draws nothing, as the fixed 'rejected' meets only
  // one of its two conditions. The title, the closing text and the button are there all the same.
  const { documentStatuses, documentStatusExplanations } = useSelector(verifyDocumentWizard.select);
  return (
    <VerificationPage
      testID="documents-rejected"
      title={translate('document_rejected')}
      nextStep={<Button fullWidth title={translate('contact_support')} onPress={onClick} />}
    >
      <RejectedReasonsAlert
        docStatus="rejected"
        documentReasons={documentStatusExplanations}
        documentStatuses={documentStatuses}
      />
      <VText>{translate('kyc_rejected_description')}</VText>
    </VerificationPage>
  );
});
