/*
 * Shows the form in which somebody with a business asks to take payments. formik holds the answers
 * and checks them with faultsOf; without a fault they leave as createMerchantRegistrationRequest,
 * and the store's submitting flag keeps the button busy. The certificate goes its own way: it is
 * uploaded separately, and the form keeps just its address.
 */
import { FormikProvider, useFormik } from 'formik';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { FormFields } from '@/ui/shared/fields/FormFields';
import { MerchantPage, UploadField, WordsField } from '../../shared';
import { createMerchantRegistrationRequest, registrationFormOpened } from '../actions';
import type { RegistrationForm } from '../records';
import { merchantRegistrationRequestCreate } from '../slice';
import { BusinessLocationField } from './BusinessLocationField';
import { faultsOf } from './faultsOf';
import { PhoneNumberField } from './PhoneNumberField';

/**
 * The fields start as strings because faultsOf calls trim and replace on them. The keys matter
 * too: on submit formik marks those it finds in its values as touched, and the phone field shows
 * no error until then.
 */
const empty: RegistrationForm = {
  website_url: '',
  phone_number: '',
  country_code: '',
  document_url: '',
  user_note: '',
};

export function RegistrationCreatePage() {
  const dispatch = useDispatch();
  const { submitting } = useSelector(merchantRegistrationRequestCreate.select);
  // Runs once, when the page mounts; whoever has a pending or approved registration is led to its
  // result. void keeps the dispatched action from being returned, since React takes what an effect
  // returns for its cleanup.
  useEffect(() => void dispatch(registrationFormOpened()), []);
  const form = useFormik<RegistrationForm>({
    initialValues: empty,
    validate: faultsOf,
    // Not called while faultsOf finds anything. It returns nothing that formik could wait for, so
    // progress is read from the store and not from formik's isSubmitting.
    onSubmit: values => void dispatch(createMerchantRegistrationRequest(values)),
  });
  return (
    <MerchantPage
      testID="merchant-registration"
      title={translate('merchant_registration_title')}
      parent={{ type: 'root.merchantLandingPage' }}
    >
      <FormikProvider value={form}>
        <FormFields>
          <Card style={styles.form}>
            <VText color="text600">{translate('merchant_registration_intro')}</VText>
            <WordsField
              name="website_url"
              size="lg"
              inputMode="url"
              autoCapitalize="none"
              label={translate('website_url')}
              info={translate('website_url_field_description')}
            />
            <PhoneNumberField />
            <BusinessLocationField />
            <UploadField
              testID="merchant-registration-request-document"
              name="document_url"
              address="attachment_url"
              path="/api/v1/uploaded_documents"
              type="document"
              takes={['image', 'pdf']}
              label={translate('business_certificate')}
            />
            <WordsField
              name="user_note"
              multiline
              numberOfLines={3}
              label={`${translate('note')} (${translate('optional')})`}
              info={translate('describe_further_about_your_business')}
            />
            <Button
              fullWidth
              testID="send-registration"
              title={translate('merchant_registration_send')}
              loading={submitting}
              onPress={() => void form.submitForm()}
            />
          </Card>
        </FormFields>
      </FormikProvider>
    </MerchantPage>
  );
}

const styles = StyleSheet.create({ form: { gap: 20 } });
