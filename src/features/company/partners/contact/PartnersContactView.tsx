/*
 * Draws the contact form for partners, with its fields, the outcome of the last sending and the
 * button. Values and checks live in `useContactForm`, and the sending itself is left to the
 * caller, whose messages come back as props. An error takes precedence over a confirmation.
 */
import { FormikProvider } from 'formik';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Message } from '@/ui/classic/Message';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { Input, type InputProps } from '@/ui/kit/Input';
import { VText } from '@/ui/kit/VText';
import { FormFields } from '@/ui/shared/fields/FormFields';
import type { ContactMessage } from '../records';
import { useContactForm } from './useContactForm';

interface Props {
  submitting: boolean;
  errorMessage: string | null;
  successMessage: string | null;
  handleSubmitContact(values: ContactMessage): void;
}

export function PartnersContactView({ submitting, errorMessage, successMessage, handleSubmitContact }: Props) {
  // Any message other than null counts as arrival and clears the form. That also makes it no
  // longer dirty, which is what lets the confirmation show.
  const form = useContactForm(handleSubmitContact, successMessage !== null);
  // Ties an input to the form value of the same name. The error appears only once the field has
  // been touched, so nobody is told off for a field not yet reached. A submission touches all the
  // fields, and then every fault shows.
  const field = (name: keyof ContactMessage): InputProps => ({
    id: `partners-${name}`,
    value: form.values[name],
    error: form.touched[name] && form.errors[name],
    onChangeText: text => void form.setFieldValue(name, text),
    onBlur: () => void form.setFieldTouched(name),
  });
  // Thanks are for what was sent, not for the next message, which is still being written.
  const outcome = errorMessage ?? (form.dirty ? null : successMessage);
  // An error is announced as an alert and stays visible while the reader types, whereas the
  // confirmation is a mere status and goes with the first change.
  return (
    <ContainerCompact>
      <PageHead title={translate('cano_title_root_partners')} />
      <View style={styles.page}>
        <VText type="l2" color="text700">
          {translate('partners_intro')}
        </VText>
        <View style={styles.form}>
          <FormikProvider value={form}>
            <FormFields>
              <Input label={translate('partners_name')} autoComplete="name" {...field('name')} />
              <Input label={translate('email')} autoComplete="email" inputMode="email" {...field('email')} />
              <Input label={translate('partners_company')} autoComplete="organization" {...field('company')} />
              <Input label={translate('partners_message')} multiline numberOfLines={5} {...field('message')} />
            </FormFields>
          </FormikProvider>
          {outcome && (
            <View role={errorMessage ? 'alert' : 'status'}>
              <Message type={errorMessage ? 'danger' : 'success'} message={outcome} textSize={16} />
            </View>
          )}
          <Button fullWidth title={translate('ui_send')} loading={submitting} onPress={() => void form.submitForm()} />
        </View>
      </View>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16 },
  form: { gap: 16, padding: 16, borderRadius: 4, backgroundColor: COLORS.white },
});
