/*
 * Lists the product rows of the newer menu from two sources: fixed rows that settings can switch,
 * and the earn and forum categories found in the built menu. The switches point in opposite ways:
 * with neither setting present, swap is hidden and invest is shown.
 */
import { isPublishedFeature, useServerEnv } from '@/core/env';
import { useCurrentUser } from '@/core/session';
import { BuyCryptoNavItem } from './entries/BuyCryptoNavItem';
import { CategoryNavItem } from './entries/CategoryNavItem';
import { DiscoverNavItem } from './entries/DiscoverNavItem';
import { GiftCardNavItem } from './entries/GiftCardNavItem';
import { HomeNavItem, InvestNavItem, SwapNavItem } from './entries/pages';
import type { MenuProps } from './record';

/** What the exchange offers, the most used first. */
export function ProductEntries({ menuItems, closeMenu }: MenuProps) {
  const user = useCurrentUser();
  // Undefined when the built menu lacks the entry. With gift cards published, for example, the
  // menu has no forum, so that category gets undefined while the gift card row appears.
  const category = (wanted: string) => menuItems.find(({ name }) => name === wanted);
  // Both useServerEnv calls come first in their conditions, so they run on every render, as hooks
  // must.
  return (
    <>
      <HomeNavItem onClick={closeMenu} />
      <BuyCryptoNavItem onClick={closeMenu} />
      {useServerEnv('swap_landing_published') && <SwapNavItem onClick={closeMenu} />}
      {isPublishedFeature('gift_card', user) && <GiftCardNavItem onClick={closeMenu} />}
      {!useServerEnv('disable_altcoin_investment') && <InvestNavItem onClick={closeMenu} />}
      <CategoryNavItem icon="earn" category={category('earn')} onClick={closeMenu} />
      <CategoryNavItem icon="news" category={category('forum')} onClick={closeMenu} />
      <DiscoverNavItem onClick={closeMenu} />
    </>
  );
}
