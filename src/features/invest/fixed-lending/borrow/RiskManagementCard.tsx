import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Box } from '@/ui/classic/Box';
import { InfoPopup } from '@/ui/classic/InfoPopup';
import { VText } from '@/ui/kit/VText';
import { ClosingDistance } from '../price';

/** When somebody loses collateral against their will, and how far away that is. */
export const RiskManagementCard = (prices: ComponentProps<typeof ClosingDistance>) => (
  <Box variant="orange50" borderColor="warning" size="ms">
    <View style={styles.label}>
      <VText bold>{translate('fixed_lending_risk')}</VText>
      <InfoPopup title={translate('fixed_lending_risk')} message={translate('fixed_lending_risk_explained')} />
    </View>
    <ClosingDistance {...prices} />
  </Box>
);

const styles = StyleSheet.create({
  label: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 8 },
});
