/*
 * Shows the wizard's second step, where picking a method hands it to the caller through onSelect.
 * The caller then orders at once or asks for a bank account first. Nothing is stored here.
 */
import { useSelector } from 'react-redux';
import { displayCurrency, formatFiatAmount } from '@/core/amounts';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import DepositSelectMethod, { type DepositOption, selectHasNoMethod } from '../../deposit-method';
import { amountToSend } from '../amount/amountProblem';
import { DepositStep } from './DepositStep';

interface MethodStepProps {
  currency: string;
  country: string;
  fiatAmount: string;
  onSelect(method: DepositOption): void;
}

/** How the money is sent. With the choice the deposit is ordered. */
export function MethodStep({ currency, country, fiatAmount, onSelect }: MethodStepProps) {
  // The text names the amount that amountToSend works out for this user, while the list of methods
  // below gets the amount as it was passed in. The two need not be equal.
  const toSend = amountToSend(fiatAmount, currency, useCurrentUser());
  // Without a method the explanation is left out, but the selector is still rendered. Steps count
  // from 0, so step 1 below marks the second of three.
  const hasNoMethod = useSelector(selectHasNoMethod);
  return (
    <DepositStep testID="deposit-method" currency={currency} step={1}>
      <VText type="h5" heading={2}>
        {translate('fiat_deposit_select_method')}
      </VText>
      {!hasNoMethod && (
        <VText color="text600">
          {translate('fiat_deposit_method_explained', {
            amount: formatFiatAmount(toSend, currency, { unitFormat: 'unit' }),
            currency: displayCurrency(currency),
          })}
        </VText>
      )}
      <DepositSelectMethod
        fromSource="Wallet"
        fiatAmount={fiatAmount}
        countryCode={country}
        handleMethodSelected={onSelect}
      />
    </DepositStep>
  );
}
