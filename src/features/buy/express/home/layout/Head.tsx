/*
 * Draws the page's title with the present buying and selling price of one coin. The prices come
 * from the pool rates and don't depend on the amount typed in the form.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrency, divide } from '@/core/amounts';
import { poolRate, usePoolStates } from '@/features/swap/quote';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { VText } from '@/ui/kit/VText';
import { inFull } from '../../amounts';
import { useExpressTrade } from '../VantorixExpressContext';

/** What this page is for, and what the coin costs and brings now. */
export function Head() {
  const { coin, fiat } = useExpressTrade();
  usePoolStates(); // another price whenever they change
  // This rate counts coins for one unit of money, so it is turned round for display: at 0.00002
  // coins for 1, a coin costs 1 / 0.00002 = 50000. The rate below already counts money for one
  // coin and is shown as it is. The prices appear only when both rates are there.
  const paid = poolRate({ sourceCoin: fiat, destinationCoin: coin });
  const brings = poolRate({ sourceCoin: coin, destinationCoin: fiat });
  const name = displayCurrency(coin);
  return (
    <PageHead title={translate('express_title')} note={translate('express_note')} keepsTitles>
      {paid && brings && (
        <View style={styles.prices}>
          <View>
            <VText type="l4" color="text500">
              {translate('express_buy_at', { coin: name })}
            </VText>
            <VText type="h5" color="green500">
              {inFull(divide(1, paid), fiat)}
            </VText>
          </View>
          <View>
            <VText type="l4" color="text500">
              {translate('express_sell_at', { coin: name })}
            </VText>
            <VText type="h5" color="red500">
              {inFull(brings, fiat)}
            </VText>
          </View>
        </View>
      )}
    </PageHead>
  );
}

const styles = StyleSheet.create({
  // As wide as the window at most: large prices stand below each other.
  prices: { maxWidth: '100%', flexDirection: 'row', flexWrap: 'wrap', columnGap: 32, rowGap: 8 },
});
