import { formatUniAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { SWAP_FORM_SOURCE_AMOUNT_NAME } from '../../rules/constants';
import { FieldHead } from './FieldHead';
import { SwapCoinFields } from './SwapCoinFields';
import { useSourceCoinFieldProps } from './useSourceCoinFieldProps';

/** What the user gives. */
export function SourceCoinInputView({ onClick }: { onClick(): void }) {
  const { balance, ...field } = useSourceCoinFieldProps();
  const owned =
    balance !== undefined &&
    formatUniAmount(balance, field.coinCurrency, { unitFormat: 'unit', stripInsignificantZeros: true });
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
    </>
  );
}
