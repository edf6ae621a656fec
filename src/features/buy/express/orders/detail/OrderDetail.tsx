/*
 * Lists the facts of an order in a card, from its type and amount down to its ref, which can be
 * copied. Rows for price, tax, cashback and reason appear when the order has something to say
 * there. A filled order also gets a button to the balance of the currency that it brought.
 */
import { StyleSheet } from 'react-native';
import { formatDateTime } from '@/core/dates';
import { translate } from '@/i18n';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { inFull, priceOf } from '../../amounts';
import type { AmmOrder, OfferType } from '../../records';
import { ToBalance } from './ToBalance';

interface Props {
  order: AmmOrder;
  orderType: OfferType;
}

/** What is to be known of an order. */
export const OrderDetail = withComponentMemo(({ order, orderType }: Props) => {
  // The names paid and got stand for the two sides of the order whichever way it goes: for a buy,
  // paid is the country's money, and for a sell it is the coin.
  const {
    ref,
    status,
    source_amount: paid,
    source_coin: sourceCoin,
    destination_amount: got,
    destination_coin: destinationCoin,
  } = order;
  // A missing destination amount becomes 0 to fit what priceOf takes. The price row is drawn for
  // amounts above 0 alone, so no price is worked out from that 0.
  const exchange = { sourceCoin, sourceAmount: paid, destinationCoin, destinationAmount: got ?? 0 };
  // The checks with Number() cover absent values, too: null becomes 0 and undefined becomes NaN,
  // and neither is greater than 0, so the row is left out. A tax without a currency of its own is
  // shown in the destination coin, while cashback is shown in USDT.
  return (
    <Card testID="vantorix-express-order-detail" style={styles.card}>
      <Facts>
        <Fact label={translate('type')}>
          <VText bold color={orderType === 'buy' ? 'green500' : 'red500'}>
            {translate(orderType)}
          </VText>
        </Fact>
        <Fact label={translate('amount')}>{inFull(paid, sourceCoin)}</Fact>
        {Number(got) > 0 && <Fact label={translate('express_price_with_fee')}>{priceOf(orderType, exchange)}</Fact>}
        {Number(order.tds_deduction_amount) > 0 && (
          <Fact label={translate('transaction_tds_deduction_operation')}>
            {inFull(order.tds_deduction_amount, order.tds_deduction_currency ?? destinationCoin)}
          </Fact>
        )}
        {Number(order.cashback_amount) > 0 && (
          <Fact label={translate('qbs_voucher_cash_back')}>{inFull(order.cashback_amount, 'usdt')}</Fact>
        )}
        {order.status_explanation && <Fact label={translate('reason')}>{translate(order.status_explanation)}</Fact>}
        <Fact label={translate('created_at')}>{formatDateTime(order.created_at_timestamp)}</Fact>
        <Fact label={translate('investment_ref')}>
          <CopiableArea noBorder sm value={ref} name={translate('investment_ref')} />
        </Fact>
      </Facts>
      {status === 'filled' && <ToBalance currency={destinationCoin} />}
    </Card>
  );
}, 'OrderDetail');

const styles = StyleSheet.create({ card: { gap: 12 } });
