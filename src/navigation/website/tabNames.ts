import type { StateParams } from '@/core/location/records';
import { translate } from '@/i18n';
import type { RouteState } from '../routes';

/** What the browser's tab calls a page whose heading is no name, or the same on all its neighbours. */
export const tabNames: Partial<Record<RouteState, (params: StateParams) => string>> = {
  'root.profile': ({ username }) => String(username),
  'root.dashboard.escrow.offers': () => translate('tab_offers'),
  'root.chart': () => translate('panel_chart'),
  'root.coin-info': () => translate('wallet_all_coins'),
};
