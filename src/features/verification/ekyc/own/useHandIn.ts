import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { submitDocuments } from '../actions';
import { verifyWithEKyc } from '../slice';

/** Hands in what a step has collected. Only what the exchange accepts ends the step. */
export function useHandIn(step: string, isFinalStep: boolean, onAccepted: () => void) {
  const dispatch = useDispatch();
  const { documents, documentUploadFailed } = useSelector(verifyWithEKyc.select);
  const [sent, setSent] = useState<string>();
  return {
    isSending: sent === step && !documentUploadFailed,
    /** The document of this value, and no other that was begun. */
    send(value: string) {
      setSent(step);
      const callback = ({ success }: { success: boolean }) => {
        if (!success) return;
        setSent(undefined); // the step can come again, when its pictures are refused
        onAccepted();
      };
      dispatch(submitDocuments({ documents: documents.filter(entry => entry.value === value), callback, isFinalStep }));
    },
  };
}
