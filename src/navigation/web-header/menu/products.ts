/*
 * Adds the buy, trade, forum and gift card entries to a list that the caller owns. Every function
 * here pushes onto that list, so the order of the calls becomes the order of the menu. Trade and
 * forum first fill a list of their own and then hang it below one category. Settings are read from
 * the store at the moment of the call.
 */
import { displayCurrency } from '@/core/amounts';
import { getServerEnvFromStore } from '@/core/env';
import type { RouteAction } from '@/core/location/records';
import type { CurrentUserRecord } from '@/core/session/records';
import { translate } from '@/i18n';
import { addMenuInvest, addMenuSwapPage, addMenuVantorixBlog, addMenuVantorixNews } from '../../menus/entries';
import { entry } from '../../menus/entry';
import type { MenuItem } from '../../menus/records';

/**
 * Of the payload only mode is carried over; without a payload it is undefined.
 */
export const addMenuBuyCrypto = (items: MenuItem[], { type, payload }: RouteAction) =>
  items.push({
    name: 'coin',
    sref: type,
    srefPayload: { mode: payload?.mode },
    text: translate('buy_crypto'),
    mobileWebIcon: 'double-circle',
    fiat: displayCurrency(getServerEnvFromStore('current_currency', '')),
  });

/** The ways to trade, also those that stand beside this heading already. */
export function addNewTradeMenuItems(items: MenuItem[], mode = 'btc') {
  const trade: MenuItem[] = [];
  if (getServerEnvFromStore('swap_landing_published')) addMenuSwapPage(trade);
  if (!getServerEnvFromStore('disable_altcoin_investment')) addMenuInvest(trade);
  // Shared by the heading and its coin entry, so both lead to the same page and mode.
  const market = { sref: 'root.landing', srefPayload: { mode } };
  // Pushed without a condition, so the category is never empty: with swap unpublished and
  // investment disabled, coin alone remains.
  trade.push({ name: 'coin', ...market, text: translate('tab_market'), mobileWebIcon: 'circle-chain' });
  items.push({ name: 'trade', isCategory: true, ...market, text: translate('trade'), items: trade });
}

export function addMenuForum(items: MenuItem[]) {
  const forum: MenuItem[] = [];
  addMenuVantorixNews(forum);
  addMenuVantorixBlog(forum);
  items.push({
    name: 'forum',
    isCategory: true,
    text: translate('forum'),
    sref: 'root.forum',
    srefPayload: { mode: 'forum' },
    mobileWebIcon: 'forum',
    items: forum,
  });
}

/**
 * Without a user the type is 'gift-card', the same as for a user who does not have p2p_v2_enabled.
 */
export const addMenuGiftCard = (items: MenuItem[], user?: CurrentUserRecord) =>
  items.push({
    ...entry('gift-card', 'tab-icon-gift-card-gray', translate('gift_card'), 'root.landing', {
      mode: 'btc',
      type: user?.p2p_v2_enabled ? 'buy-via-gift-card' : 'gift-card',
    }),
    isNew: true,
  });
