/*
 * Puts a heading and an explaining popup above the distance to the liquidation price. Its props
 * are those of ClosingDistance and pass straight through, so a prop added there is accepted here
 * too. The borrow form renders it once its plan has a liquidation price.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { InfoPopup } from '@/ui/classic/InfoPopup';
import { VText } from '@/ui/kit/VText';
import { ClosingDistance } from '../price';

/** When somebody loses collateral against their will, and how far away that is. */
export const RiskManagementCard = (prices: ComponentProps<typeof ClosingDistance>) => (
  <View style={styles.card}>
    <View style={styles.label}>
      <VText heading={2} type="h6">
        {translate('fixed_lending_risk')}
      </VText>
      <InfoPopup title={translate('fixed_lending_risk')} message={translate('fixed_lending_risk_explained')} />
    </View>
    <ClosingDistance {...prices} />
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 8 },
  label: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 8 },
});
