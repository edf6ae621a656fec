/*
 * Shows the gain or loss of swapping back as a signed amount in the source coin, with the
 * percentage in brackets. The colour follows isLosing alone, not the sign of the change, so the
 * flag and both figures must come from the same SwapBack.
 */
import { formatFixedNumber, formatUniAmount } from '@/core/amounts';
import { inPercent, translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import type { SwapBack } from '../../swap-back';
import { ItemField } from './ItemField';

interface Props {
  back: SwapBack;
  sourceCoin: string;
}

/** What somebody would have gained or lost who swapped back now. */
export const SwapAmountChangedField = ({ back: { change, percentage, isLosing }, sourceCoin }: Props) => (
  <ItemField label={translate('changed')} help={translate('amount_changed_explanation')}>
    <VText type="l4" bold color={isLosing ? 'red500' : 'green500'}>
      {formatUniAmount(change, sourceCoin, { unitFormat: 'unit', showPlusSign: true })}
      {` (${inPercent(formatFixedNumber(percentage))})`}
    </VText>
  </ItemField>
);
