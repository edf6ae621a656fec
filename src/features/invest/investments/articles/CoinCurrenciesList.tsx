import { StyleSheet, View } from 'react-native';
import { toUpperCase } from '@/core/amounts';
import { tallTarget } from '@/ui/base/touchTarget';
import { VText } from '@/ui/kit/VText';

export type ChangeCoin = (choice: { selectedCoinCurrency: string }) => void;

interface Props {
  coinCurrencies: string[];
  /** Without it the codes only say what an article is about. */
  handleCoinChange?: ChangeCoin;
}

/** The coins of an article. A press on a code chooses that coin. */
export const CoinCurrenciesList = ({ coinCurrencies, handleCoinChange }: Props) => (
  <View style={styles.codes}>
    {coinCurrencies.map(code => (
      <VText
        key={code}
        color="primaryA"
        pressRole="button"
        onPress={handleCoinChange && (() => handleCoinChange({ selectedCoinCurrency: code }))}
        style={styles.code}
      >
        {toUpperCase(code)}
      </VText>
    ))}
  </View>
);

const styles = StyleSheet.create({
  codes: { flexDirection: 'row', gap: 12 },
  code: { minWidth: 32, ...tallTarget(20) },
});
