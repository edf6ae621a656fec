/*
 * Turns a router action into the navigator and screen that show it on the phone, along with the
 * parameters the screen receives. The choice is made in two passes: placeOf picks a place from the
 * action's payload and the tables, then screenMapper corrects that place for absent tabs and for
 * the p2p group. The tables are constant, but open areas are judged from the store and the tabs
 * are asked for at each call, so the same action can lead elsewhere later. Whatever finds no place
 * of its own falls back to the general screen in the trade navigator.
 */
import { hasP2pMarket, isFiatCurrency } from '@/core/amounts';
import type { RouterAction } from '@/core/location/records';
import { getState } from '@/core/store';
import { isOpenArea } from '../router/landingPage';
import { NavigatorName as N, type NavigatorName, ScreenName as S, type ScreenName } from './names';
import { payloadParams } from './screenParams';
import { tabs } from './tab-bar/tabs';

/**
 * The order matters: screenMapper reads the navigator at index 0 and the screen at index 1.
 */
type Place = [navigator: NavigatorName, screen: ScreenName];

/** Where each state is shown. A state that stands in no line is shown by the general screen. */
const places: Record<string, Place> = {
  'root.login': [N.LOGIN_NAVIGATOR, S.LOGIN_SCREEN],
  'root.login_token': [N.LOGIN_NAVIGATOR, S.ROUTER_SCREEN],
  'root.login_proceed': [N.LOGIN_NAVIGATOR, S.ROUTER_SCREEN],
  'root.login_username': [N.LOGIN_NAVIGATOR, S.ROUTER_SCREEN],
  'root.login_registration_complete': [N.LOGIN_NAVIGATOR, S.ROUTER_SCREEN],
  'root.login_referral': [N.LOGIN_NAVIGATOR, S.ROUTER_SCREEN],
  'root.login_referral_join': [N.LOGIN_NAVIGATOR, S.ROUTER_SCREEN],
  // Read in the middle of a registration, which is still there afterwards.
  'root.policy': [N.LOGIN_NAVIGATOR, S.ROUTER_SCREEN],
  'root.policy_default': [N.LOGIN_NAVIGATOR, S.ROUTER_SCREEN],
  'root.policy_merchants': [N.LOGIN_NAVIGATOR, S.ROUTER_SCREEN],

  'root.swapForm': [N.MAIN_TAB_NAVIGATOR, S.SWAP_SCREEN],
  'root.dashboard.wallets': [N.MAIN_TAB_NAVIGATOR, S.WALLETS_SCREEN],
  'root.settings': [N.MAIN_TAB_NAVIGATOR, S.ACCOUNT_SCREEN],

  'root.tradeCreate': [N.TRADE_NAVIGATOR, S.TRADE_CREATE_SCREEN],
  'root.profile': [N.TRADE_NAVIGATOR, S.PROFILE_SCREEN],
  'root.liveChat': [N.TRADE_NAVIGATOR, S.LIVE_CHAT_SCREEN],

  'root.investmentCreate': [N.INVESTMENT_NAVIGATOR, S.INVESTMENT_CREATE_SCREEN],
  'root.investmentCreateProceed': [N.INVESTMENT_NAVIGATOR, S.INVESTMENT_CREATE_PROCEED_SCREEN],
  'root.investmentDetails': [N.INVESTMENT_NAVIGATOR, S.INVESTMENT_DETAILS_SCREEN],
  'root.swapHistory': [N.SWAP_HISTORY_NAVIGATOR, S.SWAP_HISTORY_SCREEN],
  'root.swapDetails': [N.SWAP_HISTORY_NAVIGATOR, S.SWAP_DETAILS_SCREEN],
  'root.swapAmmDetails': [N.SWAP_HISTORY_NAVIGATOR, S.SWAP_DETAILS_SCREEN],
  'root.swapAmmLimitDetails': [N.SWAP_HISTORY_NAVIGATOR, S.SWAP_DETAILS_SCREEN],
  'root.kovraWhitepaper': [N.KOVRA_NAVIGATOR, S.KOVRA_WHITEPAPER_SCREEN],
  'root.kovraDownliners': [N.KOVRA_NAVIGATOR, S.KOVRA_DOWNLINERS_SCREEN],
  'root.fiatAgency': [N.FIAT_AGENCY_NAVIGATOR, S.FIAT_AGENCY_SCREEN],
  'root.notifications': [N.NOTIFICATIONS_NAVIGATOR, S.NOTIFICATIONS_SCREEN],
  'root.referral_program': [N.REFERRAL_PROGRAM_NAVIGATOR, S.REFERRAL_PROGRAM_SCREEN],
  'root.referral_program.referral_links_list': [N.REFERRAL_PROGRAM_NAVIGATOR, S.REFERRAL_LINKS_LIST],
  'root.referral_program.friends_and_earning_list': [N.REFERRAL_PROGRAM_NAVIGATOR, S.FRIENDS_AND_EARNING_LIST],
  'root.ammPositionDetails': [N.AMM_POSITION_NAVIGATOR, S.AMM_POSITION_DETAILS_SCREEN],
  'root.p2pBanking': [N.P2P_BANKING_NAVIGATOR, S.P2P_BANKING_SCREEN],
  'root.p2pBankingCreate': [N.P2P_BANKING_NAVIGATOR, S.P2P_BANKING_CREATE_SCREEN],
  'root.mlm': [N.MLM_NAVIGATOR, S.DASHBOARD_MLM_SCREEN],
  'root.mlmTrainingCourseDetail': [N.MLM_NAVIGATOR, S.MLM_TRAINING_COURSE_DETAIL_SCREEN],
  'root.mlmTrainingLessonDetail': [N.MLM_NAVIGATOR, S.MLM_TRAINING_LESSON_DETAIL_SCREEN],
  'root.mlmTrainingCongrats': [N.MLM_NAVIGATOR, S.MLM_TRAINING_CONGRATS],
  'root.mlmCreditProgramDetail': [N.MLM_NAVIGATOR, S.MLM_CREDIT_PROGRAM_DETAIL_SCREEN],
  'root.mlmCreditProgramSwap': [N.MLM_NAVIGATOR, S.MLM_CREDIT_PROGRAM_SWAP_SCREEN],
  'root.chatMessages': [N.MLM_NAVIGATOR, S.MLM_CHAT_SCREEN],
  'root.dashboard': [N.DASHBOARD_NAVIGATOR, S.DASHBOARD_SCREEN],
  'root.dashboard.escrow.trades': [N.DASHBOARD_NAVIGATOR, S.DASHBOARD_P2P_EXCHANGE_SCREEN],
  'root.dashboard.escrow.offers': [N.DASHBOARD_NAVIGATOR, S.DASHBOARD_P2P_EXCHANGE_SCREEN],
  'root.dashboard.escrow.following_trades': [N.DASHBOARD_NAVIGATOR, S.DASHBOARD_P2P_EXCHANGE_SCREEN],
  'root.dashboard.investments': [N.DASHBOARD_NAVIGATOR, S.DASHBOARD_INVESTMENTS_SCREEN],
  'root.dashboard.frozenBalances': [N.DASHBOARD_NAVIGATOR, S.DASHBOARD_FROZEN_BALANCES_SCREEN],
  'root.dashboard.taskerMissions': [N.DASHBOARD_NAVIGATOR, S.DASHBOARD_TASKER_MISSIONS_SCREEN],
  'root.careers': [N.CAREERS_NAVIGATOR, S.CAREERS_SCREEN],
  'root.careerDetails': [N.CAREERS_NAVIGATOR, S.CAREER_DETAILS_SCREEN],
  'root.maintenance': [N.MAINTENANCE_NAVIGATOR, S.MAINTENANCE_SCREEN],
  'root.fees': [N.FEES_NAVIGATOR, S.FEES_SCREEN],
  'root.artuvo.projects': [N.LAUNCHPAD_NAVIGATOR, S.LAUNCHPAD_PROJECTS_SCREEN],
  'root.artuvo.project': [N.LAUNCHPAD_NAVIGATOR, S.LAUNCHPAD_PROJECT_DETAILS_SCREEN],
  'root.artuvo.liveSupports': [N.LAUNCHPAD_NAVIGATOR, S.LIVE_SUPPORT_SCREEN],
  'root.gamehub.items': [N.GAMEHUB_NAVIGATOR, S.GAMEHUB_ITEMS_SCREEN],
  'root.gamehub.preview': [N.GAMEHUB_NAVIGATOR, S.GAMEHUB_ITEM_PREVIEW_SCREEN],
  'root.rewardCenter.items': [N.REWARD_CENTER_NAVIGATOR, S.REWARD_CENTER_ITEMS_SCREEN],
  'root.priceAlert': [N.PRICE_ALERT_NAVIGATOR, S.PRICE_ALERT_SCREEN],
  'root.introduceKovra': [N.KOVRA_NAVIGATOR, S.INTRODUCE_KOVRA_SCREEN],
  'root.lending': [N.LENDING_NAVIGATOR, S.LENDING_SCREEN],
  'root.lending.forms': [N.LENDING_NAVIGATOR, S.LENDING_FORM_SCREEN],
  'root.lending.transactions': [N.LENDING_NAVIGATOR, S.LENDING_TRANSACTIONS_SCREEN],
  'root.lending.my-assets': [N.LENDING_NAVIGATOR, S.LENDING_MY_ASSETS_SCREEN],
  'root.lending.transaction-detail': [N.LENDING_NAVIGATOR, S.LENDING_TRANSACTION_DETAIL_SCREEN],
  'root.fixedLending.form': [N.FIXED_LENDING_NAVIGATOR, S.FIXED_LENDING_FORM_SCREEN],
  'root.fixedLending.addCollateral': [N.FIXED_LENDING_NAVIGATOR, S.FIXED_LENDING_ADD_COLLATERAL_SCREEN],
  'root.qrcode': [N.QR_CODE_NAVIGATOR, S.QR_CODE_SCREEN],
  'root.currencies.details': [N.CURRENCY_DETAILS_NAVIGATOR, S.CURRENCY_DETAILS_SCREEN],
  'root.depositCoinDetails': [N.COIN_DEPOSIT_DETAILS_NAVIGATOR, S.COIN_DEPOSIT_DETAILS_SCREEN],
  'root.spinWheel.home': [N.SPIN_WHEEL_NAVIGATOR, S.SPIN_WHEEL_MAIN_SCREEN],
  'root.gameInApp.home': [N.GAME_IN_APP_NAVIGATOR, S.GAME_IN_APP_SCREEN],
  'root.globalSearch': [N.GLOBAL_SEARCH_NAVIGATOR, S.GLOBAL_SEARCH_SCREEN],
  'root.chart': [N.CHART_NAVIGATOR, S.CHART_SCREEN],
  'root.tradePromoted': [N.TRADE_EARN_NAVIGATOR, S.TRADE_SCREEN],
  'root.earnPromoted': [N.TRADE_EARN_NAVIGATOR, S.EARN_SCREEN],
  'root.appAuthorize': [N.APP_AUTHORIZE_NAVIGATOR, S.VANTORIX_APP_AUTHORIZE_SCREEN],
  'root.rateOurApp': [N.RATE_OUR_APP_NAVIGATOR, S.RATE_OUR_APP_SCREEN],
  'root.vantorixExpress.home': [N.VANTORIX_EXPRESS_NAVIGATOR, S.VANTORIX_EXPRESS_HOME_SCREEN],
  'root.vantorixExpress.detail': [N.VANTORIX_EXPRESS_NAVIGATOR, S.VANTORIX_EXPRESS_DETAIL_SCREEN],
  'root.vantorixExpress.history': [N.VANTORIX_EXPRESS_NAVIGATOR, S.VANTORIX_EXPRESS_HISTORY_SCREEN],
  'root.fiatPartnerNetworkView': [N.FIAT_PARTNER_NETWORK_NAVIGATOR, S.FIAT_PARTNER_NETWORK_SCREEN],
};

/**
 * Shared by the 'pool' landing and by root.pool, where it also serves pool groups that have no
 * line in pools.
 */
const poolList: Place = [N.AMM_POSITION_NAVIGATOR, S.AMM_POOL_SCREEN];

/** The front doors of areas that have their own place on the phone. */
const landings: Record<string, Place> = {
  home: [N.MAIN_TAB_NAVIGATOR, S.HOME_SCREEN],
  swap: [N.MAIN_TAB_NAVIGATOR, S.SWAP_SCREEN],
  transfer: [N.TRANSFER_NAVIGATOR, S.TRANSFER_SCREEN],
  kovra: [N.KOVRA_NAVIGATOR, S.KOVRA_SCREEN],
  'fiat-agency': [N.FIAT_AGENCY_NAVIGATOR, S.FIAT_AGENCY_SCREEN],
  lending: [N.LENDING_NAVIGATOR, S.LENDING_SCREEN],
  'fixed-lending': [N.FIXED_LENDING_NAVIGATOR, S.FIXED_LENDING_FORM_SCREEN],
  pool: poolList,
  'quick-buy-sell': [N.VANTORIX_EXPRESS_NAVIGATOR, S.VANTORIX_EXPRESS_HOME_SCREEN],
};

/**
 * Keyed by payload.poolGroup, not by state. A new group needs a line here, or it opens the pool
 * list.
 */
const pools: Record<string, Place> = {
  'amm-position-create': [N.AMM_POSITION_NAVIGATOR, S.AMM_POSITION_CREATE_SCREEN],
  'amm-position-history': [N.AMM_POSITION_NAVIGATOR, S.AMM_POSITION_HISTORY_SCREEN],
};

/**
 * The common fallback for unlisted states, unlisted landings and absent tabs. Its screen is not
 * among the beginnings, so falling back asks for no reset.
 */
const everythingElse: Place = [N.TRADE_NAVIGATOR, S.ROUTER_SCREEN];

/** The address of a coin lies above the wallets, as everything that one opens to do one thing. */
function isCoinDeposit({ type, payload, meta }: RouterAction) {
  // The query is spread last, so it wins over a payload field of the same name. Without meta, the
  // payload alone counts.
  const { action, currency } = { ...payload, ...meta?.query };
  // All three conditions must hold. A wallets route with action "deposit" and a coin is a coin
  // deposit; the same route with a fiat currency, or without the action, stays on the wallets tab.
  return type === 'root.dashboard.wallets' && action === 'deposit' && !isFiatCurrency(String(currency));
}

/**
 * Tries the cases from the most particular to the most general, and the first that fits wins. A
 * case that depends on the payload must stand before the table lookup if its state also has a line
 * in places, since that lookup returns for every state but root.landing.
 */
function placeOf(action: RouterAction): Place {
  const { type, payload } = action;
  // Comes before any look at the type: an action with a tradeRef opens the live trade, whatever
  // its state.
  if (payload.tradeRef) return [N.TRADE_LIVE_CHAT_NAVIGATOR, S.TRADE_LIVE_CHART_V2_SCREEN];
  // Any other value of viewMoreResults goes on to the table, which gives root.globalSearch its
  // ordinary search screen.
  if (type === 'root.globalSearch' && payload.viewMoreResults === 'post')
    return [N.GLOBAL_SEARCH_NAVIGATOR, S.GLOBAL_SEARCH_POSTS_RESULT_SCREEN];
  // Has to precede the table, where root.dashboard.wallets would lead to the wallets tab.
  if (isCoinDeposit(action)) return everythingElse;
  // root.pool has no line in places, so without this step it would end on the general screen. A
  // missing poolGroup becomes the text "undefined", matches no key and gives the pool list.
  if (type === 'root.pool') return pools[String(payload.poolGroup)] ?? poolList;
  // Only the credits group is taken out here; root.mlm with another group or none gets its
  // dashboard from the table.
  if (type === 'root.mlm' && payload.group === 'credits') return [N.MLM_NAVIGATOR, S.MLM_CREDIT_PROGRAM_SCREEN];
  // From here on the state is root.landing, and the payload alone decides.
  if (type !== 'root.landing') return places[type] ?? everythingElse;
  // Looks for the words anywhere in the type, so a longer type that contains them fits too. A
  // missing type becomes the text "undefined" and does not fit.
  if (String(payload.type).includes('gift-card')) return [N.GIFT_CARD_NAVIGATOR, S.GIFT_CARD_SCREEN];
  // Only a null or undefined mode becomes 'home'; an empty string is kept as it is.
  const wanted = String(payload.mode ?? 'home');
  // Asked before isOpenArea, so a mode with a P2P market goes to the P2P landing without that
  // check.
  if (hasP2pMarket(wanted)) return [N.MAIN_TAB_NAVIGATOR, S.P2P_LANDING_SCREEN];
  // An area that is not open is shown as home. The state is read at the moment of the call, so the
  // answer follows the store.
  const mode = isOpenArea(wanted, getState()) ? wanted : 'home';
  // An open area without a line in landings is still shown, by the general screen.
  return landings[mode] ?? everythingElse;
}

/** The first screens of these stacks: whoever comes to them anew starts there, without what was opened before. */
const beginnings: ScreenName[] = [
  S.DASHBOARD_SCREEN,
  S.NOTIFICATIONS_SCREEN,
  S.REFERRAL_PROGRAM_SCREEN,
  S.KOVRA_SCREEN,
  S.LENDING_SCREEN,
  S.FIXED_LENDING_FORM_SCREEN,
  S.GAMEHUB_ITEMS_SCREEN,
  S.LAUNCHPAD_PROJECTS_SCREEN,
  S.DASHBOARD_MLM_SCREEN,
  S.MAINTENANCE_SCREEN,
];

/** Which navigator and which screen show a route on the phone, and what the screen is given. */
export function screenMapper(action: RouterAction) {
  // Still a wish: the tab may be absent at the moment, and the p2p group may move it to another
  // navigator.
  const wanted = placeOf(action);
  // Only places in the main tab navigator can be missing. If tabs() does not list SWAP_SCREEN,
  // root.swapForm moves to ROUTER_SCREEN in TRADE_NAVIGATOR instead of naming a tab that is not
  // there.
  const isMissingTab = wanted[0] === N.MAIN_TAB_NAVIGATOR && !tabs().some(({ screen }) => screen === wanted[1]);
  const [place, screenName] = isMissingTab ? everythingElse : wanted;
  // The p2p group overrides the navigator found so far, also the fallback for an absent tab.
  const navigatorName = action.payload.group === 'p2p' ? N.P2P_NAVIGATOR : place;
  // When the p2p group replaced the navigator, the screen must change with it: root.tradeCreate
  // with group 'p2p' gives P2P_NAVIGATOR and ROUTER_SCREEN, not TRADE_CREATE_SCREEN.
  return {
    navigatorName,
    screenName: navigatorName === place ? screenName : S.ROUTER_SCREEN,
    navigateScreen: navigatorName,
    needReset: beginnings.includes(screenName),
    payloadParams: payloadParams(action),
  };
}
