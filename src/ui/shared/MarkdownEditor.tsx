/*
 * Edits formatted text whose value belongs to the caller. Format buttons and uploaded pictures
 * read the current text and selection from a ref, work out the next state and hand it to
 * `setState`, which puts it into the field. Typing goes straight to `onChange`, and selection
 * changes are noted in the ref without being kept as state. The preview replaces the field, so the
 * format buttons and the picture button are hidden along with it.
 */
import { useContext, useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { translate } from '@/i18n/translate';
import { replaceText } from '@/platform/replaceText';
import { FieldContext } from '../base/field/FieldContext';
import { useFieldProps } from '../base/field/useFieldProps';
import { PlainText } from '../classic/PlainText';
import { VButton } from '../classic/VButton';
import { Button } from '../kit/Button';
import { COLORS } from '../kit/config/colors';
import { Icon } from '../kit/Icon';
import type { EditorState } from './markdown/formats';
import { renderFormatButtons } from './markdown/renderFormatButtons';
import { renderPreview } from './markdown/renderPreview';
import { useUpload } from './useUpload';

export interface MarkdownEditorProps {
  value?: string;
  onChange?(text: string): void;
  /**
   * Sent along with each uploaded picture as `type`; nothing extra is sent when it is absent or
   * empty.
   */
  imageType?: string;
  textAreaProps?: { name?: string; placeholder?: string };
  testID?: string;
}

/** Formatted text: marks for the selection, pictures, and a look at what will be read. */
export function MarkdownEditor({ value = '', onChange, imageType, textAreaProps, testID }: MarkdownEditorProps) {
  const [isPreview, setPreview] = useState(false);
  // The field looks after its selection itself; it is told one only where a format leaves another.
  const [given, setGiven] = useState<EditorState['selection']>();
  // A ref, because an upload ends long after the render that began it and must meet the text and
  // caret of that later moment. Until a selection is reported the caret counts as standing at the
  // end, so a first picture is appended.
  const latest = useRef<EditorState>({ text: value, selection: { start: value.length, end: value.length } });
  // The caller's value wins on each render: if it refuses or alters a change, the next format
  // starts from what is really shown.
  latest.current.text = value;

  const field = useRef<TextInput>(null);
  const { label, isInvalid } = useContext(FieldContext);
  // A label from the surrounding field goes first; the general word serves where there is none.
  const fieldProps = useFieldProps(label ? undefined : translate('ui_text'));
  const setState = (next: EditorState) => {
    // When `replaceText` reports that it made the change, there is nothing left to do here.
    // Otherwise the text goes to the caller, the new selection is imposed through state, and the
    // focus returns to the field after the press on a button.
    if (!replaceText(field.current, next.text, next.selection)) {
      setGiven(next.selection);
      onChange?.(next.text);
      field.current?.focus();
    }
    // Kept at once, not at the next render, so that a second format pressed right away builds on
    // the first. It comes after `onChange`, since a render in between would write into the old
    // object.
    latest.current = next;
  };
  // Inserts at the end of the selection, so selected words stay, and leaves the caret behind the
  // picture. With "ab", the caret at 2 and the address "x", the mark `![](x)` has 6 characters:
  // the text becomes "ab![](x)" and the caret stands at 8.
  const addPicture = (address = '') => {
    const { text, selection: at } = latest.current;
    const picture = `![](${address})`;
    const end = at.end + picture.length;
    setState({ text: text.slice(0, at.end) + picture + text.slice(at.end), selection: { start: end, end } });
  };
  const pictures = useUpload({
    extraData: imageType ? { type: imageType } : undefined,
    // Falls back to `attachment_url` when the answer has no full address.
    onUploadSuccess: ({ attachment_full_url, attachment_url }) => addPicture(attachment_full_url ?? attachment_url),
  });

  return (
    <View testID={testID} style={styles.editor}>
      <View style={styles.bar}>
        {!isPreview && (
          <>
            {renderFormatButtons({ getState: () => latest.current, setState })}
            <Button
              type="text"
              size="extra-small"
              paddingHorizontal="1x"
              left={<Icon name="picture" size={16} color="primaryA" />}
              title={translate('ui_add_picture')}
              loading={pictures.leaving !== undefined}
              onPress={pictures.choose}
            />
          </>
        )}
        <View style={styles.preview}>
          <VButton size="xs" variant="light" onClick={() => setPreview(!isPreview)}>
            {translate(isPreview ? 'ui_write' : 'ui_preview')}
          </VButton>
        </View>
      </View>
      {pictures.fault && (
        <PlainText size={13} color="red500">
          {pictures.fault}
        </PlainText>
      )}
      {isPreview ? (
        renderPreview(value)
      ) : (
        <TextInput
          {...textAreaProps}
          {...{ name: textAreaProps?.name }}
          {...fieldProps}
          nativeID={textAreaProps?.name}
          ref={field}
          multiline
          value={value}
          selection={given}
          onSelectionChange={({ nativeEvent }) => {
            // Changed in place: noting the caret needs no render of its own.
            latest.current.selection = nativeEvent.selection;
            // The imposed selection has done its work; if it stayed, it would hold the caret there
            // while the user moves it.
            setGiven(undefined);
          }}
          onChangeText={text => {
            pictures.forget(); // whoever writes on has read why the last one wasn't taken
            onChange?.(text);
          }}
          placeholderTextColor={COLORS.text500}
          style={[styles.text, isInvalid && styles.wrong]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  editor: { gap: 8 },
  bar: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  preview: { marginLeft: 'auto' },
  text: {
    minHeight: 200,
    padding: 12,
    borderWidth: 1,
    borderColor: COLORS.gray200,
    borderRadius: 4,
    backgroundColor: COLORS.white,
    fontSize: 16,
    lineHeight: 24,
    color: COLORS.text800,
    textAlignVertical: 'top',
  },
  wrong: { borderColor: COLORS.red500 },
});
