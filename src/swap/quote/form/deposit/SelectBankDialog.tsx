/*
 * Opens the picker of deposit methods over the swap form and loads its code on demand. Whether it
 * is open is kept by createScreen, where DepositForSwap switches it on; the picked method goes
 * back to the caller through handleConfirmDeposit.
 */
import { useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { getStore, type RootState } from '@/core/store';
import { loadWords } from '@/i18n';
import type { DepositOption } from '@/p2p/offers/deposit-method';
import { popupOnDemand } from '@/ui/base/popupOnDemand';
import { useSwapCreateSelectBankDialog } from '../screen/createScreen';
import { selectSwapFormInput } from '../state/selectors';

const Dialog = popupOnDemand(async () => {
  // Only the module is taken from the result; the words are awaited so that the dialog has its
  // texts when it first shows.
  const [{ SelectBankDialog, depositMethodFeatures }] = await Promise.all([
    import('@/p2p/offers/deposit-method'),
    loadWords('wallet', 'fiatWallet', 'trading'),
  ]);
  // Added one after the other and awaited, so that the dialog isn't handed out before its features
  // are in the store.
  for (const feature of depositMethodFeatures) await getStore()?.addFeature(feature);
  return SelectBankDialog;
});

/** How to put the missing money into the wallet. */
export function SelectBankDialog({ handleConfirmDeposit }: { handleConfirmDeposit(method: DepositOption): void }) {
  const countryCode = useServerEnv('current_country', '');
  const { isSelectBankDialogOpened, setSelectBankDialogOpened } = useSwapCreateSelectBankDialog();
  const fiatAmount = useSelector((state: RootState) => selectSwapFormInput(state, 'sourceAmount')) ?? '';
  return (
    <Dialog
      isOpened={isSelectBankDialogOpened}
      closeModal={() => setSelectBankDialogOpened(false)}
      fromSource="AmmSwap"
      {...{ fiatAmount, countryCode }}
      handleMethodSelected={method => {
        setSelectBankDialogOpened(false);
        handleConfirmDeposit(method);
      }}
    />
  );
}
