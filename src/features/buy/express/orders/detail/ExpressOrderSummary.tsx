/*
 * Heads the page of an order with its title, its status badge and, where there is one, the amount
 * that it brings. An order that ended without bringing anything gets a line about the returned
 * source coin instead. The type of the order comes from the caller and decides which of the two
 * coins the title names.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrency } from '@/core/amounts';
import { useArrivalOf } from '@/features/swap/orders/useArrivalOf';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { VText } from '@/ui/kit/VText';
import { inFull } from '../../amounts';
import type { AmmOrder, OfferType } from '../../records';
import { StatusBadge } from '../card/StatusBadge';
import { isUnfinished } from '../standing';

interface Props {
  order: AmmOrder;
  orderType: OfferType;
}

/** What the order is for, how it stands, and what comes of it. */
export function ExpressOrderSummary({ order, orderType }: Props) {
  const { status, source_coin, destination_coin, destination_amount } = order;
  // Both conditions are needed: a cancelled order with a destination amount of 12.5 is not counted
  // as returned and shows that amount. A destination amount of null, undefined or 0 counts as
  // nothing.
  const isReturned = (status === 'rejected' || status === 'cancelled') && !Number(destination_amount);
  // The original amount decides below whether anything is shown, but the figure shown is this one.
  const arrival = useArrivalOf(order, destination_amount);
  const isBuying = orderType === 'buy';
  // The coin is what a buy brings and what a sell gives away. From usd to btc as a buy, and from
  // btc to usd as a sell, the title names btc both times.
  const coin_currency = displayCurrency(isBuying ? destination_coin : source_coin);
  const color = isNativeApp ? 'white' : undefined;
  // Polite announcements let a screen reader tell of a new status or amount when it is next idle,
  // since the order can change while the page is open.
  return (
    <View style={styles.summary} aria-live="polite">
      <View style={styles.line}>
        <VText heading={2} type="h5" color={color}>
          {translate(isBuying ? 'buy_specific_coin' : 'sell_specific_coin', { coin_currency })}
        </VText>
        <StatusBadge status={status} />
      </View>
      {isReturned && (
        <VText color={color}>{translate('express_returned', { coin: displayCurrency(source_coin) })}</VText>
      )}
      {Number(destination_amount) > 0 && (
        <>
          <VText type="l4" color={isNativeApp ? 'lightPurple700' : 'text500'}>
            {translate(isUnfinished(order) ? 'swap_order_you_get_about' : 'swap_order_you_got')}
          </VText>
          <VText type="d4" color={color}>
            {inFull(arrival, destination_coin)}
          </VText>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, minHeight: 32 },
});
