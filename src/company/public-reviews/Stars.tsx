/*
 * Draws five stars, filled up to the rounded score, with a single label for screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Icon } from '@/ui/components/Icon';

/** Out of five, for a score up to 100. */
export function Stars({ score }: { score: number }) {
  // Rounds to whole stars: 89 gives 4.45 and so 4 stars, while 90 gives 4.5 and so 5.
  const stars = Math.round(score / 20);
  return (
    <View role="img" aria-label={translate('review_stars', { stars })} style={styles.line}>
      {[1, 2, 3, 4, 5].map(star => (
        <Icon
          key={star}
          icon={star <= stars ? 'star-filled' : 'star'}
          size={16}
          color={star <= stars ? 'yellow500' : 'gray300'}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', gap: 2 } });
