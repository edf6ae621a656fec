/*
 * Lists four translated hints in an info box. The numbers are the endings of the translation keys,
 * so another hint needs a new key and a new number.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { VText } from '@/ui/kit/VText';

/** What to have at hand before the camera opens. */
export const GuideBox = () => (
  <Alert variant="info">
    <View style={styles.lines}>
      {[1, 2, 3, 4].map(line => (
        <VText key={line} type="l2">{`- ${translate(`verify_level_2_documents_guide_${line}`)}`}</VText>
      ))}
    </View>
  </Alert>
);

const styles = StyleSheet.create({ lines: { flexShrink: 1, gap: 4 } });
