import { StyleSheet, View } from 'react-native';
import { displayCurrency, formatFiatAmount, formatUniAmount, type Amount as Money } from '@/core/amounts';
import { VText } from '@/ui/kit/VText';
import { Fact } from '@/ui/shared/Facts';

interface Props {
  label: string;
  token0: string;
  token0Amount?: Money;
  token1: string;
  token1Amount?: Money;
  amountsUsd?: Money;
  testID?: string;
}

export const coinText = (amount: Money = 0, coin: string) =>
  `${formatUniAmount(amount, coin)} ${displayCurrency(coin)}`;

/** An amount of both coins of a pool, and what they are worth together. */
export const Amount = ({ label, token0, token0Amount, token1, token1Amount, amountsUsd, testID }: Props) => (
  <Fact label={label} testID={testID}>
    <View style={styles.amounts}>
      {amountsUsd !== undefined && (
        <VText bold>{formatFiatAmount(amountsUsd, 'USD', { unitFormat: 'unit', precision: 2 })}</VText>
      )}
      <VText align="right">{coinText(token0Amount, token0)}</VText>
      <VText align="right">{coinText(token1Amount, token1)}</VText>
    </View>
  </Fact>
);

const styles = StyleSheet.create({ amounts: { alignItems: 'flex-end', gap: 2 } });
