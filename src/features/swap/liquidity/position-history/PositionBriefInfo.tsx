import { translate } from '@/i18n';
import { Facts } from '@/ui/shared/Facts';
import { Amount, isRunning, Opened, placeOfCoins } from '../position';
import type { AmmPosition } from '../records';

/** What a position holds, what it has earned, and since when. */
export function PositionBriefInfo({ position }: { position: AmmPosition }) {
  const { token0, token1 } = position;
  const isOpen = isRunning(position);
  return (
    <Facts>
      <Amount
        label={placeOfCoins(position)}
        {...{ token0, token1 }}
        token0Amount={position.amount0_principal}
        token1Amount={position.amount1_principal}
        amountsUsd={position.amounts_principal_usd}
      />
      {isOpen && (
        <Amount
          label={translate('amm_position_earned')}
          {...{ token0, token1 }}
          token0Amount={position.fee0}
          token1Amount={position.fee1}
          amountsUsd={position.fees_usd}
        />
      )}
      <Opened position={position} />
    </Facts>
  );
}
