/*
 * Lists ready-made conversions as sentences under a heading. The amount is the React key and must
 * differ from line to line. The spaces around the currency codes sit inside template strings,
 * since JSX drops whitespace at line breaks.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import type { Conversions } from './popular';

/** "0.1 BTC is 165,230,000.00 in VND", one line an amount. */
export const ConversionList = ({ from, to, lines }: Conversions) => (
  <View style={styles.list}>
    <VText heading={3} type="h6">
      {translate('popular_conversion_sub_head', { from, to })}
    </VText>
    {lines.map(({ amount, worth }) => (
      <VText key={amount}>
        <VText bold>{amount}</VText>
        {` ${from} is `}
        <VText bold>{worth}</VText>
        {` in ${to}`}
      </VText>
    ))}
  </View>
);

/**
 * Lists placed in the same row share its width equally through flex.
 */
const styles = StyleSheet.create({
  list: { flex: 1, gap: 12, padding: 16, borderRadius: 4, backgroundColor: COLORS.white },
});
