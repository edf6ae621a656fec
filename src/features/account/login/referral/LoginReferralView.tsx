/*
 * Asks a newcomer who sent them, starting from a suggestion if there is one. The form has two ways
 * out, both through onLogin: continuing sends the checked and trimmed entry, while the text button
 * says that nobody did and skips the form's validation.
 */
import { Formik } from 'formik';
import { translate } from '@/i18n';
import { VButton } from '@/ui/classic/VButton';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { VTextInput } from '@/ui/classic/VTextInput';
import { Button } from '@/ui/kit/Button';
import { LoginStep } from '../LoginStep';

interface Props {
  suggested?: string;
  submitting: boolean;
  onLogin: (values: { new_referral_code_or_username: string }) => void;
}

/**
 * An empty object means valid to Formik, which then calls onSubmit. An entry of three spaces trims
 * to nothing and gets the error, while " mai " passes and is sent as "mai".
 */
const validateUsername = ({ username }: { username: string }) =>
  username.trim() ? {} : { username: translate('account_referral_is_required') };

/**
 * The default keeps the input a string when nothing is suggested. Formik takes the initial value
 * once, so a suggestion that changes later does not overwrite what was typed.
 */
export const LoginReferralView = ({ suggested = '', submitting, onLogin }: Props) => (
  <LoginStep
    testID="referral-suggestion-page"
    title={translate('login_referral_title')}
    intro={translate('login_referral_intro')}
  >
    <Formik
      initialValues={{ username: suggested }}
      validate={validateUsername}
      validateOnBlur={false}
      onSubmit={({ username }) => onLogin({ new_referral_code_or_username: username.trim() })}
    >
      {({ values, errors, setFieldValue, submitForm }) => (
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
          <Button
            type="text"
            size="small"
            align="center"
            disabled={submitting}
            title={translate('login_referral_nobody')}
            onPress={() => onLogin({ new_referral_code_or_username: '' })}
          />
        </VerticalLayout>
      )}
    </Formik>
  </LoginStep>
);
