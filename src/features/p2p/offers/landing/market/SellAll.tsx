/*
 * Offers a logged-in seller their own coins and passes the chosen amount to the shared input.
 */
import { useIsLoggedIn } from '@/core/session';
import { OwnCoins } from '../../own-coins';
import type { BoardProps } from './board';

/** Whoever sells begins with what they have. */
export function SellAll({ market: { side, coin }, input }: Pick<BoardProps, 'market' | 'input'>) {
  // The hook stands first: behind the side check it would be skipped for buyers, and the order of
  // hooks would change.
  if (!useIsLoggedIn() || side !== 'sell') return null;
  return <OwnCoins coin={coin} onSellAll={input.setCoins} />;
}
