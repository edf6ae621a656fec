/*
 * Shows a button that opens the wallets on the dashboard. People with the newer P2P version get
 * the newer button, others the older one; title and destination are the same for both.
 */
import { useSelector } from 'react-redux';
import { useStateGo } from '@/core/app-state';
import { selectUserP2PV2Enabled } from '@/core/session';
import { translate } from '@/i18n';
import { VButton } from '@/ui/components/VButton';
import { Button } from '@/ui/kit/Button';

/** The way from a finished trade to what came of it. */
export function TradeBackToWallet() {
  const stateGo = useStateGo();
  const isNewer = useSelector(selectUserP2PV2Enabled);
  const title = translate('view_your_balance');
  const open = () => stateGo({ type: 'root.dashboard.wallets' });
  return isNewer ? (
    <Button size="large" fullWidth title={title} onPress={open} />
  ) : (
    <VButton variant="primary" onClick={open}>
      {title}
    </VButton>
  );
}
