import { getServerEnvFromStore, isPublishedFeature } from '@/core/env';
import type { RouteAction } from '@/core/location/records';
import { buildMenu, type MenuInputs } from '../../menus/buildMenu';
import { addMenuBuyNfts, addMenuInvest, addMenuMiningKovra } from '../../menus/entries';
import { isArtuvoProjectsFeatureEnabled } from '../../menus/isArtuvoProjectsFeatureEnabled';
import { addEarnMenuItems } from './earn';
import { addMenuBuyCrypto, addMenuForum, addMenuGiftCard, addNewTradeMenuItems } from './products';

interface HeaderInputs extends MenuInputs {
  /** Where one buys coins in this country. */
  mainFeature?: RouteAction;
}

/**
 * The whole menu of the website's header, in wide and in narrow windows. `shownItems` says what of it is drawn where;
 * the pieces of the header find theirs by name.
 */
export const getMenuItems = ({ mainFeature, ...given }: HeaderInputs) =>
  buildMenu(given, items => {
    const { lastSelectedCoin, currentUser } = given;
    if (mainFeature) addMenuBuyCrypto(items, mainFeature);
    addNewTradeMenuItems(items, lastSelectedCoin);
    if (isArtuvoProjectsFeatureEnabled) addMenuBuyNfts(items);
    if (!getServerEnvFromStore('disable_altcoin_investment')) addMenuInvest(items);
    if (isPublishedFeature('gift_card', currentUser)) addMenuGiftCard(items, currentUser);
    else addMenuForum(items);
    addMenuMiningKovra(items);
    addEarnMenuItems(items, currentUser);
  });
