/*
 * Builds the stacks for trades, the P2P market, swaps, liquidity positions, charts, price alerts
 * and express orders. Most differ just in their lists of screens; the P2P stack also brings its
 * own header and a way home. Titles given as title are fixed when a screen opens, those given as
 * liveTitle are translated again on each render.
 */
import { stateGo } from '@/core/location/actions';
import { dispatchAction } from '@/core/store';
import { getDefaultStackScreenOptions } from '../defaultStackOptions';
import { getBuySellTabHeader } from '../header/getBuySellTabHeader';
import { ScreenName as S } from '../names';
import { ChartScreen } from '../screens/ChartScreen';
import { P2pScreen } from '../screens/RouterScreen';
import { featureStack } from './featureStack';

/**
 * Goes to the landing page and not one step back. The result of the dispatch is dropped.
 */
const goHome = () => void dispatchAction(stateGo({ type: 'root.landing', payload: { mode: 'home' } }));

export const TradeNavigator = featureStack({
  initial: S.ROUTER_SCREEN,
  screens: [
    { name: S.ROUTER_SCREEN },
    { name: S.TRADE_CREATE_SCREEN, title: 'create_trade_title' },
    { name: S.PROFILE_SCREEN, title: 'main_title_profile', pullToRefresh: true },
    { name: S.LIVE_CHAT_SCREEN, title: 'chat' },
  ],
});

export const P2pNavigator = featureStack({
  // The tab header is spread last so that it overrides the defaults and the shared back button
  // where they set the same options.
  options: given => ({
    ...getDefaultStackScreenOptions(given),
    ...getBuySellTabHeader({ adsRatesVisible: false, onPressGoBack: goHome }),
  }),
  screens: [{ name: S.ROUTER_SCREEN, component: P2pScreen }],
});

export const TradeLiveChatNavigator = featureStack({
  screens: [{ name: S.TRADE_LIVE_CHART_V2_SCREEN, title: 'chat' }],
});

/**
 * The start has to be named: the details are listed first, and without initial the stack would
 * open there and not at the history.
 */
export const SwapHistoryNavigator = featureStack({
  initial: S.SWAP_HISTORY_SCREEN,
  screens: [
    { name: S.SWAP_DETAILS_SCREEN, title: 'swap_details', pullToRefresh: true },
    { name: S.SWAP_HISTORY_SCREEN, title: 'swap_history_title', pullToRefresh: true },
  ],
});

export const AmmPositionNavigator = featureStack({
  screens: [
    { name: S.AMM_POSITION_HISTORY_SCREEN, title: 'my_positions', pullToRefresh: true },
    { name: S.AMM_POSITION_CREATE_SCREEN, title: 'add_liquidity' },
    { name: S.AMM_POSITION_DETAILS_SCREEN, title: 'position_details' },
    { name: S.AMM_POOL_SCREEN, title: 'liquidity_pools' },
  ],
});

/**
 * The chart has a component of its own and does not pass through RouterScreen.
 */
export const ChartNavigator = featureStack({
  screens: [{ name: S.CHART_SCREEN, title: 'Chart', component: ChartScreen }],
});

export const TradeEarnNavigator = featureStack({
  screens: [
    { name: S.TRADE_SCREEN, liveTitle: 'trade' },
    { name: S.EARN_SCREEN, liveTitle: 'earn' },
  ],
});

export const PriceAlertNavigator = featureStack({
  screens: [{ name: S.PRICE_ALERT_SCREEN, liveTitle: 'price_alert' }],
});

/**
 * Home, history and order details can all be pulled to refresh; the flag travels to each page in
 * its params.
 */
export const VantorixExpressNavigator = featureStack({
  screens: [
    { name: S.VANTORIX_EXPRESS_HOME_SCREEN, title: 'express_title', pullToRefresh: true },
    { name: S.VANTORIX_EXPRESS_HISTORY_SCREEN, title: 'express_history_title', pullToRefresh: true },
    { name: S.VANTORIX_EXPRESS_DETAIL_SCREEN, title: 'express_order_title', pullToRefresh: true },
  ],
});
