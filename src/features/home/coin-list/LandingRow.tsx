/*
 * Draws one coin as a pressable row in the column styles that the header shares. The address and
 * the press handler come from the caller and pass through the rest properties to `Pressable` as
 * they are.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import type { Amount } from '@/core/market/records';
import { isTouched } from '@/ui/base/pressState';
import type { PressHandler } from '@/ui/base/props';
import { COLORS } from '@/ui/kit/config/colors';
import { PriceChangeDisplayer } from '@/ui/shared/PriceChangeDisplayer';
import { CoinName } from './CoinName';
import { CoinPrice } from './CoinPrice';
import { columns } from './columns';

interface Props {
  coin: string;
  askPrice?: Amount;
  fiatCurrency: string;
  /**
   * Has its own column and is not handed to `CoinPrice`, which would show it a second time in
   * narrow windows. A change of 0 is drawn; `undefined` leaves the column empty.
   */
  priceChange?: number;
  /**
   * Missing when a press chooses a coin instead of opening the swap.
   */
  href?: string;
  onPress: PressHandler;
}

/** A coin on the home page: name, price, and how it changed within a day. */
export const LandingRow = ({ coin, askPrice, fiatCurrency, priceChange, ...link }: Props) => (
  <Pressable
    testID={`coin-list-item-${coin}`}
    role="link"
    {...link}
    style={state => [columns.row, columns.wraps, columns.line, isTouched(state) && styles.touched]}
  >
    <View style={[columns.coin, columns.wholeCode]}>
      <CoinName coin={coin} />
    </View>
    <View style={columns.price}>
      <CoinPrice coin={coin} askPrice={askPrice} fiatCurrency={fiatCurrency} />
    </View>
    <View testID="coin-price-change" style={columns.change}>
      {priceChange !== undefined && (
        <PriceChangeDisplayer percentageOfChange={priceChange} as="lozenge" textSize={14} />
      )}
    </View>
  </Pressable>
);

const styles = StyleSheet.create({ touched: { backgroundColor: COLORS.violet40 } });
