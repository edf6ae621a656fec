/*
 * Draws one coin as a pressable line under the titles of ExpressHeader, with name, change and
 * price, and the volume where `useLgScreen` allows it. All values come in as props, and the
 * columns must keep the order of the head.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import type { Amount } from '@/core/market/records';
import { isTouched } from '@/ui/base/pressState';
import type { PressHandler } from '@/ui/base/props';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { PriceChangeDisplayer } from '@/ui/shared/PriceChangeDisplayer';
import { CoinName } from '../CoinName';
import { CoinPrice } from '../CoinPrice';
import { columns } from '../columns';
import { CoinVolume1Day } from './CoinVolume1Day';

interface Props {
  coin: string;
  /**
   * Used twice: for the price itself and, multiplied by `coinVolume`, for the volume in money.
   */
  askPrice?: Amount;
  fiatCurrency: string;
  /**
   * While it is undefined its column stays but is empty, so the price does not shift. A change of
   * 0 is still drawn.
   */
  priceChange?: number;
  coinVolume?: Amount;
  onPress: PressHandler;
}

/** A coin to choose, with what one may compare. */
export const ExpressRow = ({ coin, askPrice, fiatCurrency, priceChange, coinVolume, onPress }: Props) => (
  <Pressable
    testID={`coin-item-${coin}`}
    role="button"
    onPress={onPress}
    style={state => [columns.row, columns.line, isTouched(state) && styles.touched]}
  >
    <View style={columns.coin}>
      <CoinName coin={coin} />
    </View>
    <View style={columns.change}>
      {priceChange !== undefined && <PriceChangeDisplayer percentageOfChange={priceChange} textSize={14} />}
    </View>
    <View style={[columns.price, columns.largePrice]}>
      <CoinPrice coin={coin} askPrice={askPrice} fiatCurrency={fiatCurrency} />
    </View>
    {useLgScreen() && (
      <View style={columns.volume}>
        <CoinVolume1Day {...{ coin, askPrice, fiatCurrency, coinVolume }} />
      </View>
    )}
  </Pressable>
);

const styles = StyleSheet.create({ touched: { backgroundColor: COLORS.violet40 } });
