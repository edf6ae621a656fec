import { useCallback, useRef, useState } from 'react';

export interface Confirmation {
  open: boolean;
  setShowConfirmDialog(open: boolean): void;
  setSubmissionConfirmed(confirmed: boolean): void;
}

/** A form that asks before it sends: what it holds has been checked by then, and goes out only after a yes. */
export function useConfirmedSubmission<Values>(send: (values: Values) => void) {
  const [open, setShowConfirmDialog] = useState(false);
  // The dialog sets it and submits in one go: a state would reach the form too late.
  const isConfirmed = useRef(false);
  const setSubmissionConfirmed = useCallback((confirmed: boolean) => {
    isConfirmed.current = confirmed;
  }, []);
  const onSubmit = (values: Values) => (isConfirmed.current ? send(values) : setShowConfirmDialog(true));
  const confirmation: Confirmation = { open, setShowConfirmDialog, setSubmissionConfirmed };
  return { onSubmit, confirmation };
}
