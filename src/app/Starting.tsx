/*
 * Shows the name with a spinner below it, and adds a line of words if the screen is still there
 * after `PATIENCE`, in ms.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { ColorPalette } from '@/core/app-state';
import { startingWords } from '@/words/starting';

const PATIENCE = 3000;

/** Continues the picture that the page or the phone showed before, so that nothing jumps. */
export function Starting() {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), PATIENCE);
    // Keeps the timer from setting state after the next screen has taken over.
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.screen}>
      <Text style={styles.name}>Vantorix</Text>
      <ActivityIndicator color={ColorPalette.primaryColor} accessibilityLabel="Vantorix" style={styles.spinner} />
      {isLong && (
        <Text role="status" style={styles.words}>
          {startingWords().looking}
        </Text>
      )}
    </View>
  );
}

/**
 * Spinner and words are absolute, so the name stays in the middle when the words appear. It
 * reaches 18 below the middle (half of 36); the spinner begins at 32, the words at 72.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: 28, lineHeight: 36, fontWeight: '700', color: '#5B2C83' },
  spinner: { position: 'absolute', top: '50%', marginTop: 32 },
  words: { position: 'absolute', top: '50%', marginTop: 72, paddingHorizontal: 24, textAlign: 'center' },
});
