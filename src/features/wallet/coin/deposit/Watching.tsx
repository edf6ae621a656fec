/*
 * Says beside a green dot that deposits of the coin are watched, and lists below it those that
 * ArrivingCoins finds. CoinDepositScreen renders it once there is an address to send to.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { ArrivingCoins } from '../../dashboard/histories/coin-deposits';

/** Nobody has to wait on this page; who does sees their coins come. */
export const Watching = ({ coinCurrency }: { coinCurrency: string }) => (
  <View style={styles.line}>
    <View style={styles.dot} />
    <View style={styles.words}>
      <VText type="l4" color="text500">
        {translate('deposit_is_watched', { coin: displayCurrency(coinCurrency) })}
      </VText>
      <ArrivingCoins coinCurrency={coinCurrency} />
    </View>
  </View>
);

/**
 * A radius of 4 is half the 8 by 8 box, which makes the dot round.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 8 },
  dot: { width: 8, height: 8, margin: 5, borderRadius: 4, backgroundColor: COLORS.green500 },
  words: { flex: 1 },
});
