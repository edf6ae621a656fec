/*
 * Lists the figures of a trade in a card: what is sent, what is received, the price, and the
 * reference, which can be copied.
 */
import { translate } from '@/i18n';
import { CopiableArea } from '@/ui/components/CopiableArea';
import { Card } from '@/ui/kit/Card';
import { Fact, Facts } from '../../offers/Facts';
import { getTradePrice, useTradeQuantityReceive, useTradeQuantitySend } from '../model';
import type { TradeWithRole } from '../records';

export function TradeFacts({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const { trade } = tradeWithRole;
  // Both amounts are worked out from the trade together with the role, since the same trade is
  // sending for one person and receiving for the other. The price needs only the trade.
  const sent = useTradeQuantitySend(tradeWithRole);
  const received = useTradeQuantityReceive(tradeWithRole);
  const { formattedPrice, displayedPairCurrency } = getTradePrice(trade);
  return (
    <Card testID="trade-facts">
      <Facts>
        <Fact label={translate('quantity_sent')}>{`${sent.formattedAmount} ${sent.displayedCurrency}`}</Fact>
        <Fact label={translate('quantity_received')}>
          {`${received.formattedAmount} ${received.displayedCurrency}`}
        </Fact>
        <Fact label={translate('price')}>{`${formattedPrice} ${displayedPairCurrency}`}</Fact>
        <Fact label={translate('trade_ref_title')}>
          <CopiableArea value={trade.ref} inline />
        </Fact>
      </Facts>
    </Card>
  );
}
