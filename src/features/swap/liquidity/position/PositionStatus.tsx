import { translate } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';
import type { AmmPosition } from '../records';
import { getLiquidityStatusVariant, shownStatus } from './status';
import { useAmmPoolPrice } from './useAmmPoolPrice';

/** How a position stands, in a word. */
export function PositionStatus({ position }: { position: AmmPosition }) {
  const status = shownStatus(position, useAmmPoolPrice(position.pool_id));
  if (!status) return null;
  return (
    <Lozenge testID="amm-position-status" size="md" variant={getLiquidityStatusVariant(status) ?? 'gray-light'}>
      {translate(`amm_position_${status}`)}
    </Lozenge>
  );
}
