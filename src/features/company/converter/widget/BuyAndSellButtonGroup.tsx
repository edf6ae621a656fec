import { StyleSheet, View } from 'react-native';
import { displayCurrencyName } from '@/core/amounts';
import { usePageLink } from '@/core/location/pageLink';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';

interface Props {
  coinCurrency: string;
  /** "ZAR" */
  localFiat: string;
}

const market = (mode: string, type: 'buy' | 'sell') => ({ type: 'root.landing', payload: { mode, type } });

/** To the offers: where one comes to after a look at the price. */
export function BuyAndSellButtonGroup({ coinCurrency, localFiat }: Props) {
  const words = { coinName: displayCurrencyName(coinCurrency), currency: localFiat };
  const { onPress: buy } = usePageLink(market(coinCurrency, 'buy'));
  const { onPress: sell } = usePageLink(market(coinCurrency, 'sell'));
  return (
    <View style={styles.buttons}>
      <Button
        title={translate('market_buy', words)}
        accessibilityRole="link"
        backgroundColor="green500"
        onPress={buy}
        style={styles.button}
      />
      <Button
        title={translate('market_sell', words)}
        accessibilityRole="link"
        type="light"
        onPress={sell}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  button: { flexGrow: 1, flexBasis: 180 },
});
