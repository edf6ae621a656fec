/*
 * Draws the reward as a pill of two parts, its name on a dark ground and the amount in KOVRA
 * beside it. The amount is printed as it comes, so '20' reads "20 KOVRA".
 */
import { StyleSheet, View } from 'react-native';
import type { Amount } from '@/core/amounts';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

/** A course's reward, on the older cards. */
export const Badge = ({ rewards }: { rewards: Amount }) => (
  <View style={styles.pill}>
    <View style={[styles.part, styles.name]}>
      <Icon name="reward" size={16} color="white" />
      <VText type="l4" color="white">
        {translate('course_reward')}
      </VText>
    </View>
    <View style={styles.part}>
      <VText type="l4" bold>
        {`${rewards} KOVRA`}
      </VText>
    </View>
  </View>
);

/**
 * The name's ground has square corners of its own; overflow cuts it to the round ends of the pill.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignSelf: 'center',
    overflow: 'hidden',
    borderRadius: 16,
    backgroundColor: COLORS.violet50,
  },
  part: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 6, paddingHorizontal: 12 },
  name: { backgroundColor: COLORS.primaryA },
});
