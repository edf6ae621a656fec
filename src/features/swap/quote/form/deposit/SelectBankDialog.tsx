/*
 * Lets the user pick a deposit method for the swap's money and hands the choice to the caller.
 * Whether it is open is shared state, which DepositForSwap sets once the user agrees to deposit.
 */
import { useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import type { RootState } from '@/core/store';
import type { DepositOption } from '@/features/wallet/fiat/deposit-method';
import { SelectBankOnDemand } from '@/features/wallet/fiat/select-bank';
import { useSwapCreateSelectBankDialog } from '../screen/createScreen';
import { selectSwapFormInput } from '../state/selectors';

/** How to put the missing money into the wallet. */
export function SelectBankDialog({ handleConfirmDeposit }: { handleConfirmDeposit(method: DepositOption): void }) {
  const countryCode = useServerEnv('current_country', '');
  const { isSelectBankDialogOpened, setSelectBankDialogOpened } = useSwapCreateSelectBankDialog();
  // The full amount typed in the form, not just the shortfall; useDepositOrder orders the same
  // sum.
  const fiatAmount = useSelector((state: RootState) => selectSwapFormInput(state, 'sourceAmount')) ?? '';
  return (
    <SelectBankOnDemand
      isOpened={isSelectBankDialogOpened}
      closeModal={() => setSelectBankDialogOpened(false)}
      fromSource="AmmSwap"
      {...{ fiatAmount, countryCode }}
      handleMethodSelected={method => {
        // Closes first, so the dialog is gone before the order leads elsewhere.
        setSelectBankDialogOpened(false);
        handleConfirmDeposit(method);
      }}
    />
  );
}
