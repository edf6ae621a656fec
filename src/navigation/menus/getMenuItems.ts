import { getServerEnvFromStore } from '@/core/env';
import { buildMenu, type MenuInputs } from './buildMenu';
import { addEarnMenuItems } from './earnEntries';
import * as add from './entries';
import { isArtuvoProjectsFeatureEnabled } from './isArtuvoProjectsFeatureEnabled';

/**
 * The whole menu of the exchange in the app and in the shell around the website. Whoever draws it leaves out what
 * `excludes` its target, and pages that do not exist yet.
 */
export const getMenuItems = (given: MenuInputs) =>
  buildMenu(given, items => {
    const { lastSelectedCoin, currentUser, isP2PExchangeHidden, isVantorixExpressEnabled } = given;
    if (!isP2PExchangeHidden) add.addMenuP2PTrading(items, lastSelectedCoin);
    if (isVantorixExpressEnabled) add.addMenuVantorixExpress(items);
    if (isArtuvoProjectsFeatureEnabled) add.addMenuBuyNfts(items);
    if (!getServerEnvFromStore('disable_altcoin_investment')) add.addMenuInvest(items);
    add.addMenuVantorixNews(items);
    add.addMenuVantorixBlog(items);
    add.addMenuMiningKovra(items);
    addEarnMenuItems(items, currentUser);
  });
