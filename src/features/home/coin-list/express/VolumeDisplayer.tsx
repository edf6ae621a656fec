/*
 * Stacks two texts that are already formatted, money above coins, and adds only the coin's
 * displayed code to the lower one.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrency } from '@/core/amounts';
import { VText } from '@/ui/kit/VText';

interface Props {
  coin: string;
  volume?: string;
  volumeInCurrentCurrency?: string;
}

/**
 * If either text is missing or empty nothing is drawn, so neither stands there without the other.
 */
export const VolumeDisplayer = ({ coin, volume, volumeInCurrentCurrency }: Props) =>
  volume && volumeInCurrentCurrency ? (
    <View style={styles.column}>
      <VText testID="current-currency-volume" type="l2" bold align="right">
        {volumeInCurrentCurrency}
      </VText>
      <VText testID="coin-volume" type="l3" color="text500" align="right">
        {`${volume} ${displayCurrency(coin)}`}
      </VText>
    </View>
  ) : null;

const styles = StyleSheet.create({ column: { alignItems: 'flex-end' } });
