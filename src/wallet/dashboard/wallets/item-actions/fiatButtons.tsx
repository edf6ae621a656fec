/*
 * Two buttons that lead from a fiat wallet to its deposit and withdrawal pages. Both check twice:
 * the operation rule disables the button while rendering, and the click rule is asked again at the
 * press.
 */
import { useStateGo } from '@/core/app-state';
import { translate } from '@/i18n';
import { checkWalletItemClickEnabled, useCheckIsOperationDisabled } from '../rules';
import { ActionButton } from './ActionButton';

interface Props {
  currency: string;
}

export function FiatDepositButton({ currency }: Props) {
  const stateGo = useStateGo();
  return (
    <ActionButton
      testID={`deposit-${currency}`}
      label={translate('deposit')}
      variant="primary"
      disabled={useCheckIsOperationDisabled()('deposit', currency)}
      handleAction={() => {
        // Asked at the moment of the press; when it returns false, the press does not navigate.
        if (checkWalletItemClickEnabled(currency, 'fiat'))
          stateGo({ type: 'root.fiatDepositCreation', payload: { currency } });
      }}
    />
  );
}

/**
 * The rule knows this operation as "withdrawal", while label and test id say "withdraw"; the names
 * are not interchangeable.
 */
export function FiatWithdrawButton({ currency }: Props) {
  const stateGo = useStateGo();
  return (
    <ActionButton
      testID={`withdraw-${currency}`}
      label={translate('withdraw')}
      variant="secondary"
      outline
      disabled={useCheckIsOperationDisabled()('withdrawal', currency)}
      handleAction={() => {
        if (checkWalletItemClickEnabled(currency, 'fiat'))
          stateGo({ type: 'root.fiatWithdrawalCreation', payload: { currency } });
      }}
    />
  );
}
