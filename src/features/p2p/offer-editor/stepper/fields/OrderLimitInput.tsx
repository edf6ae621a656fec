/*
 * Edits one of the two trade limits held in the shared form context; isMin decides which. What is
 * typed goes to the setter as text, and a fault is shown only once its field has been touched.
 */
import { toUpperCase } from '@/core/amounts';
import { translate } from '@/i18n';
import { NumberFormatInput } from '@/ui/shared/NumberFormatInput';
import { decimalsOf } from '../../rules';
import { useCreateEditOffer } from '../form';

/** The least or the most coins that one trade can be about. Both stand under one label. */
export function OrderLimitInput({ isMin }: { isMin: boolean }) {
  const { orderLimitMin, setOrderLimitMin, orderLimitMax, setOrderLimitMax, assetValue, errors, touched } =
    useCreateEditOffer();
  const COIN = toUpperCase(assetValue);
  // Both limits count coins, not money, so another assetValue changes the decimals and the unit of
  // both.
  const common = { size: 'lg', maxPrecision: decimalsOf(assetValue), right: COIN } as const;
  return isMin ? (
    <NumberFormatInput
      {...common}
      testID="order-limit-min"
      accessibilityLabel={translate('offer_minimum_amount', { COIN })}
      value={orderLimitMin}
      onChangeText={setOrderLimitMin}
      error={touched.min_amount && errors.min_amount}
    />
  ) : (
    <NumberFormatInput
      {...common}
      testID="order-limit-max"
      accessibilityLabel={translate('offer_maximum_amount', { COIN })}
      value={orderLimitMax}
      onChangeText={setOrderLimitMax}
      error={touched.max_amount && errors.max_amount}
    />
  );
}
