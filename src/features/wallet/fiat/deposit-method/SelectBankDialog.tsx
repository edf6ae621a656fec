import { useSelector } from 'react-redux';
import { type Amount, countryCodeToCurrency, formatFiatAmount } from '@/core/amounts';
import { selectUserP2PV2Enabled, useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { useSheet } from '@/ui/base/modal/useSheet';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { VText } from '@/ui/kit/VText';
import { calculateFiatDepositAmount, sumToDeposit } from '../deposit';
import { DepositSelectMethod, type DepositSelectMethodProps } from './DepositSelectMethod';

interface SelectBankDialogProps extends DepositSelectMethodProps {
  /** What is needed, without the fee: that is counted here. */
  fiatAmount: Amount;
  isOpened: boolean;
  closeModal(): void;
}

/** Asks how to put an amount into the wallet, so that a trade can be paid from there. */
export const SelectBankDialog = (props: SelectBankDialogProps) =>
  useSelector(selectUserP2PV2Enabled) ? <Sheet {...props} /> : <Classic {...props} />;

const Sheet = ({ isOpened, closeModal, ...deposit }: SelectBankDialogProps) => (
  <BottomSheet
    ref={useSheet(isOpened)}
    testID="modal-dialog"
    title={translate('fiat_deposit_select_method')}
    noFooterBorder
    animation={!isTestEnv}
    onClose={closeModal}
  >
    <AmountAndMethods {...deposit} />
  </BottomSheet>
);

const Classic = ({ isOpened, closeModal, ...deposit }: SelectBankDialogProps) => (
  <ConfirmDialog
    modalSize="md"
    hideConfirmButton
    hideCancelButton
    title={translate('fiat_deposit_select_method')}
    isOpened={isOpened}
    onClose={closeModal}
    body={<AmountAndMethods {...deposit} />}
  />
);

/** The wallet may lack less than what is paid for, and one deposit has to be worth something. */
function AmountAndMethods(deposit: DepositSelectMethodProps) {
  const { fiatAmount, countryCode } = deposit;
  const currency = deposit.currency ?? countryCodeToCurrency(countryCode) ?? '';
  const depositor = { fiatCurrency: currency.toLowerCase(), currentUser: useCurrentUser() };
  const sum = sumToDeposit(fiatAmount, countryCode, depositor);
  return (
    <>
      <VText bold style={{ marginBottom: 12 }}>
        {translate('fiat_deposit_sum', { amount: formatFiatAmount(sum, currency, { unitFormat: 'unit' }) })}
      </VText>
      {/* Whoever links a bank account first comes back to a page that adds the fee by itself. */}
      <DepositSelectMethod {...deposit} fiatAmount={calculateFiatDepositAmount(fiatAmount, depositor)} />
    </>
  );
}
