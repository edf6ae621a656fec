/*
 * Describes what the boards and their parts share, so `market` follows useMarket's return type.
 */
import type { AmountInput } from '../../quick-trade/useAmountInput';
import type { QuickTrade } from '../../quick-trade/useQuickTrade';
import type { useMarket } from '../useMarket';

export interface BoardProps {
  market: ReturnType<typeof useMarket>;
  quickTrade: QuickTrade;
  input: AmountInput;
}
