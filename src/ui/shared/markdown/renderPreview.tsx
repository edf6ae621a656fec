import { StyleSheet, View } from 'react-native';
import { COLORS_PALETTE } from '../../base/palette';
import { Spin } from '../../kit/Spin';
import { later } from '../later';

/** What reads the text is loaded when somebody first wants to see it. */
const MarkdownText = later(async () => (await import('./MarkdownText')).MarkdownText, <Spin />);

/** How the written text will look. */
export const renderPreview = (text: string) => (
  <View style={styles.box}>
    <MarkdownText isByUsers text={text} />
  </View>
);

const styles = StyleSheet.create({
  box: {
    minHeight: 200,
    padding: 4,
    paddingLeft: 8,
    borderWidth: 1,
    borderColor: COLORS_PALETTE['gray-lighter'],
  },
});
