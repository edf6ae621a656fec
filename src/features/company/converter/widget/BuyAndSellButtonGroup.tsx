import { StyleSheet, View } from 'react-native';
import { spokenCurrencyName } from '@/core/amounts';
import { usePageLink } from '@/core/location/pageLink';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';

interface Props {
  coinCurrency: string;
  /** "ZAR" */
  localFiat: string;
  /** What somebody has typed, in coins unless it names a currency: the market looks for it right away. */
  typed?: { amount: string; currency?: string };
}

/** To the offers: where one comes to after a look at the price. */
export function BuyAndSellButtonGroup({ coinCurrency: mode, localFiat, typed: query }: Props) {
  const words = { coinName: spokenCurrencyName(mode), currency: localFiat };
  const market = (type: 'buy' | 'sell') => ({ type: 'root.landing', payload: { mode, type }, query });
  const { role: _, ...buy } = usePageLink(market('buy'));
  const { role: __, ...sell } = usePageLink(market('sell'));
  return (
    <View style={styles.buttons}>
      <Button
        title={translate('market_buy', words)}
        accessibilityRole="link"
        backgroundColor="green500"
        {...buy}
        style={styles.button}
      />
      <Button
        title={translate('market_sell', words)}
        accessibilityRole="link"
        type="light"
        {...sell}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  button: { flexGrow: 1, flexBasis: 220 },
});
