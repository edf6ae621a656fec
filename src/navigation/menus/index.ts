/** The menus of the exchange: which entries somebody sees, for the app, the website and the shell around it. */
export { burgerMenuDecorator, burgerMenuSlice, toggleBurgerMenu } from './burgerMenu';
export { getDomainWithCurrentModeAndCountry } from './getDomainWithCurrentModeAndCountry';
export { getMenuItems } from './getMenuItems';
export { LoginRegisterButtonContainer } from './LoginRegisterButton';
export { getMobileMenuInfo } from './menuInfo';
export { canViewMissionOffers, taskerMissionsDashboardMenuItem } from './missions';
export { processMenuItemsForNative } from './processMenuItemsForNative';
export type { MenuInfo, MenuItem, MenuTarget, TabBarItem } from './records';
export { leadsSomewhere, shownItems } from './shownItems';
export { getMobileTabBarItems } from './tabBarItems';
