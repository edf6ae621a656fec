import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { uploadNewFile } from '@/core/file-upload/actions';
import type { UploadAnswer } from '@/core/file-upload/records';
import { dispatchAction } from '@/core/store/current';
import { translate } from '@/i18n/translate';
import { pickFiles } from '@/platform/filePicker';
import type { PickedFile } from '@/platform/records';
import { Icon } from '../classic/Icon';
import { PlainText } from '../classic/PlainText';
import { ProgressBar } from '../classic/ProgressBar';
import { COLORS } from '../kit/config/colors';
import { Spin } from '../kit/Spin';

export interface FileUploadProps {
  path?: string;
  /** Further fields of the form. */
  extraData?: Record<string, string>;
  /** The form's field that holds the file; `name` is another word for it. */
  fileNameField?: string;
  name?: string;
  type?: 'image' | 'video' | 'document';
  /** Says why a file can't be taken, before it is sent. */
  faultOf?(file: PickedFile): Promise<string | undefined>;
  /** Told when a file leaves, and when it has arrived or failed: its form had better wait. */
  onSending?(isSending: boolean): void;
  onUploadSuccess?(answer: UploadAnswer): void;
  hasError?: boolean;
  message?: string;
  testID?: string;
}

const SOURCES = { image: 'images', video: 'videos', document: 'documents' } as const;

interface State {
  status: 'empty' | 'sending' | 'sent' | 'failed';
  fileName?: string;
  /** Where the chosen file can be seen. */
  address?: string;
  /** Why it wasn't sent. */
  fault?: string;
}

/** Takes a file of the user's to the server. */
export function FileUpload({
  path = '/api/v1/files',
  extraData = {},
  name = 'attachment',
  fileNameField = name,
  type = 'image',
  faultOf,
  onSending,
  onUploadSuccess,
  hasError,
  message,
  testID,
}: FileUploadProps) {
  const [{ status, fileName, address, fault }, setState] = useState<State>({ status: 'empty' });
  const [progress, setProgress] = useState(0);

  const choose = async () => {
    const [file] = await pickFiles(SOURCES[type]);
    if (!file) return;
    const found = await faultOf?.(file);
    if (found) return setState({ status: 'failed', fileName: file.name, fault: found });
    const data = new FormData();
    // Servers read a form in order: what the file belongs to stands before it.
    for (const [key, value] of Object.entries(extraData)) data.append(key, value);
    data.append(fileNameField, file.part, file.name);
    const { address } = file;
    setState({ status: 'sending', fileName: file.name, address });
    setProgress(0);
    onSending?.(true);
    dispatchAction(
      uploadNewFile({
        path,
        data,
        onProgress: setProgress,
        onSuccess: answer => {
          setState({ status: 'sent', fileName: answer.filename ?? file.name, address });
          onUploadSuccess?.(answer);
        },
        onError: () => setState({ status: 'failed', fileName: file.name, address }),
        onCompleted: () => onSending?.(false),
      }),
    );
  };

  const isWrong = hasError || status === 'failed';
  const note = status === 'failed' ? (fault ?? translate('ui_upload_failed')) : hasError && message;
  return (
    <View>
      <Pressable
        testID={testID}
        role="button"
        disabled={status === 'sending'}
        aria-busy={status === 'sending'}
        onPress={choose}
        style={[styles.field, isWrong && styles.wrong]}
      >
        {address && type === 'image' && <Image source={{ uri: address }} style={styles.picture} />}
        <View style={styles.words}>
          <PlainText color={fileName ? 'base' : 'primaryA'} clampLines={1} webSelectable={false}>
            {fileName ?? translate(`ui_choose_${type}`)}
          </PlainText>
          {status === 'sending' && progress > 0 && <ProgressBar size="xs" value={progress * 100} />}
        </View>
        {status === 'sending' ? (
          <Spin />
        ) : (
          <Icon icon={status === 'sent' ? 'tick' : 'upload'} size={20} color="primaryA" />
        )}
      </Pressable>
      {note && (
        <PlainText size={13} color="red500" style={styles.note}>
          {note}
        </PlainText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 56,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.violet200,
    borderRadius: 4,
    backgroundColor: COLORS.violettwo50,
  },
  wrong: { borderColor: COLORS.red500 },
  words: { flexShrink: 1, gap: 6 },
  picture: { width: 40, height: 40, borderRadius: 4 },
  note: { marginTop: 6 },
});
