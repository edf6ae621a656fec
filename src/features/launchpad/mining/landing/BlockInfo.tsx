/*
 * Shows three fixed figures about the exchange, side by side on wider screens and stacked on
 * narrow ones.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Section } from '@/ui/classic/Section';
import { useMdScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';

/**
 * The figures are written here, not loaded. The second entry is both the translation key and the
 * React key, so no two rows may share it.
 */
const figures = [
  ['$9B+', 'cryptocurrency_exchanged'],
  ['50+', 'countries_supported'],
  ['3.2M+', 'customers_served'],
] as const;

/** Who stands behind the coin. */
export function BlockInfo() {
  const isWide = useMdScreen();
  return (
    <Section size="xl" negative testID="block-info">
      <View style={[styles.figures, isWide && styles.beside]}>
        {figures.map(([figure, label]) => (
          <View key={label} style={isWide && styles.third}>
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
}

/**
 * In a row, flex: 1 gives each figure the same third whatever the length of its text; stacked, the
 * figures keep their natural height.
 */
const styles = StyleSheet.create({
  figures: { gap: 24 },
  beside: { flexDirection: 'row' },
  third: { flex: 1 },
});
