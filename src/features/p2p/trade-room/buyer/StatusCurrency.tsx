/*
 * Lays out a coin's picture beside its status and a line with the method in brackets, the amount
 * and the currency. It formats no numbers: the amount arrives as finished text.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AnyColor } from '@/ui/base/palette';
import { Icon, type IconProps } from '@/ui/classic/Icon';
import { VText } from '@/ui/kit/VText';

interface StatusCurrencyProps extends Pick<IconProps, 'icon' | 'color' | 'ratio' | 'bgColor' | 'bgShape'> {
  /**
   * A plain string is wrapped in VText, because React Native allows no bare text inside a View.
   * Any other node is placed as it is and must bring its own text element.
   */
  status?: ReactNode;
  currencyName: string;
  amount: string;
  /** What is done with the coin, such as "Buy". */
  method: string;
  methodColor?: AnyColor;
  /**
   * Spread last onto the icon, so it wins over the single icon props and over the fixed size of
   * 64.
   */
  iconProps?: Partial<IconProps>;
}

/** How a coin stands: its picture, a word, and how much it is. */
export const StatusCurrency = ({
  status,
  currencyName,
  amount,
  method,
  methodColor = 'purple',
  iconProps,
  ...icon
}: StatusCurrencyProps) => (
  <View style={styles.row}>
    <Icon size={64} cover {...icon} {...iconProps} />
    <View style={styles.words}>
      {typeof status === 'string' ? <VText>{status}</VText> : status}
      <VText>
        <VText bold color={methodColor}>{`[${method}]`}</VText> <Amount amount={amount} coin={currencyName} />
      </VText>
    </View>
  </View>
);

/**
 * Puts the currency in capitals: `0.5` and `btc` read `0.5 BTC`.
 */
export const Amount = ({ amount, coin }: { amount: string; coin: string }) => (
  <VText>
    <VText bold>{amount}</VText> {coin.toUpperCase()}
  </VText>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flexShrink: 1, gap: 2 },
});
