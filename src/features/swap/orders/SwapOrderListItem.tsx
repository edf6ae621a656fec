import { type SwapOrderPageConst, useGetSwapsList } from '../quote/hooks';
import { SwapHistoryItem } from './item';

interface Props {
  swapRef: string;
  tabStatus?: string;
  screen: keyof typeof SwapOrderPageConst;
}

/** An order of a list, as the live market knows it now. */
export function SwapOrderListItem({ swapRef, tabStatus, screen }: Props) {
  const swap = useGetSwapsList(screen)[swapRef];
  return swap ? <SwapHistoryItem swap={swap} tabStatus={tabStatus} /> : null;
}
