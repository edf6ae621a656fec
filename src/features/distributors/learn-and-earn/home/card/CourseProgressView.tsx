/*
 * Draws a labelled bar with its percentage, from 0 to 100. The number is printed without decimals,
 * but the colour goes by the value before that, so the bar changes to success at exactly 100.
 */
import { StyleSheet, View } from 'react-native';
import { formatFixedNumber } from '@/core/amounts';
import { inPercent, translate } from '@/i18n';
import { ProgressBar } from '@/ui/classic/ProgressBar';
import { VText } from '@/ui/kit/VText';

/** How much of a course is done. */
export const CourseProgressView = ({ percentage }: { percentage: number }) => (
  <View style={styles.row}>
    <VText>{translate('progress')}</VText>
    <View style={styles.bar}>
      <ProgressBar
        testID="course-complete-percentage"
        size="xs"
        value={percentage}
        color={percentage === 100 ? 'success' : 'danger'}
      />
    </View>
    <VText bold>{inPercent(formatFixedNumber(percentage, undefined, 0))}</VText>
  </View>
);

/**
 * The bar takes the width that the label and the number leave.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  bar: { flex: 1 },
});
