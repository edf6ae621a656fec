import { formatNumber } from '@/core/amounts';
import { beforeValue, translate } from '@/i18n';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { VText } from '@/ui/kit/VText';
import type { OfferRecord } from '../records';

interface TradeLimitProps {
  offer: Pick<OfferRecord, 'min_amount' | 'max_amount' | 'coin_currency'>;
  /** For the newest views, which draw the same line. */
  isV2Point1?: boolean;
}

/** How many coins one trade with an offer can be about. */
export const TradeLimit = withComponentMemo(({ offer }: TradeLimitProps) => {
  const coin = offer.coin_currency.toUpperCase();
  return (
    <VText type="l5" color="text500">
      {beforeValue(translate('offer_trade_limit'))}
      <VText color="text900">{`${formatNumber(offer.min_amount)} ${coin} - ${formatNumber(offer.max_amount)} ${coin}`}</VText>
    </VText>
  );
}, 'TradeLimit');
