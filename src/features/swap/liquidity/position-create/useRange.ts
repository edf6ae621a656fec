import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { exactly } from '@/core/amounts/decimals';
import { pricePrecision } from '../position';
import type { ListedPool } from '../records';
import { nearestUsableTick, priceOfTick, tickOfPrice } from '../tick-maths';
import { useAmmPositionCreate } from './AmmPositionCreateContext';
import { calculateSuggestTickRange } from './actions';
import { ammPositionCreate, suggestedRange } from './slice';

/** A price as somebody types it, until they leave the field. */
interface End {
  /** Null while no price stands there; absent where the suggested one holds. */
  tick?: number | null;
  text?: string;
}
type EndName = 'lower' | 'upper';

/** The prices between which a position takes part. They are those that most people choose, until somebody types others. */
export function useRange({ token0, token1, tick_spacing }: ListedPool) {
  const dispatch = useDispatch();
  const { forceUpdateCount } = useAmmPositionCreate();
  const [own, setOwn] = useState<Record<EndName, End>>({ lower: {}, upper: {} });
  const suggested = suggestedRange(useSelector(ammPositionCreate.select), { token0, token1 });
  useEffect(() => {
    setOwn({ lower: {}, upper: {} });
    dispatch(calculateSuggestTickRange({ token0, token1 }));
  }, [dispatch, token0, token1, forceUpdateCount]);

  const digits = pricePrecision(token0, token1);
  const endOf = (name: EndName) => {
    const { tick = suggested[name], text } = own[name];
    return {
      tick,
      text: text ?? (tick === null ? '' : (exactly(priceOfTick(tick))?.round(digits, 0).toFixed() ?? '')),
      /** The nearest price at which a range can end. */
      type: (typed: string) =>
        setOwn(known => ({
          ...known,
          [name]: {
            text: typed,
            tick: exactly(typed)?.gt(0) ? nearestUsableTick(tickOfPrice(typed), tick_spacing) : null,
          },
        })),
      /** From now on it shows the price that counts. */
      leave: () => setOwn(known => ({ ...known, [name]: { tick: known[name].tick ?? undefined } })),
    };
  };
  const [lower, upper] = [endOf('lower'), endOf('upper')];
  const isWhole = lower.tick !== null && upper.tick !== null;
  const range = isWhole ? { lower: lower.tick as number, upper: upper.tick as number } : undefined;
  const isBackwards = !!range && range.lower >= range.upper;
  return { lower, upper, digits, isBackwards, range: isBackwards ? undefined : range };
}
