import { useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { selectActiveTradesCount } from '@/core/session';
import { beforeValue, translate } from '@/i18n';
import { Badge } from '@/ui/classic/Badge';
import { Icon } from '@/ui/kit/Icon';
import { useRouteLocation } from '../../location/hooks';
import { HeaderButton } from './HeaderButton';

/** Somebody may have to pay in time, whatever they look at: it leads to the open trades as long as there are any. */
export function TopTradesButton() {
  const stateGo = useStateGo();
  const count = useSelector(selectActiveTradesCount);
  const { type } = useRouteLocation();
  const isThere = type === TRADES || (type === 'root.trade' && count === 1);
  if (count === 0 || isThere) return null;
  return (
    <HeaderButton
      testID="top-trades-button"
      label={`${beforeValue(translate('tab_trades'))}${count}`}
      onPress={() => stateGo({ type: TRADES, payload: { tradeStatus: 'active' } })}
    >
      <Badge size="sm" variant="danger" value={count}>
        <Icon name="history" size={24} color="white" />
      </Badge>
    </HeaderButton>
  );
}

const TRADES = 'root.dashboard.escrow.trades';
