/*
 * Shows a mission's price in bold as a formatted coin amount, in the h5 type unless the caller
 * asks for another.
 */
import { formatCoinAmount } from '@/core/amounts';
import { VText, type VTextProps } from '@/ui/kit/VText';
import type { Mission } from './records';

interface Props extends Pick<VTextProps, 'type'> {
  of: Pick<Mission, 'price' | 'coin_currency'>;
}

/** What one person gets for it. */
export const MissionPrice = ({ of: { price, coin_currency }, type = 'h5' }: Props) => (
  <VText type={type} bold testID="mission-price">
    {formatCoinAmount(price, coin_currency, { unitFormat: 'unit' })}
  </VText>
);
