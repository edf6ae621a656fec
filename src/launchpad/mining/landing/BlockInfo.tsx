/*
 * Shows three fixed figures, each above its translated label. They stand one under another, and
 * side by side once `useMdScreen` says that there is room.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Section } from '@/ui/components/Section';
import { useMdScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';

/**
 * Each pair holds the figure as it is shown and the key of its label. The label is also the React
 * key, so it may not occur twice. `as const` keeps the labels as literal types instead of plain
 * strings.
 */
const figures = [
  ['$9B+', 'cryptocurrency_exchanged'],
  ['50+', 'countries_supported'],
  ['3.2M+', 'customers_served'],
] as const;

/** Who stands behind the coin. */
export const BlockInfo = () => (
  <Section size="xl" negative testID="block-info">
    <View style={[styles.figures, useMdScreen() && styles.beside]}>
      {figures.map(([figure, label]) => (
        <View key={label} style={styles.figure}>
          <VText size={48} bold align="center" color="white">
            {figure}
          </VText>
          <VText size={24} align="center" color="white">
            {translate(label)}
          </VText>
        </View>
      ))}
    </View>
  </Section>
);

/**
 * Growing equally from a basis of 0 makes the figures equally wide in a row, however long their
 * labels are.
 */
const styles = StyleSheet.create({
  figures: { gap: 24 },
  beside: { flexDirection: 'row' },
  figure: { flexGrow: 1, flexBasis: 0 },
});
