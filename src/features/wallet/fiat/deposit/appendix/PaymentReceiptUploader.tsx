/*
 * Lets the user upload a picture of the receipt and previews it. It keeps no state: the upload's
 * answer goes to the parent together with the field name, and the picture appears once the parent
 * passes its address back as previewUrl.
 */
import { StyleSheet, View } from 'react-native';
import type { UploadAnswer } from '@/core/file-upload/records';
import { translate } from '@/i18n';
import { VImage } from '@/ui/classic/VImage';
import { VText } from '@/ui/kit/VText';
import { FileUpload } from '@/ui/shared/FileUpload';

interface PaymentReceiptUploaderProps {
  /**
   * Handed back with each upload so that the parent knows which value to set; it also serves as
   * the test id.
   */
  fieldName: string;
  handleUploadSuccess(result: UploadAnswer, fieldName: string): void;
  previewUrl?: string;
  error?: string;
}

/** Takes a picture of the receipt. */
export const PaymentReceiptUploader = ({
  fieldName,
  handleUploadSuccess,
  previewUrl,
  error,
}: PaymentReceiptUploaderProps) => (
  <View style={styles.fields}>
    <VText bold title={translate('upload_proof')} />
    <FileUpload
      testID={fieldName}
      hasError={Boolean(error)}
      message={error}
      onUploadSuccess={result => handleUploadSuccess(result, fieldName)}
    />
    {previewUrl && (
      <View style={styles.preview}>
        <VImage src={previewUrl} alt="payment proof thumb" width={200} />
      </View>
    )}
    <VText type="l5" color="text500" title={translate('image_need_to_be_crystal')} />
  </View>
);

const styles = StyleSheet.create({ fields: { gap: 8 }, preview: { alignItems: 'center' } });
