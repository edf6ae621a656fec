/*
 * Draws a grey box with a centred image icon. The caller's `style` comes last and can override the
 * box, and `label` is what a screen reader hears in the picture's stead.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../classic/Icon';
import { COLORS } from '../kit/config/colors';

/** Holds the place of a picture that did not arrive. */
export const MissingPicture = ({ label, style }: { label?: string; style?: StyleProp<ViewStyle> }) => (
  <View role="img" aria-label={label} style={[styles.place, style]}>
    <Icon icon="image" size={24} color="gray500" />
  </View>
);

const styles = StyleSheet.create({
  place: { minHeight: 48, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.gray100 },
});
