/*
 * Joins a button, a dialog and the document form. The button opens the dialog; UploadDialog owns
 * the document through useDocument, hands it to DocumentFields for editing and gives its send to
 * the confirm button. A successful upload closes the dialog through onSent, while a failed one
 * leaves it open with the picture still chosen. Whether an upload is running is read from the
 * store, which all places that send documents share.
 */
import { type ReactNode, useState } from 'react';
import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import type { TextKey } from '@/i18n/words';
import { isTestEnv } from '@/platform/target';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { Icon } from '@/ui/classic/Icon';
import { VButton } from '@/ui/classic/VButton';
import { DocumentFields } from './DocumentFields';
import { selectDocumentUpload } from './slice';
import { type DocumentOptions, useDocument } from './useDocument';

interface UploadDocumentWithPreviewProps extends DocumentOptions {
  /** Key of what the button says; it is the title of the dialog too. */
  buttonCaption: TextKey;
  description: TextKey;
  helpText: TextKey;
  /** The button is this icon. */
  icon?: string;
  /** The dialog is open at first. */
  open?: boolean;
}

/** A button that lets somebody choose a picture, see it, say what it is, and send it. */
export function UploadDocumentWithPreview({ open, buttonCaption, icon, ...props }: UploadDocumentWithPreviewProps) {
  // Shared by every upload, so this button is disabled while a document from another place is on
  // its way.
  const { submitting } = useSelector(selectDocumentUpload);
  // Read at the first render only: a later change of open neither opens nor closes the dialog.
  const [dialogOpened, setDialogOpened] = useState(Boolean(open));
  const title = translate(buttonCaption);
  return (
    <>
      <UploadButton icon={icon} title={title} disabled={submitting} onPress={() => setDialogOpened(true)} />
      <UploadDialog
        {...props}
        title={title}
        dialogOpened={dialogOpened}
        handleDialogClose={() => setDialogOpened(false)}
      />
    </>
  );
}

interface UploadButtonProps {
  icon?: string;
  title: string;
  disabled: boolean;
  onPress(): void;
}

/**
 * An icon has no visible words, so the title becomes its accessibility label; without an icon the
 * title is the button's text.
 */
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
  handleDialogClose(): void;
}

function UploadDialog({
  title,
  dialogOpened,
  handleDialogClose,
  description,
  helpText,
  ...options
}: UploadDialogProps) {
  // The hook lives here, outside the dialog's body, and this component stays mounted while the
  // dialog is closed. A picture chosen before closing is therefore still there on reopening; it is
  // cleared only after a successful send.
  const document = useDocument({ ...options, onSent: handleDialogClose });
  return (
    <Dialog
      title={title}
      isOpened={dialogOpened}
      isSending={document.isSending}
      disableConfirmButton={!document.isComplete}
      onConfirm={document.send}
      handleDialogClose={handleDialogClose}
      body={<DocumentFields document={document} description={description} helpText={helpText} />}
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
 * An incomplete document disables the confirm button except where isTestEnv holds. Sending then
 * still works: the form leaves out a file that was not chosen and gives false for a missing
 * answer.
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
