/*
 * Lets the user choose a file, shows how its upload goes and offers to take it away again. The
 * upload itself lives in `useUpload`; this component combines what that reports with what the form
 * says through `hasFile`, `hasError` and `message`. The button is disabled from the moment a file
 * is leaving until it has left, so a second one can't be chosen meanwhile.
 */
import { useRef } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { translate } from '@/i18n/translate';
import { useFaultPlace } from '../base/field/faults';
import { Icon } from '../classic/Icon';
import { PlainText } from '../classic/PlainText';
import { ProgressBar } from '../classic/ProgressBar';
import { Button } from '../kit/Button';
import { COLORS } from '../kit/config/colors';
import { Spin } from '../kit/Spin';
import { type UploadOptions, useUpload } from './useUpload';

export type { Standing } from './useUpload';

/**
 * The upload options pass through to `useUpload` as the caller gave them; the rest concerns the
 * form around the field.
 */
export interface FileUploadProps extends UploadOptions {
  /** Whether the form has a file, where it knows better: a draft may have brought one. */
  hasFile?: boolean;
  /** Lets the user take the file away again. */
  onRemove?(): void;
  hasError?: boolean;
  /**
   * Shown together with `hasError`, and only while the upload has no fault of its own to tell.
   */
  message?: string;
  testID?: string;
}

/** Takes a file of the user's to the server. */
export function FileUpload({ hasFile, onRemove, hasError, message, testID, ...options }: FileUploadProps) {
  // This default serves the picture and the wording here; `useUpload` gets the options without it.
  const { type = 'image' } = options;
  const { sent, leaving, fault, progress, choose, forget } = useUpload(options);
  const button = useRef<View>(null);
  const place = useFaultPlace(hasError === true, button);
  // Both sides have to let go: `forget` clears what the upload remembers, `onRemove` tells the
  // form to drop its value.
  const remove = () => {
    forget();
    onRemove?.();
  };

  // A file on its way goes first, whatever the form says. After that `hasFile === false` hides a
  // file that was sent earlier, for instance when the form was emptied, while undefined leaves the
  // matter to `sent`. With `hasFile` true and nothing sent here, the field still invites to
  // choose, yet the remove button appears.
  const shown = leaving ?? (hasFile === false ? undefined : sent);
  // A failed upload is more recent news than the form's complaint, so its text wins.
  const note = fault ?? (hasError && message);
  return (
    <View ref={place}>
      <Pressable
        ref={button}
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
        {leaving ? <Spin /> : <Icon icon={shown ? 'tick' : 'upload'} size={20} color="primaryA" />}
      </Pressable>
      {note && (
        <PlainText size={13} color="red500" style={styles.note}>
          {note}
        </PlainText>
      )}
      {onRemove && !leaving && (hasFile ?? (sent || fault)) && (
        <Button type="text" size="small" title={translate('ui_remove')} onPress={remove} style={styles.remove} />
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
