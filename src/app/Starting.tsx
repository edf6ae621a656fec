import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { ColorPalette } from '@/core/app-state';

/** Continues the picture that the page or the phone showed before, so that nothing jumps. */
export const Starting = () => (
  <View style={styles.screen}>
    <Text style={styles.name}>Vantorix</Text>
    <ActivityIndicator color={ColorPalette.primaryColor} accessibilityLabel="Vantorix" style={styles.spinner} />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: 28, lineHeight: 36, fontWeight: '700', color: '#5B2C83' },
  spinner: { position: 'absolute', top: '50%', marginTop: 32 },
});
