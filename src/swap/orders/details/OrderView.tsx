/*
 * Lays out one order from top to bottom: its status, its result, the facts, further details and
 * the actions. The hooks at the top gather live figures, and the parts below get them as props, so
 * that they agree with each other. Which rows appear depends on the order's status and on whether
 * a swap back can be priced.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { Facts } from '@/ui/shared/Facts';
import { PageWithNextStep, useHasNextStepBar } from '@/ui/shared/PageWithNextStep';
import { WrapperContent } from '@/wallet/fiat/on-its-way';
import type { SwapOrder } from '../records';
import { isOpenOrder, pairOf } from '../standing';
import { useExpectedAmount } from '../swap-back/useExpectedAmount';
import { useLiveMarket } from '../swap-back/useLiveMarket';
import { useSwapBack } from '../swap-back/useSwapBack';
import { OrderResult } from './head/OrderResult';
import { TransactionStatusHeaderView } from './head/TransactionStatusHeaderView';
import { AmountChanged } from './rows/AmountChanged';
import { FilledPercentage } from './rows/FilledPercentage';
import { OrderRow } from './rows/OrderRow';
import { PriceRow } from './rows/PriceRow';
import { SwapDetailMoreDetail } from './rows/SwapDetailMoreDetail';
import { SwapDetailsBriefInfo } from './rows/SwapDetailsBriefInfo';
import { SwapDetailFieldActionButtons } from './SwapDetailFieldActionButtons';

/** An order of whatever kind: how it stands, what comes of it, and what its owner can do now. */
export function OrderView({ order }: { order: SwapOrder }) {
  // Subscribes to pool and order book prices and fetches the owner's accounts while the page is in
  // front. Without it this view would ask for none of them.
  useLiveMarket();
  // Undefined unless the order is filled, its destination is not a fiat currency and the market
  // gives a quote. If 200 was given and swapping back brings 190, the change is -10, the
  // percentage -5, and isLosing is true.
  const back = useSwapBack(order);
  // Worked out once and handed to both the result and the brief info, so that the two show the
  // same amount.
  const expected = useExpectedAmount(order);
  const hasBar = useHasNextStepBar();
  const { limit_price, status_explanation: reason, destination_coin: coin } = order;
  // Made once, because the buttons have two possible places: the next step bar where there is one,
  // else a card at the end. Both places test hasBar, so the buttons never show twice.
  const buttons = <SwapDetailFieldActionButtons order={order} back={back} />;
  // The filled percentage and the changed amount never stand together: the first needs a status
  // other than 'filled', the second needs back, which exists only for a filled order. The reason
  // is a translation key and not finished text. The note with the shield shows only while the
  // order is open.
  return (
    <PageWithNextStep nextStep={hasBar && buttons}>
      <WrapperContent head={<TransactionStatusHeaderView order={order} />}>
        <OrderResult order={order} amount={expected} />
        <Card style={styles.facts}>
          <Facts>
            <SwapDetailsBriefInfo order={order} estimatedAmount={expected} />
            {limit_price && (
              <PriceRow {...pairOf(order)} label={translate('order_type_your_price')} price={limit_price} />
            )}
            {order.status !== 'filled' && <FilledPercentage order={order} />}
            {back && <AmountChanged back={back} sourceCoin={order.source_coin} />}
            {reason && <OrderRow label={translate('reason')}>{translate(reason)}</OrderRow>}
          </Facts>
        </Card>
        <SwapDetailMoreDetail order={order} />
        {isOpenOrder(order) && (
          <View style={styles.comfort}>
            <Icon name="shield-check" size={20} color="primaryA" />
            <VText type="l4" color="text600" style={styles.words}>
              {translate('swap_order_may_leave', { coin: displayCurrency(coin) })}
            </VText>
          </View>
        )}
        {!hasBar && <Card>{buttons}</Card>}
      </WrapperContent>
    </PageWithNextStep>
  );
}

/**
 * The flex on words gives the text the width that the icon leaves, so that a long sentence wraps
 * beside it.
 */
const styles = StyleSheet.create({
  facts: { paddingVertical: 0 },
  comfort: { flexDirection: 'row', gap: 8, paddingVertical: 4, marginBottom: 12 },
  words: { flex: 1 },
});
