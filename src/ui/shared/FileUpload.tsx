import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { uploadNewFile } from '@/core/file-upload/actions';
import { lookAtFile } from '@/core/file-upload/lookAtFile';
import type { UploadAnswer } from '@/core/file-upload/records';
import { failureOf } from '@/core/http/failureOf';
import { dispatchAction } from '@/core/store/current';
import { translate } from '@/i18n/translate';
import { kindsOf, type Media } from '@/platform/fileKinds';
import { pickFiles } from '@/platform/filePicker';
import { Icon } from '../classic/Icon';
import { PlainText } from '../classic/PlainText';
import { ProgressBar } from '../classic/ProgressBar';
import { Button } from '../kit/Button';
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
  /** What a document can be. */
  takes?: readonly Media[];
  /** The most that a file may weigh, where that is less than elsewhere. */
  megabytes?: number;
  /** Its form had better wait while a file is on its way, and until one that wasn't taken is replaced or removed. */
  onStanding?(standing: Standing): void;
  /** Lets the user take the file away again. */
  onRemove?(): void;
  onUploadSuccess?(answer: UploadAnswer): void;
  hasError?: boolean;
  message?: string;
  testID?: string;
}

export type Standing = 'sending' | 'refused' | 'done';

const SOURCES = { image: 'images', video: 'videos', document: 'documents' } as const;

/** The file that the form has, or that is on its way. */
interface Shown {
  name: string;
  /** Where it can be seen. */
  address: string;
}

/** Takes a file of the user's to the server. */
export function FileUpload({
  path = '/api/v1/files',
  extraData = {},
  name = 'attachment',
  fileNameField = name,
  type = 'image',
  takes = type === 'video' ? ['video'] : ['image'],
  megabytes,
  onStanding,
  onRemove,
  onUploadSuccess,
  hasError,
  message,
  testID,
}: FileUploadProps) {
  const [sent, setSent] = useState<Shown>();
  const [leaving, setLeaving] = useState<Shown>();
  /** Why the last one wasn't taken. What was there before stays. */
  const [fault, setFault] = useState<string>();
  const [progress, setProgress] = useState(0);
  const refuse = (why: string) => {
    setFault(why);
    onStanding?.('refused');
  };

  const choose = async () => {
    const [file] = await pickFiles(SOURCES[type], { types: kindsOf(takes).map(kind => kind.type) });
    if (!file) return;
    const { fault: found } = await lookAtFile(file, { takes, megabytes });
    if (found) return refuse(found);
    const data = new FormData();
    // Servers read a form in order: what the file belongs to stands before it.
    for (const [key, value] of Object.entries(extraData)) data.append(key, value);
    data.append(fileNameField, file.part, file.name);
    const { name, address } = file;
    setFault(undefined);
    setLeaving({ name, address });
    setProgress(0);
    onStanding?.('sending');
    dispatchAction(
      uploadNewFile({
        path,
        data,
        onProgress: setProgress,
        onSuccess: answer => {
          setSent({ name: answer.filename ?? name, address });
          onStanding?.('done');
          onUploadSuccess?.(answer);
        },
        onError: error => {
          const { status, message } = failureOf(error);
          refuse(status === 422 ? message : translate('ui_upload_failed'));
        },
        onCompleted: () => setLeaving(undefined),
      }),
    );
  };
  const remove = () => {
    setSent(undefined);
    setFault(undefined);
    onStanding?.('done');
    onRemove?.();
  };

  const shown = leaving ?? sent;
  const note = fault ?? (hasError && message);
  return (
    <View>
      <Pressable
        testID={testID}
        role="button"
        disabled={!!leaving}
        aria-busy={!!leaving}
        onPress={choose}
        style={[styles.field, (hasError || fault) && styles.wrong]}
      >
        {shown && type === 'image' && <Image source={{ uri: shown.address }} style={styles.picture} />}
        <View style={styles.words}>
          <PlainText color={shown ? 'base' : 'primaryA'} clampLines={1} webSelectable={false}>
            {shown?.name ?? translate(`ui_choose_${type}`)}
          </PlainText>
          {leaving && progress > 0 && <ProgressBar size="xs" value={progress * 100} />}
        </View>
        {leaving ? <Spin /> : <Icon icon={sent ? 'tick' : 'upload'} size={20} color="primaryA" />}
      </Pressable>
      {note && (
        <PlainText size={13} color="red500" style={styles.note}>
          {note}
        </PlainText>
      )}
      {onRemove && !leaving && (sent || fault) && (
        <Button type="text" size="small" title={translate('ui_clear')} onPress={remove} style={styles.remove} />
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
  remove: { alignSelf: 'flex-start' },
});
