import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VText } from '@/ui/kit/VText';

interface Props {
  title?: string;
  /** What one can do there, and what its prices say. */
  note?: string;
  /** Whether there is more than what is shown, or less again. */
  showViewMore?: boolean;
  viewMore?: string;
  onToggleViewMore?(): void;
  children?: ReactNode;
}

/** What was found in one part of the exchange. */
export const ResultsSection = ({ title = '', note, children, showViewMore, viewMore, onToggleViewMore }: Props) => (
  <View style={styles.section}>
    <VText heading={2} bold size={14}>
      {title}
    </VText>
    {note && (
      <VText type="l5" color="text600" style={styles.note}>
        {note}
      </VText>
    )}
    {children}
    {showViewMore && (
      <VText
        pressRole="button"
        size={14}
        color="primaryA"
        align="center"
        onPress={onToggleViewMore}
        style={styles.more}
      >
        {viewMore}
      </VText>
    )}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 8 },
  note: { marginTop: -6 },
  more: { alignSelf: 'center', padding: 12 },
});
