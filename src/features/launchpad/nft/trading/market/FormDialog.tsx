/*
 * Puts a form into a confirm dialog: the confirm button submits through Formik, which calls
 * `onSubmit` once the fields pass their rules. The caller gets the values and decides what
 * follows.
 */
import { Formik } from 'formik';
import type { ReactNode } from 'react';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';

interface FormDialogProps<Values> {
  title: string;
  form: ReactNode;
  confirmText: string;
  initialValues: Values;
  isOpen: boolean;
  onClose(): void;
  onConfirm(values: Values): void;
}

/** The form stays around the dialog: who closes it finds what they typed when they come back. */
export const FormDialog = <Values extends object>({
  title,
  form,
  confirmText,
  initialValues,
  isOpen,
  onClose,
  onConfirm,
}: FormDialogProps<Values>) => (
  <Formik
    initialValues={initialValues}
    validateOnMount
    onSubmit={(values, { resetForm }) => {
      onConfirm(values);
      // Empties the form for the next order. It also sets `isSubmitting` back to false; as
      // `onSubmit` returns no promise, Formik wouldn't do so itself, and the confirm button would
      // stay disabled.
      resetForm();
    }}
  >
    {({ submitForm, isSubmitting }) => (
      <ConfirmDialog
        isOpened={isOpen}
        modalSize="md"
        title={title}
        body={form}
        confirmText={confirmText}
        cancelText={translate('cancel')}
        disableConfirmButton={isSubmitting}
        onConfirm={submitForm}
        onClose={onClose}
      />
    )}
  </Formik>
);
