/*
 * Holds the wallet buttons that are not tied to coins or money alone: history, details, swap and
 * supply. They share one pattern, in which the currency is turned into a route payload and a press
 * passes it to stateGo. What differs is how the payload is derived and, for swap, when the button
 * is off.
 */
import { useStateGo } from '@/core/location';
import { DEFAULT_DESTINATION_COIN, regenerateDestinationCoinIfConflict } from '@/features/swap/quote';
import { translate } from '@/i18n';
import type { CurrencyType } from '../records';
import { isDepositableAndWithdrawableCoin, useCheckIsOperationDisabled } from '../rules';
import { ActionButton } from './ActionButton';

interface Props {
  currency: string;
}

export function HistoryButton({ currency, currencyType }: Props & { currencyType: CurrencyType }) {
  const stateGo = useStateGo();
  // Anything but a coin counts as having deposits. A coin that cannot be deposited and withdrawn
  // opens on 'transaction' instead, as a deposit list would have nothing to show for it.
  const hasDeposits = currencyType !== 'coin' || isDepositableAndWithdrawableCoin(currency);
  const payload = { currency, action: 'history', historyType: hasDeposits ? 'deposit' : 'transaction' };
  return (
    <ActionButton
      testID={`history-${currency}`}
      label={translate('history')}
      icon="history"
      handleAction={() => stateGo({ type: 'root.dashboard.wallets', payload })}
    />
  );
}

export function DetailButton({ currency, currencyType }: Props & { currencyType: CurrencyType }) {
  const stateGo = useStateGo();
  return (
    <ActionButton
      testID={`coin-detail-${currency}`}
      label={translate('detail')}
      icon="info"
      handleAction={() => stateGo({ type: 'root.currencies.details', payload: { currency, currencyType } })}
    />
  );
}

export function SwapButton({ currency }: Props) {
  const stateGo = useStateGo();
  const isDisabled = useCheckIsOperationDisabled();
  // The default target may be the very coin being swapped, so the pair is settled here before it
  // goes into the payload.
  const destinationCurrency = regenerateDestinationCoinIfConflict(currency, DEFAULT_DESTINATION_COIN);
  // Off only when both kinds of exchange are closed for the currency. With 'swap' closed and 'amm'
  // open the test is true && false, and the button stays on.
  return (
    <ActionButton
      testID={`swap-${currency}`}
      label={translate('dashboard_swap')}
      icon="swap"
      disabled={isDisabled('swap', currency) && isDisabled('amm', currency)}
      handleAction={() => stateGo({ type: 'root.swapForm', payload: { mode: 'swap', currency, destinationCurrency } })}
    />
  );
}

export function SupplyButton({ currency }: Props) {
  const stateGo = useStateGo();
  return (
    <ActionButton
      testID={`coin-supply-${currency}`}
      label={translate('supply')}
      icon="lending"
      handleAction={() => stateGo({ type: 'root.lending.forms', payload: { currency }, query: { type: 'supply' } })}
    />
  );
}
