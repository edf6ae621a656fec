import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS_PALETTE } from '../../base/palette';
import { Spin } from '../../kit/Spin';

type Reader = ComponentType<{ text: string }>;

/** How the written text will look. What reads it is loaded when somebody first wants to see it. */
function Preview({ text }: { text: string }) {
  const [Text, setText] = useState<Reader>();
  const [failure, setFailure] = useState<{ reason: unknown }>();
  useEffect(() => {
    import('./MarkdownText').then(
      ({ MarkdownText }) => setText(() => MarkdownText),
      reason => setFailure({ reason }),
    );
  }, []);
  if (failure) throw failure.reason; // the page's own way to say so
  return <View style={styles.box}>{Text ? <Text text={text} /> : <Spin />}</View>;
}

export const renderPreview = (text: string) => <Preview text={text} />;

const styles = StyleSheet.create({
  box: {
    minHeight: 200,
    padding: 4,
    paddingLeft: 8,
    borderWidth: 1,
    borderColor: COLORS_PALETTE['gray-lighter'],
  },
});
