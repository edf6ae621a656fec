import { useDispatch, useSelector } from 'react-redux';
import { divide, formatFiatAmount } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { selectShowUsdPrice, useExchangeRateByExchange } from '@/core/market';
import { setConvertToUsd } from '@/core/market/actions';
import type { AnyColor } from '@/ui/base/palette';
import { PlainText } from '@/ui/classic/PlainText';
import { OfferPriceCalculator } from './OfferPriceCalculator';
import type { PricedOffer } from './offerPrice';

/** Who takes a "sell" offer buys. */
const colors = { sell: 'green500', buy: 'red500', base: 'base', none: undefined } as const;

export interface OfferPriceProps {
  offer: PricedOffer;
  /** The owner's price. */
  beforeFee?: boolean;
  /** The side that colours the price, the offer's own when absent; "none" leaves the colour of the text around. */
  variant?: keyof typeof colors;
  currencyColor?: AnyColor;
  /** A press shows the price in US dollars, and back. */
  hasToggleUsdPrice?: boolean;
  /** Without the currencies behind the price. */
  hiddenSuffix?: boolean;
  /** Stands before the price: "₫". */
  symbolFiat?: string;
}

/** What one coin costs in an offer. It follows the live rate while it is on the screen. */
export function OfferPrice({
  offer,
  beforeFee,
  variant = offer.offer_type ?? 'base',
  currencyColor,
  hasToggleUsdPrice = true,
  hiddenSuffix,
  symbolFiat,
}: OfferPriceProps) {
  const dispatch = useDispatch();
  const rate = useExchangeRateByExchange(offer.reference_exchange ?? '');
  const dollarWorth = useServerEnv('currency_rates')?.[offer.currency ?? ''];
  const inDollars = useSelector(selectShowUsdPrice) && hasToggleUsdPrice && dollarWorth !== undefined;

  const calculator = new OfferPriceCalculator(offer, rate);
  const price = beforeFee ? calculator.pricePerCoinBeforeFee : calculator.pricePerCoin;
  const currency = inDollars ? 'USD' : (offer.currency ?? '');
  const shown = formatFiatAmount(inDollars ? divide(price, dollarWorth) : price, currency, {
    coinCurrency: offer.coin_currency,
    showDash: true,
    recalculatePrecicionIfZero: true,
  });
  const toggle = () => dispatch(setConvertToUsd(!inDollars));
  return (
    <PlainText testID="offer-price" onClick={hasToggleUsdPrice && dollarWorth !== undefined ? toggle : undefined}>
      {symbolFiat ? (
        <PlainText normalWeight color={currencyColor}>
          {inDollars ? '$' : symbolFiat}{' '}
        </PlainText>
      ) : null}
      <PlainText bold color={colors[variant]} style={{ fontVariant: ['tabular-nums'] }}>
        {shown}
      </PlainText>
      {!hiddenSuffix && (
        <PlainText
          color={currencyColor}
        >{` ${currency.toUpperCase()}/${offer.coin_currency?.toUpperCase()}`}</PlainText>
      )}
    </PlainText>
  );
}
