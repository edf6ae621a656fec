/*
 * Shows the number of agents and their deposit and withdrawal volumes, read from the statistics in
 * the page's slice. It requests nothing itself: it fills in once the slice holds a number of
 * agents.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { type Amount, formatFiatAmount, formatNumber } from '@/core/amounts';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { fiatAgency } from '../slice';

/** What the agents of the country have done so far; nothing as long as there is nothing to tell. */
export function AgentsTogether() {
  const {
    agents,
    deposit_volume,
    withdrawal_volume,
    fiat_currency = '',
  } = useSelector(fiatAgency.select).publicOffersStatistics;
  // A missing number and zero both end here, so neither an empty row nor a row of zeros is shown.
  if (!agents) return null;
  // Volumes are shown without decimals: 1000 in NGN reads 1,000 NGN. Either volume may be missing
  // and is then handed on as undefined.
  const money = (amount?: Amount) => formatFiatAmount(amount, fiat_currency, { unitFormat: 'unit', precision: 0 });
  return (
    <View style={styles.figures}>
      <Figure label={translate('agency_agents')} value={formatNumber(agents)} />
      <Figure label={translate('agency_deposits')} value={money(deposit_volume)} />
      <Figure label={translate('agency_withdrawals')} value={money(withdrawal_volume)} />
    </View>
  );
}

const Figure = ({ label, value }: { label: string; value: string }) => (
  <View>
    <VText type="h5">{value}</VText>
    <VText type="l4" color="text500">
      {label}
    </VText>
  </View>
);

const styles = StyleSheet.create({ figures: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 32, rowGap: 12 } });
