import type { ComponentType } from 'react';
import { NavigatorName as N, type NavigatorName } from '../names';
import type { RouteProps } from '../screens/records';
import * as community from './community';
import { GiftCardNavigator } from './GiftCardNavigator';
import * as invest from './invest';
import * as shell from './shell';
import * as trading from './trading';
import * as wallet from './wallet';

/** What lies above the tabs, in the order of the root navigator. */
export const stacks: Record<Exclude<NavigatorName, 'MAIN_TAB_NAVIGATOR'>, ComponentType<RouteProps>> = {
  [N.LOGIN_NAVIGATOR]: shell.LoginNavigator,
  [N.TRADE_NAVIGATOR]: trading.TradeNavigator,
  [N.P2P_NAVIGATOR]: trading.P2pNavigator,
  [N.MENU_NAVIGATOR]: shell.MenuNavigator,
  [N.BROWSER_NAVIGATOR]: shell.BrowserNavigator,
  [N.GAMEHUB_NAVIGATOR]: community.GamehubNavigator,
  [N.SPIN_WHEEL_NAVIGATOR]: community.SpinWheelNavigator,
  [N.GAME_IN_APP_NAVIGATOR]: community.GameInAppNavigator,
  [N.INVESTMENT_NAVIGATOR]: invest.InvestmentNavigator,
  [N.SWAP_HISTORY_NAVIGATOR]: trading.SwapHistoryNavigator,
  [N.KOVRA_NAVIGATOR]: invest.KovraNavigator,
  [N.FIAT_AGENCY_NAVIGATOR]: wallet.FiatAgencyNavigator,
  [N.NOTIFICATIONS_NAVIGATOR]: shell.NotificationsNavigator,
  [N.REFERRAL_PROGRAM_NAVIGATOR]: community.ReferralProgramNavigator,
  [N.AMM_POSITION_NAVIGATOR]: trading.AmmPositionNavigator,
  [N.P2P_BANKING_NAVIGATOR]: wallet.P2PBankingNavigator,
  [N.MLM_NAVIGATOR]: community.MlmNavigator,
  [N.DASHBOARD_NAVIGATOR]: wallet.DashboardNavigator,
  [N.CAREERS_NAVIGATOR]: shell.CareersNavigator,
  [N.MAINTENANCE_NAVIGATOR]: shell.MaintenanceNavigator,
  [N.FEES_NAVIGATOR]: shell.FeesNavigator,
  [N.LAUNCHPAD_NAVIGATOR]: invest.LaunchpadNavigator,
  [N.REWARD_CENTER_NAVIGATOR]: community.RewardCenterNavigator,
  [N.PRICE_ALERT_NAVIGATOR]: trading.PriceAlertNavigator,
  [N.LENDING_NAVIGATOR]: invest.LendingNavigator,
  [N.QR_CODE_NAVIGATOR]: shell.QrCodeNavigator,
  [N.CURRENCY_DETAILS_NAVIGATOR]: wallet.CurrencyDetailsNavigator,
  [N.COIN_DEPOSIT_DETAILS_NAVIGATOR]: wallet.CoinDepositDetailsNavigator,
  [N.GLOBAL_SEARCH_NAVIGATOR]: shell.GlobalSearchNavigator,
  [N.CHART_NAVIGATOR]: trading.ChartNavigator,
  [N.TRADE_EARN_NAVIGATOR]: trading.TradeEarnNavigator,
  [N.FIXED_LENDING_NAVIGATOR]: invest.FixedLendingNavigator,
  [N.TRADE_LIVE_CHAT_NAVIGATOR]: trading.TradeLiveChatNavigator,
  [N.APP_AUTHORIZE_NAVIGATOR]: shell.AppAuthorizeNavigator,
  [N.RATE_OUR_APP_NAVIGATOR]: shell.RateOurAppNavigator,
  [N.FIAT_PARTNER_NETWORK_NAVIGATOR]: wallet.FiatPartnerNetworkNavigator,
  [N.TRANSFER_NAVIGATOR]: wallet.TransferNavigator,
  [N.GIFT_CARD_NAVIGATOR]: GiftCardNavigator,
  [N.VANTORIX_EXPRESS_NAVIGATOR]: trading.VantorixExpressNavigator,
};
