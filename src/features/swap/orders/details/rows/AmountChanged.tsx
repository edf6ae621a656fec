/*
 * Shows a difference that was already worked out elsewhere, as a signed amount in the source coin
 * and again in percent.
 */
import { displayCurrency, formatFixedNumber, formatUniAmount } from '@/core/amounts';
import { inPercent, translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import type { SwapBack } from '../../swap-back';
import { OrderRow } from './OrderRow';

interface Props {
  back: SwapBack;
  sourceCoin: string;
}

/** What somebody would have gained or lost who swapped back now. */
export const AmountChanged = ({ back: { change, percentage, isLosing }, sourceCoin }: Props) => {
  // The colour follows `isLosing`, not the sign of `change`, so whoever builds `back` must keep
  // the two in step.
  const color = isLosing ? 'red500' : 'green500';
  return (
    <OrderRow label={translate('changed')} help={translate('amount_changed_explanation')}>
      <VText align="right">
        <VText bold color={color}>
          {formatUniAmount(change, sourceCoin, { showPlusSign: true })}
        </VText>
        {` ${displayCurrency(sourceCoin)}`}
        <VText color={color}>{` (${inPercent(formatFixedNumber(percentage))})`}</VText>
      </VText>
    </OrderRow>
  );
};
