/*
 * Draws five pressable stars as a radio group and keeps no state: the parent holds the score and
 * gets the pressed number back. With a score of 3, stars 1 to 3 are filled, but only star 3 counts
 * as checked for assistive technology.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { touchTarget } from '@/ui/base/touchTarget';
import { Icon } from '@/ui/kit/Icon';

const SIZE = 32;

interface StarsProps {
  /** 0 as long as nothing is chosen. */
  score: number;
  /**
   * Gets 1 to 5, never 0: a choice can be changed but not taken back.
   */
  onChange(score: number): void;
}

/** A judgement from one star to five. */
export const Stars = ({ score, onChange }: StarsProps) => (
  <View role="radiogroup" aria-label={translate('kyc_rating_title')} style={styles.stars}>
    {[1, 2, 3, 4, 5].map(star => (
      <Pressable
        key={star}
        role="radio"
        aria-checked={star === score}
        aria-label={translate('kyc_rating_score', { score: star })}
        onPress={() => onChange(star)}
        style={touchTarget(SIZE)}
      >
        <Icon
          name={star <= score ? 'star-filled' : 'star'}
          size={SIZE}
          color={star <= score ? 'primaryA' : 'gray500'}
        />
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  stars: { flexDirection: 'row', justifyContent: 'center', gap: 16, paddingVertical: 6 },
});
