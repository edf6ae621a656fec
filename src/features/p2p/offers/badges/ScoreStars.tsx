/*
 * Turns a score into a row of five stars, filled from the left.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/classic/Icon';

const STARS = 5;

/** A score of at most 1 in stars. */
export function ScoreStars({ score = 0 }: { score?: number }) {
  // Scores above 1 are capped and halves round up: 0.5 gives 2.5, so 3 stars. A missing score
  // fills none.
  const full = Math.round(Math.min(score, 1) * STARS);
  return (
    <View style={styles.row}>
      {Array.from({ length: STARS }, (_, index) => (
        <Icon key={index} icon="star" color={index < full ? 'warning' : 'muted'} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
