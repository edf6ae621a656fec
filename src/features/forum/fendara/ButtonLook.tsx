/*
 * Draws a button's box and label without handling presses itself; the link around it does that, as
 * in `FendaraHero`. The label must be a plain string.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

/** A link that looks like the page's main button. */
export const ButtonLook = ({ children }: { children: string }) => (
  <View style={styles.button}>
    <VText size={18} bold color="white">
      {children}
    </VText>
  </View>
);

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 56,
    paddingHorizontal: 32,
    borderRadius: 4,
    backgroundColor: COLORS.primaryA,
  },
});
