import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { loadOpenTrades } from '../actions';
import { useOpenTrades } from '../open-trades/slice';
import { mostUrgentFirst, ownTask } from './ownTask';
import { factsOf } from './situation';

/** What is over is no longer among the open trades. */
export const useNextTrade = () => mostUrgentFirst(useOpenTrades()).find(ownTask);

/** The trade that waits for the reader now that this one is done: who trades all day does not go back to the list. */
export function NextTrade({ after }: { after: string }) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  useEffect(() => void dispatch(loadOpenTrades()), [dispatch, after]);
  const next = useNextTrade();
  if (!next) return null;
  const { ref, coin_currency: mode } = next.trade;
  return (
    <Button
      fullWidth
      testID="next-trade"
      title={translate('trade_next', factsOf(next))}
      onPress={() => stateGo({ type: 'root.trade', payload: { ref, mode } })}
    />
  );
}
