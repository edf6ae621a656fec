/*
 * Offers the order types as radios and keeps the form in step with what the server allows. The
 * container reads the chosen type from the store and the flag from the server's settings, then
 * hands both to a view that only draws. A choice comes back through the callback, goes into the
 * form state and is logged.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { sendEventLog } from '@/core/analytics';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { Radio } from '@/ui/classic/Radio';
import { SwapInfoDialog } from '../confirm/SwapInfoDialog';
import { setSwapFormOrderType } from '../state/actions';
import type { SwapOrderType } from '../state/records';
import { selectSwapFormOrderType } from '../state/selectors';

/**
 * `label` is a key for `translate`, not the text itself. `as const` keeps `value` a literal, so
 * that it fits `SwapOrderType`.
 */
const market = { label: 'order_type_market_price', value: 'market' } as const;
const limit = { label: 'order_type_your_price', value: 'limit' } as const;

interface ViewProps {
  orderType: SwapOrderType;
  choices: (typeof market | typeof limit)[];
  onHandleSelectOrderType(orderType: SwapOrderType): void;
}

/** At the market's price now, or at a price of one's own when it comes: where the exchange offers that. */
export function OrderTypeSelectionContainer() {
  const dispatch = useDispatch();
  const orderType = useSelector(selectSwapFormOrderType);
  const isLimitOffered = useServerEnv('limit_order_published', false);
  // Taking the second radio away is not enough: the form may still hold "limit", and then no radio
  // would be selected. So the type is set back on mount as well as when the flag turns off.
  useEffect(() => {
    if (!isLimitOffered) dispatch(setSwapFormOrderType('market'));
  }, [isLimitOffered, dispatch]);
  return (
    <OrderTypeSelectionView
      orderType={orderType}
      choices={isLimitOffered ? [market, limit] : [market]}
      onHandleSelectOrderType={chosen => {
        dispatch(setSwapFormOrderType(chosen));
        // Only a choice made on the radios is logged; the reset in the effect above is not.
        sendEventLog('swap_select_order_type', { order_type: chosen });
      }}
    />
  );
}

/**
 * Keeps no choice of its own: which radio is selected follows from `orderType` alone, so the store
 * and the radios cannot drift apart.
 */
const OrderTypeSelectionView = ({ orderType, choices, onHandleSelectOrderType }: ViewProps) => (
  <View style={styles.line}>
    <View role="radiogroup" aria-label={translate('type')} style={styles.choices}>
      {choices.map(({ label, value }) => (
        <Radio
          key={value}
          testID={`order-type-${value}`}
          label={translate(label)}
          value={value}
          selected={value === orderType}
          onClick={onHandleSelectOrderType}
        />
      ))}
    </View>
    <SwapInfoDialog />
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  choices: { flexDirection: 'row', flexShrink: 1, flexWrap: 'wrap', columnGap: 20 },
});
