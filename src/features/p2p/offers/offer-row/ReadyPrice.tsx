/*
 * Draws a price that arrives as finished text, with the pair of currencies behind it and a
 * currency symbol before it, both optional. Nothing is calculated or rounded here; the only lookup
 * is the name of the fiat token that stands for the currency.
 */
import { StyleSheet, View } from 'react-native';
import { toUpperCase } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import type { AnyColor } from '@/ui/base/palette';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { PlainText, type PlainTextProps } from '@/ui/classic/PlainText';
import { VText } from '@/ui/kit/VText';
import type { OfferType } from '../records';

export interface ReadyPriceProps {
  /** The reader's side. */
  tradeType?: OfferType;
  fiatCurrency?: string;
  coinCurrency?: string;
  formattedPrice?: string;
  /**
   * Follows `tradeType` when not given: 'sell' is 'danger', and 'buy' or no side at all is
   * 'success'.
   */
  formattedPriceColor?: AnyColor;
  fiatCurrencyColor?: AnyColor;
  coinCurrencyColor?: AnyColor;
  bold?: boolean;
  size?: number;
  /**
   * Spread after the colour, so a `color` in here overrides `formattedPriceColor`.
   */
  priceTitleProps?: PlainTextProps;
  /** Without the pair of currencies behind the price. */
  hiddenSuffix?: boolean;
  /** Stands before the price: "₫". */
  symbolFiat?: string;
}

/** A price that somebody has worked out already, such as a pool's, drawn like that of an offer. */
export const ReadyPrice = withComponentMemo(
  ({
    tradeType,
    fiatCurrency = '',
    coinCurrency,
    formattedPrice,
    formattedPriceColor = tradeType === 'sell' ? 'danger' : 'success',
    fiatCurrencyColor = 'secondary',
    coinCurrencyColor = 'secondary',
    bold = true,
    size = 16,
    priceTitleProps,
    hiddenSuffix,
    symbolFiat,
  }: ReadyPriceProps) => {
    // The map is keyed by upper-case codes, so 'usd' is looked up as 'USD'. A currency without an
    // entry, or a missing map, keeps its own code. The empty default of `fiatCurrency` keeps
    // `toUpperCase` from failing when none is given.
    const fiat = useServerEnv('currency_to_fiat_token')?.[fiatCurrency.toUpperCase()] ?? fiatCurrency;
    const price = (
      <PlainText bold={bold} size={size}>
        <PlainText color={formattedPriceColor} {...priceTitleProps}>
          {formattedPrice}
        </PlainText>
        {!hiddenSuffix && (
          <>
            <PlainText color={fiatCurrencyColor}>{` ${toUpperCase(fiat)}/`}</PlainText>
            <PlainText color={coinCurrencyColor}>{toUpperCase(coinCurrency)}</PlainText>
          </>
        )}
      </PlainText>
    );
    // Without a symbol the result is bare text with no `View` around it; the row is needed only to
    // set the symbol beside the price.
    if (!symbolFiat) return price;
    return (
      <View style={styles.row}>
        <VText type="l4">{symbolFiat}</VText>
        {price}
      </View>
    );
  },
  'OfferPrice',
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
