import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { type Editor, FORMATS, type Format } from './formats';

/** The keyboard stays open while these are pressed. */
export const renderFormatButtons = (editor: Editor) => (
  <ScrollView horizontal keyboardShouldPersistTaps="always" showsHorizontalScrollIndicator={false}>
    {FORMATS.map(item => defaultMarkdownButton(editor, item))}
  </ScrollView>
);

const defaultMarkdownButton = (editor: Editor, item: Format) => (
  <Pressable
    key={item.key}
    role="button"
    aria-label={item.key}
    onPress={() => item.onPress({ ...editor, item })}
    style={styles.button}
  >
    {item.title}
  </Pressable>
);

const styles = StyleSheet.create({ button: { padding: 8, minWidth: 36, alignItems: 'center' } });
