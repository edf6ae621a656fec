/*
 * Takes a web address, sends it trimmed with the post's id, and learns the outcome from the saga's
 * callback. Confirming stays disabled until `isWebAddress` accepts the trimmed text. A failure
 * hands its message to the field and keeps the dialog open; success empties the field, closes the
 * dialog and shows a notice.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import type { Callback } from '@/core/http';
import { noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { isWebAddress } from '@/platform/allowedAddress';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { VTextInput } from '@/ui/classic/VTextInput';
import { submitSharingProof } from '../actions';

interface Props {
  isOpened: boolean;
  closeModal(): void;
  postId: number;
}

/** Whoever plays along in a game post shows where they have shared it. */
export function SharingProofDialog({ isOpened, closeModal, postId }: Props) {
  const dispatch = useDispatch();
  const [address, setAddress] = useState('');
  // Set by a failed send and kept while the address is edited; the next send removes it.
  const [fault, setFault] = useState<string>();
  const proofUrl = address.trim();
  const send = () =>
    new Promise<void>(resolve => {
      const callback: Callback<true> = (isDone, outcome) => {
        // Runs on either outcome, so the promise also settles when the request fails.
        resolve();
        if (!isDone) return setFault(outcome.message);
        setAddress('');
        closeModal();
        noticeSuccess(translate('sharing_proof_sent'));
      };
      // Removed before the request, so that an old message does not stand beside an address that
      // is being tried again.
      setFault(undefined);
      dispatch(submitSharingProof({ postId, proofUrl, callback }));
    });
  return (
    <ConfirmDialog
      testID="sharing-proof-dialog"
      isOpened={isOpened}
      title={translate('upload_sharing_proof')}
      body={
        <VTextInput
          label={translate('sharing_proof_address')}
          placeholder="https://"
          value={address}
          onChange={({ nativeEvent }) => setAddress(nativeEvent.text)}
          hasError={Boolean(fault)}
          message={fault}
        />
      }
      confirmText={translate('buttonConfirm')}
      cancelText={translate('button_cancel')}
      disableConfirmButton={!isWebAddress(proofUrl)}
      onConfirm={send}
      onClose={closeModal}
    />
  );
}
