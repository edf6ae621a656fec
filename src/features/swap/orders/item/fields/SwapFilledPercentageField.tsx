/*
 * Shows the matched share of an order as a percentage. Its colour comes from the status, not from
 * the number, and is undefined for a status without one.
 */
import { inPercent, translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { mapMatchedPresentColor } from '../../matchedColor';
import { ItemField } from './ItemField';

interface Props {
  status: string;
  filledPercentage: string;
}

export const SwapFilledPercentageField = ({ status, filledPercentage }: Props) => (
  <ItemField label={translate('matched')}>
    <VText type="l4" bold color={mapMatchedPresentColor(status)}>
      {inPercent(filledPercentage)}
    </VText>
  </ItemField>
);
