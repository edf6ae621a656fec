/*
 * Draws a row of buttons, one for each entry of `FORMATS`, that scrolls sideways. A press hands
 * the editor's state functions and the entry itself to that entry's `onPress`, which writes the
 * new text and selection.
 */
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { TextKey } from '@/i18n/words';
import { type Editor, FORMATS, type Format } from './formats';

/** The keyboard stays open while these are pressed. */
export const renderFormatButtons = (editor: Editor) => (
  <ScrollView
    horizontal
    keyboardShouldPersistTaps="always"
    showsHorizontalScrollIndicator={false}
    style={styles.buttons}
  >
    {FORMATS.map(item => defaultMarkdownButton(editor, item))}
  </ScrollView>
);

/**
 * The format travels along as `item` because `wrapFormat` reads its marks from there. The spread
 * copies own properties only, so `getState` and `setState` must be the editor's own, not inherited
 * from a class.
 */
const defaultMarkdownButton = (editor: Editor, item: Format) => (
  <Pressable
    key={item.key}
    role="button"
    aria-label={translate(NAMES[item.key] ?? item.key)}
    onPress={() => item.onPress({ ...editor, item })}
    style={styles.button}
  >
    {item.title}
  </Pressable>
);

/** What screen readers call them. */
const NAMES: Record<string, TextKey> = {
  B: 'ui_bold',
  I: 'ui_italic',
  S: 'ui_struck',
  Link: 'ui_link',
  C: 'ui_code',
  Quote: 'ui_quote',
};

const styles = StyleSheet.create({
  buttons: { flexGrow: 0 },
  button: { padding: 8, minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
