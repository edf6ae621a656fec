/*
 * Holds the deposit and withdrawal buttons for fiat wallets. Whether a button is off comes from
 * the operation rules, while the country check waits until the press, so a button can look enabled
 * and still lead nowhere.
 */
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { checkWalletItemClickEnabled, useCheckIsOperationDisabled } from '../rules';
import { ActionButton } from './ActionButton';

interface Props {
  currency: string;
}

/** Leads to the page that moves money; nowhere where its country has no banks for it. */
function useMoneyPage(type: string, currency: string) {
  const stateGo = useStateGo();
  return () => {
    if (checkWalletItemClickEnabled(currency, 'fiat')) stateGo({ type, payload: { currency } });
  };
}

export const FiatDepositButton = ({ currency }: Props) => (
  <ActionButton
    testID={`deposit-${currency}`}
    label={translate('deposit')}
    icon="download"
    type="primary"
    disabled={useCheckIsOperationDisabled()('deposit', currency)}
    handleAction={useMoneyPage('root.fiatDepositCreation', currency)}
  />
);

export const FiatWithdrawButton = ({ currency }: Props) => (
  <ActionButton
    testID={`withdraw-${currency}`}
    label={translate('withdraw')}
    icon="upload"
    disabled={useCheckIsOperationDisabled()('withdrawal', currency)}
    handleAction={useMoneyPage('root.fiatWithdrawalCreation', currency)}
  />
);
