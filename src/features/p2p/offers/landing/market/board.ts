/*
 * Props shared by the boards and their parts; market follows whatever useMarket returns.
 */
import type { AmountInput } from '../../best-offers/useAmountInput';
import type { QuickTrade } from '../../best-offers/useQuickTrade';
import type { useMarket } from '../useMarket';

export interface BoardProps {
  market: ReturnType<typeof useMarket>;
  quickTrade: QuickTrade;
  input: AmountInput;
}
