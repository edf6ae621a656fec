import { displayCurrency } from '@/core/amounts';
import { InlineSelect } from '@/ui/kit/InlineSelect';
import type { ListedPool } from '../records';
import { useAmmPositionCreate } from './AmmPositionCreateContext';
import { LIQUIDITY_TYPES } from './constants';
import type { TickRange } from './rangeAmounts';

interface Props {
  pool: ListedPool;
  range?: TickRange;
  /** Amounts of one way say nothing in another. */
  onChange(): void;
}

/** With both coins, or with one of them alone. Outside the range the pool takes only one anyway. */
export function LiquidityTypeSelection({ pool, range, onChange }: Props) {
  const { liquidityType, setLiquidityType } = useAmmPositionCreate();
  const { token0, token1, current_tick } = pool;
  const disabled = !range || current_tick < range.lower || current_tick > range.upper;
  const [first, second] = [displayCurrency(token0), displayCurrency(token1)];
  return (
    <InlineSelect
      testID="liquidity_type"
      size="medium"
      value={liquidityType}
      items={[
        { value: LIQUIDITY_TYPES.BOTH, label: `${first} + ${second}`, disabled },
        { value: LIQUIDITY_TYPES.TOKEN0, label: first, disabled },
        { value: LIQUIDITY_TYPES.TOKEN1, label: second, disabled },
      ]}
      onChange={type => {
        setLiquidityType(type);
        onChange();
      }}
    />
  );
}
