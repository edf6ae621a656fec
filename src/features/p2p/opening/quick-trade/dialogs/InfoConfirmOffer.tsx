import { memo } from 'react';
import { formatCoinAmount } from '@/core/amounts';
import { comma, translate } from '@/i18n';
import type { RouteAction } from '@/navigation';
import { Box } from '@/ui/kit/Box';
import { Fact, Facts } from '@/ui/shared/Facts';
import { RootLink } from '@/ui/shared/RootLink';
import { getPaymentMethodName, OfferPriceWrapper, tradeTime } from '../../../offers/offer-row';
import type { OfferRecord, OfferType } from '../../../offers/records';
import type { PreparedTrade } from '../../records';
import { AmountOfferCurrency } from './AmountOfferCurrency';

interface InfoConfirmOfferProps {
  offer: OfferRecord;
  /** The reader's side. */
  type: OfferType;
  amounts: PreparedTrade;
  /** Where the offer tells everything. */
  page?: RouteAction;
  /** On the phone this page stays below the next one, and with it whatever is open. */
  onLeave(): void;
}

/** What the trade is about, at which price, how it is paid, and how long it usually takes. */
export const InfoConfirmOffer = memo(function InfoConfirmOffer({
  offer,
  type,
  amounts,
  page,
  onLeave,
}: InfoConfirmOfferProps) {
  const { coin_currency: coin, currency } = offer;
  const amount = formatCoinAmount(amounts.coin_amount, coin, { unitFormat: 'unit', stripInsignificantZeros: true });
  const { paymentName } = getPaymentMethodName({ offer, fiatCurrency: currency, separator: comma() });
  const time = tradeTime(offer);
  return (
    <Box padding="4x" backgroundColor="gray50">
      <AmountOfferCurrency type={type} formattedAmount={amount} />
      <Facts>
        <Fact label={translate('price')}>
          <OfferPriceWrapper offer={offer} />
        </Fact>
        <Fact label={translate('payment')}>{paymentName}</Fact>
        {time && <Fact label={translate('trade_completion_time')}>{time}</Fact>}
      </Facts>
      {page && (
        <RootLink isTarget to={page} onClick={onLeave}>
          {translate('quick_see_offer')}
        </RootLink>
      )}
    </Box>
  );
});
