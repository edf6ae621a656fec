/*
 * Draws the form in which a newcomer picks a name, may name a referrer and agrees to the terms.
 * Formik holds the values, and each field finds its own by name. The button and the text fields
 * all call `submitForm`, which reaches `onLogin` only when `validate` returns no errors.
 */
import { Formik } from 'formik';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { VButton } from '@/ui/classic/VButton';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { LoginStep } from '../LoginStep';
import { PolicyAgreementCheckbox, ReferrerUsernameInput, UsernameInput } from './fields';
import { type UsernameValues, validate } from './validate';

interface Props {
  /** Why the last try failed. */
  error: string | null;
  submitting: boolean;
  /**
   * Read once, when the field mounts; a later change does not reach the form.
   */
  referrer?: string;
  refereeReceive?: string;
  onLogin: (values: UsernameValues) => void;
}

const empty: UsernameValues = { username: '', referrer_username: '', policy_agreement: false };

/**
 * The error comes from the store and may be older than this form, so it waits for a first submit
 * here. It also hides while a request runs or the values are invalid, when it would speak of an
 * earlier try.
 */
export const LoginUsernameView = ({ error, submitting, referrer, refereeReceive, onLogin }: Props) => (
  <LoginStep title={translate('login_username_title')} intro={translate('login_username_intro')}>
    {refereeReceive && (
      <Alert variant="success">{translate('login_referee_receive', { amount: refereeReceive })}</Alert>
    )}
    <Formik initialValues={empty} validate={validate} onSubmit={onLogin}>
      {({ submitForm, submitCount, isValid }) => (
        <VerticalLayout itemSpacing="lg">
          <UsernameInput handleSubmit={submitForm} />
          <ReferrerUsernameInput handleSubmit={submitForm} value={referrer} disabled={submitting} />
          <PolicyAgreementCheckbox />
          {error && submitCount > 0 && isValid && !submitting && <Alert variant="danger">{error}</Alert>}
          <VButton block size="lg" loading={submitting} onClick={submitForm}>
            {translate('login_create_account')}
          </VButton>
        </VerticalLayout>
      )}
    </Formik>
  </LoginStep>
);
