/*
 * Shows a button or an icon that opens a dialog, in which a picture is chosen, described and sent.
 * The picture and the answer live in local state of the dialog, while the progress and the error
 * of sending come from the store. Sending dispatches the finished form together with two
 * callbacks: one for the caller, who learns the answer, and one for the dialog, which closes or
 * shows the failure.
 */
import { type ReactNode, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { ConfirmDialog } from '@/ui/components/ConfirmDialog';
import { Icon } from '@/ui/components/Icon';
import { VButton } from '@/ui/components/VButton';
import { submitDocument } from './actions';
import { DocumentFields } from './DocumentFields';
import { selectDocumentUpload } from './slice';
import { type DocumentOptions, useDocument } from './useDocument';

export interface UploadDocumentWithPreviewProps extends DocumentOptions {
  /** Key of what the button says; it is the title of the dialog too. */
  buttonCaption: string;
  /**
   * This and the help text are handed through the dialog unchanged to the document's fields.
   */
  description: string;
  helpText: string;
  submitPath: string;
  /** Told the server's answer. */
  onDocumentUploaded?(answer: unknown): void;
  /** The button is this icon. */
  icon?: string;
  /** The dialog is open at first. */
  open?: boolean;
}

/** A button that lets somebody choose a picture, see it, say what it is, and send it. */
export function UploadDocumentWithPreview({ open, buttonCaption, icon, ...props }: UploadDocumentWithPreviewProps) {
  // The store has one such state, so while any document is being sent, every button of this kind
  // is disabled.
  const { submitting } = useSelector(selectDocumentUpload);
  // `open` counts only at the first render; a later change of it neither opens nor closes the
  // dialog.
  const [dialogOpened, setDialogOpened] = useState(Boolean(open));
  const title = translate(buttonCaption);
  return (
    <>
      <UploadButton icon={icon} title={title} disabled={submitting} onPress={() => setDialogOpened(true)} />
      <UploadDialog {...props} title={title} dialogOpened={dialogOpened} onClose={() => setDialogOpened(false)} />
    </>
  );
}

interface UploadButtonProps {
  icon?: string;
  title: string;
  disabled: boolean;
  onPress(): void;
}

const UploadButton = ({ icon, title, disabled, onPress }: UploadButtonProps) =>
  icon ? (
    <Icon icon={icon} size={20} accessibilityLabel={title} disabled={disabled} onClick={onPress} />
  ) : (
    <VButton block outline variant="light" disabled={disabled} onClick={onPress}>
      {title}
    </VButton>
  );

interface UploadDialogProps extends Omit<UploadDocumentWithPreviewProps, 'buttonCaption' | 'icon' | 'open'> {
  title: string;
  dialogOpened: boolean;
  onClose(): void;
}

/**
 * What remains in `props` serves twice: as the options of the document and as properties of its
 * fields.
 */
function UploadDialog({ title, dialogOpened, onClose, submitPath, onDocumentUploaded, ...props }: UploadDialogProps) {
  const dispatch = useDispatch();
  const { submitting, error } = useSelector(selectDocumentUpload);
  const document = useDocument(props);
  // Kept here because the error in the store doesn't tell which dialog it came from; it is shown
  // only where this dialog's own sending failed.
  const [hasFailed, setHasFailed] = useState(false);
  const close = () => {
    setHasFailed(false); // the error is everybody's; another time it would be an old one
    onClose();
  };
  // What was not sent stays in the dialog, to be sent again.
  const onDialogSubmitted = (isSent: boolean) => {
    setHasFailed(!isSent);
    if (!isSent) return;
    // The dialog stays mounted while it is closed, so without this the picture already sent would
    // be there again at the next opening. Closing by hand skips it, and the choice is kept.
    document.reset();
    close();
  };
  // The form is built at the press, from the picture and the answer as they stand then.
  const send = () =>
    dispatch(
      submitDocument({ submitPath, documentSubmitData: document.toForm(), onDocumentUploaded, onDialogSubmitted }),
    );
  return (
    <Dialog
      title={title}
      isOpened={dialogOpened}
      isSending={submitting}
      disableConfirmButton={!document.isComplete}
      onConfirm={send}
      handleDialogClose={close}
      body={<DocumentFields {...props} document={document} isSending={submitting} error={hasFailed ? error : null} />}
    />
  );
}

interface DialogProps {
  title: string;
  body: ReactNode;
  isOpened: boolean;
  isSending: boolean;
  disableConfirmButton: boolean;
  onConfirm(): void;
  handleDialogClose(): void;
}

/**
 * In the test environment an incomplete document doesn't disable the button; a form sent that way
 * has no file, and an unanswered question counts as `false`.
 */
const Dialog = ({ isSending, disableConfirmButton, handleDialogClose, ...props }: DialogProps) => (
  <ConfirmDialog
    {...props}
    testID="document-dialog"
    loading={isSending}
    onClose={handleDialogClose}
    hideCancelButton
    confirmText={translate('send')}
    disableConfirmButton={disableConfirmButton && !isTestEnv}
  />
);
