/*
 * Declares the stacks around a user's funds as data: each navigator hands `featureStack` its list
 * of screens. Titles come as a text key, as a function that builds the words, or through `options`
 * that read the currency from the open route.
 */
import { getServerEnvFromStore } from '@/core/env';
import { translate } from '@/i18n';
import { later } from '@/ui/shared/later';
import { ScreenName as S } from '../names';
import type { RouteProps } from '../screens/records';
import { featureStack } from './featureStack';
import { onGray } from './stackOptions';

/** The fiat agents' pages are named for the country's token. */
const fiatAgency = () =>
  translate('fiat_agency', { currency: (getServerEnvFromStore('fiat_token_name') ?? '').toUpperCase() });
/**
 * The currency comes from the matched address inside the params. Without params, a match or a
 * currency the title is empty, not "UNDEFINED"; `btc` gives `BTC`.
 */
const currencyOf = ({ route }: Pick<RouteProps, 'route'>) =>
  String(route.params?.match?.params.currency ?? '').toUpperCase();

export const DashboardNavigator = featureStack({
  options: onGray,
  screens: [
    { name: S.DASHBOARD_SCREEN, title: 'dashboard_overall' },
    {
      name: S.DASHBOARD_P2P_EXCHANGE_SCREEN,
      title: 'dashboard_p2pexchange',
      locationType: 'root.dashboard.escrow.trades',
      pullToRefresh: true,
    },
    { name: S.DASHBOARD_INVESTMENTS_SCREEN, title: 'dashboard_investments' },
    { name: S.DASHBOARD_FROZEN_BALANCES_SCREEN, title: 'frozen_balances' },
    { name: S.DASHBOARD_TASKER_MISSIONS_SCREEN, title: 'dashboard_freelancer' },
  ],
});

/**
 * The title depends on which currency is open, so `options` is a function of the route and not a
 * fixed text key.
 */
export const CurrencyDetailsNavigator = featureStack({
  screens: [{ name: S.CURRENCY_DETAILS_SCREEN, pullToRefresh: true, options: given => ({ title: currencyOf(given) }) }],
});

export const CoinDepositDetailsNavigator = featureStack({
  screens: [
    {
      name: S.COIN_DEPOSIT_DETAILS_SCREEN,
      pullToRefresh: true,
      options: given => ({ title: currencyOf(given) }),
    },
  ],
});

export const TransferNavigator = featureStack({
  screens: [{ name: S.TRANSFER_SCREEN, title: 'fund_cooperate', hasBottomTab: true }],
});

/**
 * The title is the function itself. Calling it here would read the token's name and the words
 * once, while the file loads, and keep that result.
 */
export const FiatAgencyNavigator = featureStack({
  screens: [{ name: S.FIAT_AGENCY_SCREEN, title: fiatAgency, hasBottomTab: true }],
});

/**
 * The screen's import stands inside the function, so loading this file does not load the screen's
 * code with it.
 */
export const FiatPartnerNetworkNavigator = featureStack({
  screens: [
    {
      name: S.FIAT_PARTNER_NETWORK_SCREEN,
      title: fiatAgency,
      hasBottomTab: true,
      component: later(async () => (await import('../screens/FiatPartnerNetworkScreen')).FiatPartnerNetworkScreen),
    },
  ],
});

export const P2PBankingNavigator = featureStack({
  screens: [
    { name: S.P2P_BANKING_SCREEN, title: 'p2p_banking_title', pullToRefresh: true },
    { name: S.P2P_BANKING_CREATE_SCREEN, title: 'p2p_banking_add_bank_account_title' },
  ],
});
