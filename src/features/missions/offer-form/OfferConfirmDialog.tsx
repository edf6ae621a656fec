import { useFormikContext } from 'formik';
import { type ReactNode, useEffect, useRef } from 'react';
import type { ApiError } from '@/core/http';
import { translate } from '@/i18n';
import { ConfirmDialogWithAlert } from '@/ui/classic/ConfirmDialogWithAlert';
import type { Confirmation } from './useConfirmedSubmission';

interface Props extends Confirmation {
  message: string;
  /** How what was sent stands. */
  loading?: boolean;
  error?: ApiError | null;
  /** What it costs. */
  children: ReactNode;
}

/** Asks before the form around it is sent, and empties it once the server has taken it. */
export function OfferConfirmDialog(props: Props) {
  const { open, setShowConfirmDialog, setSubmissionConfirmed, message, loading = false, error, children } = props;
  const { submitForm, resetForm } = useFormikContext();
  const isSent = useRef(false);
  useEffect(() => {
    if (loading || !isSent.current) return;
    isSent.current = false;
    if (!error) resetForm();
  }, [loading]);

  const confirm = async () => {
    setSubmissionConfirmed(true);
    setShowConfirmDialog(false);
    isSent.current = true;
    await submitForm();
    // The next time it asks again.
    setSubmissionConfirmed(false);
  };
  return (
    <ConfirmDialogWithAlert
      isOpened={open}
      modalSize="md"
      title={translate('DIALOGS_CONFIRMATION')}
      alertType="warning"
      alertMessage={message}
      onConfirm={() => void confirm()}
      onClose={() => setShowConfirmDialog(false)}
    >
      {children}
    </ConfirmDialogWithAlert>
  );
}
