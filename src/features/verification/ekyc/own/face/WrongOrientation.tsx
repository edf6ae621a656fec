/*
 * Dims everything in the nearest positioned parent and centres the message on it. As an alert it
 * is read out when it appears. The layer also catches touches meant for what lies beneath.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { VText } from '@/ui/kit/VText';

/** Lies over a camera whose phone isn't held upright. */
export const WrongOrientation = () => (
  <View role="alert" style={styles.layer}>
    <Box hasShadow backgroundColor="white" padding="6x">
      <VText align="center">{translate('wrong_orientation')}</VText>
    </Box>
  </View>
);

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 10,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 16,
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
});
