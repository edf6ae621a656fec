import { formatDateTime } from '@/core/dates';
import { translate } from '@/i18n';
import { Fact, Facts } from '@/ui/shared/Facts';
import { Amount, Opened } from '../position';
import type { AmmPosition } from '../records';
import { PositionRef } from './PositionRef';

/** A position whose money is back with its owner. */
export const StoppedPositionBriefInfo = ({ position }: { position: AmmPosition }) => (
  <Facts>
    <Amount
      testID="position-principal"
      label={translate('amm_position_returned')}
      token0={position.token0}
      token1={position.token1}
      token0Amount={position.amount0_principal}
      token1Amount={position.amount1_principal}
      amountsUsd={position.amounts_principal_usd}
    />
    <Opened position={position} />
    {position.stopped_at_timestamp > 0 && (
      <Fact label={translate('amm_position_closed')}>{formatDateTime(position.stopped_at_timestamp)}</Fact>
    )}
    <PositionRef positionRef={position.ref} />
  </Facts>
);
