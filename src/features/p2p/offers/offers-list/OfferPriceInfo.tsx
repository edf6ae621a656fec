/*
 * Shows an offer's price, the largest trade it allows and, to its owner, the price before the fee.
 * Everything comes from one row item, and the pieces are exported to be used apart as well. Only a
 * preview has its maximum worked out here, by taking the fee off the typed amounts.
 */
import { add, divide, parseFloatAmount, subtract } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { beforeValue, translate } from '@/i18n';
import { Link } from '@/ui/classic/Link';
import { PlainText } from '@/ui/classic/PlainText';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { OfferPrice, tradingFeeOf } from '../offer-price';
import { maximumText } from '../offer-row/maximumText';
import { mostOf } from '../open-trade-form/tradeAmounts';
import type { RowItem } from './rowItem';

type TradeLimitProps = Pick<RowItem, 'maxAmount' | 'totalAmount' | 'coinCurrency' | 'offerType' | 'preview'>;

/** The owner writes amounts with the fee; readers will see them without it. */
function shownMaximum({ maxAmount, totalAmount, coinCurrency, offerType, preview }: TradeLimitProps) {
  // Outside a preview the amounts are used as they are, with no fee taken off.
  if (!preview) return mostOf({ max_amount: maxAmount, total_amount: totalAmount });
  const fee = tradingFeeOf(coinCurrency);
  // A trade can't exceed what the offer holds, so the smaller amount counts.
  const most = Math.min(parseFloatAmount(maxAmount), parseFloatAmount(totalAmount));
  // With a fee of 0.25, a sell offer of 100 shows 100 / 1.25 = 80, and a buy offer of 75 shows 75
  // / 0.75 = 100.
  return divide(most, offerType === 'sell' ? add(1, fee) : subtract(1, fee));
}

export const TradeLimit = (props: TradeLimitProps) => (
  <PlainText testID="offer-trade-limit">
    {`${beforeValue(translate('maximum'))}${maximumText(shownMaximum(props), props.coinCurrency)} ${props.coinCurrency.toUpperCase()}`}
  </PlainText>
);

interface MakerPriceProps extends Pick<RowItem, 'setShowQuickEdit' | 'isLandingPage'> {
  offer: RowItem['offerLocalState'];
}

/** What the owner pays or gets. */
export function MakerPrice({ offer, setShowQuickEdit, isLandingPage }: MakerPriceProps) {
  // The link needs the server's setting, the landing page and a setter to call. The hook comes
  // first so that no condition can skip it.
  const canEdit = useServerEnv('quick_edit_my_offer_p2p_enabled') && isLandingPage && setShowQuickEdit;
  return (
    <PlainText italic testID="maker-price">
      {beforeValue(translate(offer.offer_type === 'buy' ? 'buyOfferMakerPrice' : 'sellOfferMakerPrice'))}
      <OfferPrice offer={offer} beforeFee />{' '}
      {canEdit && (
        <Link testID="edit_price-item" onClick={() => setShowQuickEdit(true)}>
          {translate('edit_price')}
        </Link>
      )}
    </PlainText>
  );
}

export const OfferPriceInfo = ({ offerLocalState: offer, ...item }: RowItem) => (
  <VerticalLayout itemSpacing="xs">
    <OfferPrice offer={offer} currencyColor="secondary" />
    <TradeLimit {...item} />
    {item.isOfferCreator && <MakerPrice {...item} offer={offer} />}
  </VerticalLayout>
);
