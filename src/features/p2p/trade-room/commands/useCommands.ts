import { useDispatch, useSelector } from 'react-redux';
import { remindTrader, tradeCommands } from '../actions';
import type { RemindChannel, SourceOfMoney, TradeCommand, TradeWithRole } from '../records';
import { selectTradeFunctions } from '../state';

/** Commands for one trade, and which of them is under way. */
export function useCommands({ trade: { ref } }: TradeWithRole) {
  const dispatch = useDispatch();
  const { command: running, reminding = false, failed } = useSelector(selectTradeFunctions(ref));
  return {
    running,
    /** No other command can be given meanwhile. */
    tradeProcessing: running !== undefined,
    reminding,
    /** The last command, when it was not carried out. */
    failed,
    give: (command: Exclude<TradeCommand, 'dispute' | 'cancel'>) => void dispatch(tradeCommands[command]({ ref })),
    cancel: (source_of_money?: SourceOfMoney) => void dispatch(tradeCommands.cancel({ ref, source_of_money })),
    dispute: (reason: string) => void dispatch(tradeCommands.dispute({ ref, reason })),
    remind: (channel: RemindChannel) => void dispatch(remindTrader({ ref, channel })),
  };
}

export type Commands = ReturnType<typeof useCommands>;
