import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { hasDocumentsToSend, whyNothingToSend } from '../../hasDocumentsToSend';
import type { UserVerificationFields } from '../../records';
import { VerificationPage } from '../../VerificationPage';
import type { EkycProps } from '../records';
import { VantorixEkyc } from './VantorixEkyc';

/** What is asked of somebody; how their documents stand, once nothing is. */
const wordsFor = (user?: UserVerificationFields | null) =>
  hasDocumentsToSend(user)
    ? (['verify_document', 'kyc_time_documents', 'verify_now_button'] as const)
    : ([...whyNothingToSend(user), 'more_details'] as const);

/** A step of another feature, from which the camera opens over it: nobody loses sight of what they were doing. */
export function EkycEntry(props: EkycProps) {
  const [title, description, button] = wordsFor(useCurrentUser());
  return (
    <VerificationPage
      testID="own-camera-entry"
      title={translate(title)}
      description={translate(description)}
      // Stays where it is: its sheet is still open when the documents have just been sent.
      nextStep={<VantorixEkyc {...props} title={translate(button)} />}
    />
  );
}
