/*
 * Asks for an email address and a phone number and sends them off for the handbook. The typed
 * values and their faults live in the Formik form, while the progress of the request comes from
 * the handbook slice. The button and the keyboard's submit key share one guarded send, and success
 * adds a link to the handbook.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { settings } from '@/platform/settings';
import { usePressOnce } from '@/ui/base/usePressOnce';
import { Button } from '@/ui/kit/Button';
import { Input, type InputProps } from '@/ui/kit/Input';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import type { HandbookRequest } from './records';
import { handbookSlice } from './slice';
import { useHandbookForm } from './useHandbookForm';

export function HandbookForm() {
  const { isLoadingDownloadHandbook, isSuccessDownloadHandbook } = useSelector(handbookSlice.select);
  const form = useHandbookForm();
  // While a request runs there is no handler to call, so neither the button nor the submit key
  // starts another.
  const { press: send } = usePressOnce(isLoadingDownloadHandbook ? undefined : form.submitForm);
  // A fault shows only once its field was left or a submit was tried, since Formik's submitForm
  // marks all fields as touched.
  const field = (name: keyof HandbookRequest): InputProps => ({
    id: `handbook-${name}`,
    value: form.values[name],
    error: form.touched[name] && form.errors[name],
    onChangeText: text => void form.setFieldValue(name, text),
    onBlur: () => void form.setFieldTouched(name),
    onSubmitEditing: send,
  });
  return (
    <View style={styles.form}>
      <Input label={translate('email')} autoComplete="email" inputMode="email" {...field('email')} />
      <Input label={translate('contact_phone_number')} autoComplete="tel" inputMode="tel" {...field('phone_number')} />
      <Button fullWidth title={translate('handbook_get')} loading={isLoadingDownloadHandbook} onPress={send} />
      {/* Browsers open no window that nobody pressed for. */}
      <View role="status">
        {isSuccessDownloadHandbook && (
          <ExternalLink href={settings.HANDBOOK_URL}>{translate('handbook_open')}</ExternalLink>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 16 } });
