/*
 * Puts three numbers next to each other in columns of equal width. TotalSummary pairs each number
 * with its translated label and leaves the formatting to Total, which keeps the number on one
 * line.
 */
import { StyleSheet, View } from 'react-native';
import { formatNumber } from '@/core/amounts';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

interface Props {
  referrers: number;
  referees: number;
  btc_rewards_given: number;
}

/** Three sums beside each other. */
export const TotalSummary = ({ referrers, referees, btc_rewards_given }: Props) => (
  <View testID="referral-totals" style={styles.row}>
    <Total value={referrers} label={translate('referral_inviters')} />
    <Total value={referees} label={translate('referees_invited')} hasLine />
    <Total value={btc_rewards_given} label={translate('coin_rewards_given', { coin: 'BTC' })} hasLine />
  </View>
);

/**
 * The dashed line is the left border of a column, so the second and third columns ask for it and
 * the first doesn't: three columns, two lines between them.
 */
const Total = ({ value, label, hasLine }: { value: number; label: string; hasLine?: boolean }) => (
  <View style={[styles.total, hasLine && styles.line]}>
    <VText type="h5" numberOfLines={1}>
      {formatNumber(value)}
    </VText>
    <VText type="l5" color="text500" align="center">
      {label}
    </VText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 12 },
  total: { flex: 1, alignItems: 'center', gap: 4, paddingHorizontal: 8 },
  line: { borderLeftWidth: 1, borderStyle: 'dashed', borderColor: COLORS.gray300 },
});
