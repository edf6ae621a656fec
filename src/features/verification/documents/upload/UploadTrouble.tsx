/*
 * Shows what stands in the way of an upload as an alert, and below it a button when sending is
 * still possible. A fault found on the device comes before an error from the upload. Both buttons
 * call the same send, which takes the file that useUpload has kept.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import type { useUpload } from './useUpload';

/** What is wrong with the chosen file, or with the line, and what can be done about it. */
export function UploadTrouble({ upload }: { upload: ReturnType<typeof useUpload> }) {
  // The hook gives an error only while its own status is 'failed', so the failure of another field
  // doesn't show up here.
  const { fault, status, error, dismissError, send } = upload;
  const text = fault?.text ?? error;
  // Rests on the status and not on the error: dismissing the alert clears the text, but the button
  // to send again stays.
  const sendsAgain = status === 'failed' && translate('document_send_again');
  // Only a doubt can be overruled. It shows as a warning with a light button, any other fault as a
  // danger.
  const sendsAnyway = fault?.isOnlyDoubt && translate('document_send_anyway');
  const title = sendsAgain || sendsAnyway;
  return (
    <>
      {text && (
        <Alert variant={fault?.isOnlyDoubt ? 'warning' : 'danger'} dismissible={!fault} onDismiss={dismissError}>
          <View role="alert" style={styles.words}>
            <VText>{text}</VText>
          </View>
        </Alert>
      )}
      {title && <Button fullWidth size="small" type={sendsAgain ? 'primary' : 'light'} title={title} onPress={send} />}
    </>
  );
}

const styles = StyleSheet.create({ words: { flexShrink: 1 } });
