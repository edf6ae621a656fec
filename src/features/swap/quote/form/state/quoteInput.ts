import { selectServerEnv, selectShowPriceBeforeFeeEnabled } from '@/core/env';
import type { RootState } from '@/core/store';
import { checkAbsorbSwapAvailableForCoins, checkAmmSwapAvailableForCoins } from '../../engines';
import type { RecalculationInput } from '../../rates';
import { selectAmmLimitOrderEnabled } from '../../rules';
import { selectSwapFormState } from './selectors';

/** What the form's quote depends on, but for the market; nothing while a side of the pair is open. */
export function selectQuoteInput(state: RootState): RecalculationInput | undefined {
  const { sourceCoin, destinationCoin, baseCoin, counterCoin, ...form } = selectSwapFormState(state);
  if (!sourceCoin || !destinationCoin || !baseCoin || !counterCoin) return undefined;
  const pair = { sourceCoin, destinationCoin };
  const { lastAmountInputName: typed, inputValues } = form;
  return {
    ...pair,
    // The other amount comes of the quote, and asks for no new one.
    ...{ [typed]: inputValues[typed], limitPrice: inputValues.limitPrice },
    ...{ baseCoin, counterCoin },
    orderType: form.orderType,
    lastAmountInputName: typed,
    showPriceBeforeFeeEnabled: selectShowPriceBeforeFeeEnabled(state),
    ammLimitOrderEnabled: selectAmmLimitOrderEnabled(state),
    ammSwapAvailable: Boolean(selectServerEnv(state, 'amm_swap_published')) && checkAmmSwapAvailableForCoins(pair),
    absorbSwapAvailable:
      Boolean(selectServerEnv(state, 'absorb_swap_published')) && checkAbsorbSwapAvailableForCoins(pair),
  };
}
