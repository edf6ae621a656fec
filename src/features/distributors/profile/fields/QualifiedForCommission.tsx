import { StyleSheet, View } from 'react-native';
import { formatNumber, subtract } from '@/core/amounts';
import { translate } from '@/i18n';
import { ProgressBar } from '@/ui/classic/ProgressBar';
import { VText } from '@/ui/kit/VText';
import { isOver } from '../months';
import type { MlmProfile } from '../records';

interface Props {
  profile: MlmProfile;
  /** "2026-05"; the present one when none is named. */
  month?: string;
}

/** How far the month is on its way to a commission. Nothing can be added to one that is over. */
export function QualifiedForCommission({ profile, month }: Props) {
  const { qualified, profit_value: earned, qualified_profit_value: needed } = profile;
  const missing = subtract(needed, earned);
  const isMissing = Number(missing) > 0;
  const isPast = isOver(month, profile.current_month);
  const unqualified = isPast ? 'distributor_unpaid_month' : 'distributor_not_qualified';
  return (
    <View testID="qualified-for-commission" style={styles.block}>
      <View style={styles.row}>
        <VText type="d4">{formatNumber(earned)} PV</VText>
        <VText bold color={qualified ? 'green600' : 'text600'}>
          {translate(qualified ? 'distributor_qualified' : unqualified)}
        </VText>
      </View>
      <ProgressBar value={Math.min((earned / needed) * 100, 100)} color={qualified ? 'green500' : 'primaryA'} />
      {/* Whoever has enough and still gets nothing lacks the training, of which a note tells above. */}
      {(qualified || isMissing) && (
        <VText color="text600">
          {qualified || isPast
            ? translate('mlm_qualified_condition_term', { qualifiedMlmProfitValueAmount: formatNumber(needed) })
            : translate('need_more_pv_to_get_qualified', { morePv: formatNumber(missing) })}
        </VText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8, paddingBottom: 8 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: 12,
  },
});
