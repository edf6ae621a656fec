import type { RouteAction } from '@/core/location/records';
import { isBuilt } from '@/navigation';
import { isArtuvoProjectsFeatureEnabled } from '@/navigation/menus/isArtuvoProjectsFeatureEnabled';
import type { ProductWidgetId } from './records';

interface Product {
  to: RouteAction;
  icon: string;
}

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

/** Whether a product exists in this country and in this app. */
export function isOffered(id: ProductWidgetId) {
  const { type, payload } = PRODUCT_WIDGETS_DATA[id].to;
  return isBuilt(type, payload) && (id !== 'homepage_artuvo_launchpad' || isArtuvoProjectsFeatureEnabled);
}
