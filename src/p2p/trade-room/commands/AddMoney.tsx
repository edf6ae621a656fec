import { useStateGo } from '@/core/app-state';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { Button } from '@/ui/kit/Button';
import type { TradeWithRole } from '../records';

const deposit = 'root.fiatDepositCreationWithAmount';

/** Leads a buyer who pays from the wallet to the deposit that is missing. */
export function AddMoney({ tradeWithRole: { trade } }: { tradeWithRole: TradeWithRole }) {
  const stateGo = useStateGo();
  if (!isBuilt(deposit)) return null;
  const payload = { currency: trade.fiat_currency.toLowerCase(), amount: trade.fiat_amount };
  return <Button fullWidth title={translate('trade_add_money')} onPress={() => stateGo({ type: deposit, payload })} />;
}
