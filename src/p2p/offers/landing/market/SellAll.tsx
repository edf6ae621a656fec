/*
 * Offers sellers who are logged in their own coins, and writes the chosen amount into the input.
 */
import { useIsLoggedIn } from '@/core/session';
import { later } from '@/ui/shared/later';
import type { BoardProps } from './board';

const OwnCoins = later(async () => (await import('../../own-coins')).OwnCoins, null);

/** Whoever sells begins with what they have. */
export function SellAll({ market: { side, coin }, input }: Pick<BoardProps, 'market' | 'input'>) {
  // The hook stands first in the condition, so it runs whichever side is chosen.
  if (!useIsLoggedIn() || side !== 'sell') return null;
  return <OwnCoins coin={coin} onSellAll={input.setCoins} />;
}
