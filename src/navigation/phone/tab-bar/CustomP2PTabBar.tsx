/*
 * Draws the tab bar of the P2P area. The list of places is made anew at each render, a press hands
 * the place's action to `stateGo`, and the tab whose action type equals `current` is marked.
 */
import { getCurrentCoin } from '@/core/amounts/coins';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { isBuilt } from '../../router/pages';
import { inP2p } from './inP2p';
import { TabBar, TabBarItem } from './TabBar';

/**
 * A function, because the coin, the words and the built pages are read at the time of drawing.
 * Places without a built page drop out. The types must differ, as they serve as keys and mark the
 * current tab.
 */
const places = () =>
  [
    { icon: 'p2p', text: translate('tab_market'), to: { type: 'root.landing', payload: { mode: getCurrentCoin() } } },
    {
      icon: 'history',
      text: translate('tab_trades'),
      to: inP2p('root.dashboard.escrow.trades', { tradeStatus: 'active' }),
    },
    { icon: 'list', text: translate('tab_offers'), to: inP2p('root.dashboard.escrow.offers') },
    { icon: 'plus', text: translate('offer_create_new_offer'), to: inP2p('root.offerCreate') },
  ].filter(({ to }) => isBuilt(to.type, to.payload));

/** The places of somebody who trades with others. */
export function CustomP2PTabBar({ current }: { current?: string }) {
  const stateGo = useStateGo();
  return (
    <TabBar>
      {places().map(({ icon, text, to }) => (
        <TabBarItem key={to.type} icon={icon} text={text} isCurrent={to.type === current} onPress={() => stateGo(to)} />
      ))}
    </TabBar>
  );
}
