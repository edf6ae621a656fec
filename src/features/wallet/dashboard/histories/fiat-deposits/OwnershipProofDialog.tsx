/*
 * Asks for a video as proof of ownership and hands its address on with the deposit's id and
 * currency. The upload gives the address, which is kept here and not in the store; only then can
 * the user confirm. Sending, closing and the error message belong to the caller.
 */
import { useEffect, useState } from 'react';
import { toLowerCase } from '@/core/amounts';
import { translate } from '@/i18n';
import { Alert, ConfirmDialog, PlainText, VerticalLayout } from '@/ui/classic';
import { VideoUploadWithPreview } from '@/ui/shared';
import type { FiatDeposit } from '../../../fiat/deposit/records';
import type { submitOwnershipProof } from './actions';

interface OwnershipProofDialogProps {
  currentFiatDeposit?: FiatDeposit;
  dialogOpened?: boolean;
  errorMessage?: string;
  /** The proof is on its way. */
  submitting?: boolean;
  closeDialog(): void;
  onSubmitOwnershipProof(proof: Parameters<typeof submitOwnershipProof>[0]): void;
}

/** Takes a video that shows whose account a deposit came from. Each time it begins without one. */
export function OwnershipProofDialog({
  currentFiatDeposit,
  dialogOpened = false,
  errorMessage,
  submitting,
  closeDialog,
  onSubmitOwnershipProof,
}: OwnershipProofDialogProps) {
  const [ownershipProofUrl, setUrl] = useState<string>();
  // The slice keeps the deposit after closing, so this component can stay mounted and its state
  // would outlive the question. A refused proof leaves the dialog open, and the address is kept
  // for another try.
  useEffect(() => {
    if (!dialogOpened) setUrl(undefined);
  }, [dialogOpened]);
  // Has to stand below the hooks, since React needs the same hooks in the same order at each
  // render.
  if (!currentFiatDeposit) return null;

  const { id, currency } = currentFiatDeposit;
  const submit = () => {
    // Narrows the address to a string for the payload; the confirm button is disabled without one
    // as well.
    if (ownershipProofUrl)
      onSubmitOwnershipProof({ depositId: id, ownershipProofUrl, currency: toLowerCase(currency) });
  };
  return (
    <ConfirmDialog
      hideCancelButton
      testID="ownership-proof"
      isOpened={dialogOpened}
      title={translate('fiat_deposit_ownership_proof_dialog_title')}
      confirmText={translate('buttonConfirm')}
      disableConfirmButton={!ownershipProofUrl}
      loading={submitting}
      onConfirm={submit}
      onClose={closeDialog}
      body={
        <VerticalLayout itemSpacing="md">
          <PlainText>{translate('fiat_deposit_ownership_proof_instruction')}</PlainText>
          <VideoUploadWithPreview
            extraData={{ target_id: String(id), target_type: 'FiatDeposit' }}
            onUploadSuccess={({ attachment_url }) => setUrl(attachment_url)}
          />
          {errorMessage && <Alert variant="danger">{errorMessage}</Alert>}
        </VerticalLayout>
      }
    />
  );
}
