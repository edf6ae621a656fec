import type { TradeWithRole } from '../records';
import { ownTask } from './ownTask';
import { useCoinToSend, useFreshBalance } from './useCoinToSend';

/** What a trade waits for its reader to do. A seller whose wallet holds enough by now is asked for no deposit. */
export function useOwnTask(one: TradeWithRole) {
  useFreshBalance(one);
  const { isCovered } = useCoinToSend(one);
  return isCovered ? undefined : ownTask(one);
}
