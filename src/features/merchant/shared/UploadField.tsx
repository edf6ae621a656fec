/*
 * Lets a form hold an uploaded file as a plain string, the address of that file. FileUpload does
 * the sending and gives its answer to `keep`, which writes the chosen address into the Formik
 * field and the file's name into local state. The form's value decides whether the link appears;
 * the local name only gives the link its text.
 */
import { useField } from 'formik';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UploadAnswer } from '@/core/file-upload/records';
import { beforeValue, translate } from '@/i18n';
import { FieldLabel } from '@/ui/classic/FieldLabel';
import { PlainText } from '@/ui/classic/PlainText';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import { FileUpload, type FileUploadProps } from '@/ui/shared/FileUpload';

/**
 * The picked props go straight on to FileUpload, except testID, which marks the view around the
 * whole field.
 */
interface Props extends Pick<FileUploadProps, 'path' | 'type' | 'takes' | 'testID'> {
  name: string;
  label: string;
  /** Which of the addresses of an uploaded file the form keeps. */
  address: 'attachment_url' | 'attachment_full_url';
}

/** A file of a form. Once it is uploaded it can be looked at. */
export function UploadField({ name, label, address, testID, ...upload }: Props) {
  const [{ value }, { error, touched }, { setValue }] = useField<string>(name);
  const [fileName, setFileName] = useState('');
  const keep = (answer: UploadAnswer) => {
    void setValue(answer[address] ?? '');
    setFileName(answer.filename);
  };
  return (
    <View testID={testID} style={styles.field}>
      <FieldLabel size="lg" label={label} />
      <FileUpload
        {...upload}
        fileNameField="attachment"
        onUploadSuccess={keep}
        hasError={Boolean(touched && error)}
        message={error}
      />
      {value !== '' && (
        <PlainText>
          {beforeValue(translate('uploaded_file'))}
          <ExternalLink href={value}>{fileName}</ExternalLink>
        </PlainText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: 8 } });
