/*
 * Builds the stacks for investments, lending, the KOVRA pages and the launchpad. Each one opens at
 * the first screen in its list, since none names another, so moving an entry to the top changes
 * where the feature starts. Flags such as pullToRefresh and hasBottomTab are not read here; they
 * reach the page as params of its route.
 */
import { ScreenName as S } from '../names';
import { LaunchpadScreen } from '../screens/pageScreens';
import { featureStack } from './featureStack';
import { onGray } from './stackOptions';

export const InvestmentNavigator = featureStack({
  screens: [
    { name: S.INVESTMENT_CREATE_SCREEN, title: 'create_investment_title' },
    { name: S.INVESTMENT_CREATE_PROCEED_SCREEN, title: 'create_investment_proceed_title' },
    { name: S.INVESTMENT_DETAILS_SCREEN, title: 'main_title_investment_details' },
  ],
});

/**
 * All the screens share the gray ground, as onGray is given for the stack and not screen by
 * screen.
 */
export const LendingNavigator = featureStack({
  options: onGray,
  screens: [
    { name: S.LENDING_SCREEN, title: 'lending_overview', pullToRefresh: true, hasBottomTab: true },
    {
      name: S.LENDING_TRANSACTIONS_SCREEN,
      title: 'lending_transaction_page_title',
      pullToRefresh: true,
      hasBottomTab: true,
    },
    { name: S.LENDING_FORM_SCREEN, title: 'lending_request', hasBottomTab: true },
    { name: S.LENDING_MY_ASSETS_SCREEN, title: 'my_assets', pullToRefresh: true, hasBottomTab: true },
    {
      name: S.LENDING_TRANSACTION_DETAIL_SCREEN,
      title: 'lending_transaction_detail_title',
      hasBottomTab: true,
    },
  ],
});

/**
 * The form comes first and so is the way in; adding collateral is reached from within the stack or
 * by name.
 */
export const FixedLendingNavigator = featureStack({
  options: onGray,
  screens: [
    { name: S.FIXED_LENDING_FORM_SCREEN, title: 'fixed_lending', pullToRefresh: true, hasBottomTab: true },
    {
      name: S.FIXED_LENDING_ADD_COLLATERAL_SCREEN,
      title: 'fixed_lending_add_collateral',
      pullToRefresh: true,
      hasBottomTab: true,
    },
  ],
});

export const KovraNavigator = featureStack({
  screens: [
    { name: S.KOVRA_SCREEN, title: 'KOVRA', hasBottomTab: true },
    { name: S.KOVRA_WHITEPAPER_SCREEN, title: 'KOVRA Whitepaper', hasBottomTab: true },
    { name: S.INTRODUCE_KOVRA_SCREEN, title: 'KOVRA', hasBottomTab: true },
    { name: S.KOVRA_DOWNLINERS_SCREEN, title: 'kovra_downliners', hasBottomTab: true },
  ],
});

/**
 * Only the project list has its own component. The other two are drawn by RouterScreen and switch
 * without animation.
 */
export const LaunchpadNavigator = featureStack({
  screens: [
    {
      name: S.LAUNCHPAD_PROJECTS_SCREEN,
      title: 'Lauchpad',
      component: LaunchpadScreen,
      locationType: 'root.artuvo',
      pullToRefresh: true,
    },
    { name: S.LAUNCHPAD_PROJECT_DETAILS_SCREEN, title: 'artuvo_project', options: { animation: 'none' } },
    { name: S.LIVE_SUPPORT_SCREEN, title: 'artuvo_project', options: { animation: 'none' } },
  ],
});
