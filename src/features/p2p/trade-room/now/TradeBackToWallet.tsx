import { useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { selectUserP2PV2Enabled } from '@/core/session';
import { translate } from '@/i18n';
import { VButton } from '@/ui/classic/VButton';
import { Button } from '@/ui/kit/Button';
import { useNextTrade } from './NextTrade';

interface Props {
  /** The investment that the coin was bought for. */
  investmentRef?: string | null;
}

/** On the ground of a trade, light buttons would be none. */
const WHITE = { type: 'light', backgroundColor: 'white' } as const;

/** The way from a finished trade to what came of it. */
export function TradeBackToWallet({ investmentRef: ref }: Props) {
  const stateGo = useStateGo();
  const isNewer = useSelector(selectUserP2PV2Enabled);
  const hasNextTrade = useNextTrade() !== undefined;
  const title = translate(ref ? 'back_to_your_investment' : 'view_your_balance');
  const open = () =>
    stateGo(
      ref ? { type: 'root.investmentDetails', payload: { ref, mode: 'invest' } } : { type: 'root.dashboard.wallets' },
    );
  return isNewer ? (
    <Button size="large" {...(hasNextTrade && WHITE)} fullWidth title={title} onPress={open} />
  ) : (
    <VButton variant="primary" onClick={open}>
      {title}
    </VButton>
  );
}
