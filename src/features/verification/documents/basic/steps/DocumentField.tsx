/*
 * Connects the upload control to one form value and mirrors each change into the store. The form
 * gets the address for its own use, and the store keeps it when the page is left. Around the
 * control stand the reason for a refusal, the accepted file kinds and size, and a link to the
 * picture.
 */
import { useField } from 'formik';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { inSeries, translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { VText } from '@/ui/kit/VText';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import type { DocumentType } from '../../../records';
import { UploadDocument } from '../../upload';
import { verifyDocumentWizard } from '../../wizard';
import { flowValuesChanged } from '../actions';
import type { BasicDocumentValues } from '../records';

interface DocumentFieldProps {
  /** The form's value that holds the address of the picture. */
  name: keyof BasicDocumentValues;
  /**
   * Selects the refusal text and is handed to the uploader; it has to fit `name`, as 'id' goes
   * with `id_document_url`.
   */
  type: DocumentType;
  label?: string;
}

/** The picture of a document as a field of a form. */
export function DocumentField({ name, type, label }: DocumentFieldProps) {
  const [{ value }, , { setValue }] = useField<string>(name);
  const dispatch = useDispatch();
  // Shown only while the value is empty, so a new picture hides the old refusal.
  const refusal = useSelector(verifyDocumentWizard.select).documentStatusExplanations?.[type];
  // Lives only in this component: after a remount, a kept address is linked under the general text
  // again.
  const [filename, setFilename] = useState(translate('document_your_photo'));
  const kinds = useServerEnv('image_exts', []);
  const megabytes = useServerEnv('image_file_upload_size_limit_in_mb', 10);
  return (
    <View style={styles.field}>
      {refusal && value === '' && (
        <Alert variant="danger" testID="refusal">
          <VText>{refusal}</VText>
        </Alert>
      )}
      <UploadDocument
        label={label}
        type={type}
        value={value}
        onChange={(address, answer) => {
          // Without an answer the previous name stays.
          if (answer) setFilename(answer.filename);
          void setValue(address);
          dispatch(flowValuesChanged({ [name]: address })); // also for whoever went on to another page meanwhile
        }}
      />
      <VText type="l3" color="text500">
        {`${inSeries(kinds)} | ${translate('maximum_size_each_file', { max_size: `${megabytes} MB` })}`}
      </VText>
      {value !== '' && <ExternalLink href={value}>{filename}</ExternalLink>}
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: 8 } });
