/*
 * Gathers what the paying side needs: the typed amount with its handlers, the coin, its precision
 * and the balance. "Max" runs through the same `onValueChange` as typing does.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useCoinAccount } from '@/core/accounts';
import { displayCurrency } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { maxSourcePrecision } from '../../engines';
import { setSwapFormInputTouched } from '../state/actions';
import { selectSwapFormSourceCoin } from '../state/selectors';
import { useTypedAmount } from './useTypedAmount';

/** What is paid. "Max" is all that the wallet holds, to the last digit that counts. */
export function useSourceCoinFieldProps() {
  const dispatch = useDispatch();
  const coinCurrency = useSelector(selectSwapFormSourceCoin) ?? '';
  const typed = useTypedAmount('sourceAmount');
  const maxPrecisions = maxSourcePrecision({ sourceCoin: coinCurrency, destinationCoin: '' });
  // Undefined means that the balance is not known, which callers tell apart from zero.
  const balance = exactly(useCoinAccount(coinCurrency)?.available_balance);
  return {
    ...typed,
    coinCurrency,
    coinCurrencyName: displayCurrency(coinCurrency),
    maxPrecisions,
    balance: balance?.toFixed(),
    showMaxButton: balance?.gt(0) ?? false,
    onClickMaxAmount() {
      // Mode 0 cuts digits off: 0.129 at two digits becomes 0.12. Rounded up, it would ask for
      // more than the wallet holds.
      typed.onValueChange(balance?.round(maxPrecisions, 0).toFixed() ?? '');
      // No blur has to follow the press, so the mark is set here for an error to show.
      dispatch(setSwapFormInputTouched({ sourceAmount: true }));
    },
  };
}
