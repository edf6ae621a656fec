/*
 * Works out how much money the buyer's wallet lacks for a trade and opens the deposit page with
 * that amount filled in.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useCoinAccount } from '@/core/accounts';
import { fetchFiatAccountByCurrency } from '@/core/accounts/actions';
import { parseFloatAmount, subtract, toLowerCase } from '@/core/amounts';
import { useStateGo } from '@/core/app-state';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import type { TradeWithRole } from '../records';

/** Leads a buyer who pays from the wallet to a deposit of what is missing there. The trade goes on by itself then. */
export function AddMoney({ tradeWithRole: { trade } }: { tradeWithRole: TradeWithRole }) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const currency = toLowerCase(trade.fiat_currency);
  // Until the account is loaded the balance counts as 0, so the whole amount of the trade is asked
  // for.
  const balance = useCoinAccount(currency)?.available_balance ?? 0;
  const least = useServerEnv('fiat_deposit_limits')?.[currency]?.min ?? 0;
  useEffect(() => void dispatch(fetchFiatAccountByCurrency({ currency })), [dispatch, currency]);

  // The deposit is never below the least one allowed. For a trade of 100 with a minimum of 50, a
  // balance of 30 gives 70, while a balance of 80 lacks 20 and gives 50.
  const amount = Math.max(subtract(trade.fiat_amount, balance), parseFloatAmount(least));
  const deposit = { type: 'root.fiatDepositCreationWithAmount', payload: { currency, amount } };
  return <Button fullWidth title={translate('trade_add_money')} onPress={() => stateGo(deposit)} />;
}
