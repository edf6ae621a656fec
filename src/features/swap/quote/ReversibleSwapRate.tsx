import { useDispatch, useSelector } from 'react-redux';
import {
  type Amount,
  displayCurrency,
  divide,
  formatUniAmount,
  getCoinRatePrecision,
  getCounterCoinAndBaseCoin,
  getSymbolForPair,
} from '@/core/amounts';
import type { RootState } from '@/core/store';
import { IconWithText, PlainText } from '@/ui/classic';
import { changeSwapRateFormat } from './actions';
import { swapRateSlice } from './swapRateSlice';

interface Props {
  sourceCoin: string;
  destinationCoin: string;
  /** How much of the destination one of the source gives. */
  swapRate: Amount;
}

/** "1 BTC = 64,000.00 USDT", whichever way is swapped; a press reads it from the other coin's side. */
export function ReversibleSwapRate({ sourceCoin, destinationCoin, swapRate }: Props) {
  const dispatch = useDispatch();
  const { baseCoin, counterCoin } = getCounterCoinAndBaseCoin({ sourceCoin, destinationCoin });
  const symbol = getSymbolForPair(baseCoin, counterCoin);
  const isReversedFormat = useSelector((state: RootState) => Boolean(swapRateSlice.select(state).formats[symbol]));
  const [one, other] = isReversedFormat ? [counterCoin, baseCoin] : [baseCoin, counterCoin];
  const rate = one === sourceCoin ? swapRate : divide(1, swapRate);
  // Of 0.0515 USDT a cent would hide a part that counts. Large prices are told like any amount.
  const digits = getCoinRatePrecision({ sourceCoin: one, destinationCoin: other });
  const text = formatUniAmount(rate, other, {
    unitFormat: 'unit',
    recalculatePrecicionIfZero: true,
    ...(digits > 2 && { precision: digits }),
  });
  return (
    <IconWithText
      icon="swap"
      iconProps={{ size: 14, color: 'primaryA' }}
      reverse
      onClick={() => dispatch(changeSwapRateFormat(symbol))}
    >
      <PlainText>{`1 ${displayCurrency(one)} = ${text}`}</PlainText>
    </IconWithText>
  );
}
