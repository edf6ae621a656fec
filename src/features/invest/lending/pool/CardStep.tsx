/*
 * Draws one step as a white card with a round icon, a name and a description.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

interface Props {
  icon: string;
  name: string;
  description: string;
}

export const CardStep = ({ icon, name, description }: Props) => (
  <View style={styles.card}>
    <View style={styles.icon}>
      <Icon name={icon} size={32} color="primaryA" />
    </View>
    <VText type="l2" bold align="center">
      {name}
    </VText>
    <VText align="center" color="text600">
      {description}
    </VText>
  </View>
);

/**
 * Cards start at 320 and grow to fill their line. In a width of 1100 with gaps of 16, three need
 * 992, so each grows to 356; in 800 the third wraps and takes a line for itself. maxWidth keeps a
 * card inside a parent narrower than 320.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    flexBasis: 320,
    maxWidth: '100%',
    minHeight: 188,
    alignItems: 'center',
    gap: 8,
    padding: 20,
    borderRadius: 4,
    backgroundColor: COLORS.white,
  },
  icon: {
    width: 68,
    height: 68,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 34,
    backgroundColor: COLORS.violet50,
  },
});
