import { useLgScreen } from '@/ui/kit/config/screens';
import { useAmountInput } from '../../best-offers/useAmountInput';
import { useQuickTrade } from '../../best-offers/useQuickTrade';
import { useMarket } from '../useMarket';
import { NarrowBoard } from './NarrowBoard';
import { WideBoard } from './WideBoard';

/** What a coin costs here, from whom, and how one pays, in one look. */
export function MarketBoard() {
  const market = useMarket();
  const quickTrade = useQuickTrade({ type: market.side, mode: market.coin });
  const input = useAmountInput(quickTrade);
  const Board = useLgScreen() ? WideBoard : NarrowBoard;
  return <Board market={market} quickTrade={quickTrade} input={input} />;
}
