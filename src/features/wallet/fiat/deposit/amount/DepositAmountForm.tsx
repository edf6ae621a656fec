import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { type Amount, displayCurrency, normalizeAmountString, parseFloatAmount, withPrecision } from '@/core/amounts';
import { CURRENCY_PRECISION } from '@/core/env/globals';
import { useUpdate } from '@/core/hooks';
import type { CurrentUserRecord } from '@/core/session/records';
import { translate } from '@/i18n';
import { isWeb } from '@/platform/target';
import { NumberFormat } from '@/ui/classic/NumberFormat';
import { VTextInput } from '@/ui/classic/VTextInput';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Button } from '@/ui/kit/Button';
import { fiatWalletDepositSlice, selectDepositNotice } from '../slice';
import { DepositStep } from '../wizard/DepositStep';
import { amountProblem } from './amountProblem';
import { DepositCosts } from './DepositCosts';

export interface DepositAmountFormProps {
  /** Lower case. */
  currency: string;
  currentUser?: CurrentUserRecord;
  /** Known already, such as from a link. */
  fiatAmount?: Amount;
  /** Goes on with that amount by itself, if it can be deposited. */
  isKnown?: boolean;
  /** Resolves once it is known whether the amount can be deposited. */
  onFormSubmitted(amount: string): Promise<unknown>;
}

/** Asks how much money is to reach the wallet. */
export function DepositAmountForm(props: DepositAmountFormProps) {
  const { currency, currentUser, fiatAmount, isKnown, onFormSubmitted } = props;
  const { suggestedAmount } = useSelector(fiatWalletDepositSlice.select);
  const notice = useSelector(selectDepositNotice);
  const [amount, setAmount] = useState(() => wholeAmount(fiatAmount, currency));
  const [isLeft, setLeft] = useState(amount !== '');
  const [isChecking, setChecking] = useState(false);
  const problem = amountProblem(amount, currency, currentUser);

  const submit = async () => {
    setLeft(true);
    if (problem || isChecking) return;
    setChecking(true);
    await onFormSubmitted(amount);
    setChecking(false);
  };
  useEffect(() => {
    if (isKnown && amount) void submit();
  }, []);
  useUpdate(() => {
    if (suggestedAmount !== undefined) setAmount(wholeAmount(suggestedAmount, currency));
  }, [suggestedAmount]);

  return (
    <DepositStep
      testID="deposit-amount"
      currency={currency}
      step={0}
      nextStep={
        <Button
          fullWidth
          testID="btn-submit-amount"
          title={translate('continue')}
          loading={isChecking}
          onPress={() => void submit()}
        />
      }
    >
      {suggestedAmount !== undefined && notice && (
        <AlertSection type={notice.type} hideCloseBtn content={notice.message} />
      )}
      <VTextInput
        size="lg"
        label={translate('fiat_deposit_how_much')}
        support={{ currency: displayCurrency(currency) }}
        hasError={isLeft && problem !== undefined}
        message={problem}
      >
        <NumberFormat
          name="fiat_amount"
          inputTestID="fiat-amount"
          value={amount}
          decimalScale={decimalsOf(currency)}
          readOnly={isChecking} // a field that is off would lose the cursor
          blurOnSubmit={!isWeb} // another amount may be suggested, and is taken by the same key
          onValueChange={({ value }) => setAmount(value)}
          onBlur={() => setLeft(amount !== '')}
          onSubmitEditing={() => void submit()}
        />
      </VTextInput>
      <DepositCosts amount={problem ? undefined : amount} currency={currency} user={currentUser} />
    </DepositStep>
  );
}

const decimalsOf = (currency: string) => CURRENCY_PRECISION[currency.toUpperCase()] ?? 2;

/** No more decimals than the money has; nothing for what is no amount. */
function wholeAmount(amount: Amount | undefined, currency: string) {
  const text = normalizeAmountString(amount);
  const whole = withPrecision(text, decimalsOf(currency));
  return parseFloatAmount(text) > 0 ? String(whole) : '';
}
