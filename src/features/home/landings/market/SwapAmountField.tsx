/*
 * Ties one amount input to the swap form in the store. The field keeps no text of its own: typing
 * dispatches, and the new value comes back through the selector. That is also how an amount worked
 * out elsewhere shows up here.
 */
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import { selectSwapFormInput } from '@/features/swap/quote/form/state';
import { setSwapFormInputValues, setSwapFormLastAmountInputName } from '@/features/swap/quote/form/state/actions';
import type { SwapAmountName } from '@/features/swap/quote/form/state/records';
import { SimpleCoinAmount } from '@/features/wallet/dashboard/amount-input';

interface Props {
  name: SwapAmountName;
  label: string;
  coin: string;
}

/** One of the two amounts: whichever is typed, the other follows. */
export function SwapAmountField({ name, label, coin }: Props) {
  const dispatch = useDispatch();
  const value = useSelector((state: RootState) => selectSwapFormInput(state, name)) ?? '';
  return (
    <SimpleCoinAmount
      size="lg"
      id={name}
      inputTestID={name}
      label={label}
      coinCurrency={coin}
      value={value}
      onChange={({ target }) => {
        // The side that was typed is recorded before its value is stored, so whoever reacts to the
        // value already finds the right side named.
        dispatch(setSwapFormLastAmountInputName(name));
        dispatch(setSwapFormInputValues({ [name]: String(target.value) }));
      }}
    />
  );
}
