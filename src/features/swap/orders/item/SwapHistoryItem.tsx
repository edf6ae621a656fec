/*
 * Draws the card of one order in a list. The upper row links to the order's page and offers what
 * can be done with it, the lower row shows its price or type and how far it has come, and the
 * status stands below. What appears depends on the order's status and type and on whether
 * `useSwapBack` returns anything. Following and stopping go out as actions, so the card changes no
 * order itself.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { getCoinRatePrecision } from '@/core/amounts';
import { Card } from '@/ui/kit/Card';
import { RootLink } from '@/ui/shared/RootLink';
import { orderPage } from '../orderPage';
import type { SwapOrder } from '../records';
import { StopOrderButton } from '../StopOrderButton';
import { filledPercentage, isExecutingLimitOrder, pairOf } from '../standing';
import { ProfitableButton, useSwapBack } from '../swap-back';
import { stopOrder } from './actions';
import { FollowOrderCheckbox } from './FollowOrderCheckbox';
import { LimitPriceField } from './fields/LimitPriceField';
import { OrderTypeField } from './fields/OrderTypeField';
import { SwapAmountChangedField } from './fields/SwapAmountChangedField';
import { SwapFilledPercentageField } from './fields/SwapFilledPercentageField';
import { SwapResultField } from './fields/SwapResultField';
import { SwapStatusField } from './fields/SwapStatusField';

interface Props {
  swap: SwapOrder;
  tabStatus?: string;
}

/** One order in a list: what for what, what can be done with it, and how it stands. */
export const SwapHistoryItem = memo(function SwapHistoryItem({ swap, tabStatus }: Props) {
  const dispatch = useDispatch();
  // When this is set, the card offers `ProfitableButton` and shows the changed amount in place of
  // the filled percentage.
  const back = useSwapBack(swap);
  // The pair has a fixed base and counter coin, which the limit price and its precision both use.
  // Passing source and destination instead could turn the price round.
  const { counterCoin, baseCoin } = pairOf(swap);
  // A filled order can be followed and needs no percentage. An order that is neither filled nor
  // has a `back` shows how much of it is filled.
  const isFilled = swap.status === 'filled';
  // The limit price is shown only if the order has one; a limit order without it falls back to the
  // type field, like every other order.
  const isLimitOrder = swap.order_type === 'limit';
  return (
    <Card testID={`swap-order-${swap.ref}`} style={styles.card}>
      <View style={styles.row}>
        <View style={styles.amounts}>
          <RootLink to={orderPage(swap)} isTarget>
            <SwapResultField swap={swap} />
          </RootLink>
        </View>
        <View style={styles.controls}>
          {isFilled && <FollowOrderCheckbox swap={swap} />}
          {back && <ProfitableButton order={swap} back={back} page="list" size="md" />}
          {isExecutingLimitOrder(swap) && <StopOrderButton size="md" onStop={() => dispatch(stopOrder(swap))} />}
        </View>
      </View>
      <View style={styles.row}>
        {isLimitOrder && swap.limit_price ? (
          <LimitPriceField
            limitPrice={swap.limit_price}
            {...{ counterCoin, baseCoin }}
            coinPricePrecision={getCoinRatePrecision({ sourceCoin: baseCoin, destinationCoin: counterCoin })}
          />
        ) : (
          <OrderTypeField isLimitOrder={isLimitOrder} isQuickTrade={swap.is_quick_trade && !swap.amm_position_ref} />
        )}
        {back ? (
          <SwapAmountChangedField back={back} sourceCoin={swap.source_coin} />
        ) : (
          !isFilled && <SwapFilledPercentageField status={swap.status} filledPercentage={filledPercentage(swap)} />
        )}
      </View>
      <SwapStatusField swap={swap} tabStatus={tabStatus} />
    </Card>
  );
});

/**
 * Both rows wrap on narrow screens. The automatic left margin keeps the controls at the right edge
 * even when they move to a line of their own.
 */
const styles = StyleSheet.create({
  card: { gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', columnGap: 8 },
  // On a narrow phone, what comes of it stands below what was paid.
  amounts: { maxWidth: '100%' },
  controls: { flexDirection: 'row', alignItems: 'center', gap: 12, marginLeft: 'auto' },
});
