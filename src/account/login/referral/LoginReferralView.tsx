/*
 * Asks for a referral code or a username in a form with one field, which Formik holds. The button
 * and the keyboard's submit key both call `submitForm`, which validates first and reaches
 * `onLogin` when there is no error.
 */
import { Formik } from 'formik';
import { translate } from '@/i18n';
import { VTextInput } from '@/ui/atoms/VTextInput';
import { Col } from '@/ui/components/Col';
import { Row } from '@/ui/components/Row';
import { Section } from '@/ui/components/Section';
import { VButton } from '@/ui/components/VButton';
import { VerticalLayout } from '@/ui/components/VerticalLayout';
import { Card } from '@/ui/kit/Card';

interface Props {
  /**
   * Fills the field at the start. Formik reads initial values at mount, so a suggestion that
   * arrives later does not replace what is in the field.
   */
  suggested?: string;
  submitting: boolean;
  /**
   * One key for both kinds of entry: nothing here tells a code from a username.
   */
  onLogin: (values: { new_referral_code_or_username: string }) => void;
}

/**
 * An empty object means valid to Formik. Three spaces trim to nothing and give the error; ' mai '
 * passes and is sent as 'mai'.
 */
const validateUsername = ({ username }: { username: string }) =>
  username.trim() ? {} : { username: translate('account_referral_is_required') };

/**
 * The error is shown without asking whether the field was touched, so validation on blur is off:
 * merely leaving the empty field does not mark it.
 */
export const LoginReferralView = ({ suggested = '', submitting, onLogin }: Props) => (
  <Section size="sm" testID="referral-suggestion-page">
    <Row>
      <Col md={4} offsetMd={4}>
        <Formik
          initialValues={{ username: suggested }}
          validate={validateUsername}
          validateOnBlur={false}
          onSubmit={({ username }) => onLogin({ new_referral_code_or_username: username.trim() })}
        >
          {({ values, errors, setFieldValue, submitForm }) => (
            <Card size="xl">
              <VerticalLayout itemSpacing="lg">
                <VTextInput
                  name="username"
                  label={translate('referral_code_or_username')}
                  placeholder={translate('referral_code_or_username')}
                  support={{ icon: { symbol: 'user' } }}
                  size="lg"
                  value={values.username}
                  setFieldValue={setFieldValue}
                  hasError={Boolean(errors.username)}
                  message={errors.username}
                  onSubmitEditing={submitForm}
                />
                <VButton block size="lg" loading={submitting} onClick={submitForm}>
                  {translate('continue')}
                </VButton>
              </VerticalLayout>
            </Card>
          )}
        </Formik>
      </Col>
    </Row>
  </Section>
);
