import { displayCurrency, formatUniAmount, toLowerCase } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { useSwapCreateSelectBankDialog } from '../screen/createScreen';
import type { SwapFormState } from '../state/records';
import { AskToDepositDialog } from './AskToDepositDialog';
import { SelectBankDialog } from './SelectBankDialog';
import { useDepositOrder } from './useDepositOrder';
import { useNextDeposit } from './useNextDeposit';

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
  const missing = useNextDeposit(coin, short?.inputValues.sourceAmount);
  const amount = formatUniAmount(missing?.toFixed(), coin, { unitFormat: 'unit', stripInsignificantZeros: true });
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
