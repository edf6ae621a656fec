import { translate } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';
import type { AmmPosition } from '../records';
import { isInRange } from '../tick-maths';
import { getLiquidityStatusVariant, shownStatus } from './status';
import { useAmmPoolPrice } from './useAmmPoolPrice';

/** How a position stands. Only the live price says whether it earns: until it is known, nobody reads that it does. */
export function PositionStatus({ position }: { position: AmmPosition }) {
  const price = useAmmPoolPrice(position.pool_id);
  if (price === undefined && position.status === 'started') return null;
  const status = shownStatus(position.status, price === undefined || isInRange(position, price));
  return (
    <Lozenge testID="amm-position-status" size="md" variant={getLiquidityStatusVariant(status) ?? 'gray-light'}>
      {translate(`amm_position_${status}`)}
    </Lozenge>
  );
}
