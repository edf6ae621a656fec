import { StyleSheet, View } from 'react-native';
import { displayCurrency, divide } from '@/core/amounts';
import { poolRate, usePoolStates } from '@/features/swap/quote';
import { translate } from '@/i18n';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { inFull } from '../../amounts';
import { useExpressTrade } from '../VantorixExpressContext';

/** What this page is for, and what the coin costs and brings now. */
export function Head() {
  const { coin, fiat } = useExpressTrade();
  usePoolStates(); // another price whenever they change
  const paid = poolRate({ sourceCoin: fiat, destinationCoin: coin });
  const brings = poolRate({ sourceCoin: coin, destinationCoin: fiat });
  const name = displayCurrency(coin);
  return (
    <View style={styles.head}>
      <View style={styles.title}>
        <VText heading={1} type="d4">
          {translate('express_title')}
        </VText>
        <View style={styles.line}>
          <Icon name="lightning" size={20} color="primaryA" />
          <VText type="l2" color="text500" style={styles.note}>
            {translate('express_note')}
          </VText>
        </View>
      </View>
      {paid && brings && (
        <View style={styles.prices}>
          <View>
            <VText type="l4" color="text500">
              {translate('express_buy_at', { coin: name })}
            </VText>
            <VText type="h4" color="green500">
              {inFull(divide(1, paid), fiat)}
            </VText>
          </View>
          <View>
            <VText type="l4" color="text500">
              {translate('express_sell_at', { coin: name })}
            </VText>
            <VText type="h4" color="red500">
              {inFull(brings, fiat)}
            </VText>
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: 16,
    paddingTop: 28,
    paddingBottom: 16,
  },
  title: { gap: 4, flexShrink: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  note: { flexShrink: 1 },
  // As wide as the window at most: large prices stand below each other.
  prices: { maxWidth: '100%', flexDirection: 'row', flexWrap: 'wrap', columnGap: 32, rowGap: 8 },
});
