import { parseFloatAmount, toLowerCase } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { isDepositClosed } from '../model';
import { useMissingMoney } from '../now/useMissingMoney';
import { useFreshOpenTrades } from '../open-trades/slice';
import type { TradeWithRole } from '../records';

/** Leads to a deposit of what the reader's wallet lacks for the trade. The trade goes on by itself then. */
export function AddMoney({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const { fiat_amount, fiat_currency } = tradeWithRole.trade;
  const stateGo = useStateGo();
  useFreshOpenTrades(); // they may wait for the same money
  const currency = toLowerCase(fiat_currency);
  const least = useServerEnv('fiat_deposit_limits')?.[currency]?.min ?? 0;
  const missing = useMissingMoney(tradeWithRole) ?? parseFloatAmount(fiat_amount);
  if (isDepositClosed(tradeWithRole)) return null;
  const amount = Math.max(missing, parseFloatAmount(least));
  const deposit = { type: 'root.fiatDepositCreationWithAmount', payload: { currency, amount } };
  return <Button fullWidth title={translate('trade_add_money')} onPress={() => stateGo(deposit)} />;
}
