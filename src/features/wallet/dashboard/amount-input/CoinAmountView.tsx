import { Field, type FieldProps } from 'formik';
import { type Amount, invalidAmount, parseFloatAmount } from '@/core/amounts';
import { fieldEvent } from '@/ui/base/field/fieldEvent';
import { amountToFill } from './amountToFill';
import { type AmountListener, CoinAmountField, type CoinAmountLook } from './CoinAmountField';
import { useAccountOfCoin } from './useAccountOfCoin';

interface CoinAmountProps extends CoinAmountLook {
  name: string;
  /** The most that may be filled in; the account decides when absent. */
  maxAmount?: Amount | null;
  /** The fee has to be left over. */
  isWithdrawal?: boolean;
  withdrawalFee?: Amount;
  /** Both are told of another number, not of another way to write it. */
  onChange?: AmountListener;
  inputOnChange?: AmountListener;
  /** Given every text, for those who keep it themselves. */
  setValue?(text: string): void;
}

/** An amount of a coin, in the form around it. */
export const CoinAmountView = (props: CoinAmountProps) => (
  <Field name={props.name}>
    {({ form, field }: FieldProps<Amount | undefined>) => <UnwrappedCoinAmount {...props} {...{ form, field }} />}
  </Field>
);

const numberIn = (text: Amount | null | undefined) => (invalidAmount(text) ? undefined : parseFloatAmount(text));

export function UnwrappedCoinAmount({
  form,
  field,
  maxAmount,
  isWithdrawal,
  onChange,
  inputOnChange,
  setValue,
  coinCurrency,
  withdrawalFee,
  ...look
}: CoinAmountProps & Pick<FieldProps<Amount | undefined>, 'form' | 'field'>) {
  const { coin, ...payer } = useAccountOfCoin({ coinCurrency, withdrawalFee });
  const write = (text: string) => {
    void form.setFieldValue(field.name, text);
    setValue?.(text);
  };
  const tell = (text: string) => {
    const event = fieldEvent(field.name, text);
    onChange?.(event);
    inputOnChange?.(event);
  };
  const onValueChange = (text: string) => {
    write(text);
    if (numberIn(text) !== numberIn(field.value)) tell(text);
  };
  const setAmountToAvailableBalancePercent = (share: number) => {
    const text = amountToFill({ ...payer, maxAmount, isWithdrawal, maxPrecisions: look.maxPrecisions }, share);
    look.onFocus?.(fieldEvent(field.name, text));
    write(text);
    tell(text);
  };
  return (
    <CoinAmountField
      {...look}
      coin={coin}
      value={look.value ?? field.value}
      onBlur={event => {
        field.onBlur(event);
        look.onBlur?.(event);
      }}
      onChangeAmount={onValueChange}
      onFill={(_, share) => setAmountToAvailableBalancePercent(share)}
    />
  );
}
