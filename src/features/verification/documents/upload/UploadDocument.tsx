/*
 * Puts together the field for one document: label, preview, trouble and the buttons for choosing a
 * file. One call of useUpload holds the state, and the preview and the trouble part get the same
 * object, so they agree on file and status. A press goes to upload.choose, which looks at the file
 * and sends it unless something is found. The form's message waits until nothing is under way and
 * no fault is shown, so that two complaints don't stand side by side.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { FieldLabel } from '@/ui/classic/FieldLabel';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { DocumentPreview } from './DocumentPreview';
import { UploadTrouble } from './UploadTrouble';
import { type UploadOptions, useUpload } from './useUpload';

/**
 * Whatever isn't taken out by name in the component goes on to useUpload as its options, onChange
 * among them.
 */
interface UploadDocumentProps extends UploadOptions {
  label?: string;
  /** The address of what was uploaded before. */
  value?: string;
  /** What a form has to say about it. */
  message?: string | false;
  testID?: string;
}

/** Takes the picture or the video of a document, and sends it as soon as it is good enough. */
export function UploadDocument({ label, value, message, testID, ...options }: UploadDocumentProps) {
  const upload = useUpload(options);
  // The media is read from the hook and not from the props, because the hook fills in 'image' when
  // none is given.
  const { media, status, file } = upload;
  // Blocks both buttons. An upload that has begun isn't cancelled by a new choice, so its answer
  // would still reach onChange and mark the newer file as sent.
  const isSending = status === 'sending';
  // First the source that makes a new one, then the one that picks from what is there. For 'video'
  // that gives camera = 'film' and library = 'videos'.
  const sources = { image: ['camera', 'images'], video: ['film', 'videos'] } as const;
  const [camera, library] = sources[media];
  // The file has to count as well: choosing one reports an empty address through onChange, so
  // value may be empty while a picture is on the screen.
  const hasOne = Boolean(value || file);
  return (
    <View testID={testID} style={styles.upload}>
      {label && <FieldLabel size="lg" label={label} />}
      <DocumentPreview upload={upload} value={value} />
      <UploadTrouble upload={upload} />
      {message && status === 'idle' && !upload.fault && (
        <VText type="l4" color="red500">
          {message}
        </VText>
      )}
      <View style={styles.choices}>
        {isNativeApp && (
          <Button
            fullWidth
            size="small"
            type={hasOne ? 'light' : 'primary'}
            disabled={isSending}
            title={translate(hasOne ? `document_retake_${media}` : `document_take_${media}`)}
            onPress={() => upload.choose(camera)}
          />
        )}
        <Button
          fullWidth
          size="small"
          type={hasOne || isNativeApp ? 'light' : 'primary'}
          disabled={isSending}
          title={translate(hasOne ? `document_choose_other_${media}` : `document_choose_${media}`)}
          onPress={() => upload.choose(library)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ upload: { gap: 12 }, choices: { gap: 8 } });
