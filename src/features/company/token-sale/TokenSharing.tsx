/*
 * Draws one bar per share of the token, with its name and percentage above. The same number makes
 * the text and the width of the bar, so the two can't drift apart.
 */
import { StyleSheet, View } from 'react-native';
import { inPercent } from '@/i18n';
import { PlainText } from '@/ui/classic/PlainText';
import { COLORS } from '@/ui/kit/config/colors';
import { SaleSection } from './SaleSection';

/**
 * The shares add up to 100: 60 + 15 + 15 + 5 + 5. Names serve as React keys and so must differ.
 */
const SHARES = [
  ['Mua nhà', 60],
  ['Cộng đồng', 15],
  ['Đội ngũ', 15],
  ['Dự phòng', 5],
  ['Đợt bán này', 5],
] as const;

/** Who gets how much of the token. */
export const TokenSharing = () => (
  <SaleSection itemSpacing="xl" title="Phân phối token">
    <View style={styles.chart}>
      {SHARES.map(([name, percent]) => (
        <View key={name} style={styles.share}>
          <View style={styles.words}>
            <PlainText size={16}>{name}</PlainText>
            <PlainText size={16} bold>
              {inPercent(percent)}
            </PlainText>
          </View>
          <View style={styles.whole}>
            <View style={[styles.part, { width: `${percent}%` }]} />
          </View>
        </View>
      ))}
    </View>
  </SaleSection>
);
TokenSharing.displayName = 'LaunchPad-TokenSharing';

/**
 * `part` fills its percentage of `whole`: at the full 720 the share of 60 is 432 wide.
 */
const styles = StyleSheet.create({
  chart: { width: '100%', maxWidth: 720, alignSelf: 'center', gap: 20 },
  share: { gap: 8 },
  words: { flexDirection: 'row', justifyContent: 'space-between' },
  whole: { height: 12, borderRadius: 6, backgroundColor: COLORS.violet50 },
  part: { height: 12, borderRadius: 6, backgroundColor: COLORS.purple },
});
