/*
 * Ties one email field to Formik. The button and the keyboard's submit key both call `submitForm`,
 * so both go through `validateEmail` first.
 */
import { Formik } from 'formik';
import { translate } from '@/i18n';
import { VButton } from '@/ui/classic/VButton';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { Email } from '../fields/Email';
import { validateEmail } from '../fields/validateEmail';

/**
 * `email` is just the starting value: a change after the form is mounted does not replace what
 * stands in the field.
 */
export interface EmailFormProps {
  /** An address that was typed before. */
  email?: string;
  submitting: boolean;
  /**
   * Called once the address has passed validation.
   */
  onSubmit: (values: { email: string }) => void;
}

/** Asks for a login link. */
export const EmailForm = ({ email = '', submitting, onSubmit }: EmailFormProps) => (
  <Formik initialValues={{ email }} validate={validateEmail} onSubmit={onSubmit}>
    {({ submitForm }) => (
      <VerticalLayout itemSpacing="md">
        <Email onClick={submitForm} />
        <VButton block size="lg" loading={submitting} onClick={submitForm}>
          {translate('login_send_link')}
        </VButton>
      </VerticalLayout>
    )}
  </Formik>
);
