/*
 * Draws the three inputs of the request form. Each binds itself to one form value by name through
 * `useFormField`, so the names must match the keys of the form's initial values. They must be
 * rendered inside a Formik form.
 */
import { useField } from 'formik';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useServerEnv } from '@/core/env';
import type { UploadAnswer } from '@/core/file-upload';
import { translate } from '@/i18n';
import { FieldLabel } from '@/ui/classic/FieldLabel';
import { TextareaInput } from '@/ui/classic/TextareaInput';
import { VImage } from '@/ui/classic/VImage';
import { Dropdown } from '@/ui/kit/Dropdown';
import { FileUpload } from '@/ui/shared/FileUpload';

/** Ties a control to the form's value of this name. What is missing is said once the field was touched. */
function useFormField(name: string) {
  // Formik marks the fields as touched on submit, so pressing send on an untouched form reveals
  // what is missing.
  const [{ value }, { error, touched }, { setValue, setTouched }] = useField<string>(name);
  const problem = { hasError: Boolean(touched && error), message: error };
  // An undefined text becomes an empty string, which keeps the value a string and lets validation
  // see it as missing.
  return { value, problem, setValue: (text = '') => void setValue(text), leave: () => void setTouched(true) };
}

/**
 * The allowed types serve both as the values sent and as translation keys for the labels.
 */
export function DocumentTypeSelection() {
  const { value, problem, setValue } = useFormField('document_type');
  const documents = useServerEnv('cross_country_trade_allowed_docs', []);
  return (
    <Dropdown
      testID="document-type"
      size="lg"
      label={translate('document_type')}
      options={documents.map(type => ({ value: type, label: translate(type) }))}
      value={value}
      onSelect={setValue}
      error={problem.hasError && problem.message}
    />
  );
}

export function Image() {
  const { problem, setValue } = useFormField('image_url');
  const [thumbnail, setThumbnail] = useState<string>();
  // The form gets the full picture's address, which is what is sent. The thumbnail stays in local
  // state for the preview and is never submitted.
  const keep = ({ attachment_full_url, attachment_thumb_url }: UploadAnswer) => {
    setValue(attachment_full_url);
    setThumbnail(attachment_thumb_url);
  };
  return (
    <View>
      <FieldLabel size="lg" label={translate('document_photo')} />
      <FileUpload onUploadSuccess={keep} {...problem} />
      {thumbnail && (
        <View style={styles.preview}>
          <VImage testID="preview-image" src={thumbnail} alt={translate('document_photo')} hasBorder borderRadius={4} />
        </View>
      )}
    </View>
  );
}

export function Note() {
  // Unlike the other two fields, this one also counts as touched when the user leaves it.
  const { value, problem, setValue, leave } = useFormField('user_note');
  return (
    <TextareaInput
      name="description"
      size="lg"
      label={`${translate('note')} (${translate('optional')})`}
      value={value}
      onChange={({ nativeEvent }) => setValue(nativeEvent.text)}
      onBlur={leave}
      {...problem}
    />
  );
}

const styles = StyleSheet.create({ preview: { width: 200, marginTop: 12 } });
