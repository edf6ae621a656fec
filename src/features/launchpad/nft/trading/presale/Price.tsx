/*
 * Renders the price of one NFT behind a translated "invest from" text, in one colour throughout.
 */
import { formatCoinAmount } from '@/core/amounts';
import { withSpace } from '@/i18n';
import type { AnyColor } from '@/ui/base/palette';
import { VText } from '@/ui/kit/VText';
import type { ServerProject } from '../../records';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { usePricePerNFT } from './usePricePerNFT';

interface PriceProps {
  /**
   * For null or undefined, usePricePerNFT gives 0, so the amount is still formatted.
   */
  price: ServerProject['price'];
  color?: AnyColor;
}

/** What one can join a project with. */
export function Price({ price, color }: PriceProps) {
  const t = useArtuvoTranslate();
  return (
    <VText color={color}>
      {withSpace(t('projects.invest-from'))}
      <VText bold color={color}>
        {formatCoinAmount(usePricePerNFT(price), 'usdt', { unitFormat: 'unit' })}
      </VText>
    </VText>
  );
}
