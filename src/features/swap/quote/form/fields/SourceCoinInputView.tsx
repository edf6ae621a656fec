/*
 * Draws the paying side: the heading with the balance, the amount with its coin, and a warning if
 * the wallet holds less than was typed. `useSourceCoinFieldProps` supplies it all; the balance is
 * taken out for use here and the rest goes on to `SwapCoinFields`.
 */
import { type Amount, formatUniAmount } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { SWAP_FORM_SOURCE_AMOUNT_NAME } from '../../rules/constants';
import { useNextDeposit } from '../deposit/useNextDeposit';
import { FieldHead } from './FieldHead';
import { SwapCoinFields } from './SwapCoinFields';
import { useSourceCoinFieldProps } from './useSourceCoinFieldProps';

/** What the user gives. */
export function SourceCoinInputView({ onClick }: { onClick(): void }) {
  const { balance, ...field } = useSourceCoinFieldProps();
  const inFull = (amount: Amount) =>
    formatUniAmount(amount, field.coinCurrency, { unitFormat: 'unit', stripInsignificantZeros: true });
  const owned = balance !== undefined && inFull(balance);
  // 5 typed with 3 owned gives 2 and a warning; 3 typed with 5 owned gives -2 and none. An unknown
  // balance gives no warning, and a field with an error of its own does not get a second message.
  const missing = balance === undefined || field.errorMessage ? undefined : exactly(field.value)?.minus(balance);
  // The missing sum is named only if the next deposit is for exactly that sum; otherwise the text
  // just says that there is not enough of the coin.
  const isDepositedNext = useNextDeposit(field.coinCurrency, field.value)?.eq(missing ?? 0);
  return (
    <>
      <FieldHead label={translate('swap_from')}>{owned && translate('swap_you_have', { amount: owned })}</FieldHead>
      <SwapCoinFields
        {...field}
        label={translate('swap_from')}
        inputID={SWAP_FORM_SOURCE_AMOUNT_NAME}
        inputName={SWAP_FORM_SOURCE_AMOUNT_NAME}
        onClick={onClick}
      />
      {missing?.gt(0) && (
        <VText type="l4" color="yellow500" style={{ marginTop: 6 }}>
          {isDepositedNext
            ? translate('swap_you_lack', { amount: inFull(missing.toFixed()) })
            : translate('pool_not_enough', { coin: field.coinCurrencyName })}
        </VText>
      )}
    </>
  );
}
