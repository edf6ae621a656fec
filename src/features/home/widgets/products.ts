/*
 * Holds two tables with the same keys: where a product leads, and under which condition it is
 * open. isOffered joins them, asking first whether the page is built and then whether the
 * condition holds for the given state. The home widget and the promoted page both rely on it, so a
 * changed condition shows in both.
 */
import {
  isPublishedFeature,
  type PublishedFeature,
  selectRecurringBuyOffered,
  selectServerEnv,
  selectVantorixExpressEnabled,
} from '@/core/env';
import type { RouteAction } from '@/core/location/records';
import { selectCurrentUser } from '@/core/session';
import type { RootState } from '@/core/store';
import { isBuilt } from '@/navigation';
import { isArtuvoProjectsFeatureEnabled } from '@/navigation/menus/isArtuvoProjectsFeatureEnabled';
import { isIos } from '@/platform/target';
import type { ProductWidgetId } from './records';

interface Product {
  /**
   * The route object is shared by its readers. Whoever needs another query makes a copy, as
   * PromotedFeatureView does.
   */
  to: RouteAction;
  icon: string;
}

/**
 * Without a utm_source the query stays undefined instead of becoming an empty record. The game
 * hub, for example, gets the type 'root.gamehub.items', no payload, and a query with
 * 'homepage_widget_gamehub'.
 */
const product = (type: string, icon: string, payload?: RouteAction['payload'], utm_source?: ProductWidgetId) => ({
  to: { type, payload, query: utm_source && { utm_source } },
  icon,
});

/** Where each product is found, and its sign. */
export const PRODUCT_WIDGETS_DATA: Record<ProductWidgetId, Product> = {
  homepage_widget_lending: product('root.lending', 'home-lending', undefined, 'homepage_widget_lending'),
  homepage_widget_gamehub: product('root.gamehub.items', 'home-game-hub', undefined, 'homepage_widget_gamehub'),
  homepage_widget_landing: product('root.landing', 'home-p2p', { mode: 'btc' }, 'homepage_widget_landing'),
  homepage_widget_swap: product('root.landing', 'home-swap', { mode: 'swap' }, 'homepage_widget_swap'),
  homepage_pool_list: product(
    'root.pool',
    'home-liquidity',
    { mode: 'pool', poolGroup: 'pool-list' },
    'homepage_pool_list',
  ),
  homepage_artuvo_launchpad: product(
    'root.artuvo.projects',
    'home-launchpad',
    { mode: 'nft' },
    'homepage_artuvo_launchpad',
  ),
  homepage_reward_center: product('root.rewardCenter.items', 'home-reward-center', undefined, 'homepage_reward_center'),
  homepage_recurring_buy: product('root.recurringBuy', 'home-recurring-buy', undefined, 'homepage_recurring_buy'),
  homepage_widget_express: product(
    'root.vantorixExpress.home',
    'home-quick-buy-sell',
    undefined,
    'homepage_widget_express',
  ),
  homepage_widget_buy_sell_usd: product('root.landing', 'home-buy-sell-usd', {
    mode: 'btc',
    type: 'buy-via-usd',
    country_code: 'global',
  }),
  homepage_widget_gift_card: product('root.landing', 'home-gift-card', { mode: 'btc', type: 'gift-card' }),
  homepage_promoted_trading: product('root.tradePromoted', 'home-trade'),
  homepage_promoted_earn: product('root.earnPromoted', 'home-earn'),
};

/**
 * Takes the features first and the state later, so its result fits into the table below. One
 * published feature is enough: the pool list opens with 'amm_pool' alone, even if 'amm' is not
 * published.
 */
const isPublished =
  (...features: PublishedFeature[]) =>
  (state: RootState) =>
    features.some(feature => isPublishedFeature(feature, selectCurrentUser(state)));

/** What opens a product, the same as for the menus. The others are open wherever their pages are. */
const isOpen: Partial<Record<ProductWidgetId, (state: RootState) => boolean>> = {
  homepage_widget_express: selectVantorixExpressEnabled,
  homepage_recurring_buy: selectRecurringBuyOffered,
  // The setting may be absent; Boolean turns that into a plain false.
  homepage_widget_swap: state => Boolean(selectServerEnv(state, 'swap_landing_published')),
  homepage_widget_gift_card: isPublished('gift_card'),
  homepage_pool_list: isPublished('amm', 'amm_pool'),
  homepage_widget_lending: isPublished('lending'),
  homepage_widget_gamehub: isPublished(isIos ? 'gamehub_ios' : 'gamehub'),
  homepage_reward_center: isPublished('reward_center'),
  // Written as a function so that the flag is read at each call and not once while the table is
  // built. The tests change it in between.
  homepage_artuvo_launchpad: () => isArtuvoProjectsFeatureEnabled,
};

/** Whether a product can be used in this country, in this app and by this user. */
export function isOffered(id: ProductWidgetId, state: RootState) {
  // Throws for an id that is not in the table, so data from the server has to be checked against
  // the table beforehand.
  const { type, payload } = PRODUCT_WIDGETS_DATA[id].to;
  // A product without a condition, such as 'homepage_widget_landing', counts as open once its page
  // is built. The ?? replaces just the missing answer; a false stays false.
  return isBuilt(type, payload) && (isOpen[id]?.(state) ?? true);
}
