import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { statusColors } from './statusColors';

interface Props {
  /** The part of its value that the collateral can lose until it is sold: 0.52 is 52 %. */
  room: number;
  status: keyof typeof statusColors;
}

/** From the sale of the collateral to now: the coloured part is as long as the way that a price can still go. */
export function RiskBar({ room, status }: Props) {
  const part = Math.min(100, Math.max(0, room * 100));
  return (
    <View style={styles.picture}>
      <View
        testID="lending-risk-bar"
        role="progressbar"
        aria-label={translate('lending_risk_title')}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.round(part)}
        style={styles.bar}
      >
        <View
          testID="lending-risk-left"
          style={[styles.room, { width: `${part}%`, backgroundColor: COLORS[statusColors[status]] }]}
        />
      </View>
      <View style={styles.ends}>
        <View style={[styles.sale, { width: `${100 - part}%` }]}>
          <VText type="l5" bold align="right">
            {translate('lending_risk_sale')}
          </VText>
        </View>
        <VText type="l5" color="text600">
          {translate('lending_risk_now')}
        </VText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { gap: 6 },
  bar: { height: 8, borderRadius: 4, backgroundColor: COLORS.gray200, overflow: 'hidden' },
  room: { position: 'absolute', top: 0, bottom: 0, right: 0, borderLeftWidth: 2, borderLeftColor: COLORS.white },
  ends: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  // It ends where the coloured part begins, as far as its words have room.
  sale: { minWidth: 96, flexShrink: 1 },
});
