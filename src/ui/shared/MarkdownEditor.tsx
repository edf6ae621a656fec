import { useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { translate } from '@/i18n/translate';
import { COLORS_PALETTE } from '../base/palette';
import { VButton } from '../components/VButton';
import { FileUpload } from './FileUpload';
import type { EditorState } from './markdown/formats';
import { renderFormatButtons } from './markdown/renderFormatButtons';
import { renderPreview } from './markdown/renderPreview';

export interface MarkdownEditorProps {
  value?: string;
  onChange?(text: string): void;
  imageType?: string;
  textAreaProps?: { name?: string; placeholder?: string };
  testID?: string;
}

/** Formatted text: marks for the selection, pictures, and a look at what will be read. */
export function MarkdownEditor({ value = '', onChange, imageType, textAreaProps, testID }: MarkdownEditorProps) {
  const [selection, setSelection] = useState({ start: value.length, end: value.length });
  const [isPreview, setPreview] = useState(false);
  // A format may be pressed before the last typed letter has been drawn.
  const latest = useRef<EditorState>({ text: value, selection });
  latest.current = { text: value, selection };

  const setState = (next: EditorState) => {
    latest.current = next;
    setSelection(next.selection);
    onChange?.(next.text);
  };
  const addPicture = (address = '') => {
    const { text, selection: at } = latest.current;
    const picture = `![](${address})`;
    const end = at.end + picture.length;
    setState({ text: text.slice(0, at.end) + picture + text.slice(at.end), selection: { start: end, end } });
  };

  return (
    <View testID={testID} style={styles.editor}>
      <View style={styles.bar}>
        {!isPreview && renderFormatButtons({ getState: () => latest.current, setState })}
        <VButton size="xs" variant="light" onClick={() => setPreview(!isPreview)}>
          {translate(isPreview ? 'ui_write' : 'ui_preview')}
        </VButton>
      </View>
      {isPreview ? (
        renderPreview(value)
      ) : (
        <>
          <TextInput
            {...textAreaProps}
            {...{ name: textAreaProps?.name }}
            nativeID={textAreaProps?.name}
            multiline
            value={value}
            selection={selection}
            onSelectionChange={({ nativeEvent }) => setSelection(nativeEvent.selection)}
            onChangeText={onChange}
            placeholderTextColor={COLORS_PALETTE.text500}
            style={styles.text}
          />
          <FileUpload
            extraData={imageType ? { type: imageType } : undefined}
            onUploadSuccess={({ attachment_full_url, attachment_url }) =>
              addPicture(attachment_full_url ?? attachment_url)
            }
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  editor: { gap: 8 },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  text: {
    minHeight: 200,
    padding: 12,
    borderWidth: 1,
    borderColor: COLORS_PALETTE.gray200,
    borderRadius: 4,
    fontSize: 16,
    lineHeight: 24,
    color: COLORS_PALETTE.text800,
    textAlignVertical: 'top',
  },
});
