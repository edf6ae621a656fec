import { displayCurrency, formatUniAmount, toLowerCase } from '@/core/amounts';
import { useStateGo } from '@/core/app-state';
import { useServerEnv } from '@/core/env';
import { getState } from '@/core/store';
import { translate } from '@/i18n';
import type { DepositOption } from '@/p2p/offers/deposit-method';
import { useDepositFor } from '@/wallet/fiat/deposit';
import { useSwapCreateSelectBankDialog } from '../screen/createScreen';
import type { SwapFormState } from '../state/records';
import { selectSwapFormState } from '../state/selectors';
import { AskToDepositDialog } from './AskToDepositDialog';
import { SelectBankDialog } from './SelectBankDialog';

interface Props {
  /** The swap that the wallet holds too little for; nothing while it holds enough. */
  short?: SwapFormState;
  onClose(): void;
}

/** Leads whoever has too little to the deposit that makes up for it, and from there back to the swap. */
export function DepositForSwap({ short, onClose }: Props) {
  const stateGo = useStateGo();
  const money = toLowerCase(useServerEnv('current_currency', ''));
  const { setSelectBankDialogOpened } = useSwapCreateSelectBankDialog();
  const order = useDepositOrder();
  const coin = short?.sourceCoin ?? '';
  const accept = () => {
    onClose();
    if (coin === money) setSelectBankDialogOpened(true);
    else stateGo({ type: 'root.dashboard.wallets', payload: { currency: coin, action: 'deposit' } });
  };
  const amount = formatUniAmount(short?.inputValues.sourceAmount, coin, {
    unitFormat: 'unit',
    stripInsignificantZeros: true,
  });
  return (
    <>
      <AskToDepositDialog
        isOpened={short !== undefined}
        message={translate('swap_deposit_first', { amount, coin: displayCurrency(coin) })}
        onConfirm={accept}
        onCancel={onClose}
      />
      <SelectBankDialog handleConfirmDeposit={order} />
    </>
  );
}

/** Orders a deposit of the whole amount. It remembers what it is for. */
function useDepositOrder() {
  const deposit = useDepositFor();
  return (method: DepositOption) => {
    const { sourceCoin, destinationCoin, orderType, inputValues } = selectSwapFormState(getState());
    deposit({
      currency: sourceCoin ?? '',
      amount: inputValues.sourceAmount ?? '',
      method,
      source: 'swap',
      sourceData: {
        order_type: orderType,
        destination_coin: destinationCoin,
        limit_price: orderType === 'limit' ? inputValues.limitPrice : undefined,
      },
    });
  };
}
