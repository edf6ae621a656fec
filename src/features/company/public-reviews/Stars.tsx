import { StyleSheet, View } from 'react-native';
import { formatNumber } from '@/core/amounts';
import { translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';

/** The review sites give us pictures for these three ratings alone. */
export const starsFor = (score = 0) => (score > 90 ? 5 : score > 80 ? 4.5 : 4);

interface Props {
  /** Up to 100. */
  score?: number;
  size?: number;
}

/** A rating as five stars. */
export function Stars({ score, size = 16 }: Props) {
  const stars = starsFor(score);
  return (
    <View role="img" aria-label={translate('review_stars', { stars: formatNumber(stars) })} style={styles.line}>
      {[1, 2, 3, 4, 5].map(star => (
        <Star key={star} size={size} part={Math.min(Math.max(stars - star + 1, 0), 1)} />
      ))}
    </View>
  );
}

/** `part` of it is gold, from the left. */
const Star = ({ size, part }: { size: number; part: number }) => (
  <View>
    <Icon icon="star-filled" size={size} color="gray300" />
    <View style={[styles.gold, { width: size * part }]}>
      <Icon icon="star-filled" size={size} color="yellow500" />
    </View>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 2 },
  gold: { position: 'absolute', top: 0, left: 0, overflow: 'hidden' },
});
