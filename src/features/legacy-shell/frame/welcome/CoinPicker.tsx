/*
 * Lists the entries of mobileSites, each with a coloured dot and its name. A press hands on the
 * entry's key, not the name shown. The dot's colour comes from FALLBACK_COLORS, or is mainColor
 * for a coin without one there.
 */
import { ScrollView, Text, View } from 'react-native';
import { TouchableView } from '@/ui/base/TouchableView';
import { FALLBACK_COLORS } from '../../core/constants';
import type { MobileSites } from '../../core/records';
import { styles } from './styles';

interface Props {
  mobileSites: MobileSites;
  mainColor: string;
  chooseCoinCurrency: (coin: string) => void;
}

/** One of the coins that have a market. */
export const CoinPicker = ({ mobileSites, mainColor, chooseCoinCurrency }: Props) => (
  <ScrollView style={styles.picker}>
    {Object.entries(mobileSites).map(([coin, { name }]) => (
      <TouchableView key={coin} role="button" style={styles.option} onPress={() => chooseCoinCurrency(coin)}>
        <View style={{ width: 16, height: 16, borderRadius: 8, backgroundColor: FALLBACK_COLORS[coin] ?? mainColor }} />
        <Text style={styles.optionText}>{name}</Text>
      </TouchableView>
    ))}
  </ScrollView>
);
