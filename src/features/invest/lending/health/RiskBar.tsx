import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { percentText } from './percentText';
import type { Risk } from './useRisk';

const colors = { success: 'green500', warning: 'yellow500', danger: 'red500', gray: 'green500' } as const;
const colorOf = ({ isWarned, limitUse }: Risk) => COLORS[isWarned ? 'red500' : colors[limitUse]];

/** From owing nothing, at the left, to the sale of the collateral, at the right. The yellow line is the warning, the red end the sale. */
export function RiskBar({ risk }: { risk: Risk }) {
  const { ltv, marginCall, liquidation } = risk;
  const along = (part: number) => `${Math.min(100, liquidation > 0 ? (part / liquidation) * 100 : 100)}%` as const;
  return (
    <View style={styles.picture}>
      <View
        testID="lending-risk-bar"
        role="progressbar"
        aria-label={translate('lending_risk_title')}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.round(Number.parseFloat(along(ltv)))}
        style={styles.bar}
      >
        <View style={[styles.used, { width: along(ltv), backgroundColor: colorOf(risk) }]} />
        <View style={[styles.warning, { left: along(marginCall) }]} />
        <View style={styles.sale} />
      </View>
      <View style={styles.ends}>
        <VText type="l4" color="text600">
          {translate('lending_risk_owed_part', { percent: percentText(ltv, { roundUp: true }) })}
        </VText>
        <VText type="l4" color="text600" align="right">
          {translate('lending_risk_sold_part', { percent: percentText(liquidation) })}
        </VText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { gap: 6 },
  bar: { height: 12, borderRadius: 6, backgroundColor: COLORS.gray100, overflow: 'hidden' },
  used: { position: 'absolute', top: 0, bottom: 0, left: 0, borderRadius: 6 },
  warning: { position: 'absolute', top: 0, bottom: 0, width: 2, backgroundColor: COLORS.yellow500 },
  sale: { position: 'absolute', top: 0, bottom: 0, right: 0, width: 6, backgroundColor: COLORS.red500 },
  ends: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
});
