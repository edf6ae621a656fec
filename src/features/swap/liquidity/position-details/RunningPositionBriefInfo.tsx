/*
 * Lists what a position holds and has earned, the prices it works between, when it was opened and
 * its ref. The amounts come from the position itself, while the price of now is looked up by its
 * pool. That price serves twice: as a row of its own and to decide whether the campaign text is
 * shown.
 */
import { translate } from '@/i18n';
import { Facts } from '@/ui/shared/Facts';
import { Amount, isEarning, Opened, Price, placeOfCoins, useAmmPoolPrice } from '../position';
import type { AmmPosition } from '../records';
import { priceOfTick } from '../tick-maths';
import { CampaignLiquidityDualEarningHelpText } from './CampaignLiquidityDualEarningHelpText';
import { PositionRef } from './PositionRef';

/** A position that is in its pool, or on the way in or out. */
export function RunningPositionBriefInfo({ position }: { position: AmmPosition }) {
  // The range is kept as ticks, so both ends pass through priceOfTick before they are shown.
  const { token0, token1, tick_lower, tick_upper } = position;
  const tokens = { token0, token1 };
  // Undefined while the pool's price is not known. The row for it is then left out, while the
  // lowest and highest price are still shown.
  const price = useAmmPoolPrice(position.pool_id);
  return (
    <>
      <Facts>
        <Amount
          testID="position-principal"
          label={placeOfCoins(position)}
          {...tokens}
          token0Amount={position.amount0_principal}
          token1Amount={position.amount1_principal}
          amountsUsd={position.amounts_principal_usd}
        />
        <Amount
          testID="position-fees"
          label={translate('amm_position_earned')}
          {...tokens}
          token0Amount={position.fee0}
          token1Amount={position.fee1}
          amountsUsd={position.fees_usd}
        />
        {price !== undefined && <Price label={translate('pool_price_now')} price={price} {...tokens} />}
        <Price label={translate('pool_price_lowest')} price={priceOfTick(tick_lower)} {...tokens} />
        <Price label={translate('pool_price_highest')} price={priceOfTick(tick_upper)} {...tokens} />
        <Opened position={position} />
        <PositionRef positionRef={position.ref} />
      </Facts>
      {isEarning(position, price) && <CampaignLiquidityDualEarningHelpText />}
    </>
  );
}
