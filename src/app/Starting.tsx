import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { ColorPalette } from '@/core/app-state';
import { deviceLocale } from '@/platform/deviceLocale';

/** There are no texts yet: this one is said in the languages of most of our markets. */
const STILL_HERE = {
  en: 'Looking for another way to our servers…',
  vi: 'Đang tìm đường khác đến máy chủ…',
};
const PATIENCE = 3000;

/** Continues the picture that the page or the phone showed before, so that nothing jumps. */
export function Starting() {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.screen}>
      <Text style={styles.name}>Vantorix</Text>
      <ActivityIndicator color={ColorPalette.primaryColor} accessibilityLabel="Vantorix" style={styles.spinner} />
      {isLong && (
        <Text role="status" style={styles.words}>
          {deviceLocale().tag.startsWith('vi') ? STILL_HERE.vi : STILL_HERE.en}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: 28, lineHeight: 36, fontWeight: '700', color: '#5B2C83' },
  spinner: { position: 'absolute', top: '50%', marginTop: 32 },
  words: { position: 'absolute', top: '50%', marginTop: 72, paddingHorizontal: 24, textAlign: 'center' },
});
