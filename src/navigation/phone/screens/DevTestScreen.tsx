/*
 * Draws fixed samples of text, picture and badge in the middle of the screen, without reading a
 * route or the store.
 */
import { StyleSheet, View } from 'react-native';
import { addDomainIfEligible } from '@/ui/base/pictureAddress';
import { Badge } from '@/ui/classic/Badge';
import { PlainText } from '@/ui/classic/PlainText';
import { VImage } from '@/ui/classic/VImage';

/** For developers: whether texts, pictures and badges are drawn at all on a new device. */
export const DevTestScreen = () => (
  <View style={styles.screen}>
    <PlainText size={12} style={styles.text}>
      Here we are
    </PlainText>
    <PlainText size={16} style={styles.text}>
      Please fix other bugs
    </PlainText>
    <View style={styles.picture}>
      <VImage src={addDomainIfEligible('/favicon.png')} label="Vantorix" />
    </View>
    <Badge value="Test" />
  </View>
);

/**
 * The screen centres its children instead of stretching them, so the picture's box brings its own
 * size of 100 by 100, which the image inside can fill.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { marginVertical: 8 },
  picture: { width: 100, height: 100, alignItems: 'stretch' },
});
