import { isPublishedFeature, useServerEnv } from '@/core/env';
import { useCurrentUser } from '@/core/session';
import { DividerNavItem } from './entries/DividerNavItem';
import { KycNavItem } from './entries/KycNavItem';
import { LoyaltyNavItem } from './entries/LoyaltyNavItem';
import { ReferralNavItem, RewardCenterNavItem, SettingsNavItem } from './entries/pages';
import type { MenuProps } from './record';

/** The account itself, and what one gets for having it. */
export const AccountEntries = ({ closeMenu }: MenuProps) => (
  <>
    <KycNavItem onClick={closeMenu} />
    <LoyaltyNavItem onClick={closeMenu} />
    {isPublishedFeature('reward_center', useCurrentUser()) && <RewardCenterNavItem onClick={closeMenu} />}
    {!useServerEnv('wholesale') && <ReferralNavItem onClick={closeMenu} />}
    <SettingsNavItem onClick={closeMenu} />
    <DividerNavItem />
  </>
);
