/*
 * Shows the number of active trades as a badge that links to the list of them, and shows nothing
 * while there are none. The count comes from the session's state, so the badge comes and goes with
 * it.
 */
import { Pressable } from 'react-native';
import { useSelector } from 'react-redux';
import { usePageLink } from '@/core/location/pageLink';
import { selectActiveTradesCount } from '@/core/session';
import { beforeValue, translate } from '@/i18n';
import { touchTarget } from '@/ui/base/touchTarget';
import { CounterBadge } from './CounterBadge';

/**
 * The same target as the first row of the mobile menu's history: active trades only.
 */
const openTrades = { type: 'root.dashboard.escrow.trades', payload: { tradeStatus: 'active' } };

/** Somebody may have to pay in time, whatever page they look at. */
export function ActiveTradesCounter({ onBtnClick }: { onBtnClick?: () => void }) {
  const count = useSelector(selectActiveTradesCount);
  const link = usePageLink(openTrades, onBtnClick);
  // Stands below both hooks, because the count can move between 0 and more from one draw to the
  // next and React needs the hooks to run each time.
  if (count <= 0) return null;
  return (
    <Pressable
      {...link}
      testID="active-trades-counter"
      accessibilityLabel={`${beforeValue(translate('tab_trades'))}${count}`}
      style={touchTarget(20)}
    >
      <CounterBadge variant="info" icon="clock" count={count} />
    </Pressable>
  );
}
