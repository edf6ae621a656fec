/*
 * Builds a table from navigator name to a ready stack component. Apart from the gift card stack,
 * which is imported as it is, each value comes from featureStack, called once when the module
 * loads; a stack thus keeps its identity between renders and its open screens are not remounted.
 * Texts and store values must wait until a stack renders, so titles like fiatAgency and options
 * that need them are functions. Options settle in layers: shared header buttons, the stack's
 * options, those from useOptions, then the screen's own. The table is partial, so a lookup can
 * give undefined.
 */
import type { ComponentType } from 'react';
import { ColorPalette } from '@/core/app-state';
import { getServerEnvFromStore } from '@/core/env';
import { dispatchAction } from '@/core/store';
import { loadWords, translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { colorValue } from '@/ui/base/palette';
import { later } from '@/ui/shared/later';
import { stateGo } from '../../actions';
import { getDefaultStackScreenOptions, HEADER_TITLE } from '../defaultStackOptions';
import { AppAuthorizeHeader } from '../header/AppAuthorizeHeader';
import { getBuySellTabHeader } from '../header/getBuySellTabHeader';
import { NavigatorName as N, type NavigatorName, ScreenName as S } from '../names';
import { ChartScreen } from '../screens/ChartScreen';
import { GameInAppScreen } from '../screens/GameInAppScreen';
import { P2pScreen } from '../screens/RouterScreen';
import type { RouteProps } from '../screens/records';
import { featureStack, titled } from './featureStack';
import { GiftCardNavigator } from './GiftCardNavigator';
import { useReferralHelp } from './useReferralHelp';

/**
 * Only the route is asked for, so one helper fits both places that take such a function: the
 * options of a whole stack, which featureStack calls with just the route, and the options of a
 * single screen, where React Navigation passes the route among other things.
 */
type Given = { route: RouteProps['route'] };

/** The fiat agents' pages are named for the country's token. */
const fiatAgency = () =>
  translate('fiat_agency', { currency: (getServerEnvFromStore('fiat_token_name') ?? '').toUpperCase() });
/**
 * Reads the currency from the matched path in the route's params and puts it in capitals: a match
 * with currency 'btc' gives 'BTC'. Each step may be absent, as a route can be opened without
 * params or without a match; the result is then an empty string, never the word 'undefined'.
 */
const currencyOf = ({ route }: Given) => String(route.params?.match?.params.currency ?? '').toUpperCase();

/**
 * The ground is set before the defaults are spread, so a contentStyle among the defaults would
 * replace it whole, not merge with it. Keep that in mind when adding one to
 * getDefaultStackScreenOptions. The color is looked up on each call, not once at import.
 */
const onGray = (given: Given) => ({
  contentStyle: { backgroundColor: colorValue('gray-lightest') },
  ...getDefaultStackScreenOptions(given),
});
/**
 * Here the order is the other way round: headerShown comes after the spread, so it holds whatever
 * the defaults say. The remaining defaults still apply to the stack, which sets this apart from
 * the stacks that return nothing but headerShown.
 */
const withoutHeader = (given: Given) => ({ ...getDefaultStackScreenOptions(given), headerShown: false });

/**
 * Leads to the landing page in its home mode, wherever the user came from, and does not step back
 * through the stack. It dispatches only when called, so it can be handed to a header while the
 * module loads. The void drops the result of the dispatch, so a press handler gets nothing back.
 */
const goHome = () => void dispatchAction(stateGo({ type: 'root.landing', payload: { mode: 'home' } }));

/** The menu's screens read texts that no page brings. */
const laterWithWords = (load: () => Promise<ComponentType<RouteProps>>) =>
  later(async () => (await Promise.all([load(), loadWords('menu')]))[0]);

/** What lies above the tabs, in the order of the root navigator. */
export const stacks: Partial<Record<NavigatorName, ComponentType<RouteProps>>> = {
  [N.LOGIN_NAVIGATOR]: featureStack({
    screens: [{ name: S.LOGIN_SCREEN, options: { title: '' } }, { name: S.ROUTER_SCREEN }],
  }),
  [N.TRADE_NAVIGATOR]: featureStack({
    initial: S.ROUTER_SCREEN,
    screens: [
      { name: S.ROUTER_SCREEN },
      { name: S.TRADE_CREATE_SCREEN, title: titled('create_trade_title') },
      { name: S.PROFILE_SCREEN, title: titled('main_title_profile'), pullToRefresh: true },
      { name: S.LIVE_CHAT_SCREEN, title: titled('chat') },
    ],
  }),
  [N.P2P_NAVIGATOR]: featureStack({
    // Three sources meet here, and the later one wins: the shared header buttons of featureStack,
    // the default options, then the header with the buy and sell tabs. Swapping the two spreads
    // would let the defaults overwrite parts of the tab header. Its way back is goHome, as the
    // stack has just one screen and therefore no earlier one of its own to return to.
    options: given => ({
      ...getDefaultStackScreenOptions(given),
      ...getBuySellTabHeader({ adsRatesVisible: false, onPressGoBack: goHome }),
    }),
    screens: [{ name: S.ROUTER_SCREEN, component: P2pScreen }],
  }),

  [N.INVESTMENT_NAVIGATOR]: featureStack({
    screens: [
      { name: S.INVESTMENT_CREATE_SCREEN, title: titled('create_investment_title') },
      { name: S.INVESTMENT_CREATE_PROCEED_SCREEN, title: titled('create_investment_proceed_title') },
      { name: S.INVESTMENT_DETAILS_SCREEN, title: titled('main_title_investment_details') },
    ],
  }),
  [N.SWAP_HISTORY_NAVIGATOR]: featureStack({
    initial: S.SWAP_HISTORY_SCREEN,
    screens: [
      { name: S.SWAP_DETAILS_SCREEN, title: titled('swap_details'), pullToRefresh: true },
      { name: S.SWAP_HISTORY_SCREEN, title: titled('swap_history_title'), pullToRefresh: true },
    ],
  }),
  [N.MENU_NAVIGATOR]: featureStack({
    // Giving a function that returns an empty object is not the same as leaving options out:
    // without it, featureStack would fall back to getDefaultStackScreenOptions. This way the
    // menu's screens start from the platform's header, and each sets what it needs. The shared
    // buttons on the left and right are still there, since they are added before these options.
    options: () => ({}),
    screens: [
      {
        name: S.MENU_SCREEN,
        // A fixed text, not looked up in the translations. It becomes the title param of the route
        // and is not drawn in a header, because this screen hides its own. The component below is
        // ready only when both its code and the menu's words have loaded; if either load fails,
        // the whole load fails.
        title: () => 'Menu',
        component: laterWithWords(async () => (await import('../menu/MenuScreen')).MenuScreen),
        options: { headerShown: false },
      },
      {
        name: S.DEVICE_INFO_SCREEN,
        component: laterWithWords(async () => (await import('../menu/DeviceInfoScreen')).DeviceInfoScreen),
        // Since the stack gives no defaults, the header of this screen is described in full here.
        // The gray tint matters beyond the title: React Navigation hands it to headerLeft, so the
        // back button is drawn gray on the white bar. The function form puts off the translation
        // until the options are worked out, when the language is known.
        options: () => ({
          title: translate('device'),
          headerBackButtonDisplayMode: 'minimal',
          headerTintColor: ColorPalette.GRAY,
          headerStyle: { backgroundColor: ColorPalette.WHITE },
          headerTitleStyle: HEADER_TITLE,
          headerShadowVisible: false,
        }),
      },
      ...(isTestEnv
        ? [
            {
              name: S.DEV_TEST_SCREEN,
              component: later(async () => (await import('../screens/DevTestScreen')).DevTestScreen),
            },
          ]
        : []),
    ],
  }),
  [N.BROWSER_NAVIGATOR]: featureStack({
    // Hides the header without asking for the defaults, which would have nothing to style here.
    // The screen's module is imported on demand, so the browser's code is not loaded along with
    // this table.
    options: () => ({ headerShown: false }),
    screens: [
      {
        name: S.IN_APP_BROWSER,
        component: later(async () => (await import('../browser/BrowserScreen')).BrowserScreen),
      },
    ],
  }),
  [N.KOVRA_NAVIGATOR]: featureStack({
    screens: [
      { name: S.KOVRA_SCREEN, title: titled('KOVRA'), hasBottomTab: true },
      { name: S.KOVRA_WHITEPAPER_SCREEN, title: () => 'KOVRA Whitepaper', hasBottomTab: true },
      { name: S.INTRODUCE_KOVRA_SCREEN, title: titled('KOVRA'), hasBottomTab: true },
      { name: S.KOVRA_DOWNLINERS_SCREEN, title: titled('kovra_downliners'), hasBottomTab: true },
    ],
  }),
  [N.FIAT_AGENCY_NAVIGATOR]: featureStack({
    screens: [{ name: S.FIAT_AGENCY_SCREEN, title: fiatAgency, hasBottomTab: true }],
  }),
  [N.NOTIFICATIONS_NAVIGATOR]: featureStack({
    screens: [{ name: S.NOTIFICATIONS_SCREEN, title: titled('sectionNotifications'), pullToRefresh: true }],
  }),
  [N.REFERRAL_PROGRAM_NAVIGATOR]: featureStack({
    useOptions: useReferralHelp,
    screens: [
      { name: S.REFERRAL_PROGRAM_SCREEN, title: titled('referral_program') },
      { name: S.REFERRAL_LINKS_LIST, title: titled('referrer_link_referral_links_list') },
      { name: S.FRIENDS_AND_EARNING_LIST, title: titled('referral_friend_list'), pullToRefresh: true },
    ],
  }),
  [N.AMM_POSITION_NAVIGATOR]: featureStack({
    screens: [
      { name: S.AMM_POSITION_HISTORY_SCREEN, title: titled('my_positions'), pullToRefresh: true },
      { name: S.AMM_POSITION_CREATE_SCREEN, title: titled('add_liquidity') },
      { name: S.AMM_POSITION_DETAILS_SCREEN, title: titled('position_details') },
    ],
  }),
  [N.P2P_BANKING_NAVIGATOR]: featureStack({
    screens: [
      { name: S.P2P_BANKING_SCREEN, title: () => 'P2P Banking' },
      { name: S.P2P_BANKING_CREATE_SCREEN, title: () => 'P2P Banking Create' },
    ],
  }),
  [N.MESH_BANKING_NAVIGATOR]: featureStack({
    screens: [
      { name: S.MESH_BANKING_SCREEN, title: titled('mesh_banking'), hasBottomTab: true },
      { name: S.MESH_BANKING_CREATE_SCREEN, title: titled('mesh_banking'), hasBottomTab: true },
      {
        name: S.MESH_BANKING_TOP_COMMISSIONS_SCREEN,
        title: titled('mesh_banking_top_commissions_title'),
        hasBottomTab: true,
      },
    ],
  }),
  [N.MLM_NAVIGATOR]: featureStack({
    screens: [
      { name: S.DASHBOARD_MLM_SCREEN, title: titled('learn_and_earn_menu') },
      { name: S.MLM_TRAINING_COURSE_DETAIL_SCREEN },
      { name: S.MLM_TRAINING_LESSON_DETAIL_SCREEN },
      { name: S.MLM_TRAINING_CONGRATS },
      { name: S.MLM_CREDIT_PROGRAM_SCREEN },
      { name: S.MLM_CREDIT_PROGRAM_DETAIL_SCREEN },
      { name: S.MLM_CREDIT_PROGRAM_SWAP_SCREEN },
    ],
  }),
  [N.DASHBOARD_NAVIGATOR]: featureStack({
    options: onGray,
    screens: [
      { name: S.DASHBOARD_SCREEN, title: titled('dashboard_overall') },
      {
        name: S.DASHBOARD_P2P_EXCHANGE_SCREEN,
        title: titled('dashboard_p2pexchange'),
        locationType: 'root.dashboard.escrow.trades',
        pullToRefresh: true,
      },
      { name: S.DASHBOARD_INVESTMENTS_SCREEN, title: titled('dashboard_investments') },
      { name: S.DASHBOARD_FROZEN_BALANCES_SCREEN, title: titled('frozen_balances') },
      { name: S.DASHBOARD_TASKER_MISSIONS_SCREEN, title: titled('dashboard_freelancer') },
    ],
  }),
  [N.CAREERS_NAVIGATOR]: featureStack({
    screens: [
      { name: S.CAREERS_SCREEN, options: () => ({ title: translate('careersCanoTitle') }) },
      { name: S.CAREER_DETAILS_SCREEN, options: () => ({ title: translate('careersCanoTitle') }) },
    ],
  }),
  [N.MAINTENANCE_NAVIGATOR]: featureStack({ screens: [{ name: S.MAINTENANCE_SCREEN, options: { title: '' } }] }),
  [N.FEES_NAVIGATOR]: featureStack({
    screens: [{ name: S.FEES_SCREEN, options: () => ({ title: translate('fees_title') }) }],
  }),
  [N.LAUNCHPAD_NAVIGATOR]: featureStack({
    screens: [
      {
        name: S.LAUNCHPAD_PROJECTS_SCREEN,
        title: titled('Lauchpad'),
        locationType: 'root.artuvo',
        pullToRefresh: true,
      },
      { name: S.LAUNCHPAD_PROJECT_DETAILS_SCREEN, title: titled('artuvo_project'), options: { animation: 'none' } },
      { name: S.LIVE_SUPPORT_SCREEN, title: titled('artuvo_project'), options: { animation: 'none' } },
    ],
  }),
  [N.GAMEHUB_NAVIGATOR]: featureStack({
    screens: [
      { name: S.GAMEHUB_ITEMS_SCREEN, title: titled('gamehub'), locationType: 'root.gamehub', hasBottomTab: true },
      { name: S.GAMEHUB_ITEM_PREVIEW_SCREEN, options: () => ({ title: translate('gamehub') }) },
    ],
  }),
  [N.REWARD_CENTER_NAVIGATOR]: featureStack({
    screens: [
      {
        name: S.REWARD_CENTER_ITEMS_SCREEN,
        title: titled('reward_center'),
        locationType: 'root.rewardCenter',
        pullToRefresh: true,
      },
    ],
  }),
  [N.PRICE_ALERT_NAVIGATOR]: featureStack({
    screens: [{ name: S.PRICE_ALERT_SCREEN, options: () => ({ title: translate('price_alert') }) }],
  }),
  [N.LENDING_NAVIGATOR]: featureStack({
    options: onGray,
    screens: [
      { name: S.LENDING_SCREEN, title: titled('lending_overview'), pullToRefresh: true, hasBottomTab: true },
      {
        name: S.LENDING_TRANSACTIONS_SCREEN,
        title: titled('lending_transaction_page_title'),
        pullToRefresh: true,
        hasBottomTab: true,
      },
      { name: S.LENDING_FORM_SCREEN, title: titled('lending_request'), hasBottomTab: true },
      { name: S.LENDING_MY_ASSETS_SCREEN, title: titled('my_assets'), pullToRefresh: true, hasBottomTab: true },
      {
        name: S.LENDING_TRANSACTION_DETAIL_SCREEN,
        title: titled('lending_transaction_detail_title'),
        hasBottomTab: true,
      },
    ],
  }),
  [N.FIXED_LENDING_NAVIGATOR]: featureStack({
    options: onGray,
    screens: [
      { name: S.FIXED_LENDING_FORM_SCREEN, title: titled('fixed_lending'), pullToRefresh: true, hasBottomTab: true },
      {
        name: S.FIXED_LENDING_ADD_COLLATERAL_SCREEN,
        title: titled('fixed_lending_add_collateral'),
        pullToRefresh: true,
        hasBottomTab: true,
      },
    ],
  }),
  [N.CURRENCY_DETAILS_NAVIGATOR]: featureStack({
    screens: [
      { name: S.CURRENCY_DETAILS_SCREEN, pullToRefresh: true, options: given => ({ title: currencyOf(given) }) },
    ],
  }),
  [N.CASHOUT_NAVIGATOR]: featureStack({
    screens: [
      {
        name: S.CASHOUT_SCREEN,
        pullToRefresh: true,
        // The title depends on the route, so it must be a function of it and cannot be a title
        // param, whose text is made without knowing the route. With 'usdt' in the path, the title
        // is the translated words followed by ' - USDT'. Two pages of this screen with different
        // paths are separate entries in the stack, and each gets its own title.
        options: given => ({ title: `${translate('sell_to_cash')} - ${currencyOf(given)}` }),
      },
    ],
  }),
  [N.COIN_DEPOSIT_DETAILS_NAVIGATOR]: featureStack({
    screens: [
      {
        name: S.COIN_DEPOSIT_DETAILS_SCREEN,
        pullToRefresh: true,
        // Same approach as for cashing out, but with a space as the only divider: 'eth' in the
        // path gives the translated word for deposit and then 'ETH'. Without a currency, only the
        // word and the space remain.
        options: given => ({ title: `${translate('deposit')} ${currencyOf(given)}` }),
      },
    ],
  }),
  [N.SPIN_WHEEL_NAVIGATOR]: featureStack({
    options: withoutHeader,
    screens: [{ name: S.SPIN_WHEEL_MAIN_SCREEN, locationType: 'root.spinWheel.home' }],
  }),
  [N.GAME_IN_APP_NAVIGATOR]: featureStack({
    options: withoutHeader,
    screens: [{ name: S.GAME_IN_APP_SCREEN, locationType: 'root.gameInApp.home', component: GameInAppScreen }],
  }),
  [N.CHART_NAVIGATOR]: featureStack({
    screens: [{ name: S.CHART_SCREEN, title: () => 'Chart', component: ChartScreen }],
  }),
  [N.TRADE_EARN_NAVIGATOR]: featureStack({
    screens: [
      { name: S.TRADE_SCREEN, options: () => ({ title: translate('trade') }) },
      { name: S.EARN_SCREEN, options: () => ({ title: translate('earn') }) },
    ],
  }),
  [N.APP_AUTHORIZE_NAVIGATOR]: featureStack({
    // headerLeft has to follow the spread to win over one from the defaults. It also takes the
    // place of the shared back button, so AppAuthorizeHeader alone decides what stands on the left
    // and what a press there does.
    options: given => ({ ...getDefaultStackScreenOptions(given), headerLeft: () => <AppAuthorizeHeader /> }),
    screens: [
      {
        name: S.VANTORIX_APP_AUTHORIZE_SCREEN,
        // Given as options and not as a title, so the text is looked up whenever the options are
        // worked out. A title would go into the route's first params and keep the language in
        // which the screen was opened.
        options: () => ({ title: translate('app_authorization_account_access') }),
      },
    ],
  }),
  [N.RATE_OUR_APP_NAVIGATOR]: featureStack({
    screens: [{ name: S.RATE_OUR_APP_SCREEN, options: () => ({ title: translate('rate_our_app') }) }],
  }),
  [N.FIAT_PARTNER_NETWORK_NAVIGATOR]: featureStack({
    screens: [
      {
        name: S.FIAT_PARTNER_NETWORK_SCREEN,
        title: fiatAgency,
        hasBottomTab: true,
        component: later(async () => (await import('../screens/FiatPartnerNetworkScreen')).FiatPartnerNetworkScreen),
      },
    ],
  }),
  [N.TRANSFER_NAVIGATOR]: featureStack({
    screens: [{ name: S.TRANSFER_SCREEN, title: titled('fund_cooperate'), hasBottomTab: true }],
  }),
  [N.GIFT_CARD_NAVIGATOR]: GiftCardNavigator,
  [N.QR_CODE_NAVIGATOR]: featureStack({
    screens: [
      {
        name: S.QR_CODE_SCREEN,
        component: laterWithWords(async () => (await import('../screens/QrCodeScreen')).QrCodeScreen),
        // The words for this title do not depend on the component: the header can be drawn while
        // the page's code and the menu's words are still loading.
        options: () => ({ title: translate('show_qr_code') }),
      },
    ],
  }),
  [N.GLOBAL_SEARCH_NAVIGATOR]: featureStack({
    screens: [{ name: S.GLOBAL_SEARCH_SCREEN }, { name: S.GLOBAL_SEARCH_POSTS_RESULT_SCREEN }],
  }),
  // The chat brings its own bar, with the partner and the trade's time.
  [N.TRADE_LIVE_CHAT_NAVIGATOR]: featureStack({
    options: withoutHeader,
    screens: [{ name: S.TRADE_LIVE_CHART_V2_SCREEN }],
  }),
};
