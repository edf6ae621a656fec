/*
 * Draws the reward as a small pill with a coin, with a plus before the unformatted amount: '20'
 * reads "+20 KOVRA".
 */
import { StyleSheet, View } from 'react-native';
import type { Amount } from '@/core/amounts';
import { CoinIcon } from '@/ui/kit/CoinIcon';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

/** What a finished course brings. */
export const CourseCompletionAward = ({ award }: { award: Amount }) => (
  <View style={styles.pill}>
    <CoinIcon coin="kovra" size={20} />
    <VText type="l4" color="text600">
      {`+${award} KOVRA`}
    </VText>
  </View>
);

/**
 * Without alignSelf the pill would stretch across the whole column of words.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    paddingVertical: 4,
    paddingLeft: 6,
    paddingRight: 12,
    borderRadius: 16,
    backgroundColor: COLORS.violet50,
  },
});
