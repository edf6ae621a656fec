import type { RouteAction } from '@/core/location/records';
import { getMobileTabBarItems } from '@/navigation/menus/tabBarItems';
import { isBuilt } from '../../router/pages';
import { ScreenName } from '../names';

export interface Tab {
  screen: ScreenName;
  icon: string;
  text: string;
  to: RouteAction;
}

const screens = {
  home: ScreenName.HOME_SCREEN,
  market: ScreenName.P2P_LANDING_SCREEN,
  swap: ScreenName.SWAP_SCREEN,
  wallets: ScreenName.WALLETS_SCREEN,
  account: ScreenName.ACCOUNT_SCREEN,
};

/** The main places that can be opened. The market is always there: it also says when it has no page. */
export const tabs = (): Tab[] =>
  getMobileTabBarItems()
    .filter(({ name, sref, srefPayload }) => name === 'market' || isBuilt(sref, srefPayload))
    .map(({ name, icon, text, sref, srefPayload }) => ({
      screen: screens[name],
      icon,
      text,
      to: { type: sref, payload: srefPayload },
    }));
