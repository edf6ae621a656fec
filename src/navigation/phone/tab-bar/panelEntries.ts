import { getServerEnvFromStore } from '@/core/env';
import type { RouteAction } from '@/core/location/records';
import type { TextKey } from '@/i18n/words';
import { isBuilt } from '../../router/pages';
import { inP2p } from './inP2p';

interface PanelEntry {
  icon: string;
  textKey: TextKey;
  to: RouteAction;
  /** Where the user's running trades are. */
  isAboutTrades?: boolean;
}

/** What one needs often and has no tab. */
const all: PanelEntry[] = [
  {
    icon: 'history',
    textKey: 'tab_trades',
    to: inP2p('root.dashboard.escrow.trades', { tradeStatus: 'active' }),
    isAboutTrades: true,
  },
  { icon: 'list', textKey: 'tab_offers', to: inP2p('root.dashboard.escrow.offers') },
  { icon: 'plus', textKey: 'panel_new_offer', to: inP2p('root.offerCreate') },
  { icon: 'qrcode', textKey: 'panel_qr_code', to: { type: 'root.qrcode' } },
  { icon: 'chart', textKey: 'panel_chart', to: { type: 'root.chart' } },
  { icon: 'bell', textKey: 'price_alert', to: { type: 'root.priceAlert' } },
  { icon: 'gift', textKey: 'panel_invite', to: { type: 'root.referral_program' } },
  { icon: 'kyc', textKey: 'panel_verify', to: { type: 'root.kyc' } },
];

/** Those that exist. A country of wholesale has no programme to invite to. */
export const panelEntries = () =>
  all.filter(
    ({ textKey, to }) =>
      isBuilt(to.type, to.payload) && !(textKey === 'panel_invite' && getServerEnvFromStore('wholesale')),
  );
