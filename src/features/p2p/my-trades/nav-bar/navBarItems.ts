import { translate } from '@/i18n';
import type { RouteAction } from '@/navigation';

/** One entry of the market's navigation bar. */
export interface NavBarEntry {
  id: string;
  title: string;
  icon: string;
  /** Stands there while the entry's page is open. */
  activeIcon?: string;
  isActive?: boolean;
  /** Where it leads; an entry without a page leads nowhere. */
  payload?: RouteAction;
  hide?: boolean;
}

const trades: RouteAction = { type: 'root.dashboard.escrow.trades', payload: { tradeStatus: 'active' } };
const offers: RouteAction = { type: 'root.dashboard.escrow.offers' };

export const getNavBarItems = ({ shouldHideInstruction = false } = {}): NavBarEntry[] => [
  { id: 'ads', title: translate('landing_advertisement'), icon: 'landing-ads', payload: offers },
  { id: 'history', title: translate('history_transactions'), icon: 'transaction-history-2', payload: trades },
  {
    id: 'instruction',
    title: translate('vantorix_express_instruction'),
    icon: 'help',
    hide: shouldHideInstruction,
  },
  { id: 'faq', title: 'FAQs', icon: 'add-comment', hide: true },
];

interface Reader {
  username?: string;
  /** The id of the entry whose page is open. */
  currentUrlActive?: string;
}

/** For everybody who sees the newest list of offers. */
export function getNavBarItemsVer2Point1({ username, currentUrlActive }: Reader): NavBarEntry[] {
  const item = (id: string, title: string, icon: [icon: string, activeIcon: string], payload: RouteAction) => ({
    ...{ id, title, icon: icon[0], activeIcon: icon[1], payload },
    isActive: currentUrlActive === id,
  });
  return [
    item('p2p_home', translate('home_p2p'), ['tab-icon-p2p-gray', 'tab-icon-p2p-active'], { type: 'root.landing' }),
    item('p2p_history', translate('history'), ['tab-icon-history', 'tab-icon-history-active'], trades),
    item('p2p_new_ad', translate('new_ad'), ['tab-icon-new-ad', 'tab-icon-new-ad-active'], {
      type: 'root.offerCreate',
    }),
    item('ads', translate('ads'), ['tab-icon-ads', 'tab-icon-ads-active'], offers),
    item('profile', translate('menu_profile'), ['tab-icon-profile', 'tab-icon-profile-active'], {
      type: username ? 'root.profile' : 'root.login',
      payload: { username },
    }),
  ];
}
