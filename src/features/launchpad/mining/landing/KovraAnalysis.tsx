/*
 * Shows the coins mined so far and the number of miners, next to the mainnet announcement. Both
 * figures come from the analysis in the mining slice, so they change whenever a new answer is
 * stored there. Until the number of miners is above zero, dashes stand in for both.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { type Amount, formatNumber } from '@/core/amounts';
import { translate } from '@/i18n';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { miningKovraSlice } from '../slice';
import { KovraMainetAnnouncement } from './KovraMainetAnnouncement';

/** How large the network is, and the news of its start. It stands on dark ground. */
export function KovraAnalysis() {
  // A total of 12480113 with 284503 users reads "12,480,113 KOVRA". With no users even a known
  // total is held back, and a missing number of users counts as none, since NaN > 0 is false.
  const { totalMined, totalUsers } = useSelector(miningKovraSlice.select).analysis;
  // Nobody mining means that nobody has been asked yet.
  const shown = (figure: Amount) => (Number(totalUsers) > 0 ? formatNumber(figure) : '--');
  return (
    <View testID="kovra-analysis" style={[styles.part, useLgScreen() && styles.beside]}>
      <View style={styles.figures}>
        <Figure
          testID="kovra-analysis-section-total-mined"
          value={`${shown(totalMined)} KOVRA`}
          label={translate('total_mined')}
        />
        <Figure testID="kovra-analysis-section-miners" value={shown(totalUsers)} label={translate('miners')} />
      </View>
      <KovraMainetAnnouncement />
    </View>
  );
}

const Figure = ({ value, label, testID }: { value: string; label: string; testID: string }) => (
  <View testID={testID} style={styles.figure}>
    <VText size={18} bold color="white">
      {value}
    </VText>
    <VText size={12} color="violet150" transform="uppercase">
      {label}
    </VText>
  </View>
);

/**
 * The wide style comes later in the style array, so its gap of 48 replaces the 16.
 */
const styles = StyleSheet.create({
  part: { gap: 16 },
  beside: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 48 },
  figures: { flexDirection: 'row', flexWrap: 'wrap', flexGrow: 1, gap: 16 },
  figure: { flexGrow: 1, gap: 4 },
});
