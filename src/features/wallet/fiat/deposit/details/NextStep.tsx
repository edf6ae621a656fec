/*
 * Turns the step chosen by nextStepOf into its button or buttons. Retrying and proving ownership
 * are dispatched to the store, while paying and cancelling go through the `payment` object that
 * the page shares with its dialogs.
 */
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { openOwnershipProofDialog } from '../../../dashboard/histories/fiat-deposits/actions';
import { ButtonsFragment } from '../payment/ButtonsFragment';
import { checkAppendixSubmitted, type FiatDeposit } from '../records';
import { retryFiatDeposit } from './actions';
import { BalanceStatus } from './BalanceStatus';
import type { nextStepOf } from './nextStep';
import type { usePayment } from './usePayment';

interface NextStepProps {
  fiatDeposit: FiatDeposit;
  step: ReturnType<typeof nextStepOf>;
  payment: ReturnType<typeof usePayment>;
}

/** The one thing to do, always in the same place. */
export function NextStep({ fiatDeposit, step, payment }: NextStepProps) {
  const dispatch = useDispatch();
  switch (step) {
    case 'goOn':
      return <BalanceStatus fiatDeposit={fiatDeposit} />;
    case 'proveOwnership':
      return (
        <Button
          fullWidth
          testID="prove-ownership"
          title={translate('fiat_deposit_ownership_proof_dialog_title')}
          onPress={() => dispatch(openOwnershipProofDialog(fiatDeposit))}
        />
      );
    case 'retry':
      return (
        <Button
          fullWidth
          testID="retry-deposit"
          title={translate('ui_try_again')}
          onPress={() => dispatch(retryFiatDeposit({ fiatDeposit }))}
        />
      );
    // Pressing cancel here only asks the question that opens the popup; the deposit is called off
    // from there, with a reason, through `payment.cancel`. Paying with the bank is offered in
    // addition, where the deposit has an authorization URL.
    case 'pay':
      return (
        <ButtonsFragment
          deposit={fiatDeposit}
          isAppendixSubmitted={checkAppendixSubmitted(fiatDeposit)}
          onConfirmMoneySent={payment.confirmMoneySent}
          handleCancelFiatDeposit={() => payment.ask('cancel')}
        >
          {fiatDeposit.payment_authorization_url && (
            <Button
              fullWidth
              testID="pay-with-bank"
              paddingHorizontal="2x"
              title={translate('stitch_payment_authorization')}
              onPress={payment.payWithBank}
            />
          )}
        </ButtonsFragment>
      );
    // Takes in a step that has no button. FiatDepositDetail already leaves this component out when
    // the step is empty.
    default:
      return null;
  }
}
