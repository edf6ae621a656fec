/*
 * Draws a labelled field for uploading the picture of a payment code. It keeps no state of its
 * own: the upload's answer goes straight to onUploaded, and AccountFields writes the full picture
 * and the thumbnail into the form, from where the thumbnail comes back as a prop. An empty
 * thumbnail draws no preview.
 */
import { StyleSheet, View } from 'react-native';
import type { UploadAnswer } from '@/core/file-upload';
import { VImage } from '@/ui/classic/VImage';
import { KitField } from '@/ui/kit/KitField';
import { VText } from '@/ui/kit/VText';
import { FileUpload } from '@/ui/shared/FileUpload';

interface QrInputProps {
  testID: string;
  label: string;
  explanation?: string;
  /**
   * Serves twice: as the message, and as the mark of an error on the upload.
   */
  error?: string;
  /** Of the picture that was taken to the server. */
  thumbnail?: string;
  onUploaded(answer: UploadAnswer): void;
}

/** A picture of the code that people scan to pay somebody. */
export const QrInput = ({ testID, label, explanation, error, thumbnail, onUploaded }: QrInputProps) => (
  <KitField
    label={label}
    help={
      explanation && (
        <VText type="l5" color="text500" style={styles.explanation}>
          {explanation}
        </VText>
      )
    }
  >
    <FileUpload testID={testID} onUploadSuccess={onUploaded} hasError={Boolean(error)} message={error} />
    {!!thumbnail && (
      <View style={styles.preview}>
        <VImage testID={`${testID}-preview`} src={thumbnail} alt={label} hasBorder borderRadius={4} />
      </View>
    )}
  </KitField>
);

const styles = StyleSheet.create({ explanation: { marginTop: 6 }, preview: { width: 120, marginTop: 8 } });
