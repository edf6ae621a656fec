import { useSelector } from 'react-redux';
import { isPublishedFeature, selectRecurringBuyOffered, useServerEnv } from '@/core/env';
import type { RouteAction } from '@/core/location/records';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { isArtuvoProjectsFeatureEnabled } from '../../menus/isArtuvoProjectsFeatureEnabled';
import { isBuilt } from '../../router/pages';

/** A place that has no room of its own in the bar. */
export interface MoreMenuItem {
  name: string;
  icon: string;
  text: string;
  stateGo: RouteAction;
  isNew?: boolean;
  isBeta?: boolean;
  /** Only a clear no hides it. */
  visible?: boolean;
}

export const useShouldShowRecurringBuyEntry = () => useSelector(selectRecurringBuyOffered);

/** The two columns of the more menu: what one does with coins, and what one does with others. */
export function useMoreMenuItems(): { leftItems: MoreMenuItem[]; rightItems: MoreMenuItem[] } {
  const user = useCurrentUser();
  const hasRecurringBuy = useShouldShowRecurringBuyEntry();
  const isWholesale = useServerEnv<boolean>('wholesale', false);
  return {
    leftItems: [
      item('pool', 'liquidity', translate('menu_pools'), landing('pool')),
      item('lending', 'lending', translate('lending'), landing('lending')),
      item('fixed-lending', 'lending-active', translate('fixed_lending'), landing('fixed-lending'), { isNew: true }),
      item('recurring-buy', 'calendar_star', translate('recurring_buy'), to('root.recurringBuy'), {
        visible: hasRecurringBuy,
      }),
      item('mining', 'pickaxe', translate('menu_mining'), landing('kovra')),
      item('nfts', 'artuvo', translate('menu_nfts'), to('root.artuvo.projects', { mode: 'nft' }), {
        visible: isArtuvoProjectsFeatureEnabled,
      }),
    ],
    rightItems: [
      item('referrals', 'gift', translate('invite_friend'), invitation, { visible: !isWholesale }),
      item('gamehub', 'game', translate('gamehub'), to('root.gamehub.items'), {
        isBeta: true,
        visible: isPublishedFeature('gamehub', user),
      }),
      item('learn-and-earn', 'reward', translate('learn_and_earn_menu'), distributors),
      item('blog', 'vantorix-blog', translate('menu_blog'), blog),
      item('learn', 'light-bulb', translate('menu_learn'), landing('learn')),
      item('usd', 'dollar', translate('menu_buy_with_usd'), to('root.landing', { mode: 'btc', type: 'buy-via-usd' })),
    ],
  };
}

const to = (type: string, payload?: Record<string, unknown>): RouteAction => ({ type, payload });
const landing = (mode: string) => to('root.landing', { mode });
const invitation = { ...to('root.referral_program'), query: { utm_campaign: 'more-dropdown' } };
const distributors = to('root.mlm', { mode: 'home', group: 'learn-and-earn' });
/** By the forum's own state: only that has an address for a group of posts. */
const blog = to('root.forum', { mode: 'forum', alias: 'blog' });

/** What is not built, or closed in this country, stays away. */
const item = (
  name: string,
  icon: string,
  text: string,
  stateGo: RouteAction,
  { visible = true, ...tags }: Pick<MoreMenuItem, 'visible' | 'isNew' | 'isBeta'> = {},
): MoreMenuItem => ({
  name,
  icon,
  text,
  stateGo,
  ...tags,
  visible: visible && isBuilt(stateGo.type, stateGo.payload),
});
