/*
 * Shows what a followed swap order would bring if it were swapped back now. The order's two
 * amounts go to useWorthNow, and its worth and change come back formatted in the source coin for
 * ValueNow to draw.
 */
import { formatFixedNumber, formatUniAmount, toLowerCase } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import { useWorthNow } from '@/features/swap/orders/swap-back';
import type { FollowedTrade } from './records';
import { ValueNow } from './ValueNow';

/** What somebody would get now who swapped back. The order's own page does it. */
export function SwapValue({ item }: { item: FollowedTrade }) {
  const { id, ref, source_currency: coin, source_amount, fiat_amount, fiat_currency } = item;
  const stateGo = useStateGo();
  // For a swap, the fiat fields hold the coin that was received, such as "BTC", so its code is
  // lowercased here.
  const now = useWorthNow({
    sourceCoin: coin,
    sourceAmount: source_amount,
    destinationCoin: toLowerCase(fiat_currency),
    destinationAmount: fiat_amount,
  });
  // Nothing is drawn until there is a worth to show.
  if (!now) return null;
  const inUnits = { unitFormat: 'unit' } as const;
  return (
    <ValueNow
      followedTradeId={id}
      label="followed_worth_now"
      currentValue={formatUniAmount(now.worth, coin, inUnits)}
      valueChanged={formatUniAmount(now.change, coin, inUnits)}
      percentChanged={formatFixedNumber(now.percentage)}
      isLosing={now.isLosing}
      onClick={() => stateGo({ type: 'root.swapDetails', payload: { ref } })}
    />
  );
}
